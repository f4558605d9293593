/*
 * Checks the retirement pages' helpers without rendering a page: the delay table worked out for
 * each person type, the month at which the birth picker opens, and the reading of the server's
 * answer. The first two are plain calls. The last goes through a gateway with a prepared answer
 * and a spied toast, so both the result and the message are seen.
 */
import dayjs from 'dayjs';

import { toastUtil } from '@/components/overlay/toast';

import { connectGateway } from '../../../gateway/createGateway';

import { openingMonth } from './birthMonths';
import { delayGroups } from './delayGroups';
import { getRetireTime } from './getRetireTime';
import { personTypes } from './personTypes';

// In each row, birth plus age gives retirement: 1968-09 plus 61 years is 2029-09, a delay of 12
// months on 60 years.
test.each([
  [0, 0, '60岁1个月', '1个月', '1965年01月 2025年02月', '1965年04月 2025年05月'],
  [0, 1, '60岁2个月', '2个月', '1965年05月 2025年07月', '1965年08月 2025年10月'],
  [0, 11, '61岁', '12个月', '1968年09月 2029年09月', '1968年12月 2029年12月'],
  [0, -1, '63岁', '36个月', '1976年09月 2039年09月', '1976年12月 2039年12月'],
  [1, 0, '55岁1个月', '1个月', '1970年01月 2025年02月', '1970年04月 2025年05月'],
  [1, -1, '58岁', '36个月', '1981年09月 2039年09月', '1981年12月 2039年12月'],
  [2, 1, '50岁2个月', '2个月', '1975年03月 2025年05月', '1975年04月 2025年06月'],
  [2, -1, '55岁', '60个月', '1984年11月 2039年11月', '1984年12月 2039年12月'],
])('table %d, group %d: %s', (type, at, age, delay, first, last) => {
  // An index of -1 takes the last group, however many there are.
  const group = delayGroups(personTypes[type]!).at(at)!;
  const rows = group.rows.map(({ birth, retirement }) => `${birth} ${retirement}`);
  expect([group.age, group.delay, rows[0], rows.at(-1)]).toEqual([age, delay, first, last]);
});

// Without a chosen birth the picker opens at today's month, yet a day in 2031 gives 2030-12.
test.each([
  ['1965-01', '2026-03-15', ['1965', '01']],
  ['', '2026-03-15', ['2026', '03']],
  ['', '2031-03-15', ['2030', '12']],
])('with "%s" chosen on %s the picker opens at %j', (birth, today, opening) =>
  expect(openingMonth(birth, dayjs(today).toDate())).toEqual(opening),
);

test.each([
  [{}, '60岁,2024年12月,0个月', undefined],
  [{ code: '9000' }, '', undefined],
  [{ data: { age: 60 } }, '', undefined],
  [{ code: '6006', data: '60岁' }, undefined, undefined],
  [{ code: '4001', message: '' }, undefined, undefined],
  [{ code: '1205', message: '系统繁忙' }, undefined, '系统繁忙'],
])('the answer %j gives %j', async (answer, result, told) => {
  // spyOn returns the existing spy for later rows, so its earlier calls must be cleared or
  // lastCall would be stale.
  const fail = jest.spyOn(toastUtil, 'fail').mockImplementation().mockClear();
  connectGateway().next('/auth/retire/v1/time', answer);
  expect(await getRetireTime('1964-12', personTypes[0])).toBe(result);
  expect(fail.mock.lastCall?.[0]).toBe(told);
});
