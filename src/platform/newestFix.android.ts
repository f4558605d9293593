import Geolocation, { type GeolocationOptions } from '@react-native-community/geolocation';

import { FIX_TIMEOUT_MS, RECENT_FIX_MS, type Fix } from './position';

// Most of our riders' phones lack Google's services. The system's own manager opens no dialog either.
Geolocation.setRNConfiguration({ locationProvider: 'android', skipPermissionRequests: true });

/** So exact a fix finds the right stop: nobody waits for a better one. */
const EXACT_METRES = 100;

const NEW = { maximumAge: 5000, timeout: FIX_TIMEOUT_MS };
const LAST = { maximumAge: RECENT_FIX_MS, timeout: 1 };

const metresOf = (fix: Fix) => fix.accuracy || Infinity;

const ask = (options: GeolocationOptions) =>
  new Promise<Fix | undefined>((resolve) =>
    Geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      () => resolve(undefined),
      options,
    ),
  );

/** Satellites fail under a roof, and the network may be far off: both are asked at once. */
function askBoth(options: GeolocationOptions): Promise<Fix | undefined> {
  const answers = [true, false].map((enableHighAccuracy) =>
    ask({ ...options, enableHighAccuracy }),
  );
  const best = Promise.all(answers).then(
    (fixes) => fixes.filter((fix) => !!fix).sort((a, b) => metresOf(a) - metresOf(b))[0],
  );
  const exactOrBest = (fix?: Fix) => (fix && metresOf(fix) <= EXACT_METRES ? fix : best);
  return Promise.race(answers.map((answer) => answer.then(exactOrBest)));
}

export async function newestFix(): Promise<Fix> {
  const fix = (await askBoth(NEW)) ?? (await askBoth(LAST));
  if (!fix) throw new Error('Neither the satellites nor the network gave a fix');
  return fix;
}
