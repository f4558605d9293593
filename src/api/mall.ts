/*
 * Declares the mall's calls, from browsing goods through the cart and orders to payment and
 * delivery addresses. Each constant is a typed function bound to one path, so nothing is sent
 * until a screen calls it. The rider's number travels in the body of the cart, order and address
 * calls that need it, not in the path. The small types below are combined into those bodies, so a
 * change to one of them reaches several endpoints.
 */
import { pointsMallUrl } from '@/app/config';

import { service } from './endpoint';
import type {
  CartEntry,
  DeliveryAddress,
  MallCategory,
  MallGoods,
  MallGoodsDetail,
  MallOrder,
  OrderPreview,
  PurchaseQuota,
  Receiver,
} from './mallRecords';
import { activityMarket, market } from './market';
import type { Numeric } from './numeric';
import type { Page, PageRequest } from './page';
import type { RiderId } from './userRecord';

/** The server has to ask others first, and may take long. */
const slow = { timeout: 60_000 };

type Rider = { userNo: RiderId };
type Sku = { priceSkuNo: string };
type Amount = Sku & { buyCount: number };
/** A part of the mall: "76" the staff's, "63" the agricultural fair's, "74" the goddess day's. */
type Section = { categoryFirst: string };

// Goods

type GoodsQuery = Partial<Section> & {
  /**
   * May be null as well as left out, unlike the section, which is either a string or absent.
   */
  categoryCode?: string | null;
  isRecommend?: null;
  goodsType?: number;
  page: PageRequest;
};
type Goods = { goodsId: Numeric };
/** All empty. */
type CategoryQuery = Record<'actionId' | 'appCode' | 'cityCode' | 'data' | 'version', ''>;

export const getGoodsList = activityMarket<GoodsQuery, Page<MallGoods>>('/pageGoods');
/**
 * Joining `Section` to the query makes `categoryFirst` compulsory here, while `getGoodsList`
 * leaves it optional.
 */
export const getGoodsListSA = market<GoodsQuery & Section, Page<MallGoods>>('/pageGoodsByWhite');
export const getCategoryList = activityMarket<CategoryQuery, MallCategory[]>('/categoryList');
export const getCategoryListSA = market<Section, MallCategory[]>('/categoryListByWhite');
export const goodsAllShow = activityMarket<Goods & Partial<Section>, MallGoodsDetail>(
  '/goodsAllShow',
);
/**
 * Needs the section besides the goods' id; `goodsAllShow` can do without it.
 */
export const goodsAllShowSA = market<Goods & Section, MallGoodsDetail>('/goodsAllShowByWhite');
/** No data where there is no limit. */
export const userGoodsLbp = activityMarket<Sku, PurchaseQuota>('/userGoodsLbp', slow);

// The staff's cart

export const carList = market<Rider, CartEntry[]>('/carList');
export const getCarSize = market<Rider, number>('/carSize');
export const addGoods = market<Rider & Amount>('/addGoods');
/** Sets the amount. */
export const coverGoods = market<Rider & Amount>('/coverGoods');
export const removeGoods = market<Rider & Sku>('/removeGoods');
/**
 * Takes several SKU numbers in one call, where `removeGoods` takes a single one.
 */
export const removeGoodsBatch = market<Rider & { priceSkuNoList: string[] }>('/removeGoodsBatch');

// Orders

type Purchase = Rider & Amount & Pick<Receiver, 'receiver' | 'receiveNumber'>;
/**
 * Several SKUs, each with its own amount, as in [{ priceSkuNo: "A", buyCount: 2 }, { priceSkuNo:
 * "B", buyCount: 1 }]; a `Purchase` holds exactly one.
 */
type Selection = Rider & { detailReqList: Amount[] };
type PostedPurchase = Selection & Receiver & { userNote?: string };
type Order = { orderId: Numeric };
type OrdersQuery = Rider & Partial<Section> & { goodsTypes?: number[]; page: PageRequest };

/**
 * Takes the same selection as `orderBuildMuch`, but without receiver or note, so it can be asked
 * before an address is chosen.
 */
export const orderConfirmVo = market<Selection, OrderPreview>('/orderConfirmVo');
export const orderBuild = market<Purchase, MallOrder>('/orderBuild');
/**
 * Built on a base address of its own, so the path has to spell out "/market" itself. Body and
 * answer have the same types as those of `orderBuild`.
 */
export const orderBuildV2 = service(pointsMallUrl)<Purchase, MallOrder>('/market/orderBuildV2');
export const orderBuildMuch = market<PostedPurchase, MallOrder>('/orderBuildMuch');
export const getOrder = market<Order & Rider, MallOrder>('/getOrder');
export const pageOrder = market<OrdersQuery, Page<MallOrder>>('/pageOrder');
/**
 * Gives a plain list instead of pages, and its body names no rider, unlike that of `pageOrder`.
 */
export const userOrderList = market<Section & { orderStates: number[] }, MallOrder[]>(
  '/userOrderList',
);
export const userOrderCount = activityMarket<Rider & Partial<Section>, number>('/userOrderCount');
export const orderDeliver = market<Order & Receiver>('/orderDeliver');

// Payment, and the SMS code for which a prize is handed over

/** 2 Alipay, 3 WeChat. */
type Payment = Partial<Rider> & { payId: Numeric; payWay: Numeric };
/**
 * `code` is the one requested through `getUserCode`, which takes the same `receiveNumber` field.
 */
type Claim = Rider & Order & { receiveNumber: string; receiver: string; code: string };

/** Alipay's order text. */
export const orderPay = market<Payment, { payInfoData: string }>('/orderPay', slow);
/** `payState` 4 when paid. */
export const freshOrderPay = market<Payment, { payState: Numeric }>('/freshOrderPay', slow);
export const getUserCode = market<{ receiveNumber: string }>('/getUserCode', slow);
export const verifyUserCode = market<Claim>('/verifyUserCode', slow);

// Addresses

type NewAddress = Rider & Omit<DeliveryAddress, 'userAddressId'>;

export const getAddressList = market<Rider, DeliveryAddress[]>('/getAddressList');
export const getDefaultAddress = market<Rider, DeliveryAddress>('/getDefaultAddress');
/**
 * The body has no `userAddressId`, since a new address has none yet; `modifyAddress` and
 * `deleteAddress` need it to tell which one is meant.
 */
export const addAddress = market<NewAddress>('/addAddress');
export const modifyAddress = market<Rider & DeliveryAddress>('/modifyAddress');
export const deleteAddress = market<Rider & { userAddressId: Numeric }>('/deleteAddress');
