import type { Numeric } from '@/api/numeric';
import type { PathPoint } from '@/transit/records/path';

/** Fails where there is none: a missing position would otherwise lie in the sea. */
export function toPosition(lng?: Numeric | null, lat?: Numeric | null): PathPoint {
  const position: PathPoint = [parseFloat(String(lng)), parseFloat(String(lat))];
  if (position.some(Number.isNaN)) throw new TypeError(`No position: ${position.join()}`);
  return position;
}
