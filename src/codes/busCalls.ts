import { getPayChannel, getQrcode } from '@/api/card';
import { sameCode } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';
import type { Subscription } from '@/utils/subscription';

import { cityOf, homeCity } from './cities';
import { headStart } from './headStart';

const channels = headStart(getPayChannel);
const codes = headStart(getQrcode);
let changes: Subscription | undefined;

/** What was asked before the rider's channels changed must not count after it. */
export function forgetPrepared(): void {
  channels.forget();
  codes.forget();
}

export const askForChannels = () => channels.ask();

export function askForCodes(cardNo: string) {
  void store.save('rideCardNo', cardNo);
  return codes.ask({ cardNo });
}

/**
 * Sends what the bus code will need while the way to its screen is still being checked. The card that
 * paid for the last ride most likely pays for the next; another channel's codes are never shown.
 */
export async function prepareBusCode(): Promise<void> {
  const [rider, cardNo] = await Promise.all([store.get('userInfo'), store.get('rideCardNo')]);
  if (cityOf(rider?.defaultCity) !== homeCity || !sameCode(rider?.isAuthApp, 1)) return;
  changes ??= eventBus.addListener('changePayChannel', forgetPrepared);
  channels.begin();
  if (cardNo) codes.begin({ cardNo });
}
