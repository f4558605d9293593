/*
 * Ties the names of the record pages to the params they take and to the components that show them.
 * RecordsRoutes states the params by name, the module augmentation adds those names to the shared
 * Routes interface, and recordsRoutes, typed by the same RecordsRoutes, gives the page behind each
 * name. A new page therefore needs a member in the interface and an entry in the table, both under
 * one name.
 */
import type { LanheRide, QiyuanRide, RideRecord } from '@/api/rideRecords';
import { screen, type RouteTable } from '@/app/navigation/routeTable';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroTrip } from '@/platform/metro/MetroSdk';

import type { BusTicketOrder } from './detail/channelDetails';
import {
  ConsumptionDetailsPage,
  ConsumptionDetailsPageCusto,
  ConsumptionDetailsPageDT,
  ConsumptionDetailsPageLh,
  ConsumptionDetailsPageQY,
  ConsumptionDetailsPageXw,
  ThirdCityDetailsPage,
  type DetailParams,
} from './detail/detailPages';
import { RideRecordPage } from './list/RideRecordPage';
import type { RideRecordParams } from './list/sourcesOf';
import { Evaluate } from './rating/Evaluate';
import { ReadEvaluate } from './rating/ReadEvaluate';
import type { RatingParams } from './rating/RideRatingPayload';
import { RefundApplyOrderDetailPage } from './refund/applications/RefundApplyOrderDetailPage';
import { RefundApplyRecordPage } from './refund/applications/RefundApplyRecordPage';
import { RefundProgressPage } from './refund/applications/RefundProgressPage';
import { RefundApplyOrderPage } from './refund/form/RefundApplyOrderPage';
import { RefundCardDemoPage } from './refund/form/RefundCardDemoPage';
import type { ApplicationParams, FormParams, TripsParams } from './refund/shared/refundParams';
import { SelectRefundRecordPage } from './refund/trips/SelectRefundRecordPage';

export interface RecordsRoutes {
  /**
   * qiyuanRepayment replaces the current screen with this page by its name alone, passing no
   * params, so a rename or a newly required param has to be followed up there.
   */
  RideRecordPage: RideRecordParams;
  Evaluate: RatingParams;
  ReadEvaluate: RatingParams;
  ConsumptionDetailsPage: DetailParams<RideRecord>;
  ConsumptionDetailsPageCusto: DetailParams<BusTicketOrder>;
  ConsumptionDetailsPageDT: DetailParams<MetroTrip>;
  ConsumptionDetailsPageQY: DetailParams<QiyuanRide>;
  ConsumptionDetailsPageLh: DetailParams<LanheRide>;
  ConsumptionDetailsPageXw: DetailParams<DistrictRide>;
  /**
   * This name and the next two take the same params and lead to one component,
   * ThirdCityDetailsPage.
   */
  ConsumptionDetailsPageHuaiting: DetailParams<RideRecord>;
  ConsumptionDetailsPageYuao: DetailParams<RideRecord>;
  ConsumptionDetailsPageYanwu: DetailParams<RideRecord>;
  SelectRefundRecordPage: TripsParams;
  RefundApplyOrderPage: FormParams;
  RefundApplyOrderDetailPage: ApplicationParams;
  RefundProgressPage: ApplicationParams;
  /**
   * `undefined` marks a page that takes no params, as with the next one.
   */
  RefundApplyRecordPage: undefined;
  RefundCardDemoPage: undefined;
}

/**
 * The imports above make this file a module, so this block merges into the existing Routes instead
 * of declaring a new module. The path must keep naming the module that declares Routes.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends RecordsRoutes {}
}

/**
 * The arrow functions put off reading a page's import until they are called; building this object
 * does not touch the components itself.
 */
export const recordsRoutes: RouteTable<RecordsRoutes> = {
  RideRecordPage: screen(() => RideRecordPage),
  Evaluate: screen(() => Evaluate),
  ReadEvaluate: screen(() => ReadEvaluate),
  ConsumptionDetailsPage: screen(() => ConsumptionDetailsPage),
  ConsumptionDetailsPageCusto: screen(() => ConsumptionDetailsPageCusto),
  ConsumptionDetailsPageDT: screen(() => ConsumptionDetailsPageDT),
  ConsumptionDetailsPageQY: screen(() => ConsumptionDetailsPageQY),
  ConsumptionDetailsPageLh: screen(() => ConsumptionDetailsPageLh),
  ConsumptionDetailsPageXw: screen(() => ConsumptionDetailsPageXw),
  ConsumptionDetailsPageHuaiting: screen(() => ThirdCityDetailsPage),
  ConsumptionDetailsPageYuao: screen(() => ThirdCityDetailsPage),
  ConsumptionDetailsPageYanwu: screen(() => ThirdCityDetailsPage),
  SelectRefundRecordPage: screen(() => SelectRefundRecordPage),
  RefundApplyOrderPage: screen(() => RefundApplyOrderPage),
  RefundApplyOrderDetailPage: screen(() => RefundApplyOrderDetailPage),
  RefundProgressPage: screen(() => RefundProgressPage),
  RefundApplyRecordPage: screen(() => RefundApplyRecordPage),
  RefundCardDemoPage: screen(() => RefundCardDemoPage),
};
