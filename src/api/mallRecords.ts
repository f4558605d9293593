import type { Numeric } from './numeric';

interface Picture {
  imgUrl: string;
}

/** What one thing costs. */
interface Price {
  /** 0 free, 1 points, 2 cash, 3 both, 4 cash at the full price. */
  priceType: Numeric;
  /** Yuan. */
  price?: Numeric;
  point?: Numeric;
  /** What it costs elsewhere, in yuan. */
  marketPrice?: Numeric;
}

export interface MallCategory {
  categoryCode: string;
  categoryName: string;
}

/** One of the goods, as lists show it. */
export interface MallGoods extends Price {
  goodsId: Numeric;
  goodsName: string;
  showImg?: Picture;
  showStock?: { residue: number };
  salesDesc?: string;
  /** Set when there is a limit to what one rider may buy. */
  lbpGoods?: unknown;
  /** Where the goods have a single price. */
  priceSkuNo?: string;
}

/** One price of one variant of the goods. */
export interface MallSku extends Price {
  /** The variant; its full price is an entry of its own. */
  skuNo: string;
  /** What carts and orders name. */
  priceSkuNo: string;
  modelName?: string;
  goodsName?: string;
  showImg?: Picture;
  goodsStock?: { residue: number; publish?: number };
}

export interface MallGoodsDetail {
  goodsName: string;
  /** 3 is sent by post. */
  goodsType: Numeric;
  salesDesc?: string;
  /** HTML. */
  goodsDesc?: string;
  goodsRemark?: string;
  imgList?: Picture[];
  skuList?: MallSku[];
}

/** How much of one price entry the rider may buy, and when. */
export interface PurchaseQuota {
  /** "0" may buy, "1" has bought all, "2" too early, "3" too late. */
  canBuyFlag: string;
  lbpCount: number;
  hasByCount?: number;
  validStTime: string;
  validEnTime: string;
  /** The server's clock at the answer. */
  sysNowTime: string;
}

export interface CartEntry {
  goods: MallSku;
  buyCount: number;
}

/** Where something is sent; regions are names, not codes. */
export interface Receiver {
  receiver: string;
  receiveNumber: string;
  receiverProvince: string;
  receiverCity: string;
  receiverDistrict: string;
  receiverAddress: string;
}

export interface DeliveryAddress extends Receiver {
  userAddressId: Numeric;
  /** 0 is the rider's default. */
  defaultAdd: number;
}

export interface MallOrderLine {
  /** JSON text of the goods as ordered: `goodsName`, `imgUrl`, `modelName`. */
  goodsSnapshot?: string;
  buyCount: number;
  allPrice?: Numeric;
  allPoint?: Numeric;
}

export interface MallOrderPay {
  payId: Numeric;
  /** 2 Alipay, 3 WeChat. */
  payWay: Numeric;
  /** 1 to be paid, 4 paid. */
  payState: Numeric;
  payablePrice: Numeric;
}

/** How the goods are handed over. */
export interface MallOrderTrans {
  /** 2 for a code, 3 for an SMS code, 5 by post. */
  transWay: Numeric;
  /** 22 with a code and 11 with an SMS code: ready. */
  transState: Numeric;
  /** The prize's `userPrizeId`, or the parcel's number. */
  transRelNo?: string;
  transDetailMsg?: string;
}

export interface MallOrder extends Partial<Receiver> {
  orderId: Numeric;
  orderNo: string;
  /** 1 waits for payment, 90 is done, 93 was not paid in time. */
  orderState: number;
  goodsType: Numeric;
  priceType: Numeric;
  allPrice?: Numeric;
  /** Points; lists of orders name them `allPoint`. */
  allPoints?: Numeric;
  allPoint?: Numeric;
  /** "YYYY-MM-DD HH:mm:ss"; without one the order can't be paid. */
  payDeadline?: string;
  createTime: string;
  userNote?: string;
  orderDetailList?: MallOrderLine[];
  /** Where the order has a single line. */
  orderDetail?: { goodsSnapshot?: string; goodsName?: string };
  orderPayList?: MallOrderPay[];
  orderTrans?: MallOrderTrans;
}

/** An order as it would be, priced by the server. */
export interface OrderPreview {
  detailList?: (MallSku & { buyCount: number })[];
  allPoints?: Numeric;
  allPrice?: Numeric;
}
