/*
 * Pins down what the two address builders encode, and when the lottery's one gives no address.
 */
import { myConfig } from '@/app/config';

import { lotteryAddress, stationsAddress } from './addresses';

const { awardh5 } = myConfig.request;

test('the token goes to the lottery whole, and to no site that is not listed', () => {
  expect(lotteryAddress(awardh5, 22, 'a+b=')).toBe(
    `${awardh5}?missionGroupCode=22&token=a%2Bb%3D&source=app`,
  );
  // A missing token doesn't stop the address: it is sent as the word null.
  expect(lotteryAddress(awardh5, 22, null)).toContain('&token=null&');
  expect(lotteryAddress('https://stranger.example/award', 22, 'secret')).toBeUndefined();
  expect(lotteryAddress(undefined, undefined, 'secret')).toBeUndefined();
});

test('the stations page reads back what it was given, whatever is in a name', () => {
  const stations = [{ statName: 'A&B #1 + 100%' }];
  const place = { customObj: '{"desc":"x&token=1"}', missionName: '市民 广场' };
  const address = stationsAddress(stations, { missionId: 1, missionGroupCode: 22, ...place });
  // URLSearchParams splits at & and reads + as a space, so the name 'A&B #1 + 100%' comes back
  // whole only if those characters were encoded.
  const query = [...new URLSearchParams(address.split('?')[1])];
  // The mission's id and group code went in too, but only its customObj and name may come out.
  expect(query.map(([key, value]) => [key, JSON.parse(value)])).toEqual([
    ['areaStationsInfo', stations],
    ['areaInfo', place],
  ]);
  // Quotes and Chinese characters stay plain; the space alone becomes %20.
  expect(address).toContain('"missionName":"市民%20广场"');
});
