import type { BusInfo } from '@/api/lineRecords';
import { number_format } from '@/utils/number_format';
import { isInService } from '@/utils/serviceHours';

import type { VoiceLine } from './VoiceLine';

export interface VoiceArrival {
  text: string;
  kind: 'arriving' | 'coming' | 'waiting' | 'over';
}

/** Under so many metres a vehicle that heads to the station is about to stop there. */
const ARRIVING = 300;
const KILOMETRE = 1000;

export const metresOf = (bus: BusInfo): number => Number(bus.busSemeter ?? 0);

const distanceText = (metres: number) =>
  metres > KILOMETRE ? `${number_format(metres / KILOMETRE, 1)}km` : `${metres}m`;

/** How far the line's next vehicle is, or why there is none. */
export function arrivalText(
  line: Pick<VoiceLine, 'statSequ' | 'lineStart' | 'lineEnd'>,
  bus: BusInfo | undefined,
  now: number,
): VoiceArrival {
  if (bus) {
    const stops = Number(line.statSequ) - Number(bus.lineWstationN);
    if (stops === 0 && metresOf(bus) < ARRIVING) return { text: '即将到站', kind: 'arriving' };
    if (stops >= 0) return { text: `${stops}站 ${distanceText(metresOf(bus))}`, kind: 'coming' };
  }
  return isInService(line, now)
    ? { text: '等候发车', kind: 'waiting' }
    : { text: '已过末班时间', kind: 'over' };
}
