import { applyRefund, applyRefundFind } from '@/api/card';
import { dataOf } from '@/api/dataOf';
import { rowsOf, wasRefused } from '@/api/endpoint';
import type { RideRefundApplication, RideRefundForm } from '@/api/rideRefund';

import type { RefundKind } from '../shared/refundParams';
import { canWithdraw } from '../shared/refundStatuses';

type Filed = { orderInfo?: RideRefundApplication | null };

const isSameRide = (one: RideRefundForm, other: RideRefundForm) =>
  other.outTradeNo
    ? one.outTradeNo === other.outTradeNo
    : one.travelRidingTime === other.travelRidingTime && one.lineName === other.lineName;

/** The application for the same ride that is under review; nothing where the list did not come. */
async function findFiled(form: RideRefundForm, kind: RefundKind): Promise<Filed | undefined> {
  const filed = await rowsOf(applyRefundFind({ refundApplyTradeType: kind, refundApplyState: '' }));
  const isStanding = (one: RideRefundApplication) =>
    canWithdraw(one.refundStatus) && isSameRide(one, form);
  return filed && { orderInfo: filed.find(isStanding) };
}

/**
 * Gives what files an application, once: one whose answer was lost may stand, and is looked up
 * before it is sent again. That gives nothing where the server has not said that it is filed.
 */
export function fileOnce(kind: RefundKind) {
  let mayStand = false;
  return async (form: RideRefundForm): Promise<Filed | undefined> => {
    if (mayStand) {
      const earlier = await findFiled(form, kind);
      if (!earlier || earlier.orderInfo) return earlier;
    }
    try {
      return { orderInfo: await dataOf(applyRefund(form)) };
    } catch (failure) {
      mayStand = !wasRefused(failure);
      return undefined;
    }
  };
}
