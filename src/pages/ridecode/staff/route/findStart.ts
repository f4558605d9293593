/*
 * Finds where the officer's day begins: the station to walk to and how far it is. It asks for
 * stations of the first line near the officer and takes the first one, unless that lies past the
 * first change. Then it loads the whole line and measures the way to its second station itself.
 * Each failure ends in undefined instead of an error.
 */
import { answerOf, dataOf, dataOr } from '@/api/answers';
import { getLineSiteInfoByLineId, getNearLineByQuery } from '@/api/lineData';
import type { NearbyStation, StationInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { SafetyTransfer } from '@/api/tripRecords';
import type { Position } from '@/platform/position';

import type { BoardingStation, DayStart } from './officerRoute';

const EARTH_RADIUS = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const halfChord = (angle: number) => Math.sin(angle / 2) ** 2;

/** Metres as the crow flies. */
function calculateDistance(
  from: Pick<Position, 'latitude' | 'longitude'>,
  to: { gCJ02Lat: Numeric; gCJ02Lng: Numeric },
): number {
  const [start, end] = [radians(from.latitude), radians(Number(to.gCJ02Lat))];
  const turn = radians(Number(to.gCJ02Lng) - from.longitude);
  const chord = halfChord(end - start) + Math.cos(start) * Math.cos(end) * halfChord(turn);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord));
}

/**
 * Minutes are rounded up: 81 metres take 2 minutes, 80 take 1.
 */
const METRES_PER_MINUTE = 80;

const walkText = (metres: number): string =>
  `${Math.round(metres)}米 (${Math.ceil(metres / METRES_PER_MINUTE)}分钟)`;

/**
 * The two kinds of station keep their name in different fields, so the caller passes it; a null
 * number becomes undefined.
 */
const boardingStation = (
  station: NearbyStation | StationInfo,
  name: BoardingStation['name'],
): BoardingStation => ({
  name,
  statSeq: station.statSeq ?? undefined,
  lat: station.gCJ02Lat,
  lng: station.gCJ02Lng,
});

/**
 * The station of the day's first line to walk to from `here`. Where the nearest one lies beyond the
 * first change, that is the second of the line. Nothing where none is near, or a call failed.
 */
export async function findStart(
  { lineUuid, statSeqSub }: SafetyTransfer,
  here: Position,
): Promise<DayStart | undefined> {
  // `12_0` splits into line `12` and direction `0`.
  const [line_id, upDownType] = lineUuid.split('_');
  const place = { lat: here.latitude, lon: here.longitude, radius: '500', ctype: 'gcj02' } as const;
  // A failed call yields the empty object, which then counts as no station near.
  const { stations } = await dataOr(getNearLineByQuery({ ...place, line_id, upDownType }), {});
  const near = stations?.[0];
  if (!near) return undefined;

  const walkDistance = walkText(Number(near.stationDist));
  // Written as a negation so that a number that can't be read, which makes the comparison false,
  // also keeps the nearest station. The station of the change itself still counts as near.
  if (!(Number(near.statSeq) > Number(statSeqSub))) {
    return { lineUuid, walkDistance, nearestStation: boardingStation(near, near.stationName) };
  }
  const line = await answerOf(dataOf(getLineSiteInfoByLineId({ lineUuid })));
  if (!line) return undefined;
  // A line with a single station falls back to that one.
  const second = line.statList?.[1] ?? line.statList?.[0];
  // Without stations to choose from, the distance to the near one is still worth showing.
  if (!second) return { lineUuid, walkDistance };
  // The distance from the first call belongs to the other station, so it is measured anew.
  return {
    lineUuid,
    walkDistance: walkText(Math.round(calculateDistance(here, second))),
    nearestStation: boardingStation(second, second.statName),
  };
}
