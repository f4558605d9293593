/*
 * Tests permission and position together, with `expo-location` mocked so that each case chooses
 * the permission, the fix and the failure. The mocks are not reset between tests, so each one sets
 * the answers that it depends on.
 */
import * as Location from 'expo-location';

import { askForLocation, currentPosition, isLocationPermitted } from './location';

jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(async () => null),
}));

const permit = (granted: boolean, accuracy: 'fine' | 'coarse') =>
  jest
    .mocked(Location.getForegroundPermissionsAsync)
    .mockResolvedValue({ granted, android: { accuracy } } as Location.LocationPermissionResponse);

const locate = jest.mocked(Location.getCurrentPositionAsync);

// Permission is granted here, yet a coarse accuracy counts as none: `currentPosition` fails with
// code 12 before the phone is asked for a fix.
it('takes an approximate position for none', async () => {
  permit(true, 'coarse');
  expect(await isLocationPermitted()).toBe(false);
  await expect(currentPosition()).rejects.toMatchObject({
    code: 12,
    message: '定位失败，请开启手机中的定位权限',
  });
  expect(locate).not.toHaveBeenCalled();
});

// `canAskAgain` is true, but the reduced accuracy outweighs it, and the answer is "blocked"
// instead of "denied".
it("takes an iPhone's reduced accuracy for none too, which only its settings change", async () => {
  const answer = { granted: true, canAskAgain: true, ios: { accuracy: 'reduced' } };
  const reduced = answer as Location.LocationPermissionResponse;
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(reduced);
  jest.mocked(Location.requestForegroundPermissionsAsync).mockResolvedValue(reduced);
  expect(await isLocationPermitted()).toBe(false);
  expect(await askForLocation()).toBe('blocked');
});

// The longitude moves from 116.404 to about 116.410244 in the conversion to GCJ-02, while accuracy
// and speed pass through unchanged.
it('gives the fix as the maps here need it', async () => {
  permit(true, 'fine');
  const fix = { latitude: 39.915, longitude: 116.404, accuracy: 8, speed: 1 };
  locate.mockResolvedValue({ coords: fix } as Location.LocationObject);
  const position = await currentPosition();
  expect(position).toMatchObject({ accuracy: 8, speed: 1 });
  expect(position.longitude).toBeCloseTo(116.410244, 6);
});

it('makes do with the last fix where there is no new one', async () => {
  permit(true, 'fine');
  locate.mockRejectedValue(new Error('No fix under this roof'));
  const coords = { latitude: 39.915, longitude: 116.404, accuracy: 40 };
  // Holds for one call only, so the next test is back at the default of no last position.
  jest
    .mocked(Location.getLastKnownPositionAsync)
    .mockResolvedValueOnce({ coords } as Location.LocationObject);
  expect(await currentPosition()).toMatchObject({ accuracy: 40 });
});

// With permission given, and neither a new nor a last fix, the error has code 0. Code 12 would
// wrongly point the rider to the permission settings.
it('fails without the permission code when the phone finds no position', async () => {
  permit(true, 'fine');
  jest.spyOn(console, 'warn').mockReturnValue();
  locate.mockRejectedValue(new Error('Location provider is unavailable'));
  await expect(currentPosition()).rejects.toMatchObject({ code: 0, message: '定位失败' });
});
