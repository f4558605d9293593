/*
 * Checks that sums come out as exact numbers and differences as texts with the decimals of the
 * longer amount.
 */
import { accAdd, accSub } from './money';

test.each([
  [0.1, 0.2, 0.3],
  [1.5, 2.25, 3.75],
  ['19.90', 0.1, 20],
  [-1.5, 0.25, -1.25],
])('%s + %s = %s', (a, b, sum) => expect(accAdd(a, b)).toBe(sum));

test.each([
  [0.3, 0.1, '0.2'],
  [10, 2.5, '7.5'],
  [5, 3, '2'],
  [1, 0.25, '0.75'],
])('%s - %s = "%s"', (a, b, difference) => expect(accSub(a, b)).toBe(difference));
