/*
 * Computes the still shapes of the city map once, when the module loads: towns, parks, water,
 * streets and street names. Small helpers turn a few numbers into lists of places, and `area` adds
 * the point for the name by averaging the outline. The bus paths from `directions` come in as
 * avenues, so a changed stop or line redraws the streets too. `ring` serves both as a built-up
 * area and as an avenue, and `towns` places both the built-up patches and their side streets, so
 * an edit to either shows in two lists.
 */
import { directions } from './directions';
import type { Place } from './places';

/** What a map of the city shows beneath its lines. Lengths are metres from the city's centre. */

export interface Named {
  name?: string;
  /** Where the name stands. */
  middle: Place;
}

export interface Area extends Named {
  /**
   * Points in order around the shape. A `blob` repeats its first point at the end, while a `block`
   * stops at its fourth corner, so whoever draws an outline has to close it.
   */
  outline: Place[];
}

type Points = [x: number, y: number][];

const places = (points: Points): Place[] => points.map(([x, y]) => ({ x, y }));

/**
 * The fixed coordinate comes first, then the two ends: here y and a range of x, in `northwards` x
 * and a range of y.
 */
const eastwards = (y: number, from: number, to: number): Place[] =>
  places([
    [from, y],
    [to, y],
  ]);

const northwards = (x: number, from: number, to: number): Place[] =>
  places([
    [x, from],
    [x, to],
  ]);

/** A shape around a place, more or less round. */
const blob = (x: number, y: number, width: number, height: number, wave = 0.1): Place[] =>
  Array.from({ length: 49 }, (_, step) => {
    // Steps 0 to 48 run from 0 to a full turn, so the last point falls on the first. That is what
    // lets `ring` close when it is drawn as an avenue.
    const angle = (step / 24) * Math.PI;
    // Half the size, give or take half the wave: 0.45 to 0.55 for a wave of 0.1. The sine makes
    // three bulges, and adding x turns them, so that shapes at different places differ without any
    // randomness.
    const reach = 0.5 + (wave / 2) * Math.sin(3 * angle + x);
    return { x: x + width * reach * Math.cos(angle), y: y + height * reach * Math.sin(angle) };
  });

const block = (west: number, south: number, east: number, north: number): Place[] =>
  places([
    [west, south],
    [east, south],
    [east, north],
    [west, north],
  ]);

function area(outline: Place[], name?: string): Area {
  // The sum has no starting value, so an empty outline would throw. For the block from -1060 to
  // -420 the middle is x -740. A blob counts its repeated point twice, which moves its middle east
  // by about a hundredth of its width.
  const mean = (values: number[]) => values.reduce((sum, value) => sum + value) / values.length;
  const middle = { x: mean(outline.map(({ x }) => x)), y: mean(outline.map(({ y }) => y)) };
  return { name, outline, middle };
}

/** Towns around the city, each in the middle of its own streets. */
const towns: [name: string, x: number, y: number][] = [
  ['柳浦', -7200, 500],
  ['东陂', 8300, 500],
  ['北泽', 600, 7000],
  ['沙湾', 1500, -7600],
];

const ring = blob(800, -100, 7400, 6300, 0.06);

export const builtUp: Area[] = [
  area(ring),
  ...towns.map(([name, x, y]) => area(blob(x, y, 1900, 1500), name)),
];

export const greens: Area[] = [
  area(block(-1060, -600, -420, -30), '湖滨公园'),
  area(block(150, 30, 330, 190)),
  area(block(1380, -420, 1760, -30), '体育公园'),
  area(block(630, 1630, 1250, 2150), '澈港大学'),
  area(block(1930, 530, 2250, 820)),
  area(block(-2300, 700, -1500, 1300), '植物园'),
  area(blob(-4900, 3400, 3000, 2600), '云山'),
  area(blob(6500, 4100, 3400, 2200), '东岭'),
  area(blob(-5200, -5000, 4200, 2400), '松屏山'),
  area(blob(9800, -6400, 6000, 4200)),
  area(blob(-14_000, 9000, 11_000, 7000)),
  area(blob(16_000, 14_000, 13_000, 8000)),
];

/**
 * The reach is at most 0.55, so the lake stays within x -1004 to -476 and y -507 to -133, inside
 * the first park of `greens`. Enlarging it can push it over the park's edge.
 */
