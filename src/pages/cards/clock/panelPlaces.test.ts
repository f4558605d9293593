/*
 * Checks where a released panel settles: exactly halfway counts as low, and above the high place
 * it stays put.
 */
import { s } from '@/utils/scaleSize';

import { panelPlaces } from './panelPlaces';

it.each([
  [350, 500],
  [349, 200],
  [120, 120],
])('a panel let go of at %d rests at %d', (top, resting) => {
  expect(panelPlaces.restingTop(s(top), 0)).toBe(s(resting));
});
