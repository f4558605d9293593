import { followStreets, lengthOf, type PathPoint } from './path';
import { distance, type Place } from './places';
import { lines, stops, type Line, type Stop } from './plan';

export interface StopOnLine extends Stop {
  /** Place on the line, from 1. */
  seq: number;
  /** Metres from the first stop. */
  at: number;
}

/** One direction of a line. */
export interface Direction {
  /** The line's id, "_" and the direction, "0" or "1". */
  uuid: string;
  line: Line;
  stops: StopOnLine[];
  path: PathPoint[];
}

export function buildDirection(line: Line, way: number, names: string[]): Direction {
  const path: PathPoint[] = [];
  const called = names.map((name, index) => {
    const stop = stops.find((one) => one.name === name);
    if (!stop) throw new Error(`Line ${line.number} calls at ${name}, which is no stop`);
    const last = path.at(-1);
    path.push(...(last ? followStreets(last, stop) : [{ x: stop.x, y: stop.y, at: 0 }]));
    return { ...stop, seq: index + 1, at: lengthOf(path) };
  });
  return { uuid: `${line.id}_${way}`, line, stops: called, path };
}

export const directions: Direction[] = lines.flatMap((line) => {
  const there = buildDirection(line, 0, line.stops);
  return line.isOneWay ? [there] : [there, buildDirection(line, 1, [...line.stops].reverse())];
});

/** Both directions of the lines that call at a stop, each with the stop's sequence. */
export const callsAt = (stopId: string): { direction: Direction; seq: number }[] =>
  directions.flatMap((direction) => {
    const stop = direction.stops.find(({ id }) => id === stopId);
    return stop ? [{ direction, seq: stop.seq }] : [];
  });

/** Nearest first, each with its distance in whole metres. */
export const byDistance = <S extends Place>(from: Place, among: S[]): (S & { metres: number })[] =>
  among
    .map((stop) => ({ ...stop, metres: Math.round(distance(from, stop)) }))
    .sort((a, b) => a.metres - b.metres);
