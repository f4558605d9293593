/*
 * Keeps one purchase object for the life of the component and passes it the current offer.
 */
import { useEffect, useState } from 'react';

import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { usePayApps } from '@/platform/payApps';
import { useLatest } from '@/utils/latest';
import { pause } from '@/utils/pause';

import { offerOfGoods } from './boxOrders';
import { BoxPurchase } from './BoxPurchase';
import type { Fair } from './loadFair';

export function useBoxPurchase({ data, reload }: { data?: Fair; reload: () => unknown }) {
  const { pay } = usePayApps();
  const { isOpen } = useLatest();
  const calls = { pay, isIos: OS === 'ios', pause, tell: toastUtil.message, isOpen, reload };
  const [purchase] = useState(() => new BoxPurchase(calls));
  // Runs after the first render and again whenever data changes; data without goods, as when an
  // order exists, passes undefined in place of an offer.
  useEffect(() => purchase.loaded(data?.goods && offerOfGoods(data.goods)), [purchase, data]);
  return purchase;
}
