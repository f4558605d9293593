import { wasRefused } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import type { MallOrder } from '@/api/mallRecords';
import { eventBus } from '@/app/eventBus';
import type { ScreenLife } from '@/app/ScreenLife';

import { replaceIn, type Mall, type MallParams } from '../Mall';

import { findPendingPay, isSettled, isUnpaid } from './orderRules';

/** Puts the order's payment in the place of the screen. Says whether there is one to make. */
export function goToPayment(mall: Mall, order: MallOrder): boolean {
  const orderPayItem = findPendingPay(order);
  if (orderPayItem) replaceIn(mall, 'pay', { dataAll: order, orderPayItem });
  return !!orderPayItem;
}

/** The screen that has ordered always makes way: a second tap would make a second order. */
function afterBuild(mall: Mall, order: MallOrder): void {
  if (isSettled(order)) return replaceIn(mall, 'paid', { dataAll: order });
  if (isUnpaid(order) && goToPayment(mall, order)) return;
  replaceIn(mall, 'order', { orderId: order.orderId });
  eventBus.emit('pointsMallGoBack');
}

/**
 * - `refused`: an answer of another code, of which nobody has told.
 * - `failed`: a refusal that has been told.
 * - `unclear`: no answer. The order may stand.
 */
type Outcome = 'built' | 'refused' | 'failed' | 'unclear';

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
  let failure: unknown;
  const noting = call.catch((reason: unknown) => void (failure = reason));
  const answer = await screen.behind('创建订单中...', noting);
  if (wasRefused(failure)) return 'failed';
  if (answer?.code && answer.code !== SUCCESS) return 'refused';
  await screen.untilInFront();
  if (answer?.data?.orderId != null) {
    afterBuild(mall, answer.data);
    return 'built';
  }
  replaceIn(mall, 'orders', list);
  eventBus.emit('pointsMallGoBack');
  return 'unclear';
}
