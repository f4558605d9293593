import type { BusInfo, StationInfo } from '@/api/lineRecords';
import { stopsAway } from '@/transit/records/vehicles';

/** What a rider reads of one vehicle. */
export interface ArrivalCard {
  /** Set where the wait is told in minutes; they stand before the text. */
  minutes?: number;
  text: string;
  /** Smaller, under the text. */
  detail?: string;
}

/** A vehicle within so many metres stands at the station. */
const AT_STATION = 100;
/** Seconds up to which the wait is not told in minutes. */
const SOON = 30;

const distance = (metres: number) =>
  metres < 1000 ? `${metres}米` : `${(metres / 1000).toFixed(1)}千米`;

export function arrivalCard(bus: BusInfo, station: StationInfo): ArrivalCard {
  const stops = stopsAway(station, bus);
  const metres = Number(bus.busSemeter ?? 0);
  const seconds = Number(bus.busTime ?? 0);
  const minutes = Math.round(seconds / 60);
  if (stops !== 0) {
    return { minutes, text: '分钟', detail: `${Math.max(0, stops)}站 / ${distance(metres)}` };
  }
  if (metres <= AT_STATION) return { text: '已到站' };
  const wait = seconds > SOON ? `${minutes}分钟` : `${SOON}秒`;
  return { text: '即将到站', detail: `${wait} / ${metres}米` };
}
