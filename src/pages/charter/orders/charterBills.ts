import { listIn } from '@/api/answers';
import type { CharterOrder, CharterOrderFee } from '@/api/charterRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import type { Bill, Verdict } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { getDZAliPay, getDZAliPayFJ } from '../server/operations';

import { isCancelled, isUnpaid } from './orderStates';

/** What the payments of an order need of its screen. */
export interface Till {
  screen: ScreenLife;
  /** The order as the server has it now. Tells why there is no answer. */
  askOrder: () => Promise<CharterOrder | undefined>;
}

export interface CharterBill extends Bill {
  /** Whether the order was cancelled when the server was last asked. */
  hasRunOut: () => boolean;
}

/** Neither nothing, nor a refusal's record, nor an error page. */
const isPaymentText = (text: string) => /^\s*[^\s{[<]/.test(text);

function charterBill(
  { screen, askOrder }: Till,
  name: string,
  number: Numeric,
  askPaymentText: typeof getDZAliPay,
  stateIn: (order: CharterOrder) => Numeric | null | undefined,
): CharterBill {
  let newest: CharterOrder | undefined;
  return {
    name: `charter ${name} ${number}`,
    async place() {
      const order = await screen.whileOpen(askPaymentText({ orderid: number }).catch(() => ''));
      if (isPaymentText(order)) return { number, order: { app: 'alipay', order } };
      return void toastUtil.message('获取支付信息失败');
    },
    async ask(): Promise<Verdict> {
      newest = await askOrder();
      if (!newest) throw new Error('No answer');
      const state = stateIn(newest);
      if (state == null || state === '') return 'open';
      return isUnpaid(state) ? 'unpaid' : 'paid';
    },
    settleMs: () => 0,
    believes({ outcome }) {
      if (outcome === 'done') return 'paid';
      return outcome === 'refused' ? 'unpaid' : 'open';
    },
    hasRunOut: () => !!newest && isCancelled(newest),
  };
}

export const orderBill = (till: Till, { order_id }: CharterOrder) =>
  charterBill(till, 'order', order_id, getDZAliPay, ({ orderstatus }) => orderstatus);

/** One of an order's extra fees. Only the order tells its state. */
export const feeBill = (till: Till, { id }: CharterOrderFee) =>
  charterBill(
    till,
    'fee',
    id,
    getDZAliPayFJ,
    ({ order_details }) => listIn(order_details).find((fee) => sameCode(fee.id, id))?.pay_status,
  );
