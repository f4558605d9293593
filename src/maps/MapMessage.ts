import type { BusInfo, StationInfo, StationNote } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { PathPoint } from '@/transit/records/path';
import type { VehicleLook } from '@/transit/records/vehicles';

/** What a screen tells a map page, or a page its screen. */
export interface MapMessage {
  action: string;
}

export interface MapCommand<Action extends string, Data> extends MapMessage {
  action: Action;
  data: Data;
}

/** GCJ-02 degrees. */
export interface MapPoint {
  lng: Numeric;
  lat: Numeric;
  name?: string | null;
}

/** One line to draw. */
export interface MapPolylineSpec {
  path: PathPoint[];
  /** CSS colours. */
  strokeColor: string;
  outlineColor: string;
  strokeStyle?: 'solid' | 'dashed';
}

/** A station's record with its place on the map. */
export interface MapStationItem extends MapPoint, Partial<StationInfo> {
  /** The screen is about this station. */
  isNowStation?: boolean;
  details?: StationNote | null;
  /** 2 is no station but a point where cards are sold and charged. */
  type?: Numeric;
}

export interface MapVehicleItem extends BusInfo, Partial<VehicleLook> {
  /** Stands out among the others. */
  isNowBus?: boolean;
}

export interface MoveEnd extends MapMessage {
  action: 'mapMoveend';
  /** The map's middle: longitude, a comma, latitude. */
  data: string;
}

export interface ZoomEnd extends MapMessage {
  action: 'mapZoomend';
  data: number;
}

export interface MarkerClick<Item> extends MapMessage {
  action: 'clickMarker';
  /** The item that the marker was made from, whole. */
  data: Item;
}
