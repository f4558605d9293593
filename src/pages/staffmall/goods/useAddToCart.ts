import { successOf } from '@/api/answers';
import { addGoods, getCarSize } from '@/api/mall';
import type { MallSku } from '@/api/mallRecords';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { useExtra } from '@/components/loaded/useExtra';
import { toastUtil } from '@/components/overlay/toast';
import { asRider } from '@/pages/points/mall/asRider';

async function loadSize(): Promise<number | undefined> {
  const answer = await successOf(asRider({}).then(getCarSize));
  return answer && (answer.data ?? 0);
}

/** How many variants the cart holds, and the way to add to it. */
export function useAddToCart() {
  const [carSize, reload] = useExtra(loadSize, 0);
  const screen = useScreenLife();
  useReload(reload, { needsLogin: true });

  const add = async ({ priceSkuNo }: MallSku, buyCount: number) => {
    const adding = successOf(asRider({ priceSkuNo, buyCount }).then(addGoods));
    if (!(await screen.whileOpen(adding))) return;
    toastUtil.success('添加成功');
    void reload();
  };
  return { carSize, add };
}
