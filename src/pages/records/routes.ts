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
  SelectRefundRecordPage: undefined;
  RefundApplyOrderPage: undefined;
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
