/*
 * Checks the badge for each mix of the two flags; a suspended line hides its discount.
 */
import { getLineState } from './getLineState';

test.each([
  [{}, undefined],
  [{ isDiscounts: { lineName: '8' } }, '换乘'],
  [{ isStop: { lineUuid: '8_1' } }, '停运'],
  [{ isDiscounts: { lineName: '8' }, isStop: { lineUuid: '8_1' } }, '停运'],
])('the badge of %j is %s', (line, text) => expect(getLineState(line)?.smallText).toBe(text));
