import { s } from '@/utils/scaleSize';

/** Where the sheet lies at first, from the top of the screen: under the map. */
export const LOW = s(300);
/** Where it lies when the rider has pulled it up. */
export const HIGH = s(60);
/** Points from the top; let go below, the sheet falls back. */
const HALFWAY = 120;

/** Where a sheet comes to rest that the rider lets go of. Higher up it stays where it is. */
export function restingTop(top: number): number {
  if (top <= 0 || top === HALFWAY) return top;
  return top < HALFWAY ? HIGH : LOW;
}
