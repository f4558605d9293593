/*
 * Lets the rider score a ride and sends the result. The ride is read from the push payload, the
 * scores gather in local state, and the stage moves from editing to sending, then to stored or
 * back to editing. The shared rating screen gets a change handler in the editing stage alone, so
 * nothing can alter while a request runs.
 */
import { useState } from 'react';

import { successOf } from '@/api/answers';
import { getEvaluate } from '@/api/card';
import type { RideRating } from '@/api/rideRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { UIButton } from '@/components/UIButton';
import { parseRecord } from '@/utils/parseRecord';

import { RatingScreen, SCORES, SubmittedBadge } from './RatingScreen';
import type { RatingParams, RideRatingPayload } from './RideRatingPayload';

/**
 * Zero means not chosen yet; `submit` refuses while one of the three scores is still 0.
 */
const unrated: RideRating = {
  comprehensiveEvaluation: 0,
  carEnvironment: 0,
  serviceAttitude: 0,
  remark: '',
};

/** A second push may bring another ride to the open screen: nothing passes on to it. */
export function Evaluate({ route: { params } }: ScreenProps<RatingParams>) {
  const payload = params?.result?.payload;
  return <NewRating key={payload} ride={parseRecord<RideRatingPayload>(payload)} />;
}

function NewRating({ ride }: { ride: Partial<RideRatingPayload> }) {
  const [rating, setRating] = useState(unrated);
  const [stage, setStage] = useState<'editing' | 'sending' | 'stored'>('editing');
  const screen = useScreenLife();
  // Without a trade number the button stays disabled, as the rating could not be tied to a ride.
  const { lineNo, paid, payType, raid, ridingTime, tradeNo = '' } = ride;

  async function submit(): Promise<void> {
    if (SCORES.some(([name]) => !rating[name])) return toastUtil.fail('请完成评价');
    setStage('sending');
    const remark = rating.remark || '您没有填写评价内容';
    // The remark must follow the spread, or the empty one in `rating` would replace the stock
    // text.
    const body = { lineNo, paid, payType, raid, ridingTime, tradeNo, ...rating, remark };
    const isStored = await screen.whileOpen(successOf(getEvaluate(body)));
    // After a failure the scores are still in state, so the rider can send them again.
    setStage(isStored ? 'stored' : 'editing');
    if (isStored) toastUtil.message('提交成功');
  }

  const change = (part: Partial<RideRating>) => setRating((before) => ({ ...before, ...part }));
  const button = <UIButton title="提交评价" disabled={!tradeNo} onPress={submit} />;
  return (
    <RatingScreen
      ride={ride}
      rating={rating}
      onChange={stage === 'editing' ? change : undefined}
      note={'请于7天内进行评价\n过7天未评价，系统将自动好评'}
      footer={stage === 'stored' ? <SubmittedBadge /> : button}
    />
  );
}
