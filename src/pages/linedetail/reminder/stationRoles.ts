import type { StationInfo } from '@/api/lineRecords';

/** What a station is to a rider who waits at one and gets off at another. */
export type StationRole = 'first' | 'last' | 'boarding' | 'alighting' | 'ahead' | 'behind';

/** The role of each station. Where the rider waits at none of them, all lie ahead. */
export function stationRoles(
  stations: StationInfo[],
  boardingName?: string | null,
  alightingName?: string | null,
): StationRole[] {
  const boarding = stations.findIndex(({ statName }) => statName === boardingName);
  return stations.map(({ statName }, index) => {
    if (index === 0) return 'first';
    if (index === stations.length - 1) return 'last';
    if (index === boarding) return 'boarding';
    if (statName === alightingName) return 'alighting';
    return index > boarding ? 'ahead' : 'behind';
  });
}

/** Whether the rider may choose to get off there. */
export const canAlight = (role: StationRole): boolean => role === 'ahead' || role === 'last';
