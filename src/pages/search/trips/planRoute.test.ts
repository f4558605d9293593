/*
 * Checks how a plan's segments are joined into rides and walks, and how its rides are written for
 * the service. Paths run along one latitude, so each expected piece is just a stroke style
 * followed by longitudes.
 */
import type { TripSegment } from '@/api/tripRecords';

import { drawingOf, pointParam } from './planRoute';

/**
 * Text and numbers are mixed so that `'120.00'` and 120 have to count as the same place.
 */
const ends = { startLon: '120.0', startLat: '30', endLon: 120.5, endLat: 30 };

/** A ride along a street that runs east. */
const ride = (...longitudes: (number | string)[]): TripSegment => ({
  routeSegment: 'routesegment',
  routeLinePoints: longitudes.map((gCJ02Lng) => ({ gCJ02Lng, gCJ02Lat: '30.0' })),
});

const drawn = (...[plan, ...segments]: [object, ...TripSegment[]]) => {
  const command = drawingOf(plan, segments);
  // Narrows the command to the one that carries `data`.
  if (command.action !== 'set_polyLine') throw new Error(command.action);
  return command.data.polyLine.map(({ strokeStyle, path }) => [
    strokeStyle,
    ...path.map(([longitude]) => longitude),
  ]);
};

// Rides that meet keep the shared point twice, hence 120.24 in a row. The points 1 and 2 of the
// walk segment must not show up: the dashed piece comes from the gap between 120.2 and 120.3.
test.each<[string, unknown[][], ...Parameters<typeof drawn>]>([
  ['a ride from door to door', [['solid', 120, 120.5]], ends, ride('120.00', '120.500')],
  [
    'a walk on each side',
    [
      ['dashed', 120, 120.1],
      ['solid', 120.1, 120.2],
      ['dashed', 120.2, 120.5],
    ],
    ends,
    ride(120.1, 120.2),
  ],
  [
    'two rides from one stop',
    [['solid', 120, 120.24, 120.24, 120.5]],
    ends,
    ride(120, '120.240'),
    ride(120.24, 120.5),
  ],
  [
    'a walk between two stops',
    [
      ['solid', 120, 120.2],
      ['dashed', 120.2, 120.3],
      ['solid', 120.3, 120.5],
    ],
    ends,
    ride(120, 120.2),
    { routeSegment: 'walk', routeLinePoints: ride(1, 2).routeLinePoints },
    ride(120.3, 120.5),
  ],
  ['ends that nobody knows', [['solid', 120.1, 120.2]], {}, ride(120.1, 120.2)],
  ['no ride at all', [], ends],
])('%s', (_, expected, ...plan) => {
  expect(drawn(...plan)).toEqual(expected);
});

test('only rides are asked for', () => {
  const legs = [
    { lineId: '12', startPlaceSeq: 1, attainPlaceSeq: 4 },
    { startWalkNum: 80 },
    { lineId: 'm1', startPlaceSeq: 2, attainPlaceSeq: 6 },
  ];
  // The middle leg has no `lineId` and leaves no empty entry between the semicolons.
  expect(pointParam({ transferResult: legs })).toBe('12@1@4;m1@2@6');
  expect(pointParam({})).toBe('');
});
