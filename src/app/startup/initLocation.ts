import { initLocationService } from '@/platform/location';
import { splashScreen } from '@/platform/splashScreen';

import { myConfig } from '../config';
import { isUserLogin } from '../session';
import { settings } from '../settings/settings';
import { store } from '../store';

import { attempt } from './attempt';
import { refreshUserInfo } from './refreshUserInfo';

/** Where a phone is taken to be until it has told its place. */
const cityCentre = {
  accuracy: 25,
  altitude: 0,
  altitudeAccuracy: null,
  heading: 0,
  ...settings.cityCentre,
  speed: 0,
};

export async function initLocation(): Promise<void> {
  // Logins read it, and the location service may take its time.
  if (!(await store.get('myCoords'))) await store.save('myCoords', cityCentre);
  await attempt(() => initLocationService(myConfig.amapKey));
  splashScreen.hide();
  if (await isUserLogin()) await refreshUserInfo();
}
