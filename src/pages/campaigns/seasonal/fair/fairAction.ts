/*
 * Turns a loaded fair into the label and action of its one button: by the order's state if there
 * is an order, else by whether there are goods to buy.
 */
import type { Fair } from './loadFair';

export interface FairAction {
  label: string;
  /** Without it the button is disabled. */
  does?: 'buy' | 'continue' | 'refresh' | 'open';
  isError?: boolean;
}

const DELIVERING: FairAction = { label: '发货中，点击刷新', does: 'refresh' };
const DELIVERED: FairAction = { label: '我的奖品', does: 'open' };

const BY_ORDER_STATE: Record<string, FairAction | undefined> = {
  1: { label: '继续支付', does: 'continue' },
  11: DELIVERING,
  12: DELIVERING,
  22: DELIVERED,
  90: DELIVERED,
};

/** The one button under the box. */
export function fairAction({ order, goods }: Fair): FairAction {
  if (!order) return { label: '立即抢购', does: goods && 'buy' };
  // State 12 finds DELIVERING; a state that is not in the table falls to the error button.
  const known = BY_ORDER_STATE[order.orderState];
  return known ?? { label: '订单异常，请稍后再查', does: 'refresh', isError: true };
}
