/*
 * Builds the `Bill` that `payOnce` works through for one pass and one way to pay. `place` orders
 * the pass and prepares what the pay app needs, `ask` reads the order's state from the server, and
 * `believes` judges the pay app's own result.
 */
import { dataOf } from '@/api/answers';
import { sameCode } from '@/api/numeric';
import { buyDayTicketOrder, orderPayState } from '@/api/tickets';
import type { Bill } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { isEmptyPayload, payAppOrder, type PayAppResult } from '@/platform/payApps';

/** "1" Alipay, "2" WeChat. */
export type PayType = '1' | '2';

export const WECHAT: PayType = '2';

const PAID_STATES = [3, 4];

/** The only answers of a pay app that the server is not asked about. */
function isSurelyUnpaid(payType: PayType, { outcome, answer }: PayAppResult, os: typeof OS) {
  if (outcome !== 'refused') return false;
  // An empty refusal counts on iOS for Alipay alone; elsewhere a WeChat refusal is enough.
  return os === 'ios' ? payType !== WECHAT && isEmptyPayload(answer) : payType === WECHAT;
}

/** A pass of this product. */
export const passBill = (
  screen: ScreenLife,
  ticketTypeNo: string,
  payType: PayType,
  os = OS,
): Bill => ({
  name: `pass ${ticketTypeNo}`,

  async place() {
    const ordering = dataOf(buyDayTicketOrder({ ticketTypeNo, payType }));
    const placed = await screen.withProgress('', ordering);
    const order = payAppOrder(payType === WECHAT ? 'wechat' : 'alipay', placed);
    // Both are needed: without the number `ask` could not follow the payment.
    if (order && placed?.orderNo) return { number: placed.orderNo, order };
    return void toastUtil.message('获取支付信息失败');
  },

  async ask(number) {
    const asking = dataOf(orderPayState({ orderNo: String(number) }));
    const state = (await screen.withProgress('', asking))?.orderState;
    // Covers a failed answer too, so silence is not taken for an unpaid order.
    if (state == null) return 'open';
    // `sameCode` lets "4" match 4; a known state outside the list, such as 1, is unpaid.
    return PAID_STATES.some((paid) => sameCode(state, paid)) ? 'paid' : 'unpaid';
  },

  settleMs: () => 5000,
  believes: (result) => (isSurelyUnpaid(payType, result, os) ? 'unpaid' : undefined),
});
