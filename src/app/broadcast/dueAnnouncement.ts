/*
 * Decides what is said of one bus from the stops it has left and the level its rider has been
 * told. Nothing is remembered here: the caller keeps the level returned and hands it in next time.
 */
import type { VoiceBroadcastSettings } from '../storeKeys';

import { distance, type ApproachingBus } from './approachingBuses';

/**
 * The order of the numbers matters: a rider told of the arrival (2) is past the approach (1) too.
 */
export const APPROACHING = 1;
export const ARRIVING = 2;

export interface Announcement {
  level: typeof APPROACHING | typeof ARRIVING;
  sentence: string;
}

/** What to say of the bus now. `told` is the level that its rider has heard already, or 0. */
export function dueAnnouncement(
  approaching: ApproachingBus,
  { DIST, stationNumber }: VoiceBroadcastSettings,
  stationName: string,
  told: number,
): Announcement | undefined {
  const { line, bus } = approaching;
  const stops = Number(line.statSeq) - Number(bus.lineWstationN);
  if (stops === 0 && distance(approaching) < Number(DIST) && told < ARRIVING) {
    return { level: ARRIVING, sentence: `${line.s2eNum}路即将到站，请准备上车` };
  }
  // -1 asks for arrivals only. Without this check, a bus one stop past the station, 8 - 9 = -1,
  // would match it.
  if (stationNumber !== -1 && stops === stationNumber && told < APPROACHING) {
    const sentence = `${line.s2eNum}路公交车距${stationName}还有${stationNumber}站`;
    return { level: APPROACHING, sentence };
  }
  return undefined;
}
