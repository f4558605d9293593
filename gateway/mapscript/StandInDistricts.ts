/*
 * Shows one computed four-sided area for each entry of options.adcode, all drawn by a single
 * Outline. Only the position in the list shapes an area; the code itself is not read. When the map
 * draws, place moves the shape and sets its opacity from the zoom.
 */
import type { AMapMap } from '../../src/maps/page/AMapApi';
import type { Place } from '../city/places';

import { Outline } from './Outline';
import { spotOf } from './places';
import type { Spot } from './projection';
import { StandInOverlay, type View } from './StandInOverlay';
import { paint, sheet } from './svg';

interface Options {
  adcode: string[];
  zooms: [number, number];
  styles: Record<string, unknown>;
}

const WIDTH = 9000;

/** Districts lie side by side from the west to the east. */
const outline = (index: number): Place[] => {
  // Index 0 reaches from -13500 to -4500 and index 1 from -4500 to 4500, so each area begins where
  // the last one ended.
  const [west, east] = [(index - 1.5) * WIDTH, (index - 0.5) * WIDTH];
  return [
    { x: west, y: -6000 },
    { x: east, y: -5200 + index * 700 },
    { x: east + 900, y: 6400 },
    { x: west + 900, y: 5600 + index * 500 },
    { x: west, y: -6000 },
  ];
};

/** Shows districts by their codes, at some zooms only. */
export class StandInDistricts extends StandInOverlay {
  readonly element: SVGSVGElement;
  /**
   * Stays empty, so setFitView takes no account of districts and does nothing when they are all it
   * is given.
   */
  readonly spots: Spot[] = [];
  private readonly shape: Outline;

  constructor(private readonly options: Options) {
    super(undefined);
    const { fill = 'none', 'county-stroke': stroke = 'none' } = options.styles;
    const outlines = options.adcode.map((_, index) => outline(index).map(spotOf));
    this.shape = new Outline(outlines, {
      fill: String(fill),
      stroke: String(stroke),
      'stroke-width': 2,
    });
    this.element = sheet(1, this.shape.element);
  }

  setMap = (map: AMapMap): void => map.add(this);

  protected place(view: View): void {
    const [least, most] = this.options.zooms;
    this.shape.place(view);
    // Both ends of the range count as visible.
    paint(this.element, { opacity: view.zoom >= least && view.zoom <= most ? 1 : 0 });
  }
}
