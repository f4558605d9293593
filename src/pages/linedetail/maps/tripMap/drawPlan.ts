import type {
  AMapMap,
  LngLat,
  MapPosition,
  PolylineOptions,
  TransferSegment,
} from '@/maps/page/AMapApi';
import { namedStation, STATION_OFFSET, stationSign } from '@/maps/page/labels';
import { buildLine } from '@/maps/page/polylines';
import { toPosition } from '@/maps/page/toPosition';

import type { TripSearch } from '../RouteDetailBottomMap';

type Look = Omit<PolylineOptions<unknown>, 'path'>;

const ride: Look = { strokeColor: '#00c96d', outlineColor: '#00c96d' };

/** How each way of travelling is drawn; any other leaves a gap. */
const looks: Record<string, Look | undefined> = {
  WALK: { strokeColor: 'grey', outlineColor: '#ffeeee', strokeStyle: 'dashed', showDir: false },
  BUS: ride,
  SUBWAY: ride,
};

/** Free pixels at the top, bottom, left and right. The names stand to the right of their points. */
const marginsFor = (...names: TripSearch['start']['name'][]) => {
  const longest = Math.max(...names.map((name) => name?.length ?? 0));
  return [28, 28, 28, 30 + 13 * Math.min(10, longest)];
};

function endMarker(position: MapPosition, name: TripSearch['start']['name']) {
  const { Marker, Pixel } = window.AMap!;
  const content = namedStation(stationSign(), name).html;
  return new Marker({ position, content, offset: new Pixel(...STATION_OFFSET) });
}

/** Not every leg of a plan tells where it begins and ends. */
export function drawPlan(map: AMapMap, segments: TransferSegment[], { start, end }: TripSearch) {
  const placeOf = (known: LngLat | undefined, asked: TripSearch['start']) =>
    known ?? toPosition(asked.lng, asked.lat);
  const ends = [
    endMarker(placeOf(segments[0]?.transit.origin, start), start.name),
    endMarker(placeOf(segments.at(-1)?.transit.destination, end), end.name),
  ];
  const legs = segments.flatMap(({ transit_mode, transit }) => {
    const look = looks[transit_mode];
    return look ? [buildLine({ ...look, path: transit.path })] : [];
  });
  const drawn = [...ends, ...legs];
  map.add(drawn);
  map.setFitView(drawn, true, marginsFor(start.name, end.name));
}
