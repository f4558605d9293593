/*
 * Wraps the purchase of the weekly pass for a page. A paid purchase first marks the pass as bought
 * and then reloads, and each return of the app to the front is passed on to the purchase.
 */
import { useEffect } from 'react';

import { showProgress } from '@/components/overlay/progress';
import { usePassPurchase, type PassKind } from '@/pages/coupons/pass/usePass';
import { onAppActive } from '@/platform/appState';
import { OS } from '@/platform/os';
import { pause } from '@/utils/pause';

export const WEEKLY_PASS: PassKind = { ticketTypeNo: '0042', ticketType: '3' };

const SETTLING_MS = 5000;
const IOS_WECHAT_SETTLING_MS = 8000;

/** The purchase of the weekly pass. `reload` also runs where it is unclear whether it was paid. */
export function useGreenPass(markBought: () => void, reload: () => void) {
  const onPaid = () => {
    markBought();
    reload();
  };
  const purchase = usePassPurchase(onPaid, {
    // WeChat on an iPhone gets 8 seconds, anything else 5.
    settle: (app) => pause(OS === 'ios' && app === 'wechat' ? IOS_WECHAT_SETTLING_MS : SETTLING_MS),
    cover: () => showProgress(''),
    onDoubt: reload,
  });
  useEffect(() => {
    const returns = onAppActive(() => void purchase.backInFront());
    // Runs on unmount and when the purchase changes, so an old purchase is not told of later
    // returns.
    return () => returns.remove();
  }, [purchase]);
  return purchase;
}
