/*
 * Pins the earliest start to both sides of each change of rule in the day, and checks times
 * against that limit.
 */
import dayjs from 'dayjs';

import { earliestStart, isTooEarly } from './earliestStart';

test.each([
  ['03:25', '01 14:35'],
  ['05:59', '01 15:09'],
  ['06:00', '01 14:10'],
  ['13:59', '01 22:09'],
  ['14:00', '02 06:10'],
  ['21:59', '02 14:09'],
  ['22:45', '02 14:55'],
])('at %s on the first, the earliest start is %s', (time, expected) => {
  expect(earliestStart(dayjs(`2025-05-01 ${time}`)).format('DD HH:mm')).toBe(expected);
});

// The limit itself is still allowed, and a day after the first has no limit on its time.
test.each([
  ['2025-05-01', '14:34', true],
  ['2025-05-01', '14:35', false],
  ['2025-05-02', '06:00', false],
])('%s %s is too early: %s', (day, time, expected) => {
  expect(isTooEarly(day, time, dayjs('2025-05-01 14:35'))).toBe(expected);
});
