import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface CharterRoutes {
  DZHome: undefined;
  DZOrder: undefined;
  DZAddressSearch: undefined;
  DZCarSearch: undefined;
  DZCoupon: undefined;
  DZOrderDetail: undefined;
  DZOrderList: undefined;
  DZPassenger: undefined;
  DZAddressMap: undefined;
  DZMap: undefined;
  DZMapView: undefined;
  DZInvoice: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends CharterRoutes {}
}

export const charterRoutes: RouteTable<CharterRoutes> = {
  DZHome: notBuilt,
  DZOrder: notBuilt,
  DZAddressSearch: notBuilt,
  DZCarSearch: notBuilt,
  DZCoupon: notBuilt,
  DZOrderDetail: notBuilt,
  DZOrderList: notBuilt,
  DZPassenger: notBuilt,
  DZAddressMap: notBuilt,
  DZMap: notBuilt,
  DZMapView: notBuilt,
  DZInvoice: notBuilt,
};
