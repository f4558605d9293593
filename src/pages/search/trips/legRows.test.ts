/*
 * Checks how the legs of a plan become rows of walks and rides, and when a ride names the stop
 * where it ends.
 */
import type { TransferLeg } from '@/api/tripRecords';

import { legRows } from './legRows';

/**
 * The sequence numbers mix text and number on purpose of the test: `'1'` to 4 must give 3 stops.
 */
const ride = (startPlace: string, attainPlace: string): TransferLeg => ({
  lineUuid: '12_0',
  lineName: '12路(A-D)',
  startPlace,
  attainPlace,
  startPlaceSeq: '1',
  attainPlaceSeq: 4,
  takeBusTime: 9,
});

/** What stands at the head and at the foot of each row. */
const places = (...legs: TransferLeg[]) =>
  legRows({ transferResult: legs }, '码头').map(({ title, foot }) => [title, foot]);

test('a walk, a ride and a walk', () => {
  const leg = { ...ride('A', 'D'), startWalkNum: 120, attainWalkNum: 1500, walkTime: '2分钟' };
  expect(legRows({ transferResult: [leg] }, '码头')).toEqual([
    {
      kind: 'walk',
      title: '当前位置',
      isStart: true,
      distance: '120米',
      walkTime: '2分钟',
    },
    {
      kind: 'ride',
      title: 'A',
      foot: 'D',
      lineUuid: '12_0',
      lineName: '12路(A-D)',
      isMetro: false,
      stops: '3站',
      time: '9分钟',
    },
    { kind: 'walk', isStart: false, distance: '1.50公里', walkTime: '2分钟', foot: '码头' },
  ]);
});

test('where to get off stands where the next row does not say it', () => {
  // The first ride drops B because the second starts there; the last one has no successor and
  // keeps C.
  expect(places(ride('A', 'B'), ride('B', 'C'))).toEqual([
    ['A', undefined],
    ['B', 'C'],
  ]);
  // The second leg starts at X, not B, so B must be named. Its walk and its ride both begin at X.
  expect(places(ride('A', 'B'), { ...ride('X', 'C'), startWalkNum: 80 })).toEqual([
    ['A', 'B'],
    ['X', undefined],
    ['X', 'C'],
  ]);
});

test('a plan without legs has no rows', () => {
  expect(legRows({})).toEqual([]);
});
