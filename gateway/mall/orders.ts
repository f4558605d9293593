/*
 * Carries an order from the wanted lines to its end. `linesOf` checks what was asked, `placeOrder`
 * admits it, takes the points and stores it, and `fulfil` hands the goods over once nothing is
 * left to pay. An order that costs no cash is fulfilled at once; the others wait for the payment.
 * How it goes on depends on the goods: a pick-up prize, a delivery of their own, or waiting in
 * `toSend`. `orderAnswer` puts any state into the form the client reads.
 */
import type { MallOrder, Receiver } from '../../src/api/mallRecords';
import type { Visit } from '../missions/GroupData';
import { serverTime } from '../missions/period';
import { changePoints } from '../missions/pointsAccount';
import { giftPrize } from '../missions/prizeKinds';
import { awardGift } from '../missions/prizes';
import { Refusal } from '../refusal';
import type { Fields } from '../service';

import { WAY } from './GoodsData';
import { findOffer, goodsTypeOf, priceTypeOf } from './offers';
import { shopOf, STATE, TIME_TO_PAY_MS, type Line, type Order } from './Shop';

/** `transState` */
const TRANS = { toClaim: 11, toPickUp: 22, over: 24 } as const;

/** Prize ids of goods lie above those of all groups. */
const GOODS_PRIZES = 1_000_000;

const QUOTA_REFUSALS: Record<string, string> = { 2: '限购尚未开始', 3: '限购已结束' };

/**
 * Removes what floating-point sums leave behind: 3 pieces at 0.1 come to 0.30000000000000004 and
 * are told as 0.3.
 */
const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/**
 * The return type promises at least one line, which lets the rest of the code read `lines[0]`
 * without a check.
 */
export function linesOf(wanted: unknown): Order['lines'] {
  const [first, ...rest] = ((wanted ?? []) as Fields[]).map(({ priceSkuNo, buyCount }) => ({
    offer: findOffer(priceSkuNo),
    buyCount: Number(buyCount),
  }));
  // The comparison also fails for NaN, so a missing or unreadable quantity is refused along with 0
  // and negative ones.
  if (!first || ![first, ...rest].every(({ buyCount }) => buyCount >= 1)) {
    throw new Refusal('3402', '请选择商品');
  }
  return [first, ...rest];
}

export const totalsOf = (lines: Line[]) => ({
  allPrice: cents(lines.reduce((sum, { offer, buyCount }) => sum + offer.price * buyCount, 0)),
  allPoints: lines.reduce((sum, { offer, buyCount }) => sum + offer.point * buyCount, 0),
});

function admit({ offer, buyCount }: Line, visit: Visit): void {
  const shop = shopOf(visit);
  // What is left already excludes unpaid orders, so pieces are held from the moment an order is
  // placed.
  if (shop.residue(offer) < buyCount) throw new Refusal('3403', '商品库存不足');
  const quota = shop.quota(offer, visit.rider, visit.now);
  // The flag only tells whether the rider may buy at all, so the wanted pieces are added too: with
  // a limit of 1 and none bought, 2 pieces are refused though the flag is 0. That case has no text
  // of its own and falls back to the limit message.
  if (quota && (quota.canBuyFlag !== '0' || (quota.hasByCount ?? 0) + buyCount > quota.lbpCount)) {
    throw new Refusal('3404', QUOTA_REFUSALS[quota.canBuyFlag] ?? '您已达到限购上限');
  }
}

export function completeOrder(order: Order): void {
  order.orderState = STATE.done;
  if (order.orderTrans) order.orderTrans.transState = TRANS.over;
}

