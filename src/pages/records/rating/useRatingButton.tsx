/*
 * Offers the button that leads from a ride record to its rating: to read it if one was given, to
 * give it if not. Which of the two is asked from the server, and the record is then packed into
 * the parameters of the target screen. Callers get undefined when there is no button to show.
 */
import { useCallback } from 'react';

import { successOf } from '@/api/answers';
import { findEvaluateByTrade } from '@/api/card';
import { sameCode } from '@/api/numeric';
import type { RideRecord } from '@/api/rideRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { useExtra } from '@/components/loaded/useExtra';
import { UIButton } from '@/components/UIButton';

import { recordKind } from '../shared/recordKind';

import { toGivenRating, toRating } from './RideRatingPayload';

const RATED = 1;
const UNRATED = 2;

async function askIsForEvaluate(record: RideRecord | undefined) {
  if (!record?.orderNo) return undefined;
  const { orderNo: tradeNo, ridingTime } = record;
  const answer = await successOf(findEvaluateByTrade({ tradeNo, ridingTime }));
  // A success with any other value, or with no data, counts as unrated; a failed request stays
  // undefined.
  return answer && (sameCode(answer.data?.isForEvaluate, RATED) ? RATED : UNRATED);
}

/** The way from a ride to its rating, if it has one. It is asked anew at each return. */
export function useRatingButton(record: RideRecord | undefined) {
  const ask = useCallback(() => askIsForEvaluate(record), [record]);
  const [isForEvaluate, reload] = useExtra(ask, record?.isForEvaluate);
  useReload(reload);

  // This return has to stay below the hooks, which must run in the same order at each render.
  // Refunds and extra charges get no button.
  if (!record || recordKind(record) !== 'ride') return undefined;
  if (sameCode(isForEvaluate, RATED))
    return (
      <UIButton title="查看评价" onPress={() => routerHelper.navigate(toGivenRating(record))} />
    );
  if (sameCode(isForEvaluate, UNRATED))
    return <UIButton title="去评价" onPress={() => routerHelper.navigate(toRating(record))} />;
  return undefined;
}
