import { dataOr } from '@/api/answers';
import { getNearLineByQuery } from '@/api/lineData';
import type { MapPoint } from '@/maps/MapMessage';

import type { StationMarker } from '../records';

interface Located {
  gCJ02Lng: MapPoint['lng'];
  gCJ02Lat: MapPoint['lat'];
}

/** One that can't be drawn would keep those after it from the map. */
const isPlaced = ({ lng, lat }: StationMarker) => !!lng && !!lat;

const toMarker = <Found extends Located>(found: Found, type: '1' | '2', name?: string | null) => ({
  ...found,
  type,
  name: name ?? '',
  lng: found.gCJ02Lng,
  lat: found.gCJ02Lat,
});

/** The stations around a point, then its card points; nothing where the service does not tell. */
export async function findMarkers({ lng, lat }: MapPoint): Promise<StationMarker[] | undefined> {
  const query = { lon: lng, lat, radius: '500', ctype: 'gcj02' } as const;
  const found = await dataOr(getNearLineByQuery(query), undefined);
  if (!found) return undefined;
  const stations = found.stations ?? [];
  const cardPoints = found.ykts ?? [];
  return [
    ...stations.map((station) => toMarker(station, '1', station.stationName)),
    ...cardPoints.map((point) => toMarker(point, '2', point.yktName)),
  ].filter(isPlaced);
}
