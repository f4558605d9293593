import type { CharterOrder, CharterOrderFee } from '@/api/charterRecords';
import { sameCode, type Numeric } from '@/api/numeric';

import type { Step } from '../parts/ProgressStrip';

export type OrderAction = 'pay' | 'cancel' | 'refund' | 'again';

export const actionTitles: Record<OrderAction, string> = {
  pay: '立即支付',
  cancel: '取消订单',
  refund: '申请退款',
  again: '再来一单',
};

export interface CharterOrderState {
  text: string;
  /** Its lines, on the detail. */
  banner?: string[];
  step?: Step;
  /** The list offers all of them, the main one first; the detail only to pay or to refund. */
  actions?: OrderAction[];
}

const FAREWELL = '我们会提供更好的出行服务';
const UNPAID = 0;
const UNDER_WAY = 3;
const CANCELLED = 4;

/** By `orderstatus`. */
const states: Record<string, CharterOrderState> = {
  0: {
    text: '未付款',
    banner: ['请在15分钟内完成支付', '超时将自动取消'],
    step: 1,
    actions: ['pay', 'cancel'],
  },
  1: {
    text: '待确认',
    banner: ['司机将来电与您沟通确认', '行程细节，请注意接听'],
    step: 2,
    actions: ['refund'],
  },
  2: {
    text: '待出行',
    banner: ['行程已确认', '等待出发当天司机接驾吧~'],
    step: 3,
    actions: ['refund'],
  },
  3: { text: '出行中', banner: ['接驾成功，可以开始用车了', '澄屹伴您快乐出行'], step: 4 },
  4: { text: '取消', banner: ['此订单已取消', FAREWELL] },
  5: { text: '已完成', step: 5, actions: ['again'] },
  6: { text: '退款中', banner: ['此订单退款中', '请您耐心等待'] },
  7: { text: '已退款', banner: ['此订单已退款', FAREWELL] },
};

export function stateOf({ orderstatus, order_details }: CharterOrder): CharterOrderState {
  const state = states[String(orderstatus)] ?? { text: '' };
  // An empty list of fees counts, too.
  const hasFees = sameCode(orderstatus, UNDER_WAY) && !!order_details;
  return hasFees ? { ...state, banner: ['行程中产生了路途费用，请确认并支付'] } : state;
}

/** Of an order's `orderstatus` and a fee's `pay_status`. */
export const isUnpaid = (state?: Numeric | null): boolean => sameCode(state, UNPAID);

export const isCancelled = (order: CharterOrder): boolean => sameCode(order.orderstatus, CANCELLED);

/** A fee without a state may still be due. */
export const isFeePaid = ({ pay_status }: CharterOrderFee): boolean =>
  pay_status != null && pay_status !== '' && !isUnpaid(pay_status);
