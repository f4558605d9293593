import { sameCode } from '@/api/numeric';
import type { PayChannel } from '@/api/payRecords';

import { payWayOf, wallet } from '../shared/payWays';

/** The default channel, with its codes or what the rider has to do before there can be any. */
export interface ChannelChoice {
  next: 'codes' | 'topUp' | 'payRide';
  channel: PayChannel;
  opened: PayChannel[];
}

/** What follows from the rider's pay channels. */
export type ChannelOutcome =
  | ChannelChoice
  | { next: 'openChannel' }
  /** The app does not know the kind of the default channel. */
  | { next: 'nothing' };

/** The wallet's balance is short, or a ride is still unpaid. */
export const isBlocked = ({ status }: PayChannel): boolean => sameCode(status, 2);

/** A channel that is the only one needs no mark. */
const defaultOf = (opened: PayChannel[]): PayChannel | undefined =>
  opened.length === 1 ? opened[0] : opened.find(({ sort }) => sameCode(sort, 0));

export function outcomeOf(channels: PayChannel[]): ChannelOutcome {
  const opened = channels.filter(({ aliAuth }) => aliAuth === 1);
  const channel = defaultOf(opened);
  if (!channel) return { next: 'openChannel' };
  const way = payWayOf(channel);
  if (!way) return { next: 'nothing' };
  const hindrance = way === wallet ? 'topUp' : 'payRide';
  return { next: isBlocked(channel) ? hindrance : 'codes', channel, opened };
}
