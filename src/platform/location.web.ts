/*
 * Answers the app's questions about location from the browser's Permissions and Geolocation APIs.
 * Leave is asked for by requesting a fix and then reading the permission state. A position is
 * requested only when that state is already granted.
 */
import { LocationFailure } from './LocationFailure';
import { FIX_TIMEOUT_MS, type LocationAnswer, type Position } from './position';
import { callPhone, phone } from './standIn/phone';

const locate = () =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: FIX_TIMEOUT_MS }),
  );

export const initLocationService = (keys: Record<string, string>): Promise<void> =>
  callPhone('LocationService', 'init', [keys]);

const permission = async () => (await navigator.permissions.query({ name: 'geolocation' })).state;

export const isLocationPermitted = async (): Promise<boolean> => (await permission()) === 'granted';

/**
 * A state that is still prompt after the question means that nobody decided, so it counts as
 * denied and may be asked again; the browser's own denied becomes blocked.
 */
const answers = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

/** A browser asks when it is to locate. On a phone the question takes the app out of the front. */
export async function askForLocation(): Promise<LocationAnswer> {
  phone.background();
  // The fix is thrown away and a failure swallowed: the state read below decides, and the phone
  // must come to the foreground after a refusal too.
  await locate().catch(() => {});
  phone.foreground();
  return answers[await permission()];
}

/** The browser's position counts as GCJ-02. */
export async function currentPosition(): Promise<Position> {
  if (!(await isLocationPermitted())) throw LocationFailure.notPermitted();
  try {
    const { accuracy, altitude, altitudeAccuracy, heading, latitude, longitude, speed } = (
      await locate()
    ).coords;
    // The fields are named one by one because a browser's coordinates are getters on the
    // prototype, which a spread would not copy.
    return { accuracy, altitude, altitudeAccuracy, heading, latitude, longitude, speed };
  } catch {
    throw new LocationFailure();
  }
}
