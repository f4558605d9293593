/*
 * Reads the server's answer to a reported right and yields either a payment to make or a notice
 * for the rider. The envelope's code is judged first, then the state of the rider's record. Just
 * one state goes on to `paymentIn`, which looks for the cash payment in the record's JSON text.
 * `leaves` tells the caller that the page has nothing more to offer.
 */
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import type { UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { RunStatus } from '@/missions/codes';

import { knownStatusOf } from '../../kit/groupView';

export const NOT_ORDERED = '创建订单失败，请稍后重试';

const IN_PAYMENT = 2;
const CASH = 0;

/** The payment to make, or what the rider is told in its place. */
export type OrderOutcome = { payId: Numeric } | { notice: string; leaves?: boolean };

function paymentIn(customData: string | null | undefined): OrderOutcome {
  let sent: unknown;
  try {
    // Missing or empty text reads as an empty list and ends in the notice about payment details.
    // Text that is not JSON ends in the catch.
    sent = JSON.parse(customData || '[]');
  } catch {
    return { notice: '订单创建失败，请稍后重试' };
  }
  const entries: ({ payWay?: Numeric; payId?: Numeric } | null)[] = Array.isArray(sent) ? sent : [];
  // Entries may be null, and `sameCode` lets the text "0" match the number 0.
  const payId = entries.find((entry) => sameCode(entry?.payWay, CASH))?.payId;
  return payId ? { payId } : { notice: '获取支付信息失败，请稍后重试' };
}

/** What comes of reporting a right to buy as used. */
export function orderOutcome(answer: ResponseEnvelope<UserMissionStatus | boolean>): OrderOutcome {
  const { code, message, data } = answer;
  if (code !== SUCCESS) return { notice: message || NOT_ORDERED };
  // The data may be a bare boolean, which carries no state and so ends as not ordered.
  const right = typeof data === 'object' && data ? data : undefined;
  const state = knownStatusOf(right);
  if (state === undefined) return { notice: NOT_ORDERED };
  if (state === IN_PAYMENT) return paymentIn(right?.customData);
  if (state === RunStatus.taken) return { notice: '购买成功', leaves: true };
  const isRefused = state < 0 || state === RunStatus.noneLeft;
  return { notice: isRefused ? NOT_ORDERED : message || '订单创建成功', leaves: true };
}
