/*
 * Pages through the rider's orders and gives the list its claim and pay actions. `loadOrders`
 * fetches one page for `usePages`, and the callbacks of `useClaim` reload the list directly. The
 * two events only set a flag, which the `useReturn` callback turns into a single reload.
 */
import { useCallback, useRef } from 'react';

import { dataOr, pageRows } from '@/api/answers';
import { getOrder, pageOrder } from '@/api/mall';
import type { MallOrder } from '@/api/mallRecords';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { useScreenLife } from '@/app/useScreenLife';
import { usePages } from '@/components/paging/usePages';

import { asRider } from '../asRider';
import { useClaim } from '../claim/useClaim';
import type { Mall } from '../Mall';
import { goToPayment } from './goToPayment';

const PAGE_SIZE = 15;

export function loadOrders({ section }: Mall, goodsTypes: number[] | undefined, page: number) {
  const query = asRider({ ...section, goodsTypes, page: { size: PAGE_SIZE, current: page } });
  return pageRows(query.then(pageOrder), { page, pageSize: PAGE_SIZE });
}

/** A list of the rider's orders, and what its rows offer. Other `goodsTypes` begin it anew. */
export function useOrders(mall: Mall, goodsTypes?: number[]) {
  // `question` is a string, so a new array with equal numbers, `[1, 2]` as `1,2`, still asks the
  // same.
  const pages = usePages((page) => loadOrders(mall, goodsTypes, page), {
    pageSize: PAGE_SIZE,
    question: goodsTypes?.join(),
  });
  const reload = () => void pages.reload();
  const { claim, dialogs } = useClaim({ onClaimed: reload, onCodeClosed: reload });

  const isStale = useRef(false);
  const markStale = () => void (isStale.current = true);
  useEvent('listRefresh', markStale);
  useEvent('pointsMallGoBack', markStale);
  useReturn(() => {
    if (isStale.current) reload();
    isStale.current = false;
  });

  const screen = useScreenLife();
  const pay = useCallback(
    async ({ orderId }: MallOrder) => {
      // The order is fetched again, so the payment starts from the server's present record and not
      // from the row. If that gives nothing, the rider stays on the list.
      const fresh = await screen.whileOpen(dataOr(asRider({ orderId }).then(getOrder), undefined));
      if (fresh) screen.leave(() => goToPayment(mall, fresh));
    },
    [mall, screen],
  );

  return { pages, claim, pay, dialogs };
}
