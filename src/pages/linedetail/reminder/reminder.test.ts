/*
 * Checks how places on a line become roles, which of them may be chosen, and how two counts become
 * a reminder request. The cases share one line of five stations, numbered from 1.
 */
import type { StationInfo } from '@/api/lineRecords';

import { reminderRequest } from './reminderRequest';
import { canAlight, stationRoles } from './stationRoles';

const stations = ['东站', '南街', '西站', '北街', '码头'].map(
  (statName, index) => ({ statName, statSeq: index + 1 }) as StationInfo,
);
/**
 * An unknown name such as "别处" gives undefined, which stands for a rider who waits at none of the
 * stations.
 */
const named = (name?: string) => stations.find(({ statName }) => statName === name);
/**
 * These are "南街" and "北街", the second and fourth stations.
 */
const [, boarding, , alighting] = stations;

test.each([
  ['南街', '北街', ['first', 'boarding', 'ahead', 'alighting', 'last']],
  ['北街', '南街', ['first', 'alighting', 'behind', 'boarding', 'last']],
  ['东站', '码头', ['first', 'ahead', 'ahead', 'ahead', 'last']],
  ['码头', undefined, ['first', 'behind', 'behind', 'behind', 'last']],
  ['别处', undefined, ['first', 'ahead', 'ahead', 'ahead', 'last']],
])('waiting at %s and getting off at %s', (from, to, roles) => {
  expect(stationRoles(stations, named(from), named(to))).toEqual(roles);
});

test('of two stations of one name only the rider’s is theirs', () => {
  // With one name for all five, only statSeq can tell them apart.
  const loop = stations.map((station) => ({ ...station, statName: '东站' }));
  expect(stationRoles(loop, loop[2], loop[3])).toEqual([
    'first',
    'behind',
    'boarding',
    'alighting',
    'last',
  ]);
});

test('riders get off ahead of them, or at the end', () => {
  const roles = stationRoles(stations, named('西站'), named('北街'));
  // The alighting station already chosen can't be chosen again, so only the end is left here.
  expect(roles.map(canAlight)).toEqual([false, false, false, false, true]);
});

// With a count only for getting off, the alighting station takes the place of upStation and its
// count that of upIndex.
test.each([
  ['2', '1', { upStation: boarding, upIndex: '2', overStation: alighting, overIndex: '1' }],
  ['2', '', { upStation: boarding, upIndex: '2', overStation: alighting, overIndex: '' }],
  ['', '1', { upStation: alighting, upIndex: '1' }],
  ['', '', undefined],
])('%j stops before boarding and %j before getting off', (upIndex, overIndex, request) => {
  expect(
    reminderRequest({ lineUuid: '12_0' }, { boarding, alighting }, { upIndex, overIndex }),
  ).toEqual(request && { lineUuid: '12_0', ...request });
});
