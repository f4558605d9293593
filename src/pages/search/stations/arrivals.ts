import type { LiveLine } from '@/transit/live/mergeLive';
import { isInService } from '@/utils/serviceHours';

interface ArrivalText {
  text: string;
  /** "late": the last vehicle of the day has gone. */
  kind: 'coming' | 'near' | 'waiting' | 'late';
}

/** A vehicle within so many metres stands at the station. */
const AT_STATION = 100;
/** Up to here the wait is told in seconds. */
const SOON = 30;

/** The next vehicle, and how many stops away it is; nothing when it has passed. */
function nextVehicle({ statSequ, busListBefore }: LiveLine) {
  const bus = busListBefore?.[0];
  const stops = Number(statSequ) - Number(bus?.lineWstationN);
  return bus && stops >= 0 ? { bus, stops } : undefined;
}

const withoutVehicle = (line: LiveLine, now?: number): ArrivalText =>
  isInService(line, now)
    ? { text: '等候发车', kind: 'waiting' }
    : { text: '已过末班时间', kind: 'late' };

/** For the station's own page. */
export function stationArrival(line: LiveLine, now?: number): ArrivalText {
  const next = nextVehicle(line);
  if (!next) return withoutVehicle(line, now);
  const { bus, stops } = next;
  const seconds = Number(bus.busTime ?? 0);
  const minutes = `${Math.round(seconds / 60)}分钟`;
  if (stops > 0) return { text: `${stops}站·${minutes}`, kind: 'coming' };
  if (Number(bus.busSemeter ?? 0) <= AT_STATION) return { text: '已到站', kind: 'near' };
  return { text: `${seconds > SOON ? minutes : `${SOON}秒`}·即将到站`, kind: 'near' };
}

/** In a word, for the list of a station's lines. */
export function shortArrival(line: LiveLine, now?: number): ArrivalText {
  const next = nextVehicle(line);
  if (!next) return withoutVehicle(line, now);
  if (next.stops > 0) return { text: `${next.stops}站`, kind: 'coming' };
  return { text: '即将到站', kind: 'near' };
}
