/*
 * Checks that 0 counts as a number, while empty and null give no name.
 */
import { lineName } from './lineName';

test.each([
  ['12', '12路'],
  [12, '12路'],
  [0, '0路'],
  ['', ''],
  [null, ''],
])('%j reads "%s"', (lineNum, name) => expect(lineName(lineNum)).toBe(name));
