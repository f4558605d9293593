import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { CheckIsLocation } from '@/platform/CheckIsLocation';
import { currentPosition } from '@/platform/location';

import { toLatLng, type LatLng } from './homePoint';

/** Where the phone was last located. */
export const lastPosition = async (): Promise<LatLng> =>
  toLatLng((await store.get('myCoords')) ?? settings.cityCentre);

/** Where the rider is now, or was last where the app may not know. Nothing when there is no fix. */
export async function riderPosition(): Promise<LatLng | undefined> {
  if (!(await CheckIsLocation())) return lastPosition();
  return currentPosition().then(toLatLng, () => undefined);
}
