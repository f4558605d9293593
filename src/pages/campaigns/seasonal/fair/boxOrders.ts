import { dataOr } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { getOrder, orderBuild } from '@/api/mall';
import type { MallGoods, MallOrder, MallOrderPay } from '@/api/mallRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { asRider } from '@/pages/points/mall/asRider';
import { ALIPAY } from '@/pages/points/mall/pay/alipaySteps';
import { OrderState, PayState, snapshotOf } from '@/pages/points/mall/rules/orders';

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

/** The payment that is due, or what the rider is told in its place. */
export interface Found {
  payId?: Numeric;
  notice?: string;
  /** The page needs no new load. */
  isUnchanged?: boolean;
}

const ANY_WAY = 0;
const NO_ALIPAY = { notice: '未找到支付宝支付方式' };
const NOTHING_DUE = { notice: '订单创建成功' };

const takesAlipay = ({ payWay }: MallOrderPay) =>
  sameCode(payWay, ANY_WAY) || sameCode(payWay, ALIPAY);

const isDue = ({ payState }: MallOrderPay) => sameCode(payState, PayState.due);

/** Rejects where the call failed. */
export async function paymentOfOrder(orderId: Numeric): Promise<Found> {
  const { code, data: order } = await getOrder(await asRider({ orderId }));
  if (code !== SUCCESS || !order) return { isUnchanged: true };
  if (sameCode(order.orderState, OrderState.done)) {
    return { notice: '订单已完成，无需支付', isUnchanged: true };
  }
  if (!order.orderPayList?.length) return { notice: '订单支付信息异常' };
  const payment = order.orderPayList.filter(takesAlipay).find(isDue);
  return payment ? { payId: payment.payId } : NO_ALIPAY;
}

/** Orders one box. Rejects where the call failed. */
export async function paymentOfNewOrder(priceSkuNo: string): Promise<Found> {
  const purchase = await asRider({ buyCount: 1, priceSkuNo, receiveNumber: '', receiver: '' });
  const { code, data: order } = await orderBuild(purchase);
  if (code !== SUCCESS || !order) return { notice: '创建订单失败' };
  if (!order.orderPayList?.length) return NOTHING_DUE;
  const payment = order.orderPayList.find(takesAlipay);
  if (!payment) return NO_ALIPAY;
  if (sameCode(payment.payState, PayState.paid)) return NOTHING_DUE;
  return isDue(payment) ? { payId: payment.payId } : { notice: '订单状态异常' };
}
