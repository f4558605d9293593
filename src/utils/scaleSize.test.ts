/*
 * Checks that scaled lengths land on whole device pixels, for windows of three shapes.
 */
import { scaleFor } from './scaleSize';

const designed = { width: 375, height: 667, pixelRatio: 2 };
/**
 * The factor is 360 / 375 = 0.96, so -10 becomes -28.8 pixels, floored to -29, plus one -28.
 */
const tall = { width: 360, height: 780, pixelRatio: 3 };
const wide = { width: 750, height: 667, pixelRatio: 1 };

test.each([
  ['a whole number of pixels gains one', designed, 100, 100.5],
  ['nothing is one pixel', designed, 0, 0.5],
  ['the width decides on a tall window', tall, 100, 289 / 3],
  ['a negative length loses a part of a pixel', tall, -10, -28 / 3],
  ['the height decides on a wide window', wide, 100, 101],
])('%s', (_, screen, length, expected) => {
  expect(scaleFor(screen)(length)).toBeCloseTo(expected, 10);
});
