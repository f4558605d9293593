import dayjs from 'dayjs';

import type { MallOrder, MallOrderLine, MallOrderPay } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

const STATE_TEXTS: Record<string, string> = {
  0: '草稿',
  1: '待支付',
  2: '支付中',
  3: '支付失败',
  4: '支付完成',
  11: '待发货',
  12: '发货中',
  13: '发货失败',
  14: '发货完成',
  21: '待收货',
  22: '收货中',
  23: '收货失败',
  24: '收货完成',
  90: '订单完成',
  93: '订单超时取消',
};

export const MallOrderState = { unpaid: 1, paid: 4, toSend: 11, received: 24, done: 90 } as const;
export const PayState = { due: 1, processing: 2, failed: 3, paid: 4 } as const;

const Way = { code: 2, sms: 3, post: 5 } as const;
const CASH_WAYS = [0, 2, 3];

export const stateText = (order?: MallOrder): string =>
  STATE_TEXTS[String(order?.orderState)] ?? '未知状态';

export const isUnpaid = ({ orderState }: MallOrder): boolean =>
  sameCode(orderState, MallOrderState.unpaid);

/** It has been paid for, or there was nothing to pay. */
export function isSettled({ orderState }: MallOrder): boolean {
  const state = Number(orderState);
  const isOnItsWay = state >= MallOrderState.toSend && state <= MallOrderState.received;
  return isOnItsWay || state === MallOrderState.paid || state === MallOrderState.done;
}

/** The cash that is due. */
export const findPendingPay = ({ orderPayList }: MallOrder): MallOrderPay | undefined =>
  orderPayList?.find(
    ({ payWay, payState }) =>
      CASH_WAYS.some((way) => sameCode(way, payWay)) && sameCode(payState, PayState.due),
  );

/** The end of the time to pay, which is written in the phone's own time. */
export function payDeadlineToUtcMs(text: string | null | undefined): number | null {
  const written = (text ?? '').trim().replace('T', ' ').slice(0, 19);
  const deadline = dayjs(written);
  // A day that does not exist would be read as one of the next month.
  return deadline.isValid() && deadline.format('YYYY-MM-DD HH:mm:ss') === written
    ? deadline.valueOf()
    : null;
}

export const isPayable = (order: MallOrder, now = Date.now()): boolean =>
  isUnpaid(order) && now <= (payDeadlineToUtcMs(order.payDeadline) ?? -Infinity);

/** How the goods can be claimed now, if at all. */
export function claimWay({ orderTrans }: MallOrder): 'code' | 'sms' | undefined {
  const stands = (way: number, state: number) =>
    sameCode(orderTrans?.transWay, way) && sameCode(orderTrans?.transState, state);
  if (stands(Way.code, 22)) return 'code';
  return stands(Way.sms, 11) ? 'sms' : undefined;
}

export const isClaimable = (order: MallOrder): boolean => !!claimWay(order);

export const isPosted = ({ orderTrans }: MallOrder): boolean =>
  sameCode(orderTrans?.transWay, Way.post);

export const waitsForAddress = (order: MallOrder): boolean =>
  isPosted(order) && sameCode(order.orderState, MallOrderState.toSend) && !order.receiver;

/** There is something for the rider to do about it. */
export const waitsForRider = (order: MallOrder): boolean =>
  isPayable(order) || isClaimable(order) || waitsForAddress(order);

/** The goods as they were ordered. */
export const snapshotOf = (line: Pick<MallOrderLine, 'goodsSnapshot'> | null | undefined) =>
  parseRecord<{ goodsName: string; imgUrl: string; modelName: string }>(line?.goodsSnapshot);
