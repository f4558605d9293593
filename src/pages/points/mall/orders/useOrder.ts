/*
 * Loads one order by its id, through a callback that `useLoad` gets anew whenever `orderId`
 * changes.
 */
import { useCallback } from 'react';

import { successOf } from '@/api/answers';
import { getOrder } from '@/api/mall';
import type { MallOrder } from '@/api/mallRecords';
import type { Numeric } from '@/api/numeric';
import { useLoad, type Load } from '@/components/loaded/useLoad';

import { asRider } from '../asRider';

/** `null`: there is no such order. */
export type OrderLoad = Load<MallOrder | null>;

export function useOrder(orderId: Numeric | undefined): OrderLoad {
  const load = useCallback(async () => {
    if (orderId == null) return null;
    const answer = await successOf(asRider({ orderId }).then(getOrder));
    // A falsy `answer` goes on unchanged, while an answer whose `data` is null or undefined
    // becomes `null`.
    return answer && (answer.data ?? null);
  }, [orderId]);
  return useLoad(load);
}
