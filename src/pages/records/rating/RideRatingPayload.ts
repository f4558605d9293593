import type { Numeric } from '@/api/numeric';
import type { RatedRide, RideRecord } from '@/api/rideRecords';
import type { Target } from '@/app/navigation/routerHelper';
import type { PushMessage } from '@/app/push/PushMessage';

/** The ride that a rating screen is about. */
export interface RideRatingPayload extends RatedRide {
  busNo?: Numeric | null;
  /** 1 when the system gave the rating. */
  isAutoRiding?: Numeric | null;
}

/** The ride comes as the payload of a push message, whoever opens the screen. */
export type RatingParams = { result?: PushMessage } | undefined;

function paramsOf(record: RideRecord, isAutoRiding?: Numeric | null): RatingParams {
  const { lineNo, paId: paid, payType, raId: raid, ridingTime, orderNo: tradeNo, busNo } = record;
  const ride = { lineNo, paid, payType, raid, ridingTime, tradeNo, isAutoRiding, busNo };
  return { result: { payload: JSON.stringify(ride) } };
}

export const toRating = (record: RideRecord): Target => ({
  name: 'Evaluate',
  params: paramsOf(record),
});

export const toGivenRating = (record: RideRecord): Target => ({
  name: 'ReadEvaluate',
  params: paramsOf(record, record.isAutoRiding),
});
