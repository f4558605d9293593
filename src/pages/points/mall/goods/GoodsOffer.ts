import { answerOf, dataOr } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { userGoodsLbp } from '@/api/mall';
import type { MallGoodsDetail, MallSku, PurchaseQuota } from '@/api/mallRecords';
import type { Numeric } from '@/api/numeric';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { loadPoints } from '../../loadPoints';
import type { Mall } from '../Mall';

import { regularEntries } from './entries';

export interface Offer {
  goods?: MallGoodsDetail;
  /** The goods could not be had. */
  hasFailed?: boolean;
  myPoints: number;
  /** The chosen variant at its own price, never at its full price. */
  entry?: MallSku;
  /** The entry's; without one there is no limit. */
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
    const counts = this.loads.begin();
    this.chosenMeanwhile = undefined;
    this.set({ hasFailed: false });
    const myPoints = await loadPoints();
    const goods =
      myPoints === undefined || !counts()
        ? undefined
        : await dataOr(this.mall.calls.goods(this.goodsId), undefined);
    if (!counts()) return;
    if (myPoints === undefined || !goods) return this.set({ hasFailed: true });
    this.set({ myPoints, goods });
    const entries = regularEntries(goods);
    this.choose(
      entries.find(({ priceSkuNo }) => priceSkuNo === this.chosenMeanwhile) ?? entries[0],
    );
  };

  choose = (entry: MallSku | undefined): void => {
    this.chosenMeanwhile = entry?.priceSkuNo;
    const before = this.current();
    const quota = entry?.priceSkuNo === before.entry?.priceSkuNo ? before.quota : undefined;
    this.set({ entry, quota, isQuotaLoaded: false });
    this.reloadQuota();
  };

  reloadQuota = (): void => void this.loadQuota();

  close(): void {
    this.loads.close();
    this.quotas.close();
  }

  private async loadQuota(): Promise<void> {
    const counts = this.quotas.begin();
    const { entry } = this.current();
    if (!entry) return;
    const answer = await answerOf(userGoodsLbp({ priceSkuNo: entry.priceSkuNo }));
    if (!counts()) return;
    const quota = (answer?.code === SUCCESS && answer.data) || undefined;
    this.set({ isQuotaLoaded: true, ...(answer && { quota }) });
  }
}
