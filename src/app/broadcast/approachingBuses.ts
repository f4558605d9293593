import type { BusInfo } from '@/api/lineRecords';
import { matchLiveLine } from '@/utils/matchLiveLine';

import type { BroadcastLine } from '../events';

export interface ApproachingBus {
  line: BroadcastLine;
  bus: BusInfo;
}

interface LiveLine {
  lineUuid: string;
  /** Vehicles that have not yet reached the station, nearest first. */
  busListBefore?: BusInfo[] | null;
}

/** Metres to the rider's station. */
export const distance = ({ bus }: ApproachingBus): number => Number(bus.busSemeter || 0);

/** The next bus of each line that has one, the nearest first. */
export const approachingBuses = (
  lines: readonly BroadcastLine[],
  live: readonly LiveLine[],
): ApproachingBus[] =>
  lines
    .flatMap((line) => {
      const bus = matchLiveLine(line.lineUuid, live)?.busListBefore?.[0];
      return bus ? [{ line, bus }] : [];
    })
    .sort((one, other) => distance(one) - distance(other));
