import { useEffect, useEffectEvent } from 'react';

import type { MallSku } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import { useScreenFocus } from '@/app/useScreenFocus';
import { toastUtil } from '@/components/overlay/toast';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import type { Mall, MallParams } from '../Mall';

import { arePointsShort, POINTS_SHORT } from './variants';
import { GoodsOffer } from './GoodsOffer';

/** Goods that were opened to be bought are shown for so long first. */
const LOOK_MS = 1000;

/** Loads the goods of a screen. With `type` 1 it asks to `confirm` them a moment after each load. */
export function useGoodsOffer(
  mall: Mall,
  { goodsId, type }: Partial<MallParams['goods']>,
  confirm: (variant: MallSku) => void,
) {
  const model = useCloseable(() => new GoodsOffer(mall, goodsId));
  const offer = useObserved(model);
  const inView = useScreenFocus();

  useEffect(() => void model.load(), [model]);

  const openMarket = useEffectEvent(() => {
    if (!inView || !offer.variant) return;
    if (arePointsShort(offer)) toastUtil.message(POINTS_SHORT);
    else confirm(offer.variant);
  });
  useEffect(() => {
    if (!offer.goods || !sameCode(type, 1)) return;
    const timer = setTimeout(() => openMarket(), LOOK_MS);
    return () => clearTimeout(timer);
  }, [offer.goods, type]);

  return { offer, model };
}
