import { distance, type Place } from './places';

export interface PathPoint extends Place {
  /** Metres from the path's start. */
  at: number;
}

/** Distance of neighbouring points, at most. */
const STEP = 100;

const between = (a: Place, b: Place, share: number): Place => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
});

function straight(from: Place, to: Place): Place[] {
  const steps = Math.ceil(distance(from, to) / STEP);
  return Array.from({ length: steps }, (_, step) => between(from, to, (step + 1) / steps));
}

/** The way on from a point. Streets run east and north: it turns where two of them meet. */
export function followStreets(from: PathPoint, to: Place): PathPoint[] {
  const corner = { x: to.x, y: from.y };
  return [...straight(from, corner), ...straight(corner, to)].map(({ x, y }) => ({
    x,
    y,
    at: from.at + Math.abs(x - from.x) + Math.abs(y - from.y),
  }));
}

export const lengthOf = (path: PathPoint[]): number => path.at(-1)?.at ?? 0;

/** The place so many metres along the path. */
export function placeAt(path: PathPoint[], metres: number): Place {
  const next = path.findIndex(({ at }) => at >= metres);
  const [before, after] = [path[next - 1], path[next]];
  if (!after) throw new RangeError(`The path ends before ${metres} m`);
  return before ? between(before, after, (metres - before.at) / (after.at - before.at)) : after;
}
