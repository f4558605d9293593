import { useEffect, useReducer } from 'react';

import { twoDigits } from '@/components/CountdownTimer';
import { countDown } from '@/utils/countDown';

import { payDeadlineToUtcMs } from '../orders/orderRules';

export const NO_TIME = '00:00:00';

/** Hours, minutes and seconds until the deadline; the hours go beyond a day. */
export function timeToPay(deadline: number | null, now = Date.now()): string {
  const seconds = Math.floor(Math.max(0, (deadline ?? now) - now) / 1000);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map(twoDigits).join(':');
}

/** By the phone's clock. Its screen is drawn anew each second until the deadline has passed. */
export function useTimeToPay(payDeadline: string | null | undefined): string {
  const deadline = payDeadlineToUtcMs(payDeadline);
  const [, redraw] = useReducer((ticks: number) => ticks + 1, 0);
  useEffect(() => {
    if (deadline === null || Date.now() > deadline) return;
    // The deadline's own millisecond is still in time.
    return countDown(() => (deadline + 1 - Date.now()) / 1000, redraw);
  }, [deadline]);
  return timeToPay(deadline);
}
