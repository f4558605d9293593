/*
 * Checks distances, the nearest point of a path and angles on the screen against worked values.
 */
import type { PathPoint } from '../records/path';

import { metresBetween, nearestIndex, screenAngle } from './geo';

// At latitude 30 a degree of longitude shrinks by cos 30°, about 0.866: 111,319 m becomes 96,405
// m.
test.each<[PathPoint, PathPoint, number]>([
  [[120, 30], [120, 30], 0],
  [[120, 30], [120, 31], 111_319],
  [[120, 30], [121, 30], 96_405],
])('from %j to %j it is %i m', (from, to, metres) => expect(metresBetween(from, to)).toBe(metres));

test('of two points as near, to the metre, the later one is the nearest', () => {
  // Indexes 1 to 3 all round to 0 m, so the last of them wins; the outer two are some 964 m away.
  const path: PathPoint[] = [
    [120.01, 30],
    [120.000001, 30],
    [120, 30],
    [120.000002, 30],
    [120.01, 30],
  ];
  expect(nearestIndex([120, 30], path)).toBe(3);
  expect(nearestIndex([120, 30], [])).toBe(-1);
});

test.each<[string, PathPoint, number]>([
  ['east', [120.1, 30], 0],
  ['south', [120, 29.9], 90],
  ['west', [119.9, 30], 180],
  ['north', [120, 30.1], -90],
  // A degree of latitude is drawn longer than one of longitude.
  ['north-east', [120.1, 30.1], -49.1],
])('%s is at %j', (_, to, angle) => expect(screenAngle([120, 30], to)).toBeCloseTo(angle, 1));
