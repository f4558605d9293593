/*
 * Checks the limits that `follow` sets to scale and movement.
 */
import { follow, UNZOOMED } from './zoom';

const screen = { x: 400, y: 600 };
const point = (x: number, y: number) => ({ x, y });

it('grows with the distance of two fingers, between its own size and four times that', () => {
  const start = [point(100, 100), point(200, 100)];
  const spreadBy = (times: number) => [point(100, 100), point(100 + 100 * times, 100)];
  const scaleAfter = (times: number) => follow(UNZOOMED, start, spreadBy(times), screen).scale;
  // The fingers start 100 apart, so 200, 50 and 1000 apart ask for 2, 0.5 and 10 times; the last
  // two are held at 1 and 4.
  expect([2, 0.5, 10].map(scaleAfter)).toEqual([2, 1, 4]);
});

it('follows one finger, but never leaves the screen', () => {
  const enlarged = { x: 0, y: 0, scale: 2 };
  const drag = (x: number, y: number) => follow(enlarged, [point(0, 0)], [point(x, y)], screen);
  expect(drag(50, -60)).toEqual({ x: 50, y: -60, scale: 2 });
  // At scale 2 the picture overhangs by 400 / 2 = 200 at each side and 600 / 2 = 300 above and
  // below, and may move no further.
  expect(drag(900, -900)).toEqual({ x: 200, y: -300, scale: 2 });
  expect(follow(UNZOOMED, [point(0, 0)], [point(50, 50)], screen)).toEqual(UNZOOMED);
});
