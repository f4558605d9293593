/*
 * Checks the days that the quick ranges begin and end on, and the period that a filter turns into.
 */
import dayjs from 'dayjs';

import { everything, periodOf, quickRanges } from './recordFilter';

// Both days are ends of months, where a month back has no such day: 31 March gives 28 February.
// Three days count today: 29, 30 and 31 May.
test.each([
  ['2025-05-31', ['2025-05-29', '2025-05-24', '2025-04-30']],
  ['2025-03-31', ['2025-03-29', '2025-03-24', '2025-02-28']],
])('the quick ranges on %s', (today, starts) => {
  const ranges = quickRanges(dayjs(today));
  expect(ranges.map(({ startTime }) => startTime)).toEqual(starts);
  expect(ranges.map(({ endTime }) => endTime)).toEqual([today, today, today]);
});

const selTimes = { label: '近3天', startTime: '2025-05-29', endTime: '2025-05-31' };
const days = { startTime: '2025-05-01', endTime: '2025-05-02' };

// A half-picked period counts as none. The last day is included up to its last second.
test.each([
  ['nothing', everything, {}],
  ['a first day only', { ...days, endTime: '' }, {}],
  ['both days', days, { starTime: '2025-05-01 00:00:00', endTime: '2025-05-02 23:59:59' }],
  [
    'a quick range',
    { ...everything, selTimes },
    { starTime: '2025-05-29 00:00:00', endTime: '2025-05-31 23:59:59' },
  ],
])('the period of %s', (_, filter, period) => expect(periodOf(filter)).toEqual(period));
