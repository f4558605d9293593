/*
 * Wraps three general goods endpoints so that they answer only callers whom mayTakePart admits to
 * staffWelfare. An admitted call first makes sure that the parcel order heads the shop's orders,
 * then goes unchanged to the wrapped endpoint.
 */
import { mayTakePart } from '../missions/engine';
import { staffWelfare } from '../missions/groups/staffWelfare';
import { Refusal } from '../refusal';
import type { Call, Endpoint, Service } from '../service';

import { homeOf } from './addressService';
import { WAY } from './GoodsData';
import { categoryList, goodsAllShow, pageGoods } from './goodsService';
import { linesOf, totalsOf } from './orders';
import { shopOf, STATE } from './Shop';

const PARCEL_ID = 8000;
const TWO_DAYS_MS = 2 * 86_400_000;

/** The first member of staff who comes to the mall finds an order that is on its way. */
function sendParcel(call: Call): void {
  const { orders } = shopOf(call);
  // An empty list yields undefined, which differs from PARCEL_ID, so the order is added.
  if (orders[0]?.orderId === PARCEL_ID) return;
  const lines = linesOf([{ priceSkuNo: 'S7621-1P', buyCount: 1 }]);
  // The totals come from the same lines that the order holds, so the two agree. Its creation lies
  // 172,800,000 ms before the call.
  orders.unshift({
    ...{ lines, ...totalsOf(lines), orderId: PARCEL_ID, rider: call.rider },
    createdAt: call.now - TWO_DAYS_MS,
    orderState: STATE.toReceive,
    address: homeOf(call.rider),
    userNote: '请放在车队门卫',
    orderTrans: {
      transWay: WAY.post,
      transState: 21,
      transRelNo: 'CG7300158826',
      transDetailMsg: '已从澈港仓库发出',
    },
  });
}

const forStaff =
  (endpoint: Endpoint): Endpoint =>
  (call) => {
    // Comes before sendParcel, because the throw then leaves the orders of a refused caller
    // untouched.
    if (!mayTakePart(staffWelfare, call)) throw new Refusal('3106', '您不在员工名单中');
    sendParcel(call);
    return endpoint(call);
  };

export const staffService: Service = {
  '/market/pageGoodsByWhite': forStaff(pageGoods),
  '/market/categoryListByWhite': forStaff(categoryList),
  '/market/goodsAllShowByWhite': forStaff(goodsAllShow),
};
