import { answerOf, dataOr } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getOrder, orderBuild } from '@/api/mall';
import type { MallGoods, MallOrder, MallOrderPay } from '@/api/mallRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { asRider } from '@/pages/points/mall/asRider';
import { MallOrderState, PayState, snapshotOf } from '@/pages/points/mall/orders/orderRules';

import { loadBoxOrder } from './fair';

/** What the purchase sheet shows. */
export interface BoxOffer {
  name?: string;
  picture?: string;
  price?: Numeric | null;
  marketPrice?: Numeric | null;
  priceSkuNo?: string | null;
  /** Of the order that is there already. */
  orderId?: Numeric;
}

export const offerOfGoods = (goods: MallGoods): BoxOffer => ({
  name: goods.goodsName,
  picture: goods.showImg?.imgUrl,
  price: goods.price,
  marketPrice: goods.marketPrice,
  priceSkuNo: goods.priceSkuNo,
});

export async function offerOfOrder({ orderId }: MallOrder): Promise<BoxOffer | undefined> {
  const order = await dataOr(getOrder(await asRider({ orderId })), undefined);
  if (!order) return undefined;
  const { goodsName, imgUrl: picture } = snapshotOf(order.orderDetail);
  const { unitPrice: price, marketPrice } = order.orderDetail ?? {};
  return { name: goodsName || '商品', picture, price, marketPrice, orderId };
}

/** The payment that is due, or what the rider is told in its place, if anything. */
export interface DuePayment {
  payId?: Numeric;
  notice?: string;
}

const ANY_WAY = 0;
const ALIPAY = 2;

const NO_ALIPAY = { notice: '未找到支付宝支付方式' };
const NOTHING_DUE = { notice: '订单创建成功' };

const takesAlipay = ({ payWay }: MallOrderPay) =>
  sameCode(payWay, ANY_WAY) || sameCode(payWay, ALIPAY);

const isIn = (payState: number) => (payment: MallOrderPay) => sameCode(payment.payState, payState);

async function paymentOfOrder(orderId: Numeric): Promise<DuePayment> {
  const order = await dataOr(getOrder(await asRider({ orderId })), undefined);
  if (!order) return { notice: '查询订单信息失败' };
  if (sameCode(order.orderState, MallOrderState.done)) return { notice: '订单已完成，无需支付' };
  if (!order.orderPayList?.length) return { notice: '订单支付信息异常' };
  const payments = order.orderPayList.filter(takesAlipay);
  const due = payments.find(isIn(PayState.due));
  if (due) return { payId: due.payId };
  if (payments.some(isIn(PayState.paid))) return { notice: '支付成功' };
  return payments.some(isIn(PayState.processing)) ? { notice: '支付处理中' } : NO_ALIPAY;
}

async function paymentOfNewOrder(priceSkuNo: string): Promise<DuePayment> {
  const purchase = await asRider({ buyCount: 1, priceSkuNo, receiveNumber: '', receiver: '' });
  const answer = await answerOf(orderBuild(purchase));
  // Refused, of which the rider has been told; or the order may stand, and the next load shows it.
  if (!answer?.code) return {};
  if (answer.code !== SUCCESS || !answer.data) return { notice: '创建订单失败' };
  const { orderPayList } = answer.data;
  if (!orderPayList?.length) return NOTHING_DUE;
  const payment = orderPayList.find(takesAlipay);
  if (!payment) return NO_ALIPAY;
  if (isIn(PayState.paid)(payment)) return NOTHING_DUE;
  return isIn(PayState.due)(payment) ? { payId: payment.payId } : { notice: '订单状态异常' };
}

/**
 * The payment of what the sheet offers, ordered now if need be. An order that was made before,
 * though its answer was lost or the app closed, is gone on with; while nobody can say whether there
 * is one, none is made.
 */
export async function findPayment({ orderId, priceSkuNo }: BoxOffer): Promise<DuePayment> {
  if (orderId != null) return paymentOfOrder(orderId);
  if (!priceSkuNo) return { notice: '商品信息异常' };
  const own = await loadBoxOrder();
  if (!own) return {};
  return own.order ? paymentOfOrder(own.order.orderId) : paymentOfNewOrder(priceSkuNo);
}
