/*
 * Gives `Cart` its server calls, each request passing through `asRider` first.
 */
import { rowsOf, successOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { carList, coverGoods, removeGoods, removeGoodsBatch } from '@/api/mall';
import { asRider } from '@/pages/points/mall/asRider';

/** The cart on the server. Each change says whether it has been made. */
export const cartCalls = {
  list: () => rowsOf(asRider({}).then(carList)),

  // A refusal and a thrown error both give `false`. The cart saves in a loop without a catch, so
  // an error let through would stop the edits after it.
  async save(priceSkuNo: string, buyCount: number): Promise<boolean> {
    try {
      return (await coverGoods(await asRider({ priceSkuNo, buyCount }))).code === SUCCESS;
    } catch (failure) {
      console.warn('保存商品数量失败:', failure);
      return false;
    }
  },

  remove: async (priceSkuNo: string) =>
    !!(await successOf(asRider({ priceSkuNo }).then(removeGoods))),

  removeAll: async (priceSkuNoList: string[]) =>
    !!(await successOf(asRider({ priceSkuNoList }).then(removeGoodsBatch))),
};
