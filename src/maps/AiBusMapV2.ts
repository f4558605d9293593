import type { Numeric } from '@/api/numeric';
import type { PathPoint } from '@/transit/records/path';

import type { MapCommand, MapPoint, MapPolylineSpec } from './MapMessage';
import { mapPage } from './mapPage';
import content from './page/aiBusMap/aiBusMap.html';

export interface AiBusMapOptions {
  /** Whether the stops between the two ends are named. They are, unless this is false. */
  showLabel?: boolean;
  /** The zoom decides that instead: they are named from 14 on. */
  enableZoomControl?: boolean;
  /** 0 for a line that is only planned: all pictures are grey. */
  operate?: Numeric;
}

export interface AiBusMapStop extends MapPoint {
  /** "start", "end", or anything else for the stops between them. */
  type?: Numeric | null;
  stationName?: string | null;
  statName?: string | null;
}

export interface AiBusMapVehicle {
  busGps?: string | null;
  gCJ02Lng?: Numeric | null;
  gCJ02Lat?: Numeric | null;
}

/** `lineArr`: the path onto which the vehicles are set. */
type Vehicles<Action extends string> = MapCommand<Action, AiBusMapVehicle[]> & {
  lineArr: PathPoint[];
  name?: string;
};

export type AiBusMapCommand =
  /** Both put the rider's marker there; the first also goes there. */
  | MapCommand<'set_center', MapPoint>
  | MapCommand<'add_location_marker', MapPoint>
  | MapCommand<'set_polyLine', { polyLine: MapPolylineSpec[] }>
  | MapCommand<'set_stations', AiBusMapStop[]>
  | Vehicles<'bus_maker'>
  | Vehicles<'bus_maker_down'>
  | MapCommand<'set_FitView', object>
  | MapCommand<'clear_map', object>;

/** The map of a driverless or special line: its path, its stops and the vehicles of both ways. */
export const AiBusMapV2 = (options: AiBusMapOptions = {}): string =>
  mapPage({ content, version: '2.0', plugins: ['AMap.Driving', 'AMap.Adaptor'], options });
