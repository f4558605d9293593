/*
 * Holds the orders of a gateway and derives stock and quotas from them, so no separate counters
 * have to be kept in step. Callers reach a shop through `shopOf`, which first catches up with the
 * clock: due goods arrive and overdue orders are cancelled. Because cancelled orders are left out
 * of the sums, a cancellation frees stock and quota by its state alone.
 */
import type { MallOrderTrans, PurchaseQuota, Receiver } from '../../src/api/mallRecords';
import { kept } from '../kept';
import { serverTime } from '../missions/period';
import { changePoints } from '../missions/pointsAccount';
import type { Rider, Riders } from '../Riders';
import type { Call } from '../service';

import type { Offer } from './offers';

export const STATE = {
  unpaid: 1,
  toSend: 11,
  toReceive: 21,
  receiving: 22,
  done: 90,
  cancelled: 93,
} as const;

const MINUTE_MS = 60_000;
export const TIME_TO_PAY_MS = 15 * MINUTE_MS;

export interface Line {
  offer: Offer;
  buyCount: number;
}

export interface Order {
  orderId: number;
  rider: Rider;
  lines: [Line, ...Line[]];
  allPrice: number;
  allPoints: number;
  createdAt: number;
  orderState: number;
  address?: Receiver;
  userNote?: string;
  orderTrans?: MallOrderTrans;
  /** When goods with a delivery of their own arrive. */
  dueAt?: number;
}

/** The orders of one gateway. Stock and quotas follow from those that have not been cancelled. */
export class Shop {
  readonly orders: Order[] = [];
  private openedAt?: number;

  /** What is due arrives. What has not been paid in time is cancelled, and its points given back. */
  catchUp(riders: Riders, now: number): this {
    // The first visit fixes the moment from which quota minutes are counted; later visits leave it
    // as it is.
    this.openedAt ??= now;
    for (const order of this.orders) {
      if (order.dueAt !== undefined && now >= order.dueAt) {
        // Cleared before the arrival runs, so that goods arrive once however often the shop
        // catches up.
        order.dueAt = undefined;
        order.lines[0].offer.goods.delivery?.arrive(order, { rider: order.rider, riders, now });
      }
      // At exactly 15 minutes the order still stands; one millisecond later it is cancelled.
      if (order.orderState !== STATE.unpaid || now <= order.createdAt + TIME_TO_PAY_MS) continue;
      order.orderState = STATE.cancelled;
      changePoints({ rider: order.rider, riders, now }, order.allPoints, '订单取消退回');
    }
    return this;
  }

  /**
   * Counts by `skuNo`, since both prices of a variant draw on one stock: 200 pieces with one sold
   * leave 199.
   */
  residue = ({ skuNo, variant }: Offer): number =>
    variant.stock - this.sold((offer) => offer.skuNo === skuNo);

  quota({ goods, priceSkuNo }: Offer, rider: Rider, now: number): PurchaseQuota | undefined {
    if (!goods.quota) return undefined;
    const { count, minutes } = goods.quota;
    const [from = 0, to = 0] = minutes.map((minute) => (this.openedAt ?? now) + minute * MINUTE_MS);
    const hasByCount = this.sold(
      (offer, buyer) => offer.priceSkuNo === priceSkuNo && buyer === rider,
    );
    // Flag 0 lets the rider buy and 1 means the count is used up; outside the window, 2 means too
    // early and 3 too late.
    const inWindow = hasByCount < count ? '0' : '1';
    const untimely = now < from ? '2' : '3';
    return {
      canBuyFlag: now >= from && now < to ? inWindow : untimely,
      lbpCount: count,
      hasByCount,
      validStTime: serverTime(from),
      validEnTime: serverTime(to),
      sysNowTime: serverTime(now),
    };
  }

  private sold(counts: (offer: Offer, buyer: Rider) => boolean): number {
    return this.orders
      .filter(({ orderState }) => orderState !== STATE.cancelled)
      .flatMap(({ lines, rider }) => lines.filter(({ offer }) => counts(offer, rider)))
      .reduce((sum, { buyCount }) => sum + buyCount, 0);
  }
}

const shops = kept((_: Riders) => new Shop());

export const shopOf = ({ riders, now }: Pick<Call, 'riders' | 'now'>): Shop =>
  shops(riders).catchUp(riders, now);
