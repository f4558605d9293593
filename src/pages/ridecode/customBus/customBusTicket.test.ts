/*
 * Checks the helpers of customBusTicket on a single trip and on the two ways of one round trip,
 * which share the orderNo C2.
 */
import type { CustomBusOrder } from '@/api/services';

import {
  departureOf,
  findHanded,
  journeyOf,
  passengersOf,
  payloadOf,
  stopsOf,
} from './customBusTicket';

const single: CustomBusOrder = {
  orderNo: 'C1',
  lineType: '0',
  routeName: '东站快线',
  startSite: '东站',
  endSite: '湖滨公园',
  startBusTime: '07:30',
  adultBuyNum: 2,
};
const there = { ...single, orderNo: 'C2', lineType: '1' };
/**
 * Keeps startSite and endSite of the way there, so stopsOf has to prefer the return names.
 */
const back = {
  ...there,
  returnTime: '18:00',
  returnStartSiteName: '湖滨公园',
  returnEndSiteName: '东站',
};

it.each([
  ['a single trip', single, 3, '东站', '发车时间：07:30'],
  ['the way there', there, 1, '东站', '去程时间：07:30'],
  ['the way back', back, 2, '湖滨公园', '返程时间：18:00'],
  [
    'home from a match',
    { ...back, routeName: '排超联赛专线' },
    2,
    '湖滨公园',
    '返程时间：赛后40分钟发车',
  ],
  ['a way back without a name', { ...back, routeName: null }, 2, '湖滨公园', '返程时间：18:00'],
  ['another kind of line', { ...back, lineType: '2' }, 3, '东站', '去程时间：07:30'],
])('%s', (_, order, journey, from, departure) => {
  expect([journeyOf(order), stopsOf(order).from, departureOf(order)]).toEqual([
    journey,
    from,
    departure,
  ]);
});

it('counts children only where there are any', () => {
  expect(passengersOf(single)).toBe('已购票数：2（2成人票）');
  expect(passengersOf({ ...single, withChildrenNumber: 1 })).toBe(
    '已购票数：3（2成人票 · 1儿童票）',
  );
});

// The first 4 and the last 11 characters are cut: 17 characters leave 2, and 15 leave none. With
// 10 the end would be -1, which slice counts from the back, so payloadOf holds it at 4.
it.each([
  ['1234AB12345678901', 'AB'],
  ['1234A12345678901', 'A'],
  ['123412345678901', ''],
  ['1234567890', ''],
  [undefined, ''],
])('the payload of %s is "%s"', (ownerData, payload) =>
  expect(payloadOf({ state: 1, ownerData })).toBe(payload),
);

it('finds the way that was handed over', () => {
  const orders = [single, there, back];
  // Without a returnTime the first match counts, and there is listed before back.
  expect(findHanded(orders, { orderNo: 'C2' })).toBe(there);
  expect(findHanded(orders, { orderNo: 'C2', returnTime: '18:00' })).toBe(back);
  expect(findHanded(orders, { orderNo: 'C2', returnTime: '19:00' })).toBeUndefined();
});
