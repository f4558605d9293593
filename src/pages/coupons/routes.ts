/*
 * Registers the coupon screens with the app's navigation. `CouponsRoutes` pairs each route name
 * with its params, the module declaration merges those names into the app-wide `Routes`, and
 * `couponsRoutes` pairs the same names with their pages. A new screen therefore goes into both the
 * interface and the table.
 */
import type { ActivityAdv, ActivityCouponCard, UserCoupon } from '@/api/coupons';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { ActivityListPage } from './adverts/ActivityListPage';
import { ActivtuSendMail, ActivtuType1Page } from './adverts/modelPages';
import { CouponAdsListPage, CouponAdsPage } from './adverts/couponAdsPages';
import { CouponsActivityPage2 } from './adverts/CouponsActivityPage2';
import { DoubleBusPage } from './doubleBus/DoubleBusPage';
import { DoubleBusRecordsPage } from './doubleBus/DoubleBusRecordsPage';
import { FirstDoubleBusPage } from './doubleBus/FirstDoubleBusPage';
import { UseCouponsPage } from './held/UseCouponsPage';
import { UserCouponsPage } from './held/UserCouponsPage';
import { SpecialLineDetailPage } from './specialLine/SpecialLineDetailPage';
import type { SpecialLineParams } from './specialLine/specialLineItems';
import { SpecialLinePage } from './specialLine/SpecialLinePage';
import {
  ElectronicTicket,
  PurchasedTicketPage,
  SpecialLineElectronicTicket,
} from './tickets/ticketPages';

/** An advert may open any of these screens without its params. */
export interface CouponsRoutes {
  UserCouponsPage: undefined;
  /**
   * Both the params and the coupon in them may be missing, so the page has to cope with neither.
   */
  UseCouponsPage: { couponsData?: UserCoupon } | undefined;

  ElectronicTicket: undefined;
  PurchasedTicketPage: undefined;
  SpecialLineElectronicTicket: { ticketTypeNo?: string } | undefined;

  ActivityListPage: undefined;
  /**
   * `Partial` makes each field of the advert optional, even when params are given.
   */
  ActivtuType1Page: Partial<ActivityAdv> | undefined;
  ActivtuSendMail: Partial<ActivityAdv> | undefined;
  CouponsActivityPage2: undefined;
  CouponAdsPage: Partial<ActivityAdv> | undefined;
  CouponAdsListPage:
    { cardList?: ActivityCouponCard[]; couponsData?: Partial<ActivityAdv> } | undefined;

  FirstDoubleBusPage: undefined;
  DoubleBusPage: undefined;
  DoubleBusRecordsPage: undefined;

  SpecialLinePage: undefined;
  SpecialLineDetailPage: SpecialLineParams | undefined;
}

/**
 * This merges into the existing module because the file has imports of its own; without them it
 * would declare a new module instead. It exists for the type checker and does nothing at run time.
 */
declare module '@/app/navigation/routeTable' {
  // The body stays empty since the names come through `extends`. A name that `Routes` already has
  // with incompatible params is a type error.
  interface Routes extends CouponsRoutes {}
}

/**
 * Each page is wrapped in a function, so its import is read when that function is called and not
 * while this object is built. That matters where a page module and this table import each other in
 * a ring.
 */
export const couponsRoutes: RouteTable<CouponsRoutes> = {
  UserCouponsPage: screen(() => UserCouponsPage),
  UseCouponsPage: screen(() => UseCouponsPage),
  ElectronicTicket: screen(() => ElectronicTicket),
  PurchasedTicketPage: screen(() => PurchasedTicketPage),
  SpecialLineElectronicTicket: screen(() => SpecialLineElectronicTicket),
  ActivityListPage: screen(() => ActivityListPage),
  ActivtuType1Page: screen(() => ActivtuType1Page),
  ActivtuSendMail: screen(() => ActivtuSendMail),
  CouponsActivityPage2: screen(() => CouponsActivityPage2),
  CouponAdsPage: screen(() => CouponAdsPage),
  CouponAdsListPage: screen(() => CouponAdsListPage),
  FirstDoubleBusPage: screen(() => FirstDoubleBusPage),
  DoubleBusPage: screen(() => DoubleBusPage),
  DoubleBusRecordsPage: screen(() => DoubleBusRecordsPage),
  SpecialLinePage: screen(() => SpecialLinePage),
  SpecialLineDetailPage: screen(() => SpecialLineDetailPage),
};
