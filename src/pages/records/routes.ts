import type { RefundableTrip, RefundReason } from '@/api/rideRefund';
import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';
import type { PushMessage } from '@/app/push/PushMessage';

export interface RecordsRoutes {
  /** Opens on the metro's rides or on the district's, else on the city's. */
  RideRecordPage: { isDT?: true; isXw?: true } | undefined;
  /** The message whose payload is the ride to rate. */
  Evaluate: { result: PushMessage };
  ReadEvaluate: undefined;
  ConsumptionDetailsPage: undefined;
  ConsumptionDetailsPageCusto: undefined;
  ConsumptionDetailsPageDT: undefined;
  ConsumptionDetailsPageQY: undefined;
  ConsumptionDetailsPageLh: undefined;
  ConsumptionDetailsPageXw: undefined;
  ConsumptionDetailsPageHuaiting: undefined;
  ConsumptionDetailsPageYuao: undefined;
  ConsumptionDetailsPageYanwu: undefined;
  /** `selCard` "1": a ride by code, "2": by physical card. */
  SelectRefundRecordPage: { selCard: '1' | '2' };
  RefundApplyOrderPage: {
    selectedItem: RefundableTrip | null;
    refundTypeArr: RefundReason[];
    selCard: '1' | '2';
    /** "1" with a trip, "2" without. */
    isTravelOrderNo: '1' | '2';
  };
  RefundApplyOrderDetailPage: undefined;
  RefundProgressPage: undefined;
  RefundApplyRecordPage: undefined;
  RefundCardDemoPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends RecordsRoutes {}
}

export const recordsRoutes: RouteTable<RecordsRoutes> = {
  RideRecordPage: notBuilt,
  Evaluate: notBuilt,
  ReadEvaluate: notBuilt,
  ConsumptionDetailsPage: notBuilt,
  ConsumptionDetailsPageCusto: notBuilt,
  ConsumptionDetailsPageDT: notBuilt,
  ConsumptionDetailsPageQY: notBuilt,
  ConsumptionDetailsPageLh: notBuilt,
  ConsumptionDetailsPageXw: notBuilt,
  ConsumptionDetailsPageHuaiting: notBuilt,
  ConsumptionDetailsPageYuao: notBuilt,
  ConsumptionDetailsPageYanwu: notBuilt,
  SelectRefundRecordPage: notBuilt,
  RefundApplyOrderPage: notBuilt,
  RefundApplyOrderDetailPage: notBuilt,
  RefundProgressPage: notBuilt,
  RefundApplyRecordPage: notBuilt,
  RefundCardDemoPage: notBuilt,
};