export const lakes: Area[] = [area(blob(-740, -320, 480, 340))];

/** It runs straight through the city and winds outside of it. */
export const river = {
  name: '澈江',
  middle: { x: -300, y: -1640 },
  /** Across. */
  width: 300,
  course: Array.from({ length: 321 }, (_, step): Place => {
    const x = (step - 160) * 250;
    // Zero from x -1300 to 2700, where the river must stay straight at y -1620, then growing by 1
    // for every 9000 metres further out.
    const outside = Math.max(0, Math.abs(x - 700) - 2000) / 9000;
    // Rises smoothly from 0 towards 1 without reaching it: at `outside` 1 it is 1 / 1.2, about
    // 0.83. The river therefore strays less than 3200 metres from its straight course.
    const bend = outside ** 2 / (outside ** 2 + 0.2);
    return { x, y: -1620 + bend * 3200 * Math.sin(x / 4200) };
  }),
};

/** Wherever a bus drives there is a street, and the great ones lead out of the city. */
export const avenues: Place[][] = [
  ...directions.map(({ path }) => path),
  ring,
  eastwards(0, -40_000, 40_000),
  eastwards(500, -9000, 9500),
  eastwards(1600, -2500, 4100),
  eastwards(-1300, -2700, 4300),
  northwards(120, -1300, 40_000),
  northwards(1000, -40_000, 3000),
  northwards(-1100, -2600, 2500),
  northwards(1900, -1300, 3000),
  northwards(2500, -2900, 2800),
];

/** Names along the avenues. Those of the avenues to the north are written downwards. */
export const avenueNames: { name: string; isUpright: boolean; middle: Place }[] = [
  ...[-2000, 740, 2200].map((x) => ({ name: '人民路', isUpright: false, middle: { x, y: 0 } })),
  ...[-600, 1450, 3100].map((x) => ({ name: '会展大道', isUpright: false, middle: { x, y: 500 } })),
  ...[-800, 1550].map((x) => ({ name: '学府路', isUpright: false, middle: { x, y: 1600 } })),
  ...[-1700, 700, 2200].map((x) => ({ name: '滨江路', isUpright: false, middle: { x, y: -1300 } })),
  ...[-900, 720, 2100].map((y) => ({ name: '中山路', isUpright: true, middle: { x: 120, y } })),
  ...[-700, 1200].map((y) => ({ name: '解放路', isUpright: true, middle: { x: 1000, y } })),
  ...[-600, 1100].map((y) => ({ name: '东港路', isUpright: true, middle: { x: 2500, y } })),
  ...[-800, 1100].map((y) => ({ name: '西门街', isUpright: true, middle: { x: -1100, y } })),
];

/** Fills a stretch with streets at uneven distances. */
const lanes = (from: number, to: number, gap: number): number[] =>
  Array.from(
    { length: Math.floor((to - from) / gap) },
    (_, index) => from + gap * (index + 0.5) + (((index * 37) % 11) - 5) * 9,
  );

/**
 * The positions from `lanes` are fixed by the index, so the map is the same after each start. The
 * first call gives -2200 + 115 - 45 = -2130, then -2200 + 345 - 9 = -1864: 266 metres apart
 * instead of 230. The remainders by 3 and 2 vary where the streets start and end, which keeps
 * their ends from forming one straight edge.
 */
export const sideStreets: Place[][] = [
  ...lanes(-2200, 3900, 230).map((x, index) =>
    northwards(x, index % 3 === 0 ? -1300 : 0, index % 2 === 0 ? 1600 : 2300),
  ),
  ...lanes(-1300, 2300, 210).map((y, index) =>
    eastwards(y, index % 3 === 0 ? -1100 : -2200, index % 2 === 0 ? 2500 : 3700),
  ),
  ...lanes(-1200, 2900, 310).map((x) => northwards(x, -2700, -1950)),
  ...lanes(-2700, -1950, 240).map((y) => eastwards(y, -1100, 2500)),
  ...towns.flatMap(([, x, y]) => [
    ...lanes(x - 700, x + 700, 260).map((street) => northwards(street, y - 480, y + 480)),
    ...lanes(y - 500, y + 500, 240).map((street) => eastwards(street, x - 650, x + 650)),
  ]),
];
