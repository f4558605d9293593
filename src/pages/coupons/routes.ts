import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface CouponsRoutes {
  ElectronicTicket: undefined;
  UserCouponsPage: undefined;
  UseCouponsPage: undefined;
  ActivityListPage: undefined;
  CouponsActivityPage2: undefined;
  ActivtuType1Page: undefined;
  ActivtuSendMail: undefined;
  CouponAdsPage: undefined;
  CouponAdsListPage: undefined;
  FirstDoubleBusPage: undefined;
  DoubleBusPage: undefined;
  DoubleBusRecordsPage: undefined;
  PurchasedTicketPage: undefined;
  SpecialLinePage: undefined;
  SpecialLineDetailPage: undefined;
  SpecialLineElectronicTicket: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends CouponsRoutes {}
}

export const couponsRoutes: RouteTable<CouponsRoutes> = {
  ElectronicTicket: notBuilt,
  UserCouponsPage: notBuilt,
  UseCouponsPage: notBuilt,
  ActivityListPage: notBuilt,
  CouponsActivityPage2: notBuilt,
  ActivtuType1Page: notBuilt,
  ActivtuSendMail: notBuilt,
  CouponAdsPage: notBuilt,
  CouponAdsListPage: notBuilt,
  FirstDoubleBusPage: notBuilt,
  DoubleBusPage: notBuilt,
  DoubleBusRecordsPage: notBuilt,
  PurchasedTicketPage: notBuilt,
  SpecialLinePage: notBuilt,
  SpecialLineDetailPage: notBuilt,
  SpecialLineElectronicTicket: notBuilt,
};
