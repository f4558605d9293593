import { answerOf, dataOf, listIn } from '@/api/answers';
import { applyRefund, applyRefundFind } from '@/api/card';
import type { RideRefundApplication, RideRefundForm } from '@/api/rideRefund';
import { sendOnce } from '@/api/sendOnce';
import type { ScreenLife } from '@/app/ScreenLife';

import type { RefundKind } from '../shared/refundParams';
import { canWithdraw } from '../shared/refundStatuses';

type Filed = { orderInfo?: RideRefundApplication | null };

const send = sendOnce<Filed>();

const isSameRide = (one: RideRefundForm, other: RideRefundForm) =>
  other.outTradeNo
    ? one.outTradeNo === other.outTradeNo
    : one.travelRidingTime === other.travelRidingTime && one.lineName === other.lineName;

/** The application for the same ride that is under review. */
async function findFiled(form: RideRefundForm, kind: RefundKind): Promise<Filed | undefined> {
  const query = { refundApplyTradeType: kind, refundApplyState: '' } as const;
  const orderInfo = listIn(await dataOf(applyRefundFind(query))).find(
    (one) => canWithdraw(one.refundStatus) && isSameRide(one, form),
  );
  return orderInfo && { orderInfo };
}

/**
 * Files an application; one whose answer was lost, or came to a closed form, is looked up first. Gives
 * nothing unless it is filed.
 */
export function fileOnce(
  screen: ScreenLife,
  form: RideRefundForm,
  kind: RefundKind,
): Promise<Filed | undefined> {
  const { outTradeNo, travelRidingTime, lineName } = form;
  const filing = send(
    // The rest of the form may be mended between two tries.
    [kind, outTradeNo || [travelRidingTime, lineName]],
    async () => ({ orderInfo: await screen.whileOpen(dataOf(applyRefund(form))) }),
    () => findFiled(form, kind),
  );
  return answerOf(filing);
}
