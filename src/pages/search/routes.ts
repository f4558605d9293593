import type { Numeric } from '@/api/numeric';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { MoreSearchPage } from './lookup/MoreSearchPage';
import { SearchPage } from './lookup/SearchPage';
import { OldSearchPage } from './more/OldSearchPage';
import { RouteAddComparisonPage } from './more/RouteAddComparisonPage';
import { RouteAdjustPage } from './more/RouteAdjustPage';
import { ScanPage } from './more/ScanPage';
import { SearchAddressPage } from './more/SearchAddressPage';
import { SwimFreelyPage } from './more/SwimFreelyPage';
import { TravelPlanningPage } from './picker/TravelPlanningPage';
import type { LocatedPlan, SearchType, StationRef, TripEndpoint } from './records';
import { BusStopDetailPage } from './stations/BusStopDetailPage';
import { BusStopMapPage } from './stations/BusStopMapPage';
import { GoBusStopListPage } from './trips/GoBusStopListPage';
import { GoBusStopPage } from './trips/GoBusStopPage';

/** An end that is missing was never asked for; an empty one is still to be chosen. */
export interface Trip {
  start?: TripEndpoint;
  end?: TripEndpoint;
}

/** An advert may open any of these screens without its params. */
export interface SearchRoutes {
  SearchPage: Trip;
  MoreSearchPage: {
    searchVal: string;
    searchType: SearchType;
    /** Those of the search that this goes on from. */
    upperParams: Trip;
  };
  OldSearchPage: Pick<Trip, 'start'> | undefined;
  SearchAddressPage: { name: string; statusId: Numeric };

  /** `edit`: the end that the rider is to choose. */
  TravelPlanningPage: Trip & { edit: 'start' | 'end' };
  GoBusStopListPage: Trip;
  /** `index`: the plan's place in its list. `policy`: the strategy that it was asked for with. */
  GoBusStopPage: Trip & { route: LocatedPlan; index: number; policy: number };

  BusStopMapPage: { latitude?: Numeric; longitude?: Numeric } | undefined;
  BusStopDetailPage: StationRef;

  RouteAdjustPage: undefined;
  /** `success` gets the text of the code, once. */
  ScanPage: { success: (text: string) => void };
  RouteAddComparisonPage: undefined;
  SwimFreelyPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends SearchRoutes {}
}

export const searchRoutes: RouteTable<SearchRoutes> = {
  SearchPage: screen(() => SearchPage),
  MoreSearchPage: screen(() => MoreSearchPage),
  OldSearchPage: screen(() => OldSearchPage),
  SearchAddressPage: screen(() => SearchAddressPage),
  TravelPlanningPage: screen(() => TravelPlanningPage),
  GoBusStopListPage: screen(() => GoBusStopListPage, { vertical: true }),
  GoBusStopPage: screen(() => GoBusStopPage),
  BusStopMapPage: screen(() => BusStopMapPage),
  BusStopDetailPage: screen(() => BusStopDetailPage),
  RouteAdjustPage: screen(() => RouteAdjustPage),
  ScanPage: screen(() => ScanPage),
  RouteAddComparisonPage: screen(() => RouteAddComparisonPage),
  SwimFreelyPage: screen(() => SwimFreelyPage),
};
