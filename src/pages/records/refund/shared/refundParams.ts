import type { RefundableTrip, RefundReason, RideRefundApplication } from '@/api/rideRefund';

/** "1": a ride by code, "2": by physical card. */
export type RefundKind = '1' | '2';

export type TripsParams = { selCard?: RefundKind } | undefined;

export type FormParams =
  | {
      selectedItem?: RefundableTrip | null;
      refundTypeArr?: RefundReason[] | null;
      selCard?: RefundKind;
      /** "1" with a trip, "2" without. */
      isTravelOrderNo?: '1' | '2';
    }
  | undefined;

export type ApplicationParams = { orderInfo?: RideRefundApplication | null } | undefined;
