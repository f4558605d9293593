import type { MapMessage, MapPoint, MarkerClick, MoveEnd, ZoomEnd } from '@/maps/MapMessage';
import { mapPage } from '@/maps/mapPage';

import type { StationMarker } from '../records';

import content from './nearbyMap/nearbyMap.html';

interface SetStations extends MapMessage {
  action: 'set_stations';
  data: StationMarker[];
}

/** The map moves there; what marks its middle is the screen's. */
interface MoveTo extends MapMessage {
  action: 'add_current_position_marker';
  data: MapPoint;
}

export type HomeMapCommand = SetStations | MoveTo | { action: 'clear_map' | 'driving_search' };
export type HomeMapAnswer =
  { action: 'mapDragstart' } | MoveEnd | ZoomEnd | MarkerClick<StationMarker>;

/** The map of the stations and card points around its middle. */
export const HomeMap = (): string => mapPage({ content, version: '2.0' });
