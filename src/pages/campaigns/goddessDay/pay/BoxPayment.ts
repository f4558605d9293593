import { answerOf, successOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { userGpDoMission } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { showProgress, withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { askAlipayOrder, askPayState, handToAlipay } from '@/pages/points/mall/pay/alipaySteps';
import { PayState } from '@/pages/points/mall/rules/orders';
import { isEmptyPayload, type PayAppResult, type PayApps } from '@/platform/payApps';
import { pause } from '@/utils/pause';

import type { BoxPurchase } from '../goddessView';

import { NOT_ORDERED, orderOutcome } from './orderOutcome';

export const SETTLING_MS = 5000;

const NO_PAYMENT = '获取支付信息失败';

/** `unsaid` is an answer without a state: no success, and no leave to pay again either. */
const VERDICTS = {
  paid: '支付成功',
  processing: '支付处理中',
  unpaid: '支付失败',
  unsaid: '支付失败',
};

export interface PayScreen {
  pay: PayApps['pay'];
  isIos: boolean;
  isOpen: () => boolean;
  /** An alert whose button leaves the screen. */
  conclude: (title: string) => void;
  leave: () => void;
}

/** Buying one blind box: order, pay, wait, confirm. Only the server's word makes it paid. */
export class BoxPayment {
  /** The last payment that Alipay was handed. */
  private payId?: Numeric;

  constructor(
    private readonly right: Partial<BoxPurchase>,
    private readonly screen: PayScreen,
  ) {}

  /** Ends when Alipay has the order: on an iPhone its answer may never come. */
  handlePay = async (): Promise<void> => {
    if (this.payId !== undefined) {
      // The rider may have paid, and must not be sent to pay again.
      const verdict = await this.askServer(this.payId);
      if (!verdict) return;
      if (verdict === 'unsaid') return toastUtil.message(NO_PAYMENT);
      if (verdict !== 'unpaid') return this.screen.conclude(VERDICTS[verdict]);
    }
    const payId = await this.order();
    if (payId !== undefined) await this.handleOrderPay(payId);
  };

  private async order(): Promise<Numeric | undefined> {
    const { missionGroupCode, missionId } = this.right;
    const call = missionGroupCode && missionId && userGpDoMission({ missionGroupCode, missionId });
    const answer = call && (await withProgress('', answerOf(call)));
    if (!this.screen.isOpen()) return undefined;
    if (!answer) return void toastUtil.afterwards(NOT_ORDERED);
    const outcome = orderOutcome(answer);
    if ('payId' in outcome) return outcome.payId;
    toastUtil.message(outcome.notice);
    if (outcome.leaves) this.screen.leave();
    return undefined;
  }

  private async handleOrderPay(payId: Numeric): Promise<void> {
    const { pay, isIos, isOpen } = this.screen;
    const answer = await withProgress('', answerOf(askAlipayOrder({ payId })));
    if (!isOpen()) return;
    if (!answer) return toastUtil.afterwards('支付失败，请稍后重试');
    const order = answer.code === SUCCESS && answer.data?.payInfoData;
    if (!order) return toastUtil.message(answer.message || NO_PAYMENT);
    this.payId = payId;
    const uncover = isIos ? undefined : showProgress('支付中');
    await handToAlipay(pay, order, (result) => this.follow(payId, result));
    uncover?.();
  }

  private async follow(payId: Numeric, { outcome, answer }: PayAppResult): Promise<void> {
    if (outcome === 'dropped') return;
    if (this.screen.isIos && isEmptyPayload(answer)) return toastUtil.message('支付失败');
    await withProgress('支付中', pause(SETTLING_MS));
    const verdict = await this.askServer(payId);
    if (verdict) this.screen.conclude(VERDICTS[verdict]);
  }

  /** Nothing where the call failed, or nobody is left to hear it. */
  private async askServer(payId: Numeric): Promise<keyof typeof VERDICTS | undefined> {
    if (!this.screen.isOpen()) return undefined;
    const answer = await withProgress('', successOf(askPayState({ payId })));
    if (!answer || !this.screen.isOpen()) return undefined;
    const payState = answer.data?.payState ?? '';
    if (payState === '') return 'unsaid';
    if (sameCode(payState, PayState.paid)) return 'paid';
    return sameCode(payState, PayState.processing) ? 'processing' : 'unpaid';
  }
}
