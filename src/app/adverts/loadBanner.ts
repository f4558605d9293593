import type { AdvertRecord } from '@/api/adverts';

import { store } from '../store';

import { advertsOf } from './advertsOf';

/**
 * Shows what a banner's place holds now. For a rider who wants no adverts it is emptied at once, and
 * the server decides what may still be shown.
 */
export async function loadBanner(
  locationId: string,
  show: (record: AdvertRecord | null) => void,
): Promise<void> {
  if ((await store.get('splashAdEnabled')) === false) show(null);
  show(await advertsOf(locationId));
}
