import dayjs from 'dayjs';

import { sameCode } from '@/api/numeric';
import type { RefundableTrip, RefundableTrips } from '@/api/rideRefund';

import { refundStatusOf, type RefundStatus } from '../shared/refundStatuses';

export interface OfferedTrip extends RefundableTrip {
  /** Of its application, if it has had one. */
  statusInfo?: NonNullable<RefundableTrips['lineStationDataVos']>[number];
}

const paidAt = ({ payTime }: OfferedTrip) => dayjs(payTime ?? null).valueOf() || 0;

const byTurn = (one: OfferedTrip, other: OfferedTrip) =>
  Number(!!one.statusInfo) - Number(!!other.statusInfo) || paidAt(other) - paidAt(one);

/** Those without an application first, and the latest first among equals. */
export const offeredTrips = (answer: RefundableTrips): OfferedTrip[] =>
  (answer.tradeAppDetialVos ?? [])
    .map((trip) => ({
      ...trip,
      statusInfo: answer.lineStationDataVos?.find((one) =>
        sameCode(one.outTradeNo, trip.outTradeNo),
      ),
    }))
    .sort(byTurn);

/** The application that keeps a trip from being chosen: any that was not withdrawn. */
export function lockOf({ statusInfo }: OfferedTrip): RefundStatus | undefined {
  const status = statusInfo && refundStatusOf(statusInfo.refundStatus);
  return status?.stage === 'withdrawn' ? undefined : status;
}

/** The chosen trip in a list that was loaded anew, unless it is gone or locked now. */
export const findAgain = (chosen: OfferedTrip, trips: readonly OfferedTrip[]) =>
  trips.find((trip) => sameCode(trip.outTradeNo, chosen.outTradeNo) && !lockOf(trip));
