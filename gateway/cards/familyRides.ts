/*
 * Builds a fixed set of ride records, dated back from `now`: a paid ride, one with money refunded,
 * one whose payment failed and one refund record.
 */
import dayjs from 'dayjs';

import type { RideRecord } from '../../src/api/rideRecords';

const paid = { recordType: 1, isPay: 1, raId: 2, paId: 1, payMethod: 1, terminal: 1 };

const rides = [
  { ...paid, lneName: '12路' },
  { ...paid, lneName: '8路', refundMoney: 0.5 },
  { ...paid, lneName: '24路', isPay: 0, payFailReason: '余额不足' },
  { ...paid, lneName: '12路', recordType: 2, refundRidePaid: 1, refundMethod: 1 },
];

export const RIDE_COUNT = rides.length;

/** One on each of the last days. */
export const familyRides = (now: number): RideRecord[] =>
  rides.map((ride, index) => {
    const moment = dayjs(now).subtract(index + 1, 'day');
    const time = moment.format('YYYY-MM-DD 09:12:30');
    // Only the date differs between these numbers, so two rides on the same day would share one.
    const orderNo = moment.format('YYYYMMDD0912300017');
    // A record of type 2 gets the refund fields and no `payTime`; the ride that was not paid gets
    // a `payTime` of null.
    const ending =
      ride.recordType === 2
        ? { refundTime: time, refundridNo: `R${orderNo}` }
        : { payTime: ride.isPay ? time : null };
    return { ...ride, ...ending, id: index + 1, ridingTime: time, orderNo };
  });
