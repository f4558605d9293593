/*
 * Defines the driverless shuttles and derives two things from them: the directions in which
 * vehicles drive, and the routes that riders book. Both go through `buildDirection`, but a route
 * has its own id and may join both ways into one trip. The record functions turn a route into what
 * the app receives. The order of `routes` is part of the plan ids, so inserting or moving a line
 * changes the ids of departures.
 */
import type { DriverlessLine, DriverlessStop, LineGeometry } from '../../src/api/driverlessRecords';
import { buildDirection, type Direction, type StopOnLine } from '../city/directions';
import { lengthOf } from '../city/path';
import { toDegrees, type Place } from '../city/places';
import type { Line } from '../city/plan';
import { Refusal } from '../refusal';

interface Shuttle extends Line {
  name: string;
  /** Both ways are listed by themselves, or it comes back within one trip. */
  kind: 'twoWays' | 'roundTrip';
  /**
   * Sent as `operate` 0 instead of 1.
   */
  isPlanned?: boolean;
  /** Its listed record comes from an older table, with other field names. */
  isOld?: boolean;
}

/**
 * `more` is spread last, so it can replace the default kind. Stop names are split at spaces and
 * must not contain any.
 */
const shuttle = (id: number, name: string, stops: string, more?: Partial<Shuttle>): Shuttle => ({
  id: String(id),
  number: `Z${id}`,
  group: '智能驾驶',
  name,
  stops: stops.split(' '),
  kind: 'twoWays',
  ...more,
});

const shuttles = [
  shuttle(3002, '智驾1号线', '湖滨公园 市民广场 文化宫 澈港医院 体育中心 会展中心'),
  shuttle(3001, '文旅接驳线', '轮渡码头 南街口 市民广场 图书馆', { isOneWay: true }),
  shuttle(3003, '智驾2号线', '市民广场 图书馆 科技园 澈港大学', { kind: 'roundTrip' }),
  shuttle(3004, '智驾3号线', '澈港西站 湖滨公园 南街口 轮渡码头', { isPlanned: true }),
  shuttle(3005, '会展专线', '澈港医院 体育中心 会展中心 澈港东站', { isOld: true }),
  shuttle(3006, '大学城专线', '澈港大学 科技园 图书馆 文化宫'),
];

/**
 * Copies first, because `reverse` works in place and would turn the line's own stops around.
 */
const back = ({ stops }: Shuttle) => [...stops].reverse();

/** What the vehicles drive: each line out, and back where it comes back. */
export const shuttleDirections: Direction[] = shuttles.flatMap((line) => [
  buildDirection(line, 0, line.stops),
  ...(line.isOneWay ? [] : [buildDirection(line, 1, back(line))]),
]);

export interface Route extends Direction {
  line: Shuttle;
  isListed: boolean;
}

/** The trips that riders book, and the two halves of each line under their own ids. */
export const routes: Route[] = shuttles.flatMap((line) => {
  // `uuid` must follow the spread, to replace the one that the direction brings along.
  const route = (uuid: string, stops: string[], isListed: boolean): Route => ({
    ...buildDirection(line, 0, stops),
    line,
    uuid,
    isListed,
  });
  // A round trip goes back over its own stops, and `slice(1)` keeps the turning point from
  // appearing twice: the four stops of 3003 become seven.
  const isRound = line.kind === 'roundTrip';
  return [
    route(`${line.id}_0`, isRound ? [...line.stops, ...back(line).slice(1)] : line.stops, true),
    route(`${line.id}1_0`, line.stops, false),
    ...(line.isOneWay ? [] : [route(`${line.id}_1`, back(line), !isRound)]),
  ];
});

/**
 * Gives `undefined` for an unknown id; `routeOf` is for callers that want a refusal instead.
 */
export const findRoute = (lineUuid: unknown) => routes.find(({ uuid }) => uuid === lineUuid);

export function routeOf(lineUuid: unknown): Route {
  const route = findRoute(lineUuid);
  if (!route) throw new Refusal('3001', '没有这条线路');
  return route;
}

function point(place: Place) {
  const { gCJ02Lng, gCJ02Lat } = toDegrees(place);
  return { longitudeGc: gCJ02Lng.toFixed(6), latitudeGc: gCJ02Lat.toFixed(6) };
}

export const stopRecord = (stop: StopOnLine): DriverlessStop => ({
  statSeq: stop.seq,
  stationNo: stop.id,
  stationName: stop.name,
  ...point(stop),
});

export const geometry = ({ path, stops }: Route): LineGeometry => ({
  linePoints: path.map(point),
  statList: stops.map(stopRecord),
});

export function lineRecord({ uuid, line, path }: Route) {
  // The last character of the id is the direction: 1 for `3002_1`, 0 for `30021_0`.
  const lineDir = Number(uuid.at(-1));
  // Taken from the line and not from the route, so that a round trip is named after its two ends;
  // its own stops begin and end at the same place.
  const stops = lineDir === 0 ? line.stops : back(line);
  const s2eName = `${stops[0]}-${stops.at(-1)}`;
  return {
    lineUuid: uuid,
    lineName: `${line.name}(${s2eName})`,
    s2eName,
    s2eNum: line.number,
    stName: stops[0],
    workTime: '00:00~23:50',
    lineStart: '00:00',
    lineEnd: '23:50',
    lineMeter: (lengthOf(path) / 1000).toFixed(1),
    lineType: line.kind === 'twoWays' ? 1 : 2,
    lineDir,
    operate: line.isPlanned ? 0 : 1,
    lineBh: line.id,
  } satisfies DriverlessLine;
}

export function listedRecord(route: Route): DriverlessLine {
  if (!route.line.isOld) return lineRecord(route);
  // Takes the six fields out of `rest`, so that an old record carries them under the new names
  // alone and not twice.
  const { lineName, s2eName, workTime, lineMeter, lineStart, lineEnd, ...rest } = lineRecord(route);
  return {
    ...rest,
    line_name: lineName,
    s2e_name: s2eName,
    work_time: workTime,
    line_meter: lineMeter,
    line_start: lineStart,
    line_end: lineEnd,
  };
}

/** For the bus lines' list of those without a second direction. */
export const oneWayShuttles = shuttles
  .filter(({ isOneWay }) => isOneWay)
  .map(({ id, number }) => ({ lineName: number, lineUuid: `${id}_0` }));
