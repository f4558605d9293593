/*
 * Checks the order of the offered trips, their locks and how a choice is found again, all on one
 * small list.
 */
import type { RefundableTrip } from '@/api/rideRefund';

import { findAgain, lockOf, offeredTrips } from './offeredTrips';

const trip = (outTradeNo: string, day: number) =>
  ({ outTradeNo, payTime: `2025-03-0${day} 08:00:00` }) as RefundableTrip;

/**
 * The first status of 'withdrawn' is 6, so the 1 after it is ignored. The 9 of 'odd' is unknown,
 * reads as under review and locks the trip.
 */
const trips = offeredTrips({
  tradeAppDetialVos: [trip('old', 1), trip('withdrawn', 5), trip('odd', 4), trip('new', 2)],
  lineStationDataVos: [
    { outTradeNo: 'withdrawn', refundStatus: 6 },
    { outTradeNo: 'withdrawn', refundStatus: 1 },
    { outTradeNo: 'odd', refundStatus: 9 },
  ],
});

test('free trips come first, and a trip’s first status decides', () => {
  // Paid on day 5, 'withdrawn' is the latest of all, yet it stands behind both trips without an
  // application.
  expect(trips.map((one) => [one.outTradeNo, lockOf(one)?.word])).toEqual([
    ['new', undefined],
    ['old', undefined],
    ['withdrawn', undefined],
    ['odd', '审核中'],
  ]);
});

test('a choice outlasts a reload unless its trip is locked or gone', () => {
  // These are fresh objects, so a match can only come from the trip number.
  const found = ['old', 'odd', 'gone'].map((name) => findAgain(trip(name, 1), trips));
  expect(found).toEqual([trips[1], undefined, undefined]);
});
