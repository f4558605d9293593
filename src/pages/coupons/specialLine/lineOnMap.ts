import type { Route, RoutePlace } from '@/api/lineData';
import { sameCode } from '@/api/numeric';
import type { AiBusMapCommand } from '@/maps/AiBusMapV2';
import type { PathPoint } from '@/transit/records/path';

import type { SpecialLineDetail } from './specialLineDetail';
import { Way } from './specialLineItems';

/** How the line data is asked for the route of the direction shown; without an id it isn't. */
export function routeQuestion({ lineStatus, lineMapId, lineMapIdReture }: SpecialLineDetail) {
  const isDown = sameCode(lineStatus, Way.down);
  const id = isDown ? lineMapIdReture || lineMapId : lineMapId || lineMapIdReture;
  if (!id) return undefined;
  const lineUuid = String(id);
  const [lineId = '', way] = lineUuid.split('_');
  const upDownType = way || (isDown ? '1' : '0');
  return { lineId, upDownType, lineUuid, show: '0', compress: '0' } as const;
}

/** The position, as a list of one; of none where it is missing or no number. */
function getLngLat(place: RoutePlace): PathPoint[] {
  const lng = place.gCJ02Lng ?? place.GCJ02Lng ?? place.longitude ?? place.originalLon ?? '';
  const lat = place.gCJ02Lat ?? place.GCJ02Lat ?? place.latitude ?? place.originalLat ?? '';
  const isPosition = [lng, lat].every((one) => one !== '' && Number.isFinite(Number(one)));
  return isPosition ? [[Number(lng), Number(lat)]] : [];
}

const STROKE = { strokeColor: '#2897FF', outlineColor: '#1E7AE0', strokeStyle: 'solid' } as const;

/** What puts a route and its stops on the map. What the answer lacks stays as it is drawn. */
export function mapCommands({ linePoint, lineStationXx, lineStationPoint }: Route) {
  const path = (linePoint ?? []).flatMap(getLngLat);
  const called = (lineStationXx?.length ? lineStationXx : lineStationPoint) ?? [];
  const typeAt = (at: number) => (at === 0 ? 'start' : at === called.length - 1 ? 'end' : 'middle');
  const stops = called.flatMap((stop, at) =>
    getLngLat(stop).map(([lng, lat]) => ({
      type: typeAt(at),
      lng,
      lat,
      stationName: stop.stationName ?? '',
    })),
  );

  const commands: AiBusMapCommand[] = [];
  if (path.length > 0) {
    commands.push({ action: 'set_polyLine', data: { polyLine: [{ path, ...STROKE }] } });
  }
  if (stops.length > 0) commands.push({ action: 'set_stations', data: stops });
  return commands;
}
