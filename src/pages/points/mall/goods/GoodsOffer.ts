import { answerOf, dataOr } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { userGoodsLbp } from '@/api/mall';
import type { MallGoodsDetail, MallSku, PurchaseQuota } from '@/api/mallRecords';
import type { Numeric } from '@/api/numeric';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { loadPoints } from '../../loadPoints';
import type { Mall } from '../Mall';

import { variantsOf } from './variants';

export interface Offer {
  goods?: MallGoodsDetail;
  /** The goods could not be had. */
  hasFailed?: boolean;
  myPoints: number;
  /** The chosen variant at its own price, never at its full price. */
  variant?: MallSku;
  /** The variant's; without one there is no limit. */
  quota?: PurchaseQuota;
  isQuotaLoaded: boolean;
}

/** One of the goods as it is offered to the rider: its variants, the chosen one and its quota. */
export class GoodsOffer extends Observed<Offer> {
  private readonly loads = new Latest();
  private readonly quotas = new Latest();
  private chosenMeanwhile?: string;

  constructor(
    private readonly mall: Mall,
    readonly goodsId: Numeric | undefined,
  ) {
    super({ myPoints: 0, isQuotaLoaded: false });
  }

  /** Afterwards the first variant is chosen, or one tapped meanwhile. */
  load = async (): Promise<void> => {
    if (this.goodsId == null) return;
    const isCurrent = this.loads.begin();
    this.chosenMeanwhile = undefined;
    this.set({ hasFailed: false });
    const myPoints = await loadPoints();
    const goods =
      myPoints === undefined || !isCurrent()
        ? undefined
        : await dataOr(this.mall.calls.goods(this.goodsId), undefined);
    if (!isCurrent()) return;
    if (myPoints === undefined || !goods) return this.set({ hasFailed: true });
    this.set({ myPoints, goods });
    const variants = variantsOf(goods);
    this.choose(
      variants.find(({ priceSkuNo }) => priceSkuNo === this.chosenMeanwhile) ?? variants[0],
    );
  };

  choose = (variant: MallSku | undefined): void => {
    this.chosenMeanwhile = variant?.priceSkuNo;
    const before = this.current();
    const quota = variant?.priceSkuNo === before.variant?.priceSkuNo ? before.quota : undefined;
    this.set({ variant, quota, isQuotaLoaded: false });
    this.reloadQuota();
  };

  reloadQuota = (): void => void this.loadQuota();

  close(): void {
    this.loads.close();
    this.quotas.close();
  }

  private async loadQuota(): Promise<void> {
    const isCurrent = this.quotas.begin();
    const { variant } = this.current();
    if (!variant) return;
    const answer = await answerOf(userGoodsLbp({ priceSkuNo: variant.priceSkuNo }));
    if (!isCurrent()) return;
    const quota = (answer?.code === SUCCESS && answer.data) || undefined;
    this.set({ isQuotaLoaded: true, ...(answer && { quota }) });
  }
}
