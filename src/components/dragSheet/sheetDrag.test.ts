/*
 * Checks resting places on both sides of each limit; 160 under a bar of 50 counts as 110, so the
 * sheet rises.
 */
import { HIGH, LOW, restingTop } from './sheetDrag';

test.each([
  [300, 0, LOW],
  [121, 0, LOW],
  [120, 0, 120],
  [119, 0, HIGH],
  [1, 0, HIGH],
  [0, 0, 0],
  [-240, 0, -240],
  [160, 50, HIGH + 50],
  [40, 50, 40],
])('a sheet let go of at %d, under a status bar of %d, rests at %d', (top, statusBar, resting) => {
  expect(restingTop(top, statusBar)).toBe(resting);
});
