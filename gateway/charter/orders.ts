/*
 * Prices, places and changes charter orders, and opens payments for them and for their extra fees.
 * An order starts unpaid; paying, cancelling or asking for a refund moves its `orderstatus`, while
 * `expireUnpaid` cancels those left unpaid too long. Customers reach their own orders through
 * `orderOf`, but payments search everyone's, since such a request carries just an order or fee id.
 * Statuses may be numbers or texts, hence the comparisons with `sameCode`.
 */
import dayjs from 'dayjs';

import type { CharterOrder } from '../../src/api/charterRecords';
import { sameCode } from '../../src/api/numeric';
import { Refusal } from '../refusal';

import { cars } from './catalogue';
import type { CharterCall, Operations } from './CharterCall';
import { TIME, type Customer } from './Customer';

/**
 * `UNPAID` and `PAID` also serve for the `pay_status` of a fee.
 */
const [UNPAID, PAID, CONFIRMED, CANCELLED, REFUNDING] = [0, 1, 2, 4, 6];
const MINUTES_TO_PAY = 15;

const refusal = (why: string) => new Refusal('500', why);
const allOrders = ({ everyone }: CharterCall) => everyone.flatMap(({ orders }) => orders);
const isIn = (order: CharterOrder, state: number) => sameCode(order.orderstatus, state);

export function expireUnpaid(call: CharterCall): void {
  for (const order of allOrders(call)) {
    // `diff` cuts off to whole minutes: 14 minutes 59 seconds count as 14, and the order can still
    // be paid.
    const isLate = dayjs(call.now).diff(order.add_time, 'minute') >= MINUTES_TO_PAY;
    if (isIn(order, UNPAID) && isLate) order.orderstatus = CANCELLED;
  }
}

function quote({ carid, baotype, couponid }: CharterCall['fields'], owners: Customer[]) {
  const car = cars.find(({ car_id }) => sameCode(car_id, carid));
  // For package 2, "1-280,2-420,3-520" gives the entry "2-420", so the price is 420, or 370 with a
  // coupon of 50. An unknown car or a missing package finds no entry and is refused.
  const entry = car?.money.split(',').find((one) => one.startsWith(`${baotype}-`));
  if (!entry) throw refusal('该车型暂无此套餐');
  const coupon = owners.flatMap(({ coupons }) => coupons).find(({ id }) => sameCode(id, couponid));
  return { car, coupon, price: Number(entry.split('-')[1]) - Number(coupon?.discount ?? 0) };
}

function place({ fields, customer, now, newId }: CharterCall) {
  // Takes the wrapping off the names: "obj[carid]" becomes "carid", and a name without it stays as
  // it is.
  const obj: CharterCall['fields'] = Object.fromEntries(
    Object.entries(fields).map(([key, value]) => [key.replace(/^obj\[(\w+)]$/, '$1'), value]),
  );
  const { car, coupon, price } = quote(obj, [customer]);
  const passenger = customer.passengers.find(({ id }) => sameCode(id, obj.passenger));
  if (!passenger) throw refusal('联系人不存在');
  // dayjs reads undefined as the present moment but null as an invalid date, which is after
  // nothing. The null makes a missing day a refusal.
  if (!dayjs(obj.day ?? null).isAfter(now)) throw refusal('出发时间已过，请重新选择');
  // The request's fields come first, so that the server's id, status and amounts win over fields
  // with the same names.
  const order: CharterOrder = {
    ...obj,
    order_id: newId(),
    orderstatus: UNPAID,
    cars: car,
    passenger: passenger.name,
    add_time: dayjs(now).format(TIME),
    total_amount: price,
    pay_amount: 0,
  };
  customer.orders.unshift(order);
  // A coupon is used up by the order. Without one, `coupon` is undefined and the filter removes
  // nothing.
  customer.coupons = customer.coupons.filter((one) => one !== coupon);
  return { data: order.order_id };
}

function orderOf({ customer, fields }: CharterCall): CharterOrder {
  const order = customer.orders.find(({ order_id }) => sameCode(order_id, fields.order_id));
  if (!order) throw refusal('订单不存在');
  return order;
}

/**
 * Makes an operation that moves an order to `to`, provided its status is still one of `from`. A
 * second cancellation is therefore refused, as the order is no longer unpaid.
 */
const change = (from: number[], to: number, msg: string) => (call: CharterCall) => {
  const order = orderOf(call);
  if (!from.some((state) => isIn(order, state))) throw refusal('订单状态已变化');
  order.orderstatus = to;
  return { msg };
};

export const orders: Operations = {
  'api/jiagejisuan2': ({ fields, everyone }) => ({
    data: { price: quote(fields, everyone).price },
  }),
  'api/addorder': place,
  'api/getorder': (call) => ({ data: orderOf(call) }),
  'api/queryorder': ({ customer }) => ({ data: customer.orders }),
  'api/cancelorder': change([UNPAID], CANCELLED, '订单已取消'),
  'api/reqrefund': change([PAID, CONFIRMED], REFUNDING, '退款申请已提交'),
};

/** Who pays names nobody: the order's id says whose it is. */
const payerOf = (order: CharterOrder, { everyone }: CharterCall) =>
  everyone.find(({ orders }) => orders.includes(order))?.rider;

function orderText(call: CharterCall): string {
  const order = allOrders(call).find(({ order_id }) => sameCode(order_id, call.fields.orderid));
  if (!order || !isIn(order, UNPAID)) return '';
  // Handed to `payments.open` and not run here: the order remains unpaid when its text is given
  // out.
  const onPaid = () => {
    order.orderstatus = PAID;
    order.pay_amount = order.total_amount;
  };
  return call.payments.open(onPaid, payerOf(order, call));
}

function feeText(call: CharterCall): string {
  // Used twice: first to find the order that has such a fee, then to get the fee itself.
  // `order_details` can be null, which counts as no fees.
  const feeOf = ({ order_details }: CharterOrder) =>
    order_details?.find(({ id }) => sameCode(id, call.fields.orderid));
  const order = allOrders(call).find(feeOf);
  const fee = order && feeOf(order);
  if (!fee || !sameCode(fee.pay_status, UNPAID)) return '';
  return call.payments.open(() => void (fee.pay_status = PAID), payerOf(order, call));
}

/** What the pay app is handed; the empty text where nothing is to be paid. */
export const paymentTexts: Record<string, (call: CharterCall) => string> = {
  'alipay/getOrderString': orderText,
  'alipay/getOrderStringDetails': feeText,
};
