import type { LineStation } from '@/api/lineData';
import type { BusInfo, LineDetail, StationInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { RouteDetailPage } from './detail/RouteDetailPage';
import { RouteInfoPage } from './info/RouteInfoPage';
import { RouteBusPage } from './vehicles/approaching/RouteBusPage';
import { BusMapPage } from './vehicles/follow/BusMapPage';

/** A line direction to open, and the station of it to begin with. */
export interface LineRef {
  lineUuid: string;
  /** The line's number, as riders know it. */
  lineNum?: string | null;
  cur_station_name?: string | null;
  cur_station_stationZhpid?: Numeric;
}

/** A line as some screen knows it: by its id, or only by its number or name, and perhaps its direction. */
export type KnownLine = Partial<LineDetail> & {
  lineNum?: string;
  name?: string;
  upDownType?: string;
};

/** The rider's station, and the line that it lies on. */
export interface StationOnLine {
  lineDetail: LineDetail;
  stationInfo: StationInfo;
  /** What the line's vehicles are asked for by, where it isn't the line's id. */
  asked?: LineStation;
}

export interface LinedetailRoutes {
  /** By its number where the id is not known. Without either, the first line of all. */
  RouteDetailPage: LineRef | Pick<LineRef, 'lineNum'> | undefined;
  RouteBusPage: StationOnLine;
  /** The same, and the vehicle to follow first. */
  BusMapPage: StationOnLine & { busInfo: BusInfo };
  RouteInfoPage: { lineDetail: KnownLine } | undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends LinedetailRoutes {}
}

export const linedetailRoutes: RouteTable<LinedetailRoutes> = {
  RouteDetailPage: screen(() => RouteDetailPage, { toEdge: true }),
  RouteBusPage: screen(() => RouteBusPage),
  BusMapPage: screen(() => BusMapPage, { toEdge: true }),
  RouteInfoPage: screen(() => RouteInfoPage),
};