/** Nothing is left to pay: the goods set out. */
export function fulfil(order: Order, visit: Visit): void {
  const { goodsId, goodsName, way: transWay, delivery } = order.lines[0].offer.goods;
  order.orderState = STATE.toSend;
  order.orderTrans = { transWay, transState: TRANS.toClaim };
  // The goods arrive when the shop next catches up at or after this time, so 3 seconds become 3000
  // milliseconds after the payment.
  if (delivery) order.dueAt = visit.now + delivery.seconds * 1000;
  // Goods by text message or post stop here in `toSend`, as do those with their own delivery; what
  // follows is for goods that are picked up with a code.
  if (delivery || transWay !== WAY.code) return;
  order.orderState = STATE.toReceive;
  // Stock is left out of the prize, as the shop counts it from the orders.
  const prize = { ...giftPrize(GOODS_PRIZES + goodsId, goodsName), stock: undefined };
  // The prize gets a callback that closes the order, and its id goes into `transRelNo`, which ties
  // the two together.
  const { userPrizeId } = awardGift(prize, visit, () => completeOrder(order));
  order.orderTrans = { transWay, transState: TRANS.toPickUp, transRelNo: String(userPrizeId) };
}

export function placeOrder(lines: Order['lines'], visit: Visit, address?: Receiver, note = '') {
  // All lines are admitted before anything changes, so a refusal of the last one leaves the points
  // alone.
  lines.forEach((line) => admit(line, visit));
  const totals = totalsOf(lines);
  // Comes before the order is stored: if the points do not suffice, this throws and no order
  // remains.
  changePoints(visit, -totals.allPoints, `兑换${lines[0].offer.goods.goodsName}`);
  const { orders } = shopOf(visit);
  const order: Order = {
    ...{ lines, ...totals, address, userNote: note },
    orderId: 8001 + orders.length,
    rider: visit.rider,
    createdAt: visit.now,
    orderState: STATE.unpaid,
  };
  orders.push(order);
  // The order has to be stored by now, as its hand-over may count on it being in the shop.
  if (order.allPrice === 0) fulfil(order, visit);
  return order;
}

export const isPaid = ({ orderState }: Order): boolean =>
  orderState !== STATE.unpaid && orderState !== STATE.cancelled;

/** The rider has to pay, to claim or to give an address. */
export function isPending({ orderState, orderTrans, address }: Order): boolean {
  // Applies once `orderTrans` is set; until then a posted order is judged by its state in the next
  // line.
  if (orderTrans?.transWay === WAY.post) return !address || orderState === STATE.unpaid;
  return orderState !== STATE.done && orderState !== STATE.cancelled;
}

function lineAnswer(line: Line) {
  const { goods, variant } = line.offer;
  const { allPrice, allPoints: allPoint } = totalsOf([line]);
  // The client gets this as a JSON string, not as an object.
  const snapshot = {
    goodsName: goods.goodsName,
    imgUrl: goods.pictures[0],
    modelName: variant.modelName,
  };
  return { goodsSnapshot: JSON.stringify(snapshot), buyCount: line.buyCount, allPrice, allPoint };
}

/**
 * The first line stands for the whole order in `orderDetail`. With one line the offer's own price
 * type is kept, because type 4 could not be told from the totals; with several it is worked out
 * from them.
 */
export function orderAnswer(order: Order): MallOrder {
  const { orderId, orderState, lines, allPrice, allPoints, userNote, createdAt } = order;
  const { offer } = lines[0];
  const payment = { payId: orderId, payWay: 2, payState: isPaid(order) ? 4 : 1 };
  const orderDetailList = lines.map(lineAnswer);
  return {
    ...{ orderId, orderState, allPrice, allPoints, userNote, orderDetailList, ...order.address },
    orderNo: `${serverTime(createdAt).replace(/\D/g, '')}${orderId}`,
    goodsType: goodsTypeOf(offer.goods),
    priceType: lines.length > 1 ? priceTypeOf(allPrice, allPoints) : offer.priceType,
    allPoint: allPoints,
    createTime: serverTime(createdAt),
    payDeadline: orderState === STATE.unpaid ? serverTime(createdAt + TIME_TO_PAY_MS) : null,
    orderDetail: {
      ...orderDetailList[0],
      priceSkuNo: offer.priceSkuNo,
      unitPrice: offer.price,
      marketPrice: offer.variant.marketPrice,
    },
    orderPayList: allPrice > 0 ? [{ ...payment, payablePrice: allPrice }] : [],
    orderTrans: order.orderTrans ?? { transWay: offer.goods.way, transState: 0 },
  };
}
