import { routerHelper } from '@/app/navigation/routerHelper';
import { payOnce } from '@/app/payments/payOnce';
import { toastUtil } from '@/components/overlay/toast';

import type { CharterBill, Till } from './charterBills';

/** Back to the charter home, which takes the detail's place where it is not open below. */
export function leaveForHome(): void {
  if (routerHelper.stack().includes('DZHome')) routerHelper.navigateForAPI('DZHome');
  else routerHelper.substitute('DZOrderDetail', { name: 'DZHome' });
}

/** Pays what is due on the order that `askOrder` brings on view. */
export const payBill = ({ screen, askOrder }: Till, bill: CharterBill): Promise<void> =>
  payOnce(screen, bill, (verdict) => {
    if (verdict === 'open') return void askOrder();
    // One that has run out is no longer to be paid, and says so itself.
    if (bill.hasRunOut()) return;
    if (verdict === 'paid') toastUtil.done('支付成功');
    else toastUtil.message('支付失败');
    leaveForHome();
  });
