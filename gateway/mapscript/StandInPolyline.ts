/*
 * Draws a path as one or two strokes and, if asked, arrows along it. The path is projected once,
 * in the constructor. On each draw the strokes are merely moved and scaled, while the arrows are
 * worked out again in pixels, which keeps their size and spacing the same at every zoom.
 */
import type { PolylineOptions } from '../../src/maps/page/AMapApi';

import { arrowsAlong } from './arrows';
import { toLngLat } from './LngLat';
import { Outline } from './Outline';
import { project, type Spot } from './projection';
import { StandInOverlay, type View } from './StandInOverlay';
import { paint, sheet, svg } from './svg';

/** A line in its colours: the border below, then the line itself, then its arrows. */
export class StandInPolyline<Data> extends StandInOverlay<Data> {
  readonly element: SVGSVGElement;
  readonly spots: Spot[];
  private readonly strokes: Outline[];
  private readonly arrows?: SVGPathElement;

  constructor(options: PolylineOptions<Data>) {
    super(options.extData as Data);
    const { strokeColor, strokeWeight = 3, borderWeight = 1, outlineColor = '#fff' } = options;
    this.spots = options.path.map((place) => project(toLngLat(place)));
    const stroke = (colour: string, width: number) =>
      new Outline([this.spots], {
        fill: 'none',
        stroke: colour,
        'stroke-width': width,
        'stroke-linejoin': options.lineJoin,
        'stroke-linecap': options.lineCap,
        'stroke-opacity': options.strokeOpacity,
        'stroke-dasharray':
          options.strokeStyle === 'dashed' ? options.strokeDasharray?.join(' ') : undefined,
      });

    this.strokes = [stroke(strokeColor, strokeWeight)];
    // Put in front of the line so that it is painted beneath it. A line of 6 with a border of 1
    // gets a stroke of 8, which leaves one pixel on each side.
    if (options.isOutline)
      this.strokes.unshift(stroke(outlineColor, strokeWeight + 2 * borderWeight));
    // Has no shape until the first draw gives it one.
    if (options.showDir)
      this.arrows = svg('path', { fill: 'none', stroke: '#fff', 'stroke-width': 1.4 });
    this.element = sheet(
      options.zIndex ?? 10,
      ...this.strokes.map(({ element }) => element),
      ...(this.arrows ? [this.arrows] : []),
    );
  }

  protected place(view: View): void {
    for (const stroke of this.strokes) stroke.place(view);
    // Hands toPixel over as a bare function, so a view's toPixel must work without its this.
    if (this.arrows) paint(this.arrows, { d: arrowsAlong(this.spots.map(view.toPixel)) });
  }
}
