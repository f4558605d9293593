import type { CharterOrder } from '@/api/charterRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { payOnce, type Bill } from '@/app/payments/payOnce';
import { useScreenLife } from '@/app/useScreenLife';
import type { Load } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';

import type { Till } from './charterBills';
import { isCancelled } from './orderStates';

/** Back to the charter home, which takes the detail's place where it is not open below. */
export function leaveForHome(): void {
  if (routerHelper.stack().includes('DZHome')) routerHelper.navigateForAPI('DZHome');
  else routerHelper.substitute('DZOrderDetail', { name: 'DZHome' });
}

/** Pays what is due on the order that `load` has on view. */
export function usePayment(load: Load<CharterOrder>) {
  const screen = useScreenLife();

  function pay(makeBill: (till: Till) => Bill): Promise<void> {
    let newest: CharterOrder | undefined;
    const askOrder = async () => {
      newest = await load.reload();
      if (!newest) throw new Error('No answer, which the load has told');
      return newest;
    };
    return payOnce(screen, makeBill({ screen, askOrder }), (verdict) => {
      if (verdict === 'open') return void load.reload();
      // One that has run out is no longer to be paid, and says so itself.
      if (newest && isCancelled(newest)) return;
      if (verdict === 'paid') toastUtil.done('支付成功');
      else toastUtil.message('支付失败');
      leaveForHome();
    });
  }

  return { screen, pay };
}
