/*
 * Keeps a rider's request to have the account cancelled. The pending request is nothing but
 * rider.cancelledAt, a formatted time that doubles as the flag for "pending", so there can be one
 * at a time. Withdrawing moves that time into rider.pastCancellations and frees the field for a
 * new request.
 */
import dayjs from 'dayjs';

import type { CancellationApplication } from '../../src/api/account';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

const RUNNING = 1;
const WITHDRAWN = 4;

const timeOf = (now: number) => dayjs(now).format('YYYY-MM-DD HH:mm:ss');

function apply({ rider, now }: Call): void {
  if (rider.cancelledAt) throw new Refusal('2201', '您已提交过注销申请');
  rider.cancelledAt = timeOf(now);
}

function withdraw({ rider, now }: Call): void {
  const createTime = rider.cancelledAt;
  if (!createTime) throw new Refusal('2202', '没有待处理的注销申请');
  // This list holds withdrawn requests alone, so ids run 1, 2, 3, and 0 stays free for the pending
  // one that applications puts in front.
  const id = rider.pastCancellations.length + 1;
  rider.pastCancellations.unshift({ id, status: WITHDRAWN, createTime, cancelTime: timeOf(now) });
  rider.cancelledAt = undefined;
}

function applications({ rider }: Call): CancellationApplication[] {
  const { cancelledAt: createTime, pastCancellations } = rider;
  return createTime
    ? [{ id: 0, status: RUNNING, createTime }, ...pastCancellations]
    : pastCancellations;
}

export const authCancellation: Service = {
  '/auth/user/applyCancellation': apply,
  '/auth/user/backoutApplyCancellation': withdraw,
  '/auth/user/getApplyCancellation': ({ rider }) => ({
    result: rider.cancelledAt ? '1' : '0',
    createTime: rider.cancelledAt,
  }),
  '/auth/user/getApplyCancellationList': applications,
};
