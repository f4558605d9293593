/*
 * Takes applications to refund the wallet's balance and lets riders withdraw them. They stay in
 * rider.refunds, newest first, and a state below FIRST_FINISHED counts as still open and blocks
 * another application.
 */
import dayjs from 'dayjs';

import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

const WAITING = 0;
const FIRST_FINISHED = 40;
const WITHDRAWN = 80;

function apply({ data, rider, now }: Call): void {
  if (rider.refunds.some(({ state }) => Number(state) < FIRST_FINISHED))
    throw new Refusal('3201', '您已有正在审核的退款申请');
  // Counts all the rider's refunds, not the day's: a third one on 2025-03-04 becomes
  // R202503040003.
  const serial = String(rider.refunds.length + 1).padStart(4, '0');
  rider.refunds.unshift({
    refundApplyNo: `R${dayjs(now).format('YYYYMMDD')}${serial}`,
    state: WAITING,
    applyTime: dayjs(now).format('YYYY-MM-DD HH:mm:ss'),
    money: rider.balance,
    refundReason: data.refundReason as string | undefined,
  });
}

function withdraw({ data, rider }: Call): void {
  const refund = rider.refunds.find(({ refundApplyNo }) => refundApplyNo === data.refundApplyNo);
  // An unknown number leaves refund undefined, which differs from WAITING as well, so this one
  // check covers both cases.
  if (refund?.state !== WAITING) throw new Refusal('3202', '该申请已不能取消');
  refund.state = WITHDRAWN;
}

/** Applications to get the wallet's balance back. */
export const balanceRefunds: Service = {
  '/user/v1/refundApplyInfo': ({ data, rider }) => pageOf(rider.refunds, data),
  '/user/v1/submitRefundApply': apply,
  '/user/v1/cancelRefundApply': withdraw,
};
