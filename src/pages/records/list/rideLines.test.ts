/*
 * Pins the wording of list rows: each case builds a partial record, runs it through one of the
 * line makers and matches just the fields it names. The casts let a case leave out what it does
 * not test, so a field missing from an expectation is unchecked, not absent.
 */
import type { LanheRide, QiyuanRide, RideRecord } from '@/api/rideRecords';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroTrip } from '@/platform/metro/MetroSdk';

import { busLines, districtLines, lanheLines, metroLines, qiyuanLines } from './rideLines';

const bus = (row: object) => busLines(row as RideRecord);
/**
 * The two fen defaults differ so that the amount tells which one was read: state 8 gives 1.50 from
 * 150, state '5' gives 2.00 from 200.
 */
const metro = (row: object) => metroLines({ amountPay: 150, amountDue: 200, ...row } as MetroTrip);

test.each([
  [
    bus({ recordType: 1, lneName: '12路', ridingTime: '2025-03-01 08:05:09', paId: 1.1 }),
    { title: '12路上车', time: '2025-03-01 08:05', kind: '乘车', amount: '1.10', isOwed: false },
  ],
  [bus({ recordType: 3, paId: '2', refundMoney: 0.5 }), { kind: '乘车补扣费', amount: '1.50' }],
  [bus({ recordType: 1, isPay: '0' }), { amount: '0.00', isOwed: true, note: '支付失败' }],
  [
    bus({ recordType: 2, isPay: 0, paId: 9, refundRidePaid: 2 }),
    { kind: '乘车退款', amount: '2.00', isOwed: false },
  ],
  [metro({ state: 8, payMode: '支付宝' }), { amount: '1.50', note: '已退款', isNoteAlert: false }],
  [metro({ state: '5' }), { amount: '2.00', isOwed: true, note: '待支付', isNoteAlert: true }],
  [metro({ state: 9 }), { amount: '2.00', isOwed: false, note: '未知状态' }],
  [
    districtLines({ travelType: '1', recordState: 0, payMoney: 1 } as unknown as DistrictRide),
    { kind: '联程', amount: '1.00', isOwed: true, note: '支付宝:未支付' },
  ],
  [
    qiyuanLines({ lineName: '7', payStatus: '2', payFailReason: '欠费' } as unknown as QiyuanRide),
    { title: '7路上车', isOwed: true, note: '欠费' },
  ],
  [lanheLines({ isPay: 1, paid: 2, raid: 1.5 } as LanheRide), { amount: '1.50', isOwed: false }],
])('row %#', (lines, expected) => expect(lines).toMatchObject(expected));

// The record does carry a paId of 2, so it is the unknown kind that leaves the amount out.
test('a record of an unknown kind shows no amount', () => {
  expect(bus({ recordType: 7, paId: 2 }).amount).toBeUndefined();
});
