import type { NearbyStation } from '@/api/lineRecords';
import { sameCode, type Numeric } from '@/api/numeric';

/** Station name → the id of the direction that the rider saw last. */
export type ShownDirections = ReadonlyMap<NearbyStation['stationName'], Numeric>;

/**
 * One station for each name, in the order in which the names first come. The first and the last of a
 * name are its two directions; the one that is not shown becomes the other's `brotherStaId`.
 */
export function pairDirections(
  stations: readonly NearbyStation[],
  seen: ShownDirections,
): NearbyStation[] {
  const names = [...new Set(stations.map(({ stationName }) => stationName))];
  return names.map((name) => {
    const namesakes = stations.filter(({ stationName }) => stationName === name);
    const [first, last] = [namesakes[0]!, namesakes.at(-1)!];
    if (first === last) return first;
    const [shown, other] = sameCode(last.stationZhpid, seen.get(name))
      ? [last, first]
      : [first, last];
    return { ...shown, brotherStaId: other.stationZhpid };
  });
}
