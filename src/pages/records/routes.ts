import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface RecordsRoutes {
  RideRecordPage: undefined;
  Evaluate: undefined;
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
