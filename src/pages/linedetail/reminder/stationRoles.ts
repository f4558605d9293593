import type { StationInfo } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';

/** What a station is to a rider who waits at one and gets off at another. */
export type StationRole = 'first' | 'last' | 'boarding' | 'alighting' | 'ahead' | 'behind';

/** A line may call twice at stations of one name: only their places on it tell them apart. */
export const placeOf = (stations: StationInfo[], station?: StationInfo): number =>
  stations.findIndex(({ statSeq }) => sameCode(statSeq, station?.statSeq));

/** The role of each station. Where the rider waits at none of them, all lie ahead. */
export function stationRoles(
  stations: StationInfo[],
  boarding?: StationInfo,
  alighting?: StationInfo,
): StationRole[] {
  const [from, to] = [placeOf(stations, boarding), placeOf(stations, alighting)];
  return stations.map((_, index) => {
    if (index === 0) return 'first';
    if (index === stations.length - 1) return 'last';
    if (index === from) return 'boarding';
    if (index === to) return 'alighting';
    return index > from ? 'ahead' : 'behind';
  });
}

/** Whether the rider may choose to get off there. */
export const canAlight = (role: StationRole): boolean => role === 'ahead' || role === 'last';
