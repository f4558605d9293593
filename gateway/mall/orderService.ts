/*
 * Answers the requests about orders, from the preview through building and paying to claiming by
 * text message. The steps that change an order's course lie in `orders`; here the request is read,
 * the order is found and its state is checked. Orders are looked up through `shopOf`, so overdue
 * ones are already cancelled when a state is tested.
 */
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import { accept, type Call, type Service } from '../service';
import { SMS_CODE } from '../services/authLogin';

import { receiverOf } from './addressService';
import { removeFromCart } from './cartService';
import { WAY } from './GoodsData';
import { goodsTypeOf, skuAnswer } from './offers';
import {
  completeOrder,
  fulfil,
  isPaid,
  isPending,
  linesOf,
  orderAnswer,
  placeOrder,
  totalsOf,
} from './orders';
import { shopOf, STATE, type Order } from './Shop';

/**
 * Another rider's order is left out here, so asking for it gives the same refusal as an id that
 * does not exist.
 */
const ownOrders = (call: Call) => shopOf(call).orders.filter(({ rider }) => rider === call.rider);

/** A payment has its order's id. */
function orderOf(call: Call): Order {
  const id = Number(call.data.orderId ?? call.data.payId);
  const order = ownOrders(call).find(({ orderId }) => orderId === id);
  if (!order) throw new Refusal('3405', '订单不存在');
  return order;
}

/**
 * Anything but an array sets no condition.
 */
const isAmong = (wanted: unknown, value: number) =>
  !Array.isArray(wanted) || wanted.includes(value);

/** The rider's orders in one section, the newest first. */
function ordersAsked(call: Call): Order[] {
  const { categoryFirst, goodsTypes, orderStates } = call.data;
  // `ownOrders` gives a new array, so reversing the result leaves the shop's own order of entries
  // alone. A missing or null `categoryFirst` asks for the points mall.
  return ownOrders(call)
    .filter(({ lines }) => lines[0].offer.categoryFirst === (categoryFirst ?? undefined))
    .filter(({ lines }) => isAmong(goodsTypes, goodsTypeOf(lines[0].offer.goods)))
    .filter(({ orderState }) => isAmong(orderStates, orderState))
    .reverse();
}

const buildOne = (call: Call) => orderAnswer(placeOrder(linesOf([call.data]), call));

function buildPosted(call: Call) {
  const { detailReqList, userNote = '' } = call.data;
  // The address is read before the order is placed, so an incomplete one is refused while points
  // and stock are untouched.
  const address = receiverOf(call.data);
  const order = placeOrder(linesOf(detailReqList), call, address, String(userNote));
  // Runs after the order has been placed: a refused order leaves the cart full.
  removeFromCart(
    call.rider,
    order.lines.map(({ offer }) => offer.priceSkuNo),
  );
  return orderAnswer(order);
}

/**
 * Shows lines and totals without placing anything; quotas and points are not checked yet.
 */
function preview(call: Call) {
  const lines = linesOf(call.data.detailReqList);
  const detailList = lines.map(({ offer, buyCount }) => ({
    ...skuAnswer(offer, shopOf(call).residue(offer)),
    buyCount,
  }));
  return { detailList, ...totalsOf(lines) };
}

function pay(call: Call) {
  const order = orderOf(call);
  if (order.orderState !== STATE.unpaid) {
    throw new Refusal('3406', isPaid(order) ? '订单已支付' : '订单已超时取消');
  }
  // The state is tested again when the payment goes through, since by then the order may have been
  // cancelled or paid by another payment. In that case nothing is fulfilled a second time.
  const onPaid = () => order.orderState === STATE.unpaid && fulfil(order, call);
  return { payInfoData: call.payments.open(onPaid, call.rider) };
}

function claim(call: Call): void {
  const order = orderOf(call);
  if (call.data.code !== SMS_CODE) throw new Refusal('3407', '验证码错误');
  // `orderTrans` is set once an order is fulfilled, so an unpaid order is refused here, as is one
  // that has already been claimed.
  if (order.orderTrans?.transWay !== WAY.sms || !isPending(order)) {
    throw new Refusal('3408', '该订单无法领取');
  }
  completeOrder(order);
}

export const orderService: Service = {
  '/market/orderConfirmVo': preview,
  '/market/orderBuild': buildOne,
  '/market/orderBuildV2': buildOne,
  '/market/orderBuildMuch': buildPosted,
  '/market/getOrder': (call) => orderAnswer(orderOf(call)),
  '/market/pageOrder': (call) => pageOf(ordersAsked(call).map(orderAnswer), call.data.page),
  '/market/userOrderList': (call) => ordersAsked(call).map(orderAnswer),
  '/market/userOrderCount': (call) => ordersAsked(call).filter(isPending).length,
  '/market/orderDeliver': (call) => void (orderOf(call).address = receiverOf(call.data)),
  '/market/orderPay': pay,
  '/market/freshOrderPay': (call) => ({ payState: isPaid(orderOf(call)) ? 4 : 1 }),
  '/market/getUserCode': accept,
  '/market/verifyUserCode': claim,
};
