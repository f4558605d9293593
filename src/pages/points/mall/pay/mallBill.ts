import { dataOf } from '@/api/answers';
import { freshOrderPay, orderPay } from '@/api/mall';
import { sameCode, type Numeric } from '@/api/numeric';
import type { RiderId } from '@/api/userRecord';
import type { Bill, Verdict } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { hasFailed } from '@/platform/payApps';

import { asRider } from '../asRider';
import { PayState } from '../orders/orderRules';

const ALIPAY = 2;

/** An iPhone hears from Alipay before the server does. */
const HEAD_START_MS = OS === 'ios' ? 3000 : 0;

interface PaymentKey {
  payId: Numeric;
  userNo?: RiderId;
}

/** What Alipay is to be handed for a payment of the mall's. Where there is none, the rider is told. */
export async function placeAtAlipay(payment: PaymentKey): ReturnType<Bill['place']> {
  const order = (await dataOf(orderPay({ ...payment, payWay: ALIPAY })))?.payInfoData;
  if (order) return { number: payment.payId, order: { app: 'alipay', order } };
  return void toastUtil.message('获取支付信息失败');
}

export const loadPayState = async (payment: PaymentKey) =>
  (await dataOf(freshOrderPay({ ...payment, payWay: ALIPAY })))?.payState;

/** Under way, and any state but these, leaves the payment open. */
export function verdictOn(state: Numeric | null | undefined): Verdict {
  if (sameCode(state, PayState.paid)) return 'paid';
  const isUnpaid = sameCode(state, PayState.due) || sameCode(state, PayState.failed);
  return isUnpaid ? 'unpaid' : 'open';
}

export const askPayState = async (payment: PaymentKey): Promise<Verdict> =>
  verdictOn(await loadPayState(payment));

/** The cash of an order. */
export const mallBill = (screen: ScreenLife, payId: Numeric): Bill => ({
  name: `mall ${payId}`,
  place: () => screen.withProgress('支付中', asRider({ payId }).then(placeAtAlipay)),
  ask: () => screen.withProgress('查询支付结果', asRider({ payId }).then(askPayState)),
  settleMs: ({ outcome }) => (outcome === 'done' ? HEAD_START_MS : 0),
  // Alipay may not even have opened: the rider stays, and reads why.
  believes: (result) => (hasFailed(result) ? 'open' : undefined),
});
