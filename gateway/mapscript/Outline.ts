import { worldWidth, type Spot } from './projection';
import type { View } from './StandInOverlay';
import { lineThrough, paint, svg } from './svg';

/** Outlines are written once, as this zoom shows them; at any other they are scaled. */
const WRITTEN_AT = 16;

/** Pixels of the written outline. */
export const writtenWidth = (worldShare: number): number => worldShare * worldWidth(WRITTEN_AT);

/** A shape on the map. Its strokes keep their width at any zoom, unless they are told to scale. */
export class Outline {
  readonly element: SVGPathElement;
  private readonly origin: Spot;

  constructor(lines: Spot[][], look: Record<string, string | number | undefined>) {
    this.origin = lines[0]?.[0] ?? { x: 0, y: 0 };
    const written = ({ x, y }: Spot): Spot => ({
      x: writtenWidth(x - this.origin.x),
      y: writtenWidth(y - this.origin.y),
    });
    const d = lines.map((line) => lineThrough(line.map(written))).join('');
    this.element = svg('path', { 'vector-effect': 'non-scaling-stroke', ...look, d });
  }

  place({ zoom, toPixel }: View): void {
    const { x, y } = toPixel(this.origin);
    paint(this.element, { transform: `translate(${x} ${y}) scale(${2 ** (zoom - WRITTEN_AT)})` });
  }
}
