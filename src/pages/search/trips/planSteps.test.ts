/*
 * Checks the short texts and steps that a plan's card is made of.
 */
import { effortOf, isDiscounted, minutes, stepsOf } from './planSteps';

const lineUuid = '12_0';

// The last case has a square bracket inside a stop's name, which must not make it a metro line.
test.each([
  ['12(A-B)', '12路', false],
  ['12路(A-B)', '12路', false],
  ['地铁1号线(东站-湖滨公园)[地铁线]', '地铁1号线', true],
  ['K1(A[北]-B)', 'K1路', false],
])('a ride on %s is marked %s', (lineName, text, isMetro) => {
  expect(stepsOf({ transferResult: [{ lineUuid, lineName }] })).toEqual([{ text, isMetro }]);
});

test('walks stand before the rides, and one after the last', () => {
  const chip = { text: '12路', isMetro: false };
  const ride = { lineUuid, lineName: '12', attainWalkNum: 80 };
  // Only the last leg's `attainWalkNum` counts, so the first ride's 80 adds no walk. The middle
  // leg has no line and gives just a walk.
  const legs = [{ ...ride, startWalkNum: '120' }, { startWalkNum: 10 }, ride];
  expect(stepsOf({ transferResult: legs })).toEqual(['walk', chip, 'walk', chip, 'walk']);
  expect(stepsOf({})).toEqual([]);
});

test('what the service leaves out counts as nothing', () => {
  expect([minutes(), effortOf({})]).toEqual(['0分钟', '步行0米 · 0站']);
  expect(effortOf({ walkNum: '1234', acrossNum: 7 })).toBe('步行1.24公里 · 7站');
});

test('offers are for whole line numbers', () => {
  const isOffered = (lineNum: string) => lineNum === '8';
  // `18路` asks for `18`, not `8`, and a bare `8` lacks the ending and is not looked up.
  const marked = ['8路', '18路', '8'].map((text) =>
    isDiscounted({ text, isMetro: false }, isOffered),
  );
  expect(marked).toEqual([true, false, false]);
});
