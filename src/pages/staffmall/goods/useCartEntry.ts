import { useEffect } from 'react';

import { successOf } from '@/api/endpoint';
import { addGoods, getCarSize } from '@/api/mall';
import type { MallSku } from '@/api/mallRecords';
import { useReload } from '@/app/useReload';
import { toastUtil } from '@/components/overlay/toast';
import { asRider } from '@/pages/points/mall/asRider';
import { useLatest } from '@/utils/latest';
import { useLoaded } from '@/utils/useLoaded';

async function loadSize(): Promise<number | undefined> {
  const answer = await successOf(asRider({}).then(getCarSize));
  return answer && (answer.data ?? 0);
}

/** How many entries the cart holds, and the way to add to it. */
export function useCartEntry() {
  const [carSize, reload] = useLoaded(loadSize, 0);
  const { isOpen } = useLatest();
  useEffect(reload, [reload]);
  useReload(reload, { needsLogin: true });

  const add = async ({ priceSkuNo }: MallSku, buyCount: number) => {
    const added = await successOf(asRider({ priceSkuNo, buyCount }).then(addGoods));
    if (!added || !isOpen()) return;
    toastUtil.message('添加成功');
    reload();
  };
  return { carSize, add };
}
