export interface Point {
  x: number;
  y: number;
}

/** How a picture lies on its screen: moved from the middle, and this many times its size. */
export interface Placement extends Point {
  scale: number;
}

export const UNZOOMED: Placement = { x: 0, y: 0, scale: 1 };
const MAX_SCALE = 4;

const clamp = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

const centre = (fingers: Point[]): Point => ({
  x: fingers.reduce((sum, { x }) => sum + x, 0) / fingers.length,
  y: fingers.reduce((sum, { y }) => sum + y, 0) / fingers.length,
});

/** How far two fingers lie apart. One finger moves the picture only. */
const spread = ([one, other]: Point[]) =>
  one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 1;

/**
 * Where a picture that lay at `from` gets when as many fingers go from `start` to `now`. It never
 * leaves a screen of this size.
 */
export function follow(from: Placement, start: Point[], now: Point[], screen: Point): Placement {
  const grown = from.scale * (spread(now) / spread(start));
  const scale = Math.min(MAX_SCALE, Math.max(1, grown));
  const [first, last] = [centre(start), centre(now)];
  return {
    scale,
    x: clamp(from.x + last.x - first.x, (screen.x * (scale - 1)) / 2),
    y: clamp(from.y + last.y - first.y, (screen.y * (scale - 1)) / 2),
  };
}
