import type { CharterAddress } from '@/api/charterRecords';
import type { MapPoint, MoveEnd, ZoomEnd } from '@/maps/MapMessage';
import { mapPage } from '@/maps/mapPage';

import content from './addressMap/addressMap.html';

export type AddressMapCommand =
  | { action: 'PositionPicker'; data: object }
  | { action: 'init_current_position_marker'; data: MapPoint }
  | { action: 'search_to_map'; data: CharterAddress }
  | { action: 'clear_map' };

/** `mapPosition`: the rider has confirmed this place. */
export type AddressMapAnswer = MoveEnd | ZoomEnd | { action: 'mapPosition'; data: CharterAddress };

/** The map on which a charter trip's places are picked. */
export const DZMap = (): string =>
  mapPage({ content, version: '1.4.15', plugins: ['AMap.ToolBar'], hasControls: true });
