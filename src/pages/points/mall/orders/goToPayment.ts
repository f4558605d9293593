import type { MallOrder } from '@/api/mallRecords';
import { toastUtil } from '@/components/overlay/toast';

import { replaceIn, type Mall } from '../Mall';

import { findPendingPay } from './orderRules';

/** What "去支付" does: the order's payment takes the place of the screen. */
export function goToPayment(mall: Mall, order: MallOrder): void {
  const orderPayItem = findPendingPay(order);
  if (orderPayItem) replaceIn(mall, 'pay', { dataAll: order, orderPayItem });
  else toastUtil.message('暂时无法支付');
}
