/*
 * Serves custom bus orders and their tickets from a fixed list. The list and its count are filled
 * for riders.owner and empty for other riders. A ticket is looked up by order number, and its
 * state depends on the order and on the way travelled.
 */
import type { CustomBusOrder, CustomBusTicket } from '../../src/api/services';
import { Refusal } from '../refusal';
import { rideCode } from '../rideCodes';
import type { Call, Service } from '../service';

const toWork: CustomBusOrder = {
  orderNo: 'C1',
  lineType: '0',
  routeName: '东站快线',
  startSite: '东站',
  endSite: '湖滨公园',
  startBusTime: '2025-01-01 07:30',
  adultBuyNum: 2,
  withChildrenNumber: 1,
};

const toTheMatch: CustomBusOrder = {
  orderNo: 'C2',
  lineType: '1',
  routeName: '体育中心专线',
  startSite: '市民广场',
  endSite: '体育中心',
  startBusTime: '2025-01-04 18:00',
  adultBuyNum: 1,
};

/** A round trip is listed for each way. */
const orders: CustomBusOrder[] = [
  toWork,
  toTheMatch,
  {
    ...toTheMatch,
    returnTime: '2025-01-04 21:30',
    returnStartSiteName: '体育中心',
    returnEndSiteName: '市民广场',
  },
  { ...toWork, orderNo: 'C3', routeName: '科技园早班', endSite: '科技园' },
];

/**
 * Compares by identity, so it has to be the very object that riders holds as owner.
 */
const ordersOf = ({ rider, riders }: Call) => (rider === riders.owner ? orders : []);

/** `journeyType` of the way back. */
const BACK = 2;

/** The payload of a ticket lies between four characters and eleven. */
function ticket({ data }: Call): CustomBusTicket {
  // Both ways of the round trip share the number C2, and find stops at the first. That is enough,
  // as the order's number is all that is used below; journeyType tells the ways apart.
  const order = orders.find(({ orderNo }) => orderNo === data.orderNo);
  if (!order) throw new Refusal('5001', '订单不存在');
  if (order.orderNo === 'C3') return { state: 3 };
  if (data.journeyType === BACK) return { state: 6, msg: '未到乘车时间' };
  return { state: 1, ownerData: `0A41${rideCode(order.orderNo).qrcode}00000000000` };
}

export const custombus: Service = {
  '/auth/authCheckInternalUse': ({ rider }) => ({ token: `c-${rider.id}` }),
  '/order/countMyOrder': (call) => ({ num: ordersOf(call).length }),
  '/order/orderListQuery': ordersOf,
  '/order/buyTicketQuery': ticket,
};
