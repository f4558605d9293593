/*
 * Loads what the year-end page needs and holds its rules as pure functions of mission and status.
 * `loadYearEnd` makes its requests one after another and gives up at the first that fails. The
 * page and its panels then ask `shortage`, `ticketOffer`, `obtainedCount` and `drawnPrize` on each
 * render. These agree on one boundary: a status above `toTake` means the thing has been obtained.
 */
import { successOf } from '@/api/answers';
import type { Mission, UserGroupStatus } from '@/api/missionRecords';
import { misHomeShowList } from '@/api/missions';
import { sameCode } from '@/api/numeric';
import { PrizeType, RunStatus, TakeStatus } from '@/missions/codes';
import { entryOf, groupByCode } from '@/missions/groups';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';
import { loadPoints } from '@/pages/points/loadPoints';

import { entriesOf, runStatusOf } from '../../kit/groupView';

export const TICKETS = 64;
const POINTS_LOTTERY = 33;

export interface YearEnd extends GroupWithStatus {
  points: number;
  lottery?: Mission;
}

/** All, or nothing. */
export async function loadYearEnd(): Promise<YearEnd | undefined> {
  // Compared with undefined, not tested for truth, because a balance of 0 is a valid answer.
  const points = await loadPoints();
  if (points === undefined) return undefined;
  const shown = (await successOf(misHomeShowList(1)))?.data;
  if (!shown) return undefined;
  const tickets = await loadGroup(TICKETS);
  // The lottery may be absent without failing the load; a missing ticket group does fail it.
  const lottery = groupByCode(shown, POINTS_LOTTERY).missionList?.[0];
  return tickets && { ...tickets, points, lottery };
}

/**
 * '30' gives 30. Missing settings or points, and text that is no number, give NaN and so 0, which
 * makes the ticket free as far as `shortage` can tell.
 */
export const priceOf = (ticket: Mission): number => Number(ticket.codeDicJs?.points) || 0;

/** Why the rider can't have the ticket. */
export const shortage = (ticket: Mission, points: number): string | undefined =>
  points < priceOf(ticket)
    ? `积分不足，需要${priceOf(ticket)}积分，当前有${points}积分`
    : undefined;

/** What a ticket's card says, and what its button does. */
export interface TicketOffer {
  isObtained: boolean;
  label: string;
  /**
   * Absent when there is nothing to do, which disables the button.
   */
  does?: 'exchange' | 'take';
}

export function ticketOffer(ticket: Mission, status: UserGroupStatus): TicketOffer {
  const state = runStatusOf(entryOf(status, ticket.missionId));
  if (state === RunStatus.notDone) return { isObtained: false, label: '去兑换', does: 'exchange' };
  if (state === RunStatus.toTake) return { isObtained: false, label: '去领取', does: 'take' };
  // Reached by statuses above `toTake` and by those that match neither case. Thus 4 is obtained,
  // while -1 gets the same label but isn't.
  return { isObtained: state > RunStatus.toTake, label: '已兑换' };
}

export const obtainedCount = (status: UserGroupStatus): number =>
  entriesOf(status).filter((entry) => runStatusOf(entry) > RunStatus.toTake).length;

/** What the extra draw has given. */
export function drawnPrize(status: UserGroupStatus) {
  // Up to and including `toTake` the draw is still to be made, so a prize listed in the record
  // isn't yet the user's.
  const prize = runStatusOf(status) > RunStatus.toTake ? status.prizeVoList?.[0] : undefined;
  // Both must match: a gift that is already taken, or a prize of another type, has nothing to
  // collect.
  const waits =
    sameCode(prize?.prizeType, PrizeType.gift) && sameCode(prize?.takeStatus, TakeStatus.waiting);
  return prize && { prize, waits };
}
