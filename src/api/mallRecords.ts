import type { Numeric } from './numeric';

interface Picture {
  imgUrl: string;
}

/** What one thing costs. */
interface Price {
  /** 0 free, 1 points, 2 cash, 3 both, 4 cash at the full price. */
  priceType: Numeric;
  /** Yuan. */
  price?: Numeric | null;
  point?: Numeric | null;
  /** What it costs elsewhere, in yuan. */
  marketPrice?: Numeric | null;
}

export interface MallCategory {
  categoryCode: string;
  categoryName: string;
}

/** One of the goods, as lists show it. */
export interface MallGoods extends Price {
  goodsId: Numeric;
  goodsName: string;
  showImg?: Picture | null;
  showStock?: { residue: number } | null;
  salesDesc?: string | null;
  /** Set when there is a limit to what one rider may buy. */
  lbpGoods?: unknown;
  /** Where the goods have a single price. */
  priceSkuNo?: string | null;
}

/** One price of one variant of the goods. */
export interface MallSku extends Price {
  /** The variant; its full price is an entry of its own. */
  skuNo: string;
  /** What carts and orders name. */
  priceSkuNo: string;
  modelName?: string | null;
  goodsName?: string | null;
  showImg?: Picture | null;
  goodsStock?: { residue: number; publish?: number | null } | null;
}

export interface MallGoodsDetail {
  goodsName: string;
  /** 3 is sent by post. */
  goodsType: Numeric;
  salesDesc?: string | null;
  /** HTML. */
  goodsDesc?: string | null;
  goodsRemark?: string | null;
  imgList?: Picture[] | null;
  skuList?: MallSku[] | null;
}

/** How much of one price entry the rider may buy, and when. */
export interface PurchaseQuota {
  /** "0" may buy, "1" has bought all, "2" too early, "3" too late. */
  canBuyFlag: string;
  lbpCount: number;
  hasByCount?: number | null;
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
  goodsSnapshot?: string | null;
  buyCount: number;
  allPrice?: Numeric | null;
  allPoint?: Numeric | null;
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
  transRelNo?: string | null;
  transDetailMsg?: string | null;
}

export interface MallOrder extends Partial<Receiver> {
  orderId: Numeric;
  orderNo: string;
  /** 1 waits for payment, 90 is done, 93 was not paid in time. */
  orderState: number;
  goodsType: Numeric;
  priceType: Numeric;
  allPrice?: Numeric | null;
  /** Points; lists of orders name them `allPoint`. */
  allPoints?: Numeric | null;
  allPoint?: Numeric | null;
  /** "YYYY-MM-DD HH:mm:ss"; without one the order can't be paid. */
  payDeadline?: string | null;
  createTime: string;
  userNote?: string | null;
  orderDetailList?: MallOrderLine[] | null;
  /** Where the order has a single line. */
  orderDetail?: {
    goodsSnapshot?: string | null;
    goodsName?: string | null;
    priceSkuNo?: string | null;
    /** Yuan. */
    unitPrice?: Numeric | null;
    marketPrice?: Numeric | null;
  } | null;
  orderPayList?: MallOrderPay[] | null;
  orderTrans?: MallOrderTrans | null;
}

/** An order as it would be, priced by the server. */
export interface OrderPreview {
  detailList?: (MallSku & { buyCount: number })[] | null;
  allPoints?: Numeric | null;
  allPrice?: Numeric | null;
}
