import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface LinedetailRoutes {
  RouteDetailPage: undefined;
  RouteBusPage: undefined;
  BusMapPage: undefined;
  RouteInfoPage: undefined;
}

export const linedetailRoutes: RouteTable<LinedetailRoutes> = {
  RouteDetailPage: notBuilt,
  RouteBusPage: notBuilt,
  BusMapPage: notBuilt,
  RouteInfoPage: notBuilt,
};
