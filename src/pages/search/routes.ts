import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface SearchRoutes {
  RouteAddComparisonPage: undefined;
  RouteAdjustPage: undefined;
  ScanPage: undefined;
  SwimFreelyPage: undefined;
  TravelPlanningPage: undefined;
  OldSearchPage: undefined;
  SearchAddressPage: undefined;
  SearchPage: undefined;
  MoreSearchPage: undefined;
  GoBusStopPage: undefined;
  GoBusStopListPage: undefined;
  BusStopMapPage: undefined;
  BusStopDetailPage: undefined;
}

export const searchRoutes: RouteTable<SearchRoutes> = {
  RouteAddComparisonPage: notBuilt,
  RouteAdjustPage: notBuilt,
  ScanPage: notBuilt,
  SwimFreelyPage: notBuilt,
  TravelPlanningPage: notBuilt,
  OldSearchPage: notBuilt,
  SearchAddressPage: notBuilt,
  SearchPage: notBuilt,
  MoreSearchPage: notBuilt,
  GoBusStopPage: notBuilt,
  GoBusStopListPage: { vertical: true },
  BusStopMapPage: notBuilt,
  BusStopDetailPage: notBuilt,
};
