/*
 * Checks the puzzle's rules without a canvas or a server: the tolerance, the test for a hand, the
 * spoken hints, and the random choices. Chance is replaced by fixed functions, so the results are
 * exact.
 */
import { placeHole } from './hole';
import { describe as tellPlace, isByHand, isPlaced } from './judge';
import { pictureNumber } from './picture';

// The distance must be below 10 after the fraction is cut off: 109.9 counts as 109, which is 9
// away.
test.each([
  [91, true],
  [109.9, true],
  [90, false],
  [110, false],
])('a piece let go at %s is in its hole at 100: %s', (left, placed) =>
  expect(isPlaced(left, 100)).toBe(placed),
);

test.each([
  [[], false],
  [[3], false],
  [[2, 2, 2], false],
  [[2, 2, 3], true],
])('a drag that went up and down by %j is by hand: %s', (wobble, byHand) =>
  expect(isByHand(wobble)).toBe(byHand),
);

test.each([
  [20, '还要向右80'],
  [130, '还要向左30'],
  [104, '已对准，请稍候'],
])('a blind rider hears where a piece at %s is', (left, text) =>
  expect(tellPlace(left, 100)).toBe(text),
);

test('the hole keeps clear of the edges and of the piece', () => {
  const size = { width: 290, height: 145 };
  // A piece is 63 wide and the edge 10, so x runs from 73 to 290 - 73 = 217.
  expect(placeHole(size, () => 0)).toEqual({ x: 73, y: 28 });
  expect(placeHole(size, () => 1)).toEqual({ x: 217, y: 72 });
});

// The remainder by 13 picks the picture, and a remainder of 0 becomes 1. The added half keeps
// rounding errors from reaching the next lower number.
test.each([
  [0, 1],
  [13, 1],
  [12, 12],
  [99_999, 3],
])('the random number %i asks for picture %i', (number, picture) =>
  expect(pictureNumber(() => (number + 0.5) / 100_000)).toBe(picture),
);
