/*
 * Takes the position from the caller or the store, asks for the stations of one line and direction
 * around it, and returns the first name in the answer.
 */
import { dataOr } from '@/api/answers';
import { getNearLineByQuery } from '@/api/lineData';
import { store } from '@/app/store';

import { directionOf, lineIdOf } from '../records/lineUuid';

import type { AskedLine } from './ShownLine';

/** The station of the line that is nearest to the rider; nothing where none is near. */
export async function nearestStationName(
  lineUuid: string,
  { latitude, longitude }: AskedLine,
): Promise<string | null | undefined> {
  // Both coordinates must be given and non-zero, otherwise the stored position is read.
  const position = latitude && longitude ? { latitude, longitude } : await store.get('myCoords');
  if (!position) return undefined;
  const asked = {
    line_id: lineIdOf(lineUuid),
    upDownType: directionOf(lineUuid),
    lat: position.latitude,
    lon: position.longitude,
    radius: '500',
    ctype: 'gcj02',
  } as const;
  const { stations } = await dataOr(getNearLineByQuery(asked), {});
  // Nothing is sorted here: the answer's own order decides which station counts as nearest.
  return stations?.[0]?.stationName;
}
