/*
 * Checks which fix wins and how long it takes, with both sources simulated on a fake clock. Each
 * case gives the satellites' and the network's fix, then the expected accuracy in metres and the
 * seconds until the outcome.
 */
import Geolocation, { type GeolocationResponse } from '@react-native-community/geolocation';

import { newestFix } from './newestFix.android';

jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration: jest.fn(),
  getCurrentPosition: jest.fn(),
}));

/** A fix of so many metres that comes after so many seconds; below 0 it came that long ago. */
type Source = [metres: number, seconds: number] | undefined;

function phoneHas(satellites: Source, network: Source) {
  jest.mocked(Geolocation.getCurrentPosition).mockImplementation((succeed, fail, options = {}) => {
    const { enableHighAccuracy, maximumAge = 0, timeout = 0 } = options;
    // A source that is undefined has no seconds, so Infinity applies, which exceeds the timeout
    // and makes it fail.
    const [accuracy, seconds = Infinity] = (enableHighAccuracy ? satellites : network) ?? [];
    // A fix of -60 seconds becomes -60000 ms. That is older than the 5000 ms the first round
    // allows, so this round runs into its timeout, but the second round accepts it.
    const ms = seconds * 1000;
    if (ms > timeout || -ms > maximumAge) setTimeout(fail!, timeout);
    else setTimeout(succeed, Math.max(ms, 0), { coords: { accuracy } } as GeolocationResponse);
  });
}

beforeEach(() => jest.useFakeTimers());

// The limit is 100 metres: 40 is returned after 1 second, while 900 waits for the other source and
// loses to 5 after 8 seconds. Where the last fix is needed, the second round adds 1 ms, which the
// rounding removes.
test.each<[string, Source, Source, number | 'none', number]>([
  ['an exact fix of the network is not kept waiting', [5, 8], [40, 1], 40, 1],
  ['a rough one waits for the satellites', [5, 8], [900, 1], 5, 8],
  ['and serves where they fail', undefined, [900, 1], 900, 10],
  ['under a roof the last fix serves', [12, -60], undefined, 12, 10],
  ['but not an old one', [12, -600], undefined, 'none', 10],
])('%s', async (_, satellites, network, metres, seconds) => {
  phoneHas(satellites, network);
  const start = Date.now();
  const outcome = newestFix()
    .then(
      ({ accuracy }) => accuracy,
      () => 'none',
    )
    .then((found) => [found, Math.round((Date.now() - start) / 1000)]);
  // The fake clock moves Date.now() too, so the seconds are simulated. The outcome is awaited only
  // afterwards, since nothing settles until the timers run.
  await jest.runAllTimersAsync();
  expect(await outcome).toEqual([metres, seconds]);
});
