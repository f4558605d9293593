import type { Numeric } from '@/api/numeric';
import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

/** A line direction to open, and the station of it to begin with. */
export interface LineRef {
  lineUuid: string;
  /** The line's number, as riders know it. */
  lineNum?: string;
  cur_station_name?: string;
  cur_station_stationZhpid?: Numeric;
}

export interface LinedetailRoutes {
  /** Without one, the first line of all. */
  RouteDetailPage: LineRef | undefined;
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
