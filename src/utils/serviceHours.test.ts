/*
 * Checks at which clock times a line counts as running, with both ends of its hours excluded.
 */
import dayjs from 'dayjs';

import { isInService } from './serviceHours';

const at = (time: string) => dayjs(`2026-01-01T${time}`).valueOf();

// An end before the start runs past midnight; 24:00 is no such end, so 00:10 is out. Missing hours
// become NaN, which fails every comparison.
it.each([
  ['05:30', '23:00', { '05:29:59': false, '05:30:00': false, '05:30:01': true, '23:00:00': false }],
  ['05:30', '00:30', { '00:29:59': true, '00:30:00': false, '04:00:00': false, '12:00:00': true }],
  ['05:30', '24:00', { '00:10:00': false, '23:59:59': true }],
  ['', '23:00', { '12:00:00': false }],
  ['05:30', undefined, { '12:00:00': false }],
])('%s to %s', (lineStart, lineEnd, expected) => {
  const times = Object.keys(expected);
  const found = times.map((time) => [time, isInService({ lineStart, lineEnd }, at(time))]);
  expect(Object.fromEntries(found)).toEqual(expected);
});
