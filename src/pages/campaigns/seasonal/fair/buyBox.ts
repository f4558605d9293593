/*
 * Finds or makes the order for an offer, then has its payment made through payOnce and tells the
 * rider the result. The page is reloaded once the payment has been looked for, and again after the
 * server has been asked.
 */
import { sameCode, type Numeric } from '@/api/numeric';
import { payOnce, type Bill, type Verdict } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { asRider } from '@/pages/points/mall/asRider';
import { loadPayState, mallBill, verdictOn } from '@/pages/points/mall/pay/mallBill';
import { PayState } from '@/pages/points/mall/orders/orderRules';
import { OS } from '@/platform/os';

import { findPayment, type BoxOffer } from './boxOrders';

/** What the purchase sheet's button does. */
export async function buyBox(
  screen: ScreenLife,
  offer: BoxOffer,
  reload: () => Promise<unknown>,
): Promise<void> {
  // Not waited for, so a slow page can't hold up the payment.
  const showOrder = () => void reload();
  const { payId, notice } = await screen.withProgress('支付中', findPayment(offer));
  if (notice) toastUtil.message(notice);
  showOrder();
  if (payId == null) return;

  // Kept outside the bill because a verdict is coarser than the state: the texts below need to
  // tell failed from due, and known from unknown.
  let state: Numeric | null | undefined = PayState.processing;
  const bill: Bill = {
    ...mallBill(screen, payId),
    async ask() {
      const asking = screen.withProgress('查询支付结果', asRider({ payId }).then(loadPayState));
      // A failed question also renews the page. The await below still passes the failure on.
      asking.catch(showOrder);
      state = await asking;
      return verdictOn(state);
    },
    whyOpen(verdict, failedCall) {
      if (failedCall) return OS === 'ios' ? '调用支付宝失败' : undefined;
      if (!verdict) return '查询支付结果失败';
      // An open payment in state 2 is in progress, while 7 or no state at all is reported as
      // abnormal.
      const isKnown = Object.values(PayState).some((known) => sameCode(state, known));
      return isKnown ? '支付处理中' : '支付状态异常';
    },
  };
  const tell: Record<Verdict, () => void> = {
    paid: () => toastUtil.done('支付成功'),
    unpaid: () => toastUtil.message(sameCode(state, PayState.failed) ? '支付失败' : '等待支付'),
    open: () => {},
  };
  await payOnce(screen, bill, (verdict) => {
    tell[verdict]();
    showOrder();
  });
}
