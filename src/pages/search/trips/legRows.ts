/*
 * Turns a plan into the rows of its detailed view, with texts ready to show. Each leg can give a
 * walk to its stop and then a ride, and the last leg can add the walk to the destination. The ride
 * rows look ahead to the next leg to avoid naming a stop twice.
 */
import type { TransferLeg, TransferPlan } from '@/api/tripRecords';
import { formatDistance } from '@/utils/formatDistance';

import { isMetro, isWalked, legsOf, minutes } from './planSteps';

interface Row {
  /** The place where it begins. */
  title?: string | null;
  /** The place where it ends, where the next row does not name it. */
  foot?: string | null;
}

export interface WalkLegRow extends Row {
  /**
   * Tells the two kinds of row apart, so a check on it narrows `LegRow`.
   */
  kind: 'walk';
  /** The trip begins here. */
  isStart: boolean;
  distance: string;
  walkTime: string;
}

export interface RideLegRow extends Row {
  kind: 'ride';
  lineUuid: string;
  lineName: string;
  isMetro: boolean;
  stops: string;
  time: string;
}

type LegRow = WalkLegRow | RideLegRow;

type Walk = Row & Pick<TransferLeg, 'walkTime'> & { isStart?: boolean };

/**
 * `row` is spread last, so an `isStart` given by the caller replaces the default.
 */
const walkRow = (metres: TransferLeg['startWalkNum'], { walkTime, ...row }: Walk): WalkLegRow => ({
  kind: 'walk',
  isStart: false,
  distance: formatDistance(metres ?? 0),
  walkTime: walkTime ?? '',
  ...row,
});

/** Who changes at the next stop already sees its name there. */
function isLeftToSay({ attainPlace }: TransferLeg, next?: TransferLeg): boolean {
  return !next || next.attainPlace === attainPlace || next.startPlace !== attainPlace;
}

function rideRow(leg: TransferLeg, lineUuid: string, next?: TransferLeg): RideLegRow {
  // Positions may be text or numbers and count as 0 when missing: `'1'` to 4 is 3 stops.
  const stops = Number(leg.attainPlaceSeq ?? 0) - Number(leg.startPlaceSeq ?? 0);
  return {
    kind: 'ride',
    title: leg.startPlace,
    foot: isLeftToSay(leg, next) ? leg.attainPlace : undefined,
    lineUuid,
    lineName: leg.lineName ?? '',
    isMetro: isMetro(leg),
    stops: `${stops}站`,
    time: minutes(leg.takeBusTime),
  };
}

/** A plan step by step, up to the `destination`. */
export function legRows(plan: TransferPlan, destination?: string): LegRow[] {
  const legs = legsOf(plan);
  const rows = legs.flatMap((leg, index): LegRow[] => {
    const { startWalkNum, walkTime, lineUuid } = leg;
    const isStart = index === 0;
    const title = isStart ? '当前位置' : leg.startPlace;
    // A leg without a `lineUuid` gives no ride, and one without metres to walk gives no walk, so a
    // leg may add nothing.
    return [
      ...(isWalked(startWalkNum) ? [walkRow(startWalkNum, { title, isStart, walkTime })] : []),
      ...(lineUuid ? [rideRow(leg, lineUuid, legs[index + 1])] : []),
    ];
  });
  // The fallback covers a plan without legs, which then ends with no rows.
  const { attainWalkNum, walkTime } = legs.at(-1) ?? {};
  if (isWalked(attainWalkNum)) rows.push(walkRow(attainWalkNum, { foot: destination, walkTime }));
  return rows;
}
