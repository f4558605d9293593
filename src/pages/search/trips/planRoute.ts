/*
 * Prepares a plan for the map. `pointParam` writes the rides as a query for their paths, and
 * `drawingOf` turns the segments that come back into one drawing command. Walks are not taken from
 * the segments but inferred from the gaps between rides and the ends of the trip.
 */
import type { Numeric } from '@/api/numeric';
import type { TransferPlan, TripSegment } from '@/api/tripRecords';
import { toPath, type PathPoint } from '@/transit/records/path';

import type { LocatedPlan } from '../records';

import type { PlanMapCommand, PlanPiece } from './GoBusStopMap';
import { legsOf } from './planSteps';

/** The rides of a plan as the service is asked for their paths. */
export const pointParam = (plan: TransferPlan): string =>
  legsOf(plan)
    .filter(({ lineId }) => lineId)
    .map(({ lineId, startPlaceSeq, attainPlaceSeq }) =>
      [lineId, startPlaceSeq, attainPlaceSeq].join('@'),
    )
    .join(';');

function toPoint(lng?: Numeric | null, lat?: Numeric | null): PathPoint | undefined {
  // A missing value becomes text that parses to NaN, so one bad coordinate discards the whole
  // point.
  const point: PathPoint = [parseFloat(String(lng)), parseFloat(String(lat))];
  return point.some(Number.isNaN) ? undefined : point;
}

/**
 * Exact comparison: the smallest difference counts as a gap and draws a walk.
 */
const isSame = ([lng, lat]: PathPoint, other: PathPoint) => lng === other[0] && lat === other[1];

const ride = (path: PathPoint[]): PlanPiece => ({
  path,
  strokeColor: '#1b81a8',
  strokeStyle: 'solid',
});

const walk = (from: PathPoint, to: PathPoint): PlanPiece => ({
  path: [from, to],
  strokeColor: '#999999',
  strokeStyle: 'dashed',
});

/** Rides that meet are one line; wherever two ends lie apart the rider walks. */
function pieces(rides: PathPoint[][], start?: PathPoint, end?: PathPoint): PlanPiece[] {
  const drawn: PlanPiece[] = [];
  let last = start;
  for (const path of rides) {
    const first = path[0]!;
    const before = drawn.at(-1);
    // A walk is pushed together with the ride after it, so `before` is a ride and can be extended.
    // Paths are copied because that extension would otherwise change the input. From 120, rides
    // 120–120.2 and 120.3–120.5 give ride, walk, ride.
    if (last && !isSame(last, first)) drawn.push(walk(last, first), ride([...path]));
    else if (before) before.path.push(...path);
    else drawn.push(ride([...path]));
    last = path.at(-1);
  }
  // Without rides there is no walk either, so the map does not get a lone line from start to end.
  if (last && end && rides.length > 0 && !isSame(last, end)) drawn.push(walk(last, end));
  return drawn;
}

/** The whole plan for the map. An end without a position has neither pin nor walk. */
export function drawingOf(
  { startLon, startLat, endLon, endLat }: LocatedPlan,
  segments: readonly TripSegment[],
): PlanMapCommand {
  const [start, end] = [toPoint(startLon, startLat), toPoint(endLon, endLat)];
  // Empty paths are dropped here because `pieces` relies on a first point in each.
  const rides = segments
    .filter(({ routeSegment }) => routeSegment === 'routesegment')
    .map(({ routeLinePoints }) => toPath(routeLinePoints ?? []))
    .filter((path) => path.length > 0);
  return {
    action: 'set_polyLine',
    data: {
      polyLine: pieces(rides, start, end),
      startLon: start?.[0],
      startLat: start?.[1],
      endLon: end?.[0],
      endLat: end?.[1],
    },
  };
}
