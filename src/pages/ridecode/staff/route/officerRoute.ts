import type { BusInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { SafetyTransfer } from '@/api/tripRecords';
import { lineName } from '@/transit/lines/lineName';

export interface Destination {
  name?: string | null;
  lat: Numeric;
  lng: Numeric;
}

/** With its place on the line. */
export type BoardingStation = Destination & { statSeq?: Numeric };

/** How the officer gets from where they are to the day's first line. */
export interface DayStart {
  /** The line that it is for. */
  lineUuid: string;
  walkDistance: string;
  nearestStation?: BoardingStation;
}

/** One line that the officer rides. */
export interface Ride {
  lineUuid: string;
  /** "12(市民广场-澈港东站)" */
  lineName?: string | null;
  isMetro: boolean;
  /** Where the officer gets on, and that station's place on the line. */
  from?: string | null;
  statSeq: Numeric;
  isNearest?: boolean;
  /** The last line of a day is ridden to no station of the plan. */
  to?: string | null;
  /** How many stations lie between the two; nothing where that can't be told. */
  stops?: number;
}

const METRO = '地铁线]';

/** Vehicles are asked for by it. */
export const stopOf = ({ lineUuid, statSeq }: Ride): string => `${lineUuid},${statSeq}`;

/** Places on two different lines may even give less than nothing. */
function stopsBetween(from: Numeric | undefined, to: Numeric): number | undefined {
  const stops = Number(to) - Number(from);
  return stops >= 0 ? stops : undefined;
}

const isMetro = ({ lineName }: SafetyTransfer) => lineName?.split('[')[1] === METRO;

/** On the line that leads to the plan's first change. */
export function firstRide(entry: SafetyTransfer, start?: DayStart): Ride {
  const station = start?.nearestStation;
  return {
    lineUuid: entry.lineUuid,
    lineName: entry.lineName,
    isMetro: isMetro(entry),
    from: station?.name ?? entry.stationName,
    statSeq: station?.statSeq ?? entry.statSeqSub,
    isNearest: !!station,
    to: entry.stationName,
    stops: stopsBetween(station?.statSeq, entry.statSeqSub),
  };
}

/** On the lines behind each change. */
export const laterRides = (plan: SafetyTransfer[]): Ride[] =>
  plan.flatMap((entry, index) => {
    if (!entry.lineUuid) return [];
    const next = plan[index + 1];
    return {
      lineUuid: entry.endLineUuid,
      lineName: entry.endLineName,
      isMetro: isMetro(entry),
      from: entry.stationName,
      statSeq: entry.statSeq,
      to: next?.stationName,
      stops: next && stopsBetween(entry.statSeq, next.statSeqSub),
    };
  });

export function ridesOf(plan: SafetyTransfer[], start?: DayStart): Ride[] {
  const [first] = plan;
  return [...(first?.lineUuid ? [firstRide(first, start)] : []), ...laterRides(plan)];
}

/** Where the walk from here leads. */
export function destinationOf(
  [first]: SafetyTransfer[],
  start?: DayStart,
): Destination | undefined {
  if (start?.nearestStation) return start.nearestStation;
  return first && { name: first.stationName, lat: first.latitudeGc, lng: first.longitudeGc };
}

/** A line's number as sign-ins have it, "12路", and where the line goes. */
export function labelsOf(ride: Ride): { label: string; direction: string } {
  const name = ride.lineName ?? '';
  const bracket = name.indexOf('(');
  const end = bracket < 0 ? name.length : bracket;
  return { label: lineName(name.slice(0, end)), direction: name.slice(end) };
}

const SOON_S = 30;

/** When the vehicle will be at the station with the sequence number `statSeq`. */
export function arrivalText(
  statSeq: Numeric,
  vehicle?: Partial<Pick<BusInfo, 'lineWstationN' | 'busTime'>>,
): string {
  const headsTo = Number(vehicle?.lineWstationN);
  const seconds = parseFloat(String(vehicle?.busTime));
  const minutes = Math.round(seconds / 60);
  if (!headsTo) return '等候发车';
  if (headsTo === Number(statSeq)) {
    return `${seconds > SOON_S ? `${minutes}分钟` : '30秒'}·即将到站`;
  }
  if (Number.isNaN(minutes)) return '等候发车';
  return minutes === 0 ? '即将抵达' : `还剩${minutes}分钟抵达`;
}
