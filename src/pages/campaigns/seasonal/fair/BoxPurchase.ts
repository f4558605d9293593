import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { asRider } from '@/pages/points/mall/asRider';
import { askAlipayOrder, askPayState, handToAlipay } from '@/pages/points/mall/pay/alipaySteps';
import { PayState } from '@/pages/points/mall/rules/orders';
import { hasFailed, type PayAppResult, type PayApps } from '@/platform/payApps';
import { Observed } from '@/utils/Observed';

import { paymentOfNewOrder, paymentOfOrder, type BoxOffer, type Found } from './boxOrders';

/** On an iPhone the server gets this long to hear of a payment before it is asked. */
const SETTLE_MS = 3000;
/** One step's cover stays until the next one's is there. */
const LINGER_MS = 100;

const PAY_STATE_TEXTS: Record<string, string | undefined> = {
  [PayState.due]: '等待支付',
  [PayState.processing]: '支付处理中',
  [PayState.failed]: '支付失败',
  [PayState.paid]: '支付成功',
};

export interface PurchaseCalls {
  pay: PayApps['pay'];
  isIos: boolean;
  pause: (ms: number) => Promise<void>;
  tell: (text: string) => void;
  isOpen: () => boolean;
  /** Starts a load that overrules those under way. */
  reload: () => unknown;
}

interface PurchaseState {
  offer?: BoxOffer;
  isSheetOpen: boolean;
  isConfirming: boolean;
  /** Steps under way during which the screen is covered. */
  covers: number;
}

/** Buying the blind box, from its sheet to the server's word on the payment. */
export class BoxPurchase {
  readonly state = new Observed<PurchaseState>({
    isSheetOpen: false,
    isConfirming: false,
    covers: 0,
  });
  /** What the page shows may be from before the order, or its payment. */
  private isStale = false;

  constructor(private readonly calls: PurchaseCalls) {}

  isBusy = (): boolean => this.isStale || this.state.current().isConfirming;

  /** A load has ended. An open sheet sells what that offers: nothing, if it has found an order. */
  loaded(onSale?: BoxOffer): void {
    this.isStale = false;
    const { offer, isSheetOpen } = this.state.current();
    if (isSheetOpen && offer?.orderId == null) this.state.set({ offer: onSale });
  }

  show(offer: BoxOffer | undefined): void {
    if (offer && !this.isBusy()) this.state.set({ offer, isSheetOpen: true });
  }

  hide = (): void => this.state.set({ isSheetOpen: false });

  /** Ends when Alipay has the order: on an iPhone its answer may never come. */
  confirm = async (): Promise<void> => {
    const { offer, isSheetOpen } = this.state.current();
    if (!isSheetOpen) return;
    const { orderId, priceSkuNo } = offer ?? {};
    if (orderId != null) return this.buy(paymentOfOrder(orderId), '查询订单信息失败');
    return priceSkuNo ? this.buy(paymentOfNewOrder(priceSkuNo)) : this.tell('商品信息异常');
  };

  private async buy(finding: Promise<Found>, failure?: string): Promise<void> {
    this.state.set({ isSheetOpen: false, isConfirming: true });
    try {
      const { payId, notice, isUnchanged } = await finding;
      this.tell(notice);
      if (payId != null && this.calls.isOpen()) await this.pay(payId);
      if (!isUnchanged) this.reload();
    } catch {
      this.tell(failure);
      this.reload();
    } finally {
      this.state.set({ isConfirming: false });
    }
  }

  private async pay(payId: Numeric): Promise<void> {
    const { code, data } = await this.covering(asRider({ payId }).then(askAlipayOrder));
    if (code !== SUCCESS) return;
    if (!data?.payInfoData) return this.tell('获取支付信息失败');
    await handToAlipay(this.calls.pay, data.payInfoData, (result) => this.follow(payId, result));
  }

  private async follow(payId: Numeric, result: PayAppResult): Promise<void> {
    const { isIos, pause, isOpen } = this.calls;
    const { outcome } = result;
    if (hasFailed(result) && isIos) this.tell('调用支付宝失败');
    if (outcome === 'missing' || outcome === 'dropped' || hasFailed(result)) return;
    // The rider may have opened the sheet again while an iPhone's answer was on its way.
    this.hide();
    if (outcome === 'done' && isIos) await this.covering(pause(SETTLE_MS));
    if (isOpen()) await this.check(payId);
  }

  private async check(payId: Numeric): Promise<void> {
    const answer = await this.covering(answerOf(asRider({ payId }).then(askPayState)));
    const state = answer?.code === SUCCESS ? answer.data?.payState : undefined;
    this.tell(answer ? (PAY_STATE_TEXTS[String(state)] ?? '支付状态异常') : '查询支付结果失败');
    this.reload();
  }

  private async covering<T>(step: Promise<T>): Promise<T> {
    const add = (more: number) => this.state.set({ covers: this.state.current().covers + more });
    add(1);
    try {
      return await step;
    } finally {
      void this.calls.pause(LINGER_MS).then(() => add(-1));
    }
  }

  private reload(): void {
    this.isStale = true;
    this.calls.reload();
  }

  private tell(text: string | undefined): void {
    if (text && this.calls.isOpen()) this.calls.tell(text);
  }
}
