import type { CharterOrder, CharterOrderFee } from '@/api/charterRecords';
import { listIn } from '@/api/endpoint';
import { sameCode, type Numeric } from '@/api/numeric';
import type { Bill, Verdict } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { getDZAliPay, getDZAliPayFJ } from '../server/operations';

import { isUnpaid } from './orderStates';

/** What the payments of an order need of its screen. */
export interface Till {
  screen: ScreenLife;
  /** The order as the server has it now. */
  askOrder: () => Promise<CharterOrder>;
}

/** Neither nothing, nor a refusal's record, nor an error page. */
const isPaymentText = (text: string) => /^\s*[^\s{[<]/.test(text);

function charterBill(
  screen: ScreenLife,
  name: string,
  number: Numeric,
  askPaymentText: typeof getDZAliPay,
  askState: () => Promise<Numeric | null | undefined>,
): Bill {
  return {
    name: `charter ${name} ${number}`,
    async place() {
      const order = await screen.answer(askPaymentText({ orderid: number }).catch(() => ''));
      if (isPaymentText(order)) return { number, order: { app: 'alipay', order } };
      return void toastUtil.message('获取支付信息失败');
    },
    async ask(): Promise<Verdict> {
      const state = await askState();
      if (state == null || state === '') return 'open';
      return isUnpaid(state) ? 'unpaid' : 'paid';
    },
    settleMs: () => 0,
    believes({ outcome }) {
      if (outcome === 'done') return 'paid';
      return outcome === 'refused' ? 'unpaid' : 'open';
    },
  };
}

export const orderBill = ({ screen, askOrder }: Till, { order_id }: CharterOrder): Bill =>
  charterBill(screen, 'order', order_id, getDZAliPay, async () => (await askOrder()).orderstatus);

/** One of an order's extra fees. Only the order tells its state. */
export const feeBill = ({ screen, askOrder }: Till, { id }: CharterOrderFee): Bill =>
  charterBill(screen, 'fee', id, getDZAliPayFJ, async () => {
    const fees = listIn((await askOrder()).order_details);
    return fees.find((fee) => sameCode(fee.id, id))?.pay_status;
  });
