import type { BusInfo } from '@/api/lineRecords';

import type { BroadcastLine } from '../events';
import type { HeardBuses, VoiceBroadcastSettings } from '../storeKeys';

import { distance, type ApproachingBuses } from './approachingBuses';

export const APPROACHING = 1;
export const ARRIVING = 2;

export interface BusAnnouncement {
  level: typeof APPROACHING | typeof ARRIVING;
  sentence: string;
}

interface Rider {
  settings: Pick<VoiceBroadcastSettings, 'stationNumber' | 'DIST'>;
  stationName: string;
}

/**
 * A vehicle that has been away for so long comes round again. The servers may lose sight of one for
 * some minutes, and no line is driven round in so few.
 */
const AWAY_MS = 5 * 60_000;

const stopsTo = ({ statSeq }: BroadcastLine, { lineWstationN }: BusInfo): number =>
  Number(statSeq) - Number(lineWstationN);

/** What to say of a bus now. `heard` is the level that its rider has heard already, or 0. */
function dueAnnouncement(
  line: BroadcastLine,
  bus: BusInfo,
  { settings: { DIST, stationNumber }, stationName }: Rider,
  heard: number,
): BusAnnouncement | undefined {
  const stops = stopsTo(line, bus);
  if (stops === 0 && distance(bus) < Number(DIST) && heard < ARRIVING) {
    return { level: ARRIVING, sentence: `${line.s2eNum}路即将到站，请准备上车` };
  }
  if (stationNumber !== -1 && stops === stationNumber && heard < APPROACHING) {
    const sentence = `${line.s2eNum}路公交车距${stationName}还有${stationNumber}站`;
    return { level: APPROACHING, sentence };
  }
  return undefined;
}

/**
 * What to say in this round, of the next bus of each line, and what the rider has heard after it. No
 * bus is announced twice on its way to the station, and each is on its next way.
 */
export function announceRound(
  lines: readonly ApproachingBuses[],
  rider: Rider,
  before: HeardBuses,
  now: number,
): { due: BusAnnouncement[]; heard: HeardBuses } {
  const due: BusAnnouncement[] = [];
  const heard = { ...before };
  const levelOf = ({ busGps }: BusInfo): number => {
    const last = heard[busGps];
    // A clock that was set back must not keep a bus silent until it has caught up.
    return last && Math.abs(now - last.at) < AWAY_MS ? last.level : 0;
  };
  for (const { line, buses } of lines) {
    // The servers may go on to list a bus that has passed.
    const next = buses.find((bus) => stopsTo(line, bus) >= 0);
    const announcement = next && dueAnnouncement(line, next, rider, levelOf(next));
    if (announcement) {
      due.push(announcement);
      heard[next.busGps] = { level: announcement.level, at: now };
    }
    for (const bus of buses) {
      const level = levelOf(bus);
      const farthest = level === ARRIVING ? 0 : rider.settings.stationNumber;
      const isWhereHeard = level > 0 && stopsTo(line, bus) <= farthest;
      if (isWhereHeard) heard[bus.busGps] = { level, at: now };
    }
  }
  return { due, heard };
}
