/*
 * Checks the grouping and rounding of numbers, and the distances built on them.
 */
import { formatDistance } from './formatDistance';
import { number_format } from './number_format';

test.each([
  [1234.5, 2, '1,234.50'],
  [1.234, 2, '1.24'],
  // 1.1 × 100 lies slightly above 110, and decimals are rounded up.
  [1.1, 2, '1.11'],
  [2.5, 0, '3'],
  [1234567, 0, '1,234,567'],
  [-123456.5, 1, '-123,456.5'],
  ['no number', 2, '0.00'],
])('number_format(%s, %s) is %s', (value, decimals, text) =>
  expect(number_format(value, decimals)).toBe(text),
);

// Metres are cut, not rounded, and 1000 itself still reads as metres. 1100 becomes 1.1, which
// rounds up to 1.11.
test.each([
  [999.9, '999米'],
  [1000, '1000米'],
  [1100, '1.11公里'],
  ['1500', '1.50公里'],
])('%s metres read %s', (metres, text) => expect(formatDistance(metres)).toBe(text));
