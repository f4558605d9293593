/*
 * Feeds made-up roads and sections to buildRoadCrowdingOverlay and reduces each polyline to its
 * colour and two end points.
 */
import type { LinePoint, RoadSegment } from '@/api/lineRecords';

import { buildRoadCrowdingOverlay } from './roadCrowding';

/**
 * Each point's longitude is its index, so the expected numbers are places in the section.
 */
const points = (count: number) =>
  Array.from({ length: count }, (_, at) => ({ gCJ02Lng: String(at), gCJ02Lat: 0 }) as LinePoint);

const road = (seq: number | string, ...parts: [share: number | string, level: number | string][]) =>
  parts.map(([distancePercent, level]): RoadSegment => ({ seq, distancePercent, level }));

/** Colour, first and last point of each polyline. */
const drawn = (roads: RoadSegment[][] | Record<string, RoadSegment[]>, sections: LinePoint[][]) =>
  buildRoadCrowdingOverlay(roads, sections).map(({ strokeColor, path }) => [
    strokeColor,
    path[0]?.[0],
    path.at(-1)?.[0],
  ]);

// Of 10 points the free 0.3 uses 3; the next part starts at index 2 and ends at 7.
test('crowded parts are drawn in their colours, each from where the last one ended', () =>
  expect(drawn([road(1, ['0.3', '1'], [0.5, 3], [0.2, 2])], [points(10)])).toEqual([
    ['#e94b37', 2, 7],
    ['#ffa700', 7, 9],
  ]));

test('a road belongs to the section of its number, whatever its place in the answer', () => {
  const roads = { b: road('2', [1, 4]), a: road(1, [1, 2]), gone: road(3, [1, 4]), empty: [] };
  expect(drawn(roads, [points(5), points(3)])).toEqual([
    ['#a81212', 0, 2],
    ['#ffa700', 0, 4],
  ]);
});

// The undrawn halves still use up all 4 points, which leaves only the last one.
test('shares beyond the end stop at the end, and unknown levels are not drawn', () =>
  expect(drawn([road(1, [0.5, 7], [0.5, 0], [0.5, 2])], [points(4)])).toEqual([['#ffa700', 3, 3]]));
