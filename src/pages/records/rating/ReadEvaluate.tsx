import { useCallback, useEffect } from 'react';

import { findEvaluateByTrade } from '@/api/card';
import { successOf } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import type { RideRating } from '@/api/rideRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { parseRecord } from '@/utils/parseRecord';
import { useLoaded } from '@/utils/useLoaded';

import { RatingScreen, SubmittedBadge } from './RatingScreen';
import type { RatingParams, RideRatingPayload } from './RideRatingPayload';

interface GivenRating {
  ride: Partial<RideRatingPayload>;
  rating: Partial<RideRating>;
}

async function askRating(payload: string | undefined): Promise<GivenRating | undefined> {
  const ride = parseRecord<RideRatingPayload>(payload);
  const { tradeNo, ridingTime } = ride;
  if (!tradeNo) return undefined;
  const answer = await successOf(findEvaluateByTrade({ tradeNo, ridingTime }));
  return answer && { ride, rating: answer.data ?? {} };
}

/** The rating that the rider has given a ride, or the system in the rider's place. */
export function ReadEvaluate({ route: { params } }: ScreenProps<RatingParams>) {
  const payload = params?.result?.payload;
  const ask = useCallback(() => askRating(payload), [payload]);
  const [given, load] = useLoaded(ask, { ride: {}, rating: {} });
  useEffect(load, [load]);
  return sameCode(given.ride.isAutoRiding, 1) ? (
    <RatingScreen {...given} note="当前评价为系统自动好评" />
  ) : (
    <RatingScreen {...given} footer={<SubmittedBadge />} />
  );
}
