/*
 * Shows a rating that already exists. The ride comes from the push payload, its rating is asked
 * from the server by trade number and riding time, and the shared rating screen draws both without
 * a change handler. Until the rating is there, a page with the same title shows the state of the
 * load.
 */
import { useCallback, useMemo } from 'react';

import { successOf } from '@/api/answers';
import { findEvaluateByTrade } from '@/api/card';
import { sameCode } from '@/api/numeric';
import type { RideRating } from '@/api/rideRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { parseRecord } from '@/utils/parseRecord';

import { RATING, RatingScreen, SubmittedBadge } from './RatingScreen';
import type { RatingParams, RideRatingPayload } from './RideRatingPayload';

async function askRating({
  tradeNo,
  ridingTime,
}: Partial<RideRatingPayload>): Promise<Partial<RideRating> | undefined> {
  // No trade number means nothing to ask: the ride appears with no stars rather than as a failed
  // load.
  if (!tradeNo) return {};
  const answer = await successOf(findEvaluateByTrade({ tradeNo, ridingTime }));
  // Undefined stands for a failed request, an empty object for a success without data.
  return answer && (answer.data ?? {});
}

/** The rating that the rider has given a ride, or the system in the rider's place. */
export function ReadEvaluate({ route: { params } }: ScreenProps<RatingParams>) {
  const payload = params?.result?.payload;
  // Memoised because `ride` is a dependency of the callback below: a fresh object at each render
  // would make a new question each time.
  const ride = useMemo(() => parseRecord<RideRatingPayload>(payload), [payload]);
  const rating = useLoad(useCallback(() => askRating(ride), [ride]));
  const { now } = rating;
  if (now.state !== 'there')
    return (
      <ListPage title={RATING}>
        <Loaded of={rating}>{() => null}</Loaded>
      </ListPage>
    );
  return sameCode(ride.isAutoRiding, 1) ? (
    <RatingScreen ride={ride} rating={now.value} note="当前评价为系统自动好评" />
  ) : (
    <RatingScreen ride={ride} rating={now.value} footer={<SubmittedBadge />} />
  );
}
