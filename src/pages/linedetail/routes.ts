import type { LineDetail, StationInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import { notBuilt, screen, type RouteTable } from '@/app/navigation/routeTable';

import { RouteDetailPage } from './detail/RouteDetailPage';
import { RouteInfoPage } from './info/RouteInfoPage';

/** A line direction to open, and the station of it to begin with. */
export interface LineRef {
  lineUuid: string;
  /** The line's number, as riders know it. */
  lineNum?: string;
  cur_station_name?: string;
  cur_station_stationZhpid?: Numeric;
}

/** A line as some screen knows it: by its id, or only by its number or name. */
export type KnownLine = Partial<LineDetail> & { lineNum?: string; name?: string };

export interface LinedetailRoutes {
  /** Without one, the first line of all. */
  RouteDetailPage: LineRef | undefined;
  /** The rider's station, and the line that it lies on. */
  RouteBusPage: { lineDetail: LineDetail; stationInfo: StationInfo };
  BusMapPage: undefined;
  RouteInfoPage: { lineDetail: KnownLine };
}

export const linedetailRoutes: RouteTable<LinedetailRoutes> = {
  RouteDetailPage: screen(() => RouteDetailPage),
  RouteBusPage: notBuilt,
  BusMapPage: notBuilt,
  RouteInfoPage: screen(() => RouteInfoPage),
};
