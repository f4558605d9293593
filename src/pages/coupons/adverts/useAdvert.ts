/*
 * Loads an advert and grabs coupons from it. The page supplies the request, and grab adds the ids,
 * waits for the answer and confirms a success in a dialog. Closing that dialog by its button
 * reloads the advert, which renews the counts.
 */
import { useState } from 'react';

import { successOf } from '@/api/answers';
import type { ActivityCouponCard } from '@/api/coupons';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { useScreenLife } from '@/app/useScreenLife';
import { useLoad } from '@/components/loaded/useLoad';

import type { Advert } from './advert';

export type Grab = (
  issue: ActivityCouponCard,
  send: (ids: { issueAppId: Numeric; advId: Numeric }) => Promise<ResponseEnvelope>,
) => Promise<void>;

/** What the page of an advert shows, and the way to one of its coupons. The first `load` holds for good. */
export function useAdvert(load: () => Promise<Advert | undefined>) {
  // Wrapped in a function because useState would otherwise call the loader and keep its promise.
  const [first] = useState(() => load);
  const advert = useLoad(first);
  const screen = useScreenLife();

  const grab: Grab = async ({ issueAppId }, send) => {
    const advId = advert.now.state === 'there' ? advert.now.value.detail.advId : undefined;
    // Before the advert is there, or without its id, nothing is sent.
    if (advId == null) return;
    if (!(await screen.whileOpen(successOf(send({ issueAppId, advId }))))) return;
    screen.ask({
      title: '领取成功',
      content: '去【我的】-【优惠券】使用',
      buttons: [{ text: '关闭', primary: true, onPress: () => void advert.reload() }],
    });
  };

  return { advert, grab };
}
