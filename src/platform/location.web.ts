import { LocationFailure } from './LocationFailure';
import type { Position } from './position';
import { callPhone } from './standIn/phone';

const TIMEOUT_MS = 10_000;

const locate = () =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: TIMEOUT_MS }),
  );

export const initLocationService = (keys: Record<string, string>): Promise<void> =>
  callPhone('LocationService', 'init', [keys]);

export async function isLocationPermitted(): Promise<boolean> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return state === 'granted';
}

/** A browser asks when it is to locate. */
export async function askForLocation(): Promise<boolean> {
  await locate().catch(() => {});
  return isLocationPermitted();
}

/** The browser's position counts as GCJ-02. */
export async function currentPosition(): Promise<Position> {
  if (!(await isLocationPermitted())) throw LocationFailure.notPermitted();
  try {
    const { accuracy, altitude, altitudeAccuracy, heading, latitude, longitude, speed } = (
      await locate()
    ).coords;
    return { accuracy, altitude, altitudeAccuracy, heading, latitude, longitude, speed };
  } catch {
    throw new LocationFailure();
  }
}
