import { myConfig } from '@/app/config';
import { store } from '@/app/store';
import { CheckIsLocation } from '@/platform/CheckIsLocation';
import { currentPosition, initLocationService } from '@/platform/location';
import { LocationFailure } from '@/platform/LocationFailure';

import { homePoint, toLatLng, type LatLng } from './homePoint';

export interface Finding {
  /** Missing when the phone could not be located. */
  position?: LatLng;
  /** Whether that was allowed. */
  isPermitted: boolean;
  /** Why there is no position, for the rider. */
  failure?: string;
}

async function locate(): Promise<LatLng> {
  await initLocationService(myConfig.amapKey);
  const fix = await currentPosition();
  const { latitude, longitude } = fix;
  void store.save('myCoords', fix);
  void store.save('location_bus', { latitude, longitude });
  return toLatLng(fix);
}

/** The rider's position now; without the permission, the last one that is stored. */
export async function findPosition(): Promise<Finding> {
  try {
    if (await CheckIsLocation()) return { isPermitted: true, position: await locate() };
  } catch (error) {
    const { message } = error instanceof LocationFailure ? error : new LocationFailure();
    return { isPermitted: true, failure: message };
  }
  const stored = await store.get('myCoords');
  return { isPermitted: false, position: stored ? toLatLng(stored) : homePoint };
}
