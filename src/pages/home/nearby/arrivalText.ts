import type { BusInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { LiveLine } from '@/transit/live/mergeLive';
import { isInService } from '@/utils/serviceHours';

/** What a rider reads of one vehicle. */
export interface Arrival {
  text: string;
  /** It is on its way, and the text follows it. */
  isLive?: boolean;
  /** A wheelchair can get in. */
  isAccessible?: boolean;
}

/** A vehicle within so many metres stands at the station. */
const AT_STATION = 100;
/** Up to here the wait is told in seconds. */
const SOON = 30;

const FIRST = { lead: '', dot: '·' };
const SECOND = { lead: '下辆 ', dot: ' ' };

const toNumber = (value: Numeric | undefined) => Number(value ?? 0);

/** Flags come as numbers, texts or truth values. */
export const isSet = (flag: unknown): boolean => !!flag && flag !== '0';

/** Nothing without a vehicle, or when it has passed. */
function approach(
  { statSequ }: LiveLine,
  bus: BusInfo | undefined,
  { lead, dot }: typeof FIRST,
): Arrival | undefined {
  if (!bus) return undefined;
  const stops = Number(statSequ) - Number(bus.lineWstationN);
  if (stops === 0 && toNumber(bus.busSemeter) <= AT_STATION) return { text: '已到站' };

  const seconds = toNumber(bus.busTime);
  const minutes = `${Math.round(seconds / 60)}分钟`;
  const marks = { isLive: true, isAccessible: isSet(bus.wheelchair) };
  if (stops > 0) return { text: `${lead}${minutes}${dot}${stops}站`, ...marks };
  if (stops < 0 || Number.isNaN(stops)) return undefined;
  return { text: `${seconds > SOON ? minutes : `${SOON}秒`}${dot}即将到站`, ...marks };
}

/** The next vehicle, or why there is none. */
export const firstArrival = (line: LiveLine, now?: number): Arrival =>
  approach(line, line.busListBefore?.[0], FIRST) ?? {
    text: isInService(line, now) ? '等候发车' : '已过末班时间',
  };

/** The vehicle behind the next one. */
export const secondArrival = (line: LiveLine): Arrival | undefined =>
  approach(line, line.busListBefore?.[1], SECOND);
