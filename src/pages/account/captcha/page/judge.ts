const TOLERANCE = 10;

/** `left`: where the piece lies; `hole`: where it belongs. */
export const isPlaced = (left: number, hole: number): boolean =>
  Math.abs(Math.trunc(left) - hole) < TOLERANCE;

/** A hand never draws a straight line: what it drags goes up and down a little. */
export const isByHand = (wobble: readonly number[]): boolean =>
  wobble.some((offset) => offset !== wobble[0]);

/** Where the piece lies, for riders who don't see it. */
export function describe(left: number, hole: number): string {
  if (isPlaced(left, hole)) return '已对准，请稍候';
  const gap = Math.trunc(hole - left);
  return gap > 0 ? `还要向右${gap}` : `还要向左${-gap}`;
}
