/*
 * Checks which screen and params a picked station or place leads to.
 */
import type { SearchHistoryEntry } from '../records';

import { targetOf } from './targets';

const start = { lat: 30, lng: 120 };
const station = { searchType: '2', searchVal: '', name: '市民广场', statusId: 'Z1' } as const;
const ref = { stationZhpid: 'Z1', name: '市民广场' };

// Coordinates pass through in the form they arrive in, text '30.1' and number 120 alike; without a
// `lineList` both become empty texts.
test.each<[SearchHistoryEntry, string, object]>([
  [station, 'BusStopDetailPage', { ...ref, lat: '', lng: '' }],
  [
    { ...station, lineList: { stationId: 'Z1', latitudeGc: '30.1', longitudeGc: 120 } },
    'BusStopDetailPage',
    { ...ref, lat: '30.1', lng: 120 },
  ],
  [
    { searchType: '3', searchVal: '', name: '市民中心' },
    'GoBusStopListPage',
    { start, end: { name: '市民中心' } },
  ],
])('%j opens %s', (found, name, params) => {
  expect(targetOf(found, start)).toEqual({ name, params });
});
