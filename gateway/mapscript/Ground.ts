/*
 * Draws the ground as one SVG sheet: coats of colour, each a single Outline, with the names on
 * top. All elements are made once, when a Ground is built. After that, draw moves them to the
 * given view, sets the stroke widths and hides whatever has not reached its zoom. The order of the
 * arrays is the order of painting, since later SVG elements cover earlier ones.
 */
import {
  avenueNames,
  avenues,
  builtUp,
  greens,
  lakes,
  river,
  sideStreets,
  type Named,
} from '../city/ground';
import { METRES_PER_DEGREE, type Place } from '../city/places';

import { Outline, writtenWidth } from './Outline';
import { spotOf } from './places';
import type { Spot } from './projection';
import type { View } from './StandInOverlay';
import { paint, sheet, svg } from './svg';

const colours = {
  builtUp: '#ecebe7',
  green: '#dfead6',
  water: '#cbdde8',
  lane: '#f9f9f8',
  street: '#ffffff',
  kerb: '#dddbd6',
  name: '#8a8a86',
  greenName: '#6f8f62',
  waterName: '#5f87a1',
};

/** One colour of the ground. */
interface Coat {
  shape: Outline;
  /** Width of its strokes in pixels. */
  width?: (zoom: number) => number;
  /** The zoom from which it shows. */
  from?: number;
}

type Look = ConstructorParameters<typeof Outline>[1];

/**
 * Doubles with each step of zoom between its limits: 2 pixels at zoom 13, 8 at zoom 15, and 16
 * from zoom 16 on. Below about 12.6 it stays at 1.5.
 */
const avenueWidth = (zoom: number) => Math.min(16, Math.max(1.5, 2 ** (zoom - 12)));

const shape = (lines: Place[][], look: Look) =>
  new Outline(
    lines.map((line) => line.map(spotOf)),
    look,
  );

/**
 * All areas go into one path, so a coat costs one element however many areas it has.
 */
const filled = (fill: string, areas: { outline: Place[] }[]): Coat => ({
  shape: shape(
    areas.map(({ outline }) => outline),
    { fill },
  ),
});

/**
 * The caller's look is spread last so that it can override these defaults.
 */
const stroked = (stroke: string, lines: Place[][], look: Look = {}): Outline =>
  shape(lines, {
    fill: 'none',
    stroke,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
    ...look,
  });

/** As wide as it is in the city, at any zoom. */
const riverLook: Look = {
  'vector-effect': 'none',
  'stroke-width': writtenWidth(river.width / (360 * METRES_PER_DEGREE.longitude)),
};

interface Name {
  element: SVGTextElement;
  spot: Spot;
  from: number;
}

const names = (all: (Named & { isUpright?: boolean })[], fill: string, from: number): Name[] =>
  all.flatMap(({ name, middle, isUpright }) => {
    // An empty array vanishes in flatMap, so a nameless area is painted but gets no label.
    if (!name) return [];
    const element = svg('text', {
      fill,
      'font-size': 10,
      'font-weight': 400,
      'text-anchor': 'middle',
      'dominant-baseline': 'central',
      'writing-mode': isUpright ? 'vertical-rl' : undefined,
    });
    element.textContent = name;
    return { element, spot: spotOf(middle), from };
  });

/** Streets, river and green of the city, in light colours beneath all else. */
export class Ground {
  /**
   * Avenues are painted twice. The kerb comes first and is 1.5 pixels wider, so 0.75 of it shows
   * on either side of the street: at zoom 14, 5.5 pixels beneath 4. Swapping the two would hide
   * the street.
   */
  private readonly coats: Coat[] = [
    filled(colours.builtUp, builtUp),
    {
      shape: stroked(colours.lane, sideStreets),
      width: (zoom) => avenueWidth(zoom) / 2,
      from: 12,
    },
    filled(colours.green, greens),
    filled(colours.water, lakes),
    { shape: stroked(colours.water, [river.course], riverLook) },
    { shape: stroked(colours.kerb, avenues), width: (zoom) => avenueWidth(zoom) + 1.5 },
    { shape: stroked(colours.street, avenues), width: avenueWidth },
  ];
  private readonly names = [
    ...names(avenueNames, colours.name, 15),
    ...names(builtUp, colours.name, 11),
    ...names(greens, colours.greenName, 13.5),
    ...names([river], colours.waterName, 13.5),
  ];
  /**
   * Has to stand below coats and names, because class fields are set in the order they are written
   * and this one reads both.
   */
  readonly element = sheet(
    0,
    ...this.coats.map(({ shape }) => shape.element),
    ...this.names.map(({ element }) => element),
  );

  draw(view: View): void {
    // A thing already shows at exactly its own zoom, and without a from it shows at any zoom above
    // 0.
    const display = (from: number) => (view.zoom < from ? 'none' : 'inline');
    for (const { shape, width, from = 0 } of this.coats) {
      shape.place(view);
      paint(shape.element, { 'stroke-width': width?.(view.zoom), display: display(from) });
    }
    // The x and y that toPixel returns are the very attributes that position an SVG text.
    for (const { element, spot, from } of this.names)
      paint(element, { ...view.toPixel(spot), display: display(from) });
  }
}
