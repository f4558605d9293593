/*
 * Brings bus directions and metro lines into one shape, so that `planTrips` can combine them
 * without telling them apart. Buses keep the stops and path of their direction, while the metro's
 * are computed here from the station names, once for each way.
 */
import { directions, type StopOnLine } from './directions';
import type { PathPoint } from './path';
import { distance } from './places';
import { metroLines, stops } from './plan';

/** One way along a line, by bus or by metro. */
export interface Ride {
  /** As trips name it. */
  id: string;
  uuid: string;
  /** As in "12路(市民广场-澈港东站)". */
  name: string;
  stops: StopOnLine[];
  path: PathPoint[];
  /** Metres a minute. */
  speed: number;
}

const endsOf = (called: { name: string }[]) => `(${called[0]?.name}-${called.at(-1)?.name})`;

/**
 * Direction 0 drops its suffix and direction 1 keeps it: "12_0" becomes "12", but "12_1" stays.
 */
const busRides = directions.map(({ uuid, line, stops: called, path }): Ride => ({
  id: uuid.replace(/_0$/, ''),
  uuid,
  name: `${line.number}路${endsOf(called)}`,
  stops: called,
  path,
  speed: 330,
}));

/** The metro runs straight from station to station. */
function metroRide(id: number, name: string, way: number, names: string[]): Ride {
  const path: PathPoint[] = [];
  const called = names.flatMap((station) => {
    const stop = stops.find((one) => one.name === station);
    if (!stop) return [];
    const last = path.at(-1);
    const at = last ? last.at + distance(last, stop) : 0;
    path.push({ x: stop.x, y: stop.y, at });
    // Counted after the push, so numbering starts at 1 and has no gap where a station was passed
    // over.
    return { ...stop, seq: path.length, at };
  });
  const uuid = `m${id}_${way}`;
  return {
    id: uuid.replace(/_0$/, ''),
    uuid,
    name: `地铁${name}${endsOf(called)}[地铁线]`,
    stops: called,
    path,
    speed: 700,
  };
}

export const rides: Ride[] = [
  ...busRides,
  ...metroLines.flatMap(({ id, name, stations }) => [
    metroRide(id, name, 0, stations),
    metroRide(id, name, 1, [...stations].reverse()),
  ]),
];
