import type { CharterOrder, CharterOrderFee } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';

import { listOf } from '../server/answers';
import { getDZAliPay, getDZAliPayFJ } from '../server/operations';

import { isFeeUnpaid, isOrderUnpaid } from './orderStates';

/** Something to pay: an order, or one of its extra fees. */
export interface Bill {
  /** Asks the server for what Alipay is to be handed. */
  paymentText: () => Promise<string>;
  isUnpaidIn: (order: CharterOrder) => boolean;
}

export const orderBill = ({ order_id }: CharterOrder): Bill => ({
  paymentText: () => getDZAliPay({ orderid: order_id }),
  isUnpaidIn: isOrderUnpaid,
});

export const feeBill = ({ id }: CharterOrderFee): Bill => ({
  paymentText: () => getDZAliPayFJ({ orderid: id }),
  isUnpaidIn: ({ order_details }) =>
    listOf(order_details).some((fee) => sameCode(fee.id, id) && isFeeUnpaid(fee)),
});
