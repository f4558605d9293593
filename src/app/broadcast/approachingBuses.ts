import type { BusInfo } from '@/api/lineRecords';
import { matchLiveLine } from '@/utils/matchLiveLine';

import type { BroadcastLine } from '../events';

/** The vehicles of a line that have not yet reached the rider's station, the nearest first. */
export interface ApproachingBuses {
  line: BroadcastLine;
  buses: [BusInfo, ...BusInfo[]];
}

interface LiveLine {
  lineUuid: string;
  busListBefore?: BusInfo[] | null;
}

/** Metres to the rider's station. */
export const distance = ({ busSemeter }: BusInfo): number => Number(busSemeter || 0);

/** The lines that have a bus on its way, the one with the nearest first. */
export const approachingBuses = (
  lines: readonly BroadcastLine[],
  live: readonly LiveLine[],
): ApproachingBuses[] =>
  lines
    .flatMap((line): ApproachingBuses[] => {
      const [next, ...others] = matchLiveLine(line.lineUuid, live)?.busListBefore ?? [];
      return next ? [{ line, buses: [next, ...others] }] : [];
    })
    .sort((one, other) => distance(one.buses[0]) - distance(other.buses[0]));
