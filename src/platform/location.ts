import * as Location from 'expo-location';

import { toGcj02 } from '@/utils/toGcj02';
import { withTimeout } from '@/utils/withTimeout';

import { LocationFailure } from './LocationFailure';
import type { LocationAnswer, Position } from './position';

/** Under a roof a fix may never come. */
const TIMEOUT_MS = 10_000;
/** So old a fix still tells where the rider is. */
const RECENT_MS = 120_000;

/** An approximate position, which Android riders may choose to give, finds no bus stop. */
const isExact = ({ granted, android }: Location.LocationPermissionResponse) =>
  granted && android?.accuracy !== 'coarse';

/** The phone's own location service needs no keys and is always there. */
export async function initLocationService(_keys: Record<string, string>): Promise<void> {}

/** Only tests, never asks. */
export const isLocationPermitted = async (): Promise<boolean> =>
  isExact(await Location.getForegroundPermissionsAsync());

export async function askForLocation(): Promise<LocationAnswer> {
  const answer = await Location.requestForegroundPermissionsAsync();
  if (isExact(answer)) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

/** Under a roof, or without Google's services, a phone may have no other fix than its last. */
async function newestFix(): Promise<Location.LocationObject> {
  try {
    const fix = Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
    return await withTimeout(fix, TIMEOUT_MS, 'No fix in time');
  } catch (error) {
    const last = await Location.getLastKnownPositionAsync({ maxAge: RECENT_MS });
    if (!last) throw error;
    return last;
  }
}

/** One fix. Fails with a `LocationFailure`, and never asks for the permission. */
export async function currentPosition(): Promise<Position> {
  if (!(await isLocationPermitted())) throw LocationFailure.notPermitted();
  try {
    const { coords } = await newestFix();
    return { ...coords, ...toGcj02(coords), accuracy: coords.accuracy ?? 0 };
  } catch (error) {
    console.warn('The phone gave no position', error);
    throw new LocationFailure();
  }
}
