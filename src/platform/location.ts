import * as Location from 'expo-location';

import { toGcj02 } from '@/utils/toGcj02';

import { LocationFailure } from './LocationFailure';
import type { Position } from './position';

/** An approximate position, which Android riders may choose to give, finds no bus stop. */
const isExact = ({ granted, android }: Location.LocationPermissionResponse) =>
  granted && android?.accuracy !== 'coarse';

/** The phone's own location service needs no keys and is always there. */
export async function initLocationService(_keys: Record<string, string>): Promise<void> {}

/** Only tests, never asks. */
export const isLocationPermitted = async (): Promise<boolean> =>
  isExact(await Location.getForegroundPermissionsAsync());

export const askForLocation = async (): Promise<boolean> =>
  isExact(await Location.requestForegroundPermissionsAsync());

/** One fix. Fails with a `LocationFailure`, and never asks for the permission. */
export async function currentPosition(): Promise<Position> {
  if (!(await isLocationPermitted())) throw LocationFailure.notPermitted();
  try {
    const { coords } = await Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.High,
    });
    return { ...coords, ...toGcj02(coords), accuracy: coords.accuracy ?? 0 };
  } catch (error) {
    console.warn('The phone gave no position', error);
    throw new LocationFailure();
  }
}
