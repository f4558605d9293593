/*
 * Builds the marker of one station in a list, or undefined when nothing of it is to show. A card
 * point leaves early with content and an offset of its own. Other stations are judged by zoom and
 * place in the list, then by their details, which choose the sign, the notice and the style.
 */
import type { MapStationItem } from '@/maps/MapMessage';
import {
  CARD_POINT_OFFSET,
  cardPoint,
  namedStation,
  picture,
  ring,
  STATION_OFFSET,
  stationSign,
} from '@/maps/page/labels';
import type { MarkerSpec } from '@/maps/page/markers';
import { busPicture } from '@/maps/page/pageSettings';
import { toPosition } from '@/maps/page/toPosition';
import { markup, type Markup } from '@/utils/markup';

const NOTICE = 1;
const NOT_SERVED = 2;
const CARD_POINT = 2;

function labelled({ statName, isNowStation, details }: MapStationItem, look: string): Markup {
  const sign = isNowStation ? stationSign() : ring;
  if (!details) return namedStation(sign, statName, undefined, look);
  const notice = markup`<div class="notice">(${details.title})</div>`;
  // Number lets a showType of "1" match NOTICE just as 1 does.
  switch (Number(details.showType)) {
    case NOTICE:
      return namedStation(sign, statName, notice, look);
    case NOT_SERVED: {
      const closed = isNowStation ? sign : picture(busPicture('bus_no_station.png'), 16, 16);
      return namedStation(closed, statName, notice, `${look} not-served`);
    }
    default:
      return namedStation(stationSign(), statName, undefined, 'bare');
  }
}

/** What a station of the list looks like: the closer the map, the more of them have a name. */
function appearance(list: MapStationItem[], index: number, zoom: number): Markup | undefined {
  const item = list[index]!;
  // The ends keep their names at zooms where their neighbours lose them.
  const isEnd = index === 0 || index === list.length - 1;
  // Neighbours write their names in turn below and above the line.
  if (zoom >= 14 || isEnd || item.isNowStation) return labelled(item, index % 2 ? 'raised' : '');
  // At zoom 12 the stations between the ends get no marker, unless one is the current station.
  return zoom === 13 ? namedStation(ring, item.statName, undefined, 'bare') : undefined;
}

export function stationMarker(
  list: MapStationItem[],
  index: number,
  zoom: number,
): MarkerSpec | undefined {
  const item = list[index]!;
  const position = toPosition(item.lng, item.lat);
  if (Number(item.type) === CARD_POINT) {
    const name = item.name ?? '';
    return { id: name, position, content: cardPoint(name), offset: CARD_POINT_OFFSET, item };
  }
  const content = appearance(list, index, zoom);
  // Undefined content is passed on as it is, so a hidden station yields no marker.
  return content && { id: item.statName ?? '', position, content, offset: STATION_OFFSET, item };
}
