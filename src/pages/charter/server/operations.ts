/*
 * Gives each charter endpoint a typed function. One builder wraps the two senders: `query` puts
 * the fields in the address, `form` puts them in the body, and both give the server's record or
 * throw. The payment calls bypass the builder, because their answer is a text and not a record.
 * The answer types are declared, not checked at run time, so callers still have to test the code
 * and the data.
 */
import type {
  CharterAddress,
  CharterAnswer,
  CharterCarGroup,
  CharterCoupon,
  CharterInvoice,
  CharterOrder,
  CharterPackage,
  CharterPassenger,
  CharterQuestion,
} from '@/api/charterRecords';
import { RequestFailure } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';

import { CHARTER_FAILURE, dzFormPost, dzFormText, dzQueryPost } from './client';

/** What is no record, such as a proxy's page, is no answer. */
const operation =
  (send: (path: string, fields: object) => Promise<unknown>) =>
  <Fields extends object, Data = unknown>(path: string) =>
  async (fields: Fields): Promise<CharterAnswer<Data>> => {
    const answer = await send(path, fields);
    // A body that isn't JSON arrives here as a string and fails. The second test is for null,
    // whose type is "object", too.
    if (typeof answer === 'object' && answer) return answer;
    throw new RequestFailure(CHARTER_FAILURE);
  };

/**
 * The sender is bound once here; each endpoint then adds its path and its types.
 */
const query = operation(dzQueryPost);
const form = operation(dzFormPost);

/** The rider's id has four names here, and each operation knows only one of them. */
type Anyone = { userid?: Numeric };
type Rider = { userid: Numeric };
type Relation = { relation_id: Numeric };
export type RidersOrder = { user_id: Numeric; order_id: Numeric };

/** Each id between commas. */
type Ids = { ids: string };

// What is on offer
export const getDZHomeApi = query<Anyone, { ywflsj?: CharterPackage[] | null }>('api/ywsj');
export const getDZCarTypeApi = query<Anyone, CharterCarGroup[]>('api/queryInitcharterbus');
export const getDZBillingRulesApi = query<Anyone, string>('api/jifeiguize');
export const getProblemApi = query<Anyone, CharterQuestion[]>('api/queryInitfaq');
export const getDZPriceCount = form<
  { carid: Numeric; baotype: Numeric; carnum: number; daynum: number; couponid?: Numeric },
  { price?: Numeric | null }
>('api/jiagejisuan2');
export const getDZAmapKeywordsSearch = query<
  { keywords: string; userId?: Numeric },
  { count?: Numeric | null; pois?: CharterAddress[] | null }
>('api/amapsearch');

// Orders
export const addOrderApi = form<{ obj: object }>('api/addorder');
/**
 * Spelled userId here but userid for the list below. The encoder sends names as they are written,
 * so the two can't be swapped.
 */
export const getOrderDetailApi = query<{ userId: Numeric; order_id: Numeric }, CharterOrder>(
  'api/getorder',
);
export const getDZOrderListApi = query<Rider, CharterOrder[]>('api/queryorder');
/**
 * Queries are sent as POST as well and differ from forms only in where the fields go, so this one
 * can change an order.
 */
export const getOrderCancelApi = query<RidersOrder>('api/cancelorder');
export const getDZOrderRefundApi = query<RidersOrder>('api/reqrefund');
export const addItemsOrderApi = form<object>('api/addorderdetails');
export const getAddItemsApi = query<object>('api/getDictByTypes');

// What Alipay is handed: for an order, and for one of its extra fees by the fee's own id
export const getDZAliPay = (fields: { orderid: Numeric }) =>
  dzFormText('alipay/getOrderString', fields);
/**
 * The field is called orderid here, too, though it carries the fee's id. The answer stays a text,
 * since one made of digits alone would be parsed into a number.
 */
export const getDZAliPayFJ = (fields: { orderid: Numeric }) =>
  dzFormText('alipay/getOrderStringDetails', fields);

// The rider's lists
export const getCouponApi = query<Rider, CharterCoupon[]>('api/queryCoupon');
export const getDZPassengerApi = query<Relation, CharterPassenger[]>('api/querypassenger');
export const addDZPassengerApi = query<Relation & Record<'name' | 'phone', string>>(
  'api/addpassenger',
);
export const delDZPassengerApi = query<Relation & Ids>('api/delpassenger');
export const getDZInvoiceApi = query<Rider, CharterInvoice[]>('api/queryinvoice4user');
/**
 * These names serve the add form and the request alike. A loaded invoice has other names, such as
 * invoice_tel for tel.
 */
export type InvoiceField = 'name' | 'tel' | 'address' | 'email' | 'custName' | 'custTaxNo';
export const addDZInvoiceApi = query<Rider & Record<InvoiceField, string>>('api/addinvoice4user');
/**
 * The ids come with a comma on both sides, as in ",7,".
 */
export const delDZInvoiceApi = query<Rider & Ids>('api/delinvoice');
