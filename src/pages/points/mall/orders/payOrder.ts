import { answerOf } from '@/api/endpoint';
import type { MallOrder } from '@/api/mallRecords';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { replaceIn, type Mall } from '../Mall';
import { mallBill } from '../pay/mallBill';

import { cashPaymentsOf, findPendingPay, hasFailed } from './orderRules';

/** Puts the order's payment in the place of the screen. Says whether there is one to make. */
export function goToPayment(mall: Mall, order: MallOrder): boolean {
  const orderPayItem = findPendingPay(order);
  if (orderPayItem) replaceIn(mall, 'pay', { dataAll: order, orderPayItem });
  return !!orderPayItem;
}

/**
 * What "去支付" does. A payment that is under way or made, though its order still waits for it, is
 * asked about first: nobody pays it twice.
 */
export async function payOrder(
  mall: Mall,
  screen: ScreenLife,
  order: MallOrder,
  reload: () => unknown,
): Promise<void> {
  if (goToPayment(mall, order)) return;
  const orderPayItem = cashPaymentsOf(order).find((payment) => !hasFailed(payment));
  if (!orderPayItem) {
    toastUtil.message('暂时无法支付');
    return void reload();
  }
  const { payId } = orderPayItem;
  const verdict = await answerOf(mallBill(screen, payId).ask(payId));
  if (verdict === 'open') toastUtil.message('支付处理中');
  screen.leave(() => {
    const params = { dataAll: order, orderPayItem };
    if (verdict === 'paid') replaceIn(mall, 'paid', { ...params, isDefault: true });
    if (verdict === 'unpaid') replaceIn(mall, 'pay', params);
  });
}
