/*
 * Loads an order when the screen mounts and again whenever the id changes, because a new id makes
 * a new loader.
 */
import { useCallback, useEffect } from 'react';

import { dataOr } from '@/api/endpoint';
import { getOrder } from '@/api/mall';
import type { MallOrder } from '@/api/mallRecords';
import type { Numeric } from '@/api/numeric';
import { useLoaded } from '@/utils/useLoaded';

import { asRider } from '../asRider';

/** An order, once it has come, and the way to load it again. */
export function useOrder(orderId: Numeric | undefined) {
  // Without an id it answers undefined and sends nothing. Otherwise `asRider` has to finish before
  // `getOrder` gets its result.
  const load = useCallback(
    async () =>
      orderId == null ? undefined : dataOr(asRider({ orderId }).then(getOrder), undefined),
    [orderId],
  );
  const [order, reload] = useLoaded<MallOrder | undefined>(load, undefined);
  useEffect(reload, [reload]);
  return { order, reload };
}
