/*
 * Turns the city model of directions, stops and vehicles into the records that the app reads. The
 * functions keep no state: vehicles and traffic follow from the now passed in, so the same moment
 * gives the same answer. lineSummary opens both the detail of a line and its entry in a station's
 * list, and toDegrees supplies the coordinates wherever a place is shown.
 */
import dayjs from 'dayjs';

import type {
  BusInfo,
  LineDetail,
  LineVehicles,
  NearbyStation,
  RoadSegment,
  StationInfo,
  StationLines,
  TransferLine,
} from '../../src/api/lineRecords';
import { callsAt, type Direction, type StopOnLine } from '../city/directions';
import { toDegrees } from '../city/places';
import type { Stop } from '../city/plan';
import { secondsFor, vehiclesOn, type Vehicle } from '../city/vehicles';

const hours = { lineStart: '05:30', lineEnd: '23:00' };

/** A direction's number and ends, as every record of a line begins. */
export function lineSummary({ uuid, line, stops }: Direction) {
  // The ends are those of this direction's own stops, so a line from A to B is named "A-B" one
  // way.
  const [stName, etName] = [stops[0]?.name, stops.at(-1)?.name];
  return { lineUuid: uuid, s2eNum: line.number, s2eName: `${stName}-${etName}`, stName, etName };
}

/**
 * The stop's id goes out under two names, statZhpid and stationId.
 */
const stationInfo = (stop: StopOnLine): StationInfo => ({
  statName: stop.name,
  statSeq: stop.seq,
  statZhpid: stop.id,
  stationId: stop.id,
  ...toDegrees(stop),
});

export const lineDetail = (direction: Direction): LineDetail => ({
  ...lineSummary(direction),
  ...hours,
  lineName: direction.line.number,
  price: 2,
  statList: direction.stops.map(stationInfo),
});

/**
 * The distance must already be on the stop, in metres. seq is there only when the stop was looked
 * up on a line, and statSeq is undefined otherwise.
 */
export const nearbyStation = (stop: Stop & { metres: number; seq?: number }): NearbyStation => ({
  stationName: stop.name,
  stationZhpid: stop.id,
  stationDist: stop.metres,
  statSeq: stop.seq,
  ...toDegrees(stop),
});

const transferLine = ({ direction, seq }: { direction: Direction; seq: number }): TransferLine => ({
  ...lineSummary(direction),
  ...hours,
  lineId: direction.line.id,
  lineNum: direction.line.number,
  statSequ: seq,
  ladder: direction.line.isPaidByDistance ? 1 : 0,
});

/** A stop that no line calls at has no list of them. */
export function stationLines(stop: Stop): StationLines {
  // The same coordinates as elsewhere, but under other names. A stop without metro still gets an
  // empty mtroeList, while an empty lineList is left out, because spreading false adds no key.
  const { gCJ02Lat: latitudeGc, gCJ02Lng: longitudeGc } = toDegrees(stop);
  const lineList = callsAt(stop.id).map(transferLine);
  const mtroeList = (stop.metro ?? []).map((lineNum) => ({ lineNum }));
  return {
    stationId: stop.id,
    latitudeGc,
    longitudeGc,
    mtroeList,
    ...(lineList.length > 0 && { lineList }),
  };
}

const busInfo = (vehicle: Vehicle, station: StopOnLine, now: number) => {
  // Distance to the asked station, whichever side the vehicle is on: 1500 against 1200 gives 300.
  // busCal below takes the signed difference instead, negative once the vehicle has passed, and
  // busMeter measures to the vehicle's next stop.
  const metres = Math.round(Math.abs(station.at - vehicle.at));
  return {
    busGps: vehicle.number,
    busGpsxy: vehicle.number,
    lineWstationN: vehicle.next.seq,
    v_line_wstation: vehicle.next.name,
    busSemeter: metres,
    busTime: secondsFor(metres),
    busMeter: Math.round(vehicle.next.at - vehicle.at),
    busCal: dayjs(now)
      .add(secondsFor(station.at - vehicle.at), 'second')
      .format('YYYY-MM-DD HH:mm:ss'),
    busNoaircond: '0',
    wheelchair: Number(vehicle.number) % 2,
    ...toDegrees(vehicle),
  } satisfies BusInfo & { wheelchair: number };
};

/** Free up to the lights; behind them it changes from minute to minute. */
const road = (seq: number, now: number): RoadSegment[] => [
  { seq, distancePercent: 0.4, level: 1 },
  { seq, distancePercent: 0.6, level: 1 + ((seq + Math.floor(now / 60_000)) % 4) },
];

/** The direction's vehicles as they stand to one of its stations. */
export function lineVehicles(direction: Direction, station: StopOnLine, now: number): LineVehicles {
  // A vehicle exactly at the station counts as before it. Those behind it keep the order of
  // vehiclesOn and those beyond are reversed, on the filter's copy. Roads number the stretches
  // between stops from 1, so five stops give four. The second part of a stretch has level 1 to 4:
  // for seq 1 in minute 2 it is 1 + (3 % 4) = 4.
  const vehicles = vehiclesOn(direction, now);
  const record = (vehicle: Vehicle) => busInfo(vehicle, station, now);
  return {
    busListBefore: vehicles.filter(({ at }) => at <= station.at).map(record),
    busListAfter: vehicles
      .filter(({ at }) => at > station.at)
      .reverse()
      .map(record),
    roads: direction.stops.slice(1).map((_, index) => road(index + 1, now)),
  };
}
