import { queryAdvertByLocation, type AdvertRecord } from '@/api/adverts';
import { dataOr } from '@/api/answers';

import { store } from '../store';

/** What the server shows at a place now; nothing when it doesn't answer. */
export async function advertsOf(locationId: string): Promise<AdvertRecord | null> {
  const userId = await store.get('userId');
  const body = userId ? { locationId, userNo: userId } : { locationId };
  return dataOr<AdvertRecord | null>(queryAdvertByLocation(body), null);
}
