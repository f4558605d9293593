import type { Direction, StopOnLine } from './directions';
import { lengthOf, placeAt } from './path';
import type { Place } from './places';

export interface Vehicle extends Place {
  /** As painted on it. */
  number: string;
  /** Metres from the direction's first stop. */
  at: number;
  /** The stop that it heads to or stands at. */
  next: StopOnLine;
}

/** Metres a second, stops and lights included. */
const SPEED = 7;
/** Metres of line for each vehicle. */
const SPACING = 1200;
/** Seconds that a vehicle waits at the first stop. */
const REST = 45;

export const secondsFor = (metres: number): number => Math.round(metres / SPEED);

/** The vehicles of a direction, the foremost first. They go round and round, at any hour. */
export function vehiclesOn({ line, uuid, stops, path }: Direction, now: number): Vehicle[] {
  const length = lengthOf(path);
  const round = length / SPEED + REST;
  const count = Math.ceil(length / SPACING);
  const vehicles = Array.from({ length: count }, (_, index) => {
    const driven = ((now / 1000 + (index * round) / count) % round) - REST;
    const at = Math.min(Math.max(0, driven) * SPEED, length);
    const next = stops.find((stop) => stop.at >= at)!;
    const number = line.id.padStart(2, '0') + uuid.at(-1) + (index + 1);
    return { number, at, next, ...placeAt(path, at) };
  });
  return vehicles.sort((a, b) => b.at - a.at);
}
