import type { Spot } from './projection';
import { lineThrough } from './svg';

const GAP = 60;
const SIZE = 2.2;

/** The two strokes of an arrow head. */
function head({ x, y }: Spot, angle: number): string {
  const [along, across] = [Math.cos(angle) * SIZE, Math.sin(angle) * SIZE];
  return lineThrough([
    { x: x - along - across, y: y - across + along },
    { x, y },
    { x: x - along + across, y: y - across - along },
  ]);
}

/** Arrow heads at even distances along a line that is given in pixels. */
export function arrowsAlong(points: Spot[]): string {
  const heads: string[] = [];
  let next = GAP / 2;
  points.slice(1).forEach((point, index) => {
    const from = points[index]!;
    const [dx, dy] = [point.x - from.x, point.y - from.y];
    const length = Math.hypot(dx, dy);
    for (; next < length; next += GAP) {
      const share = next / length;
      heads.push(head({ x: from.x + dx * share, y: from.y + dy * share }, Math.atan2(dy, dx)));
    }
    next -= length;
  });
  return heads.join('');
}
