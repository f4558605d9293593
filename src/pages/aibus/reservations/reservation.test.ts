/*
 * Pins down how reservation records turn into statuses, button texts, passenger rows, stops and
 * time limits. The cases work on small partial records, and the time cases pass the clock in, so
 * nothing depends on when they run.
 */
import type { UserPlanPassenger } from '@/api/driverlessRecords';
import { encryptAES } from '@/utils/ciphers';

import { formatIdCard } from '../shared/person';

import { formatPassengersList, getButtonText, getOrderStatus, withStatus } from './reservation';
import { homeRouteOf, routeOf } from './routeOf';
import { canCancel, isBoardingTime } from './times';

/**
 * Codes appear as strings and as numbers because both must match. The cancelled one also carries a
 * ridden `slotCard`, which shows that `cancel` wins.
 */
const [waiting, ridden, cancelled] = [
  { cancel: '0' },
  { slotCard: '1' },
  { cancel: 1, slotCard: 1 },
];

// An empty list counts as waiting but offers booking, since there is no passenger to board. The
// null entry is skipped.
test.each<[(UserPlanPassenger | null)[], string, string]>([
  [[], 'waiting', '立即预约'],
  [[ridden, waiting], 'waiting', '刷码上车'],
  [[cancelled, null, ridden], 'ridden', '再次预约'],
  [[cancelled, cancelled], 'cancelled', '再次预约'],
])('a reservation of %j is %s and offers %s', (userPlanResp, status, action) =>
  expect([getOrderStatus({ userPlanResp }), getButtonText({ userPlanResp })]).toEqual([
    status,
    action,
  ]),
);

test('only those still to be ridden are reversed', () => {
  // The ids are places in the list: 0 and 2 are waiting, 1 and 3 ridden. Waiting ones come back as
  // 2, 0.
  const plans = [waiting, ridden, waiting, ridden].map((one, id) => ({ id, userPlanResp: [one] }));
  expect(withStatus(plans, 'waiting').map(({ id }) => id)).toEqual([2, 0]);
  expect(withStatus(plans, 'ridden').map(({ id }) => id)).toEqual([1, 3]);
});

test('names go by their place in the list, and show as sent where they cannot be read', () => {
  // Place 0 has no entry and gives no row. At place 1 the list's name beats the entry's own; place
  // 2 has no name in the list, so the entry's plain text is shown.
  const rows = formatPassengersList({
    userNames: ['', encryptAES('林晓月')],
    userPlanResp: [null, { userName: encryptAES('别人') }, { userName: '明文' }],
  });
  expect(rows.map(({ name }) => name)).toEqual(['林晓月', '明文']);
  expect(['12345678', '110101199001011234'].map(formatIdCard)).toEqual([
    '12345678',
    '110101********1234',
  ]);
});

// With two hyphens, the detail keeps everything after the first, while the home stops at the
// second. An unclosed bracket falls back to the record's own stops.
test.each([
  ['A1(甲站-乙站)', '甲站 乙站', '甲站 乙站'],
  ['A1(甲-乙-丙)', '甲 乙-丙', '甲 乙'],
  ['A1(甲站-乙站', '起 止', '起 止'],
])('the stops of %s', (lineName, inDetail, atHome) => {
  const plan = { lineName, startSite: '起', endStation: '止' };
  const texts = [routeOf(plan), homeRouteOf(plan)].map(
    (one) => `${one.name} ${one.start} ${one.end}`,
  );
  expect(texts).toEqual([`A1 ${inDetail}`, `A1 ${atHome}`]);
});

test('the boarding window excludes its bounds; the last moment to cancel is included', () => {
  // Months count from 0, so 2 is March. Both values are local time, so the time zone does not
  // matter.
  const [beginTime, leaves] = ['2026-03-15 08:00:00', new Date(2026, 2, 15, 8).getTime()];
  const offsets = [-600_000, -599_999, 599_999, 600_000];
  expect(offsets.map((ms) => isBoardingTime(beginTime, leaves + ms))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  // The record's `currentTime` replaces the clock passed in, hence the 0. Exactly 15 minutes after
  // departure is still allowed, one second more is not.
  const at = (time: string) => canCancel({ beginTime, currentTime: `2026-03-15 ${time}` }, 0);
  expect([at('08:15:00'), at('08:15:01'), canCancel({}, leaves)]).toEqual([true, false, true]);
});
