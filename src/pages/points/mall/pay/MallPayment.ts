import { dataOr, successOf } from '@/api/endpoint';
import { sameCode, type Numeric } from '@/api/numeric';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { hasFailed, whyUnclear, type PayAppResult, type PayApps } from '@/platform/payApps';
import { pause } from '@/utils/pause';

import { asRider } from '../asRider';
import { PayState } from '../rules/orders';

import { askAlipayOrder, askPayState, handToAlipay } from './alipaySteps';

export interface PaymentCalls {
  pay: PayApps['pay'];
  /** The time that the server gets to hear of a payment from Alipay before it is asked. */
  settleMs: number;
  isOpen: () => boolean;
  onPaid: () => void;
  onUnpaid: () => void;
}

/** Pays one payment with Alipay. Only the server's word counts as paid. */
export class MallPayment {
  private wasHandedOver = false;
  private isOver = false;

  constructor(
    private readonly payId: Numeric,
    private readonly calls: PaymentCalls,
  ) {}

  /** Ends when Alipay has the order: on an iPhone its answer may never come. */
  start = async (): Promise<void> => {
    if (this.wasHandedOver) {
      // The rider may have paid, and must not be sent to pay again.
      const isPaid = await this.askServer();
      if (isPaid) this.end(this.calls.onPaid);
      if (isPaid !== false) return;
    }
    if (!this.goesOn()) return;
    const answer = await withProgress('支付中', successOf(this.body().then(askAlipayOrder)));
    if (!answer || !this.goesOn()) return;
    const order = answer.data?.payInfoData;
    if (!order) return toastUtil.message('获取支付信息失败');
    this.wasHandedOver = true;
    await handToAlipay(this.calls.pay, order, (result) => this.follow(result));
  };

  private async follow(result: PayAppResult): Promise<void> {
    const { outcome } = result;
    if (outcome === 'missing' || outcome === 'dropped') return;
    const reason = whyUnclear(result);
    if (reason) toastUtil.message(reason);
    if (hasFailed(result)) return;
    const { settleMs, onPaid, onUnpaid } = this.calls;
    if (outcome === 'done' && settleMs > 0) await withProgress('支付中', pause(settleMs));
    const isPaid = await this.askServer();
    if (isPaid !== undefined) this.end(isPaid ? onPaid : onUnpaid);
  }

  /** Nothing where the server has not said. */
  private async askServer(): Promise<boolean | undefined> {
    if (!this.goesOn()) return undefined;
    const asking = dataOr(this.body().then(askPayState), undefined);
    const state = await withProgress('查询支付结果', asking);
    return state && sameCode(state.payState, PayState.paid);
  }

  private body = () => asRider({ payId: this.payId });

  private goesOn = () => !this.isOver && this.calls.isOpen();

  private end(leave: () => void): void {
    if (!this.goesOn()) return;
    this.isOver = true;
    leave();
  }
}
