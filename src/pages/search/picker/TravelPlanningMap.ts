import type { MapMessage, MapPoint, MarkerClick } from '@/maps/MapMessage';
import { mapPage } from '@/maps/mapPage';

import type { StationMarker } from '../records';

import content from './pickerMap/pickerMap.html';

/** Moves the pin; "init" moves the map to it as well. */
interface SetPin<Action extends string> extends MapMessage {
  action: Action;
  data: MapPoint;
}

/** Those that the map shows already stay. */
interface AddStations extends MapMessage {
  action: 'set_stations';
  data: StationMarker[];
}

export type PickerMapCommand =
  | SetPin<'init_current_position_marker'>
  | SetPin<'add_current_position_marker'>
  | AddStations
  | { action: 'clear_map' | 'driving_search' };

interface Dragging extends MapMessage {
  action: 'draging_map';
  data: { lng: number; lat: number };
}

interface Dragged extends MapMessage {
  action: 'draged_map';
  /** Longitude, a comma, latitude. */
  data: string;
}

export type PickerMapAnswer = Dragging | Dragged | MarkerClick<StationMarker>;

/** The map on which riders show where they mean. */
export const TravelPlanningMap = (): string => mapPage({ content, version: '2.0' });
