import { useCallback, useRef } from 'react';

import { dataOr } from '@/api/endpoint';
import { getOrder, pageOrder } from '@/api/mall';
import type { MallOrder } from '@/api/mallRecords';
import { pageRows } from '@/api/pageRows';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { usePages } from '@/components/paging/usePages';
import { useLatest } from '@/utils/latest';

import { asRider } from '../asRider';
import { useClaim } from '../claim/useClaim';
import type { Mall } from '../Mall';
import { goToPayment } from '../rules/buildOrder';

const PAGE_SIZE = 15;

function loadOrders({ section }: Mall, goodsTypes: number[] | undefined, page: number) {
  const query = asRider({ ...section, goodsTypes, page: { size: PAGE_SIZE, current: page } });
  return pageRows(query.then(pageOrder), { page, pageSize: PAGE_SIZE });
}

/** A list of the rider's orders, and what its rows offer. Other `goodsTypes` begin it anew. */
export function useOrders(mall: Mall, goodsTypes?: number[]) {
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

  const payments = useLatest();
  const pay = useCallback(
    async ({ orderId }: MallOrder) => {
      const counts = payments.begin();
      const fresh = await dataOr(asRider({ orderId }).then(getOrder), undefined);
      // The payment takes the place of the top screen, which has to be this one still.
      const isOnTop = routerHelper.stack().at(-1) === mall.routes.orders;
      if (fresh && counts() && isOnTop) goToPayment(mall, fresh);
    },
    [mall, payments],
  );

  return { pages, claim, pay, dialogs };
}
