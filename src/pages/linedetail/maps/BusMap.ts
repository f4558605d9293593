import type {
  MapCommand,
  MapPoint,
  MapPolylineSpec,
  MapStationItem,
  MapVehicleItem,
  MarkerClick,
  MoveEnd,
  ZoomEnd,
} from '@/maps/MapMessage';
import { mapPage } from '@/maps/mapPage';
import type { PathPoint } from '@/transit/records/path';

import content from './busMap/busMap.html';

export type BusMapCommand =
  | MapCommand<'center_current_position', MapPoint>
  | MapCommand<'set_polyLine', { polyLine: MapPolylineSpec[]; isOnceLoad?: boolean }>
  | MapCommand<'set_crowding', { oneResult: MapPolylineSpec[] }>
  /** `mapZoom`: the zoom that the screen heard of last. */
  | (MapCommand<'set_stations', MapStationItem[]> & { name?: string | null; mapZoom: number })
  /** `lineArr`: the line's path, along which its vehicles are turned. */
  | (MapCommand<'bus_maker', MapVehicleItem[]> & { name?: string | null; lineArr: PathPoint[] })
  /** Shows all there is. */
  | MapCommand<'set_FitView', object>
  | { action: 'clear_map' };

/** A station has a `statSeq`, a vehicle has none. */
export type BusMapAnswer = MoveEnd | ZoomEnd | MarkerClick<MapStationItem | MapVehicleItem>;

/** The map of one line: its path, how crowded the road is, its stations and its vehicles. */
export const BusMap = (): string =>
  mapPage({ content, version: '2.0', preload: ['bus_station.png', 'map_bus.png'] });
