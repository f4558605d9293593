import * as Location from 'expo-location';

import { toGcj02 } from '@/utils/toGcj02';

import { LocationFailure } from './LocationFailure';
import { newestFix } from './newestFix';
import type { LocationAnswer, Position } from './position';

/** An approximate position, which riders may choose to give, finds no bus stop. */
const isExact = ({ granted, android, ios }: Location.LocationPermissionResponse) =>
  granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';

/** The phone's own location service needs no keys and is always there. */
export async function initLocationService(_keys: Record<string, string>): Promise<void> {}

/** Only tests, never asks. */
export const isLocationPermitted = async (): Promise<boolean> =>
  isExact(await Location.getForegroundPermissionsAsync());

export async function askForLocation(): Promise<LocationAnswer> {
  const answer = await Location.requestForegroundPermissionsAsync();
  if (isExact(answer)) return 'granted';
  // An iPhone asks only once, however little it was given.
  return answer.canAskAgain && answer.ios?.accuracy !== 'reduced' ? 'denied' : 'blocked';
}

/** One fix. Fails with a `LocationFailure`, and never asks for the permission. */
export async function currentPosition(): Promise<Position> {
  if (!(await isLocationPermitted())) throw LocationFailure.notPermitted();
  try {
    const fix = await newestFix();
    return { ...fix, ...toGcj02(fix), accuracy: fix.accuracy ?? 0 };
  } catch (error) {
    console.warn('The phone gave no position', error);
    throw new LocationFailure();
  }
}
