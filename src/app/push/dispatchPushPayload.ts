/*
 * Turns the JSON text of a push message into a step in the app: `gtType` picks a page to open or,
 * for 3, an advert. Text that can't be used, or another type, does nothing.
 */
import type { Numeric } from '@/api/numeric';
import { AdvertisingSpaceID } from '@/utils/enums';
import { parseRecord } from '@/utils/parseRecord';

import { advertsOf } from '../adverts/advertsOf';
import { showRideCodeAd } from '../adverts/interstitials';
import { routerHelper } from '../navigation/routerHelper';

import { lostAndFoundAddress, type LostAndFound } from './lostAndFoundAddress';
import type { PushMessage } from './PushMessage';

interface PushPayload extends LostAndFound {
  gtType: Numeric;
}

async function offerRideCodeAd(): Promise<void> {
  const advert = await advertsOf(AdvertisingSpaceID.rideCodeModel);
  // Looked up after the wait, since the rider may have left the ride code meanwhile. It may lie
  // under another page.
  if (advert && routerHelper.stack().includes('RideCodePage')) showRideCodeAd();
}

/** Opens what the message is about. */
export async function dispatchPushPayload(message: PushMessage): Promise<void> {
  const payload = parseRecord<PushPayload>(message.payload);
  switch (Number(payload.gtType)) {
    case 1:
      // Hands on the whole message, with its payload still as text.
      return routerHelper.navigate({ name: 'Evaluate', params: { result: message } });
    case 2: {
      const params = { uri: lostAndFoundAddress(payload), title: '失物招领' };
      return routerHelper.navigate({ name: 'WebViewPage', params });
    }
    case 3:
      return offerRideCodeAd();
    case 4:
      return routerHelper.navigate('SwwQuestionnairePage');
  }
}
