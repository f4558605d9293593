/*
 * Builds the body that is filed from a draft and its variant. The ride's part comes from
 * `listedTrip` or `describedRide`, and the rest is the same for both. Nothing is checked here: the
 * draft must have passed `firstFault`, as a missing reason or photo would simply be filed as ''.
 */
import type { RefundableTrip, RideRefundForm } from '@/api/rideRefund';

import type { FormVariant } from './formVariant';
import type { RefundDraft } from './RefundDraft';

/**
 * Takes the ride from the trip alone, so a `lineName` or `cardNo` in the draft has no effect. Some
 * names change on the way: `subCardType` is filed as `cardSubType`, `ridingTime` as
 * `travelRidingTime`.
 */
const listedTrip = (trip: RefundableTrip) =>
  ({
    isTravelOrderNo: '1',
    refundPhysicalCardId: 1,
    refundPayType: 1,
    tradeType: trip.tradeType,
    lineNo: trip.lineNo,
    lineName: trip.lineName,
    outTradeNo: trip.outTradeNo,
    travelRidingTime: trip.ridingTime,
    travelPayTime: trip.payTime,
    cardNo: trip.cardNo,
    cardType: trip.cardType,
    cardSubType: trip.subCardType,
    terminal: trip.terminal,
    payMethod: trip.payMethod,
  }) as const;

/**
 * Files either the card number or the terminal, never both, so a value left in the draft for the
 * other form is not sent.
 */
function describedRide(draft: RefundDraft, isByCard: boolean) {
  // The rider gives no seconds and no time of payment, so '2025-03-02' and '18:30' become
  // '2025-03-02 18:30:00', used for both times.
  const time = `${draft.ridingTimeDate} ${draft.ridingTimeTime}:00`;
  return {
    isTravelOrderNo: '2',
    refundPhysicalCardId: isByCard ? 2 : 1,
    refundPayType: 2,
    tradeType: draft.tradeType,
    lineName: draft.lineName,
    travelRidingTime: time,
    travelPayTime: time,
    refundPayAccount: draft.refundPayAccount,
    ...(isByCard ? { cardNo: draft.cardNo } : { terminal: draft.terminal }),
  } as const;
}

/** What is filed for a draft without faults. */
export const applicationOf = (
  draft: RefundDraft,
  { kind, trip, cap }: FormVariant,
): RideRefundForm => ({
  ...(trip ? listedTrip(trip) : describedRide(draft, kind === '2')),
  refundApplyTradeType: kind,
  startStationName: draft.startStationName,
  endStationName: draft.endStationName,
  refundPayMoney: draft.refundPayMoney,
  refundPayMaxMoney: cap,
  applyUserName: draft.applyUserName,
  applyUserPhone: draft.applyUserPhone,
  applyUserRefundDescribeId: draft.selectedReason?.refundTypeId ?? '',
  applyUserRefundDescribeName: draft.selectedReason?.refundType ?? '',
  applyUserRemark: draft.applyUserRemark,
  applyUserUrl: draft.fileUrl?.applyUserUrl ?? '',
});
