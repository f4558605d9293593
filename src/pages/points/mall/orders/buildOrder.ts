import { changeOf, type ChangeState } from '@/api/answers';
import type { ResponseEnvelope } from '@/api/envelope';
import type { MallOrder } from '@/api/mallRecords';
import { eventBus } from '@/app/eventBus';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { replaceIn, type Mall, type MallParams } from '../Mall';

import { goToPayment } from './goToPayment';
import { findPendingPay, isSettled, isUnpaid } from './orderRules';

/** The screen that has ordered always makes way: a second tap would make a second order. */
function afterBuild(mall: Mall, order: MallOrder): void {
  if (isSettled(order)) return replaceIn(mall, 'paid', { dataAll: order });
  if (isUnpaid(order) && findPendingPay(order)) goToPayment(mall, order);
  else replaceIn(mall, 'order', { orderId: order.orderId });
  eventBus.emit('pointsMallGoBack');
}

type Outcome = 'built' | Exclude<ChangeState, 'made'>;

/**
 * Waits for a new order, and leads on to its payment, its result or its details. Without an answer
 * the rider gets to the list in which it would stand: ordered again, its points would go twice.
 */
export async function buildOrder(
  mall: Mall,
  screen: ScreenLife,
  call: Promise<ResponseEnvelope<MallOrder>>,
  list?: MallParams['orders'],
): Promise<Outcome> {
  const { state, answer } = await screen.withProgress('创建订单中...', changeOf(call));
  if (state === 'untold') toastUtil.reason(answer);
  if (state === 'refused' || state === 'untold') return state;
  await screen.untilInFront();
  if (answer?.data?.orderId != null) {
    afterBuild(mall, answer.data);
    return 'built';
  }
  replaceIn(mall, 'orders', list);
  eventBus.emit('pointsMallGoBack');
  return 'unclear';
}
