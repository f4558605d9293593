/*
 * Turns a station or card point into a marker with its label, offset and position.
 */
import {
  CARD_POINT_OFFSET,
  cardPoint,
  namedStation,
  ring,
  STATION_OFFSET,
} from '@/maps/page/labels';
import type { MarkerSpec } from '@/maps/page/markers';
import { toPosition } from '@/maps/page/toPosition';

import type { StationMarker } from '../records';

/** What a station or a card point looks like on a map. */
export function placeMarker(item: StationMarker): MarkerSpec {
  const { type, name, stationZhpid, lng, lat } = item;
  // A place without a `stationZhpid` goes by its name. The whole item travels with the marker,
  // which lets a click report it back to the app.
  const common = { id: String(stationZhpid ?? name), position: toPosition(lng, lat), item };
  return type === '2'
    ? { ...common, content: cardPoint(name), offset: CARD_POINT_OFFSET }
    : { ...common, content: namedStation(ring, name), offset: STATION_OFFSET };
}
