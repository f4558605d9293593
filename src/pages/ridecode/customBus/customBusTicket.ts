import { sameCode } from '@/api/numeric';
import type { CustomBusOrder, CustomBusTicket } from '@/api/services';

import type { HandedOrder } from '../hub/useVisit';

export const isRoundTrip = ({ lineType }: CustomBusOrder): boolean => sameCode(lineType, 1);

export const isWayBack = (order: CustomBusOrder): boolean =>
  isRoundTrip(order) && !!order.returnTime;

/** Which part of the order a code is asked for. */
export function journeyOf(order: CustomBusOrder): 1 | 2 | 3 {
  if (!isRoundTrip(order)) return 3;
  return isWayBack(order) ? 2 : 1;
}

/** First and last stop. */
export const stopsOf = (order: CustomBusOrder) =>
  isWayBack(order)
    ? { from: order.returnStartSiteName, to: order.returnEndSiteName }
    : { from: order.startSite, to: order.endSite };

/** A match's end is not known, nor is the way home's time. */
const MATCH = '排超联赛';

/** When the bus leaves. `gap` stands before the time of a way back. */
export function departureOf(order: CustomBusOrder, gap = ''): string {
  const start = order.startBusTime ?? '';
  if (sameCode(order.lineType, 0)) return `发车时间：${start}`;
  if (!isWayBack(order)) return `去程时间：${start}`;
  const isAfterMatch = order.routeName?.includes(MATCH);
  return `返程时间：${gap}${isAfterMatch ? '赛后40分钟发车' : order.returnTime}`;
}

/** Who rides on the order's tickets. */
export function passengersOf({ adultBuyNum, withChildrenNumber }: CustomBusOrder): string {
  const children = withChildrenNumber ? ` · ${withChildrenNumber}儿童票` : '';
  return `已购票数：${adultBuyNum + (withChildrenNumber ?? 0)}（${adultBuyNum}成人票${children}）`;
}

/** The one of the rider's orders that is meant. Each way of a round trip is listed for itself. */
export const findHanded = (orders: CustomBusOrder[], { orderNo, returnTime }: HandedOrder) =>
  orders.find(
    (order) => order.orderNo === orderNo && (!returnTime || order.returnTime === returnTime),
  );

const HEAD = 4;
const TAIL = 11;

/** A ticket's payload as hexadecimal digits; the service's own marks stand around it. */
export const payloadOf = ({ ownerData }: CustomBusTicket): string =>
  ownerData?.slice(HEAD, Math.max(HEAD, ownerData.length - TAIL)) ?? '';

const states: Record<number, string> = {
  2: '未付款',
  3: '已购票',
  4: '已购票',
  5: '已核销',
  7: '退款中',
  8: '退款完成',
};

/** Why a ticket shows no code. */
export const reasonOf = (state: number | undefined, failure?: string): string =>
  states[state ?? -1] ?? (failure || '正在获取二维码');
