/*
 * Runs `findResults` against a gateway that records requests and lets a test queue answers per
 * path. The tests pin the order of the requests, what counts as a failed kind, how station lines
 * are joined to stations, and when asking stops. A path without a queued answer gets the gateway's
 * own data, such as the station Z1 for 市民.
 */
import type { StationLines } from '@/api/lineRecords';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { findResults } from './findResults';

const SEARCH = '/nextbus/nextbus/v2/searchLineAndStatInfo';
const STATION_LINES = '/nextbus/nextbus/v2/getNearTransitionInfo';
const PLACES = '/nextbus/nextbus/v2/getSearchRoad';

const everything = { kinds: ['1', '2', '3'], stationCount: 3 } as const;
const moreStations = { kinds: ['2'], stationCount: 30 } as const;

let gateway: Gateway;
// A new gateway for each test, so that `asked` starts from an empty list and no queued answer is
// left over.
beforeEach(() => {
  gateway = connectGateway();
});

const search = async (text: string) => (await findResults(text, everything, () => true)).results;
const asked = () => gateway.requests.map(({ path, data }) => [path, data]);

/** Answers a search for stations with so many of them. */
const stations = (count: number) => ({
  data: {
    lineStatInfo: Object.fromEntries(
      Array.from({ length: count }, (_, index) => [`站${index}`, `S${index}`]),
    ),
  },
});
const withLines = (id: string) => ({ stationId: id, lineList: [{ lineNum: '12' }] });

test('asks for lines, stations, their lines and places, one after the other', async () => {
  const results = await search('市民');
  expect(asked()).toEqual([
    [SEARCH, { name: '市民', type: 0 }],
    [SEARCH, { name: '市民', type: 1 }],
    [STATION_LINES, { chzhids: 'Z1' }],
    [PLACES, { name: '市民' }],
  ]);
  expect(results[0]).toMatchObject({ searchType: '2', name: '市民广场', statusId: 'Z1' });
  expect(results[1]).toEqual({ searchType: '3', searchVal: '市民', name: '市民广场南路' });
});

// Kinds 1 and 2 share one path, hence SEARCH twice. No station comes back for 12, so its lines are
// not asked for, and the place search ends before its request.
test('digits are no place', async () => {
  const results = await search('12');
  expect(asked().map(([path]) => path)).toEqual([SEARCH, SEARCH]);
  expect(results).toMatchObject([
    { lineUuid: '12_0', s2eNum: '12', startName: '市民广场', endName: '澈港东站' },
    { lineUuid: '12_1', s2eNum: '12', startName: '澈港东站', endName: '市民广场' },
  ]);
});

test('a kind that fails is told from one without results, and the others still come', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The first answer on this path goes to the lines, the second to the stations.
  gateway.next(SEARCH, { status: 500 }, stations(2));
  // Losing the lines of stations does not fail kind 2: `findStations` falls back to the plain
  // stations.
  gateway.next(STATION_LINES, { dropped: true });
  // An object has no `map`, so the place search throws, and kind 3 counts as failed.
  gateway.next(PLACES, { data: { names: '无' } });
  expect(await findResults('站', everything, () => true)).toEqual({
    results: [
      { searchType: '2', searchVal: '站', name: '站0', statusId: 'S0' },
      { searchType: '2', searchVal: '站', name: '站1', statusId: 'S1' },
    ],
    failed: ['1', '3'],
  });
  // The entry `b` is cut short, which fails kind 1 as a whole although `a` can be read.
  gateway.next(SEARCH, { data: { lineStatInfo: { a: '{"s2eName":"A-B"}', b: '{' } } });
  expect((await findResults('12', everything, () => true)).failed).toEqual(['1']);
  expect(await findResults('999', everything, () => true)).toEqual({ results: [], failed: [] });
});

// Of 45 stations the first 30 are asked about. If the first answer has lines, those 30 are the
// result, and two of them carry a list. If it has none, `withLines` gives undefined and all 45
// come back bare.
test.each<[string, (StationLines | object)[], number, number]>([
  ['the first has lines: 30 stations', [withLines('S0'), {}, withLines('S2')], 30, 2],
  ['the first has none: all stations, none with lines', [{}, withLines('S1')], 45, 0],
])('%s', async (_, retList, count, served) => {
  gateway.next(SEARCH, stations(45));
  gateway.next(STATION_LINES, { data: { retList } });
  const { results } = await findResults('站', moreStations, () => true);
  expect(results).toHaveLength(count);
  const lists = results.map((found) => found.searchType === '2' && found.lineList?.lineList);
  expect(lists.filter(Boolean)).toHaveLength(served);
});

test('once nobody waits, nothing more is asked for', async () => {
  let calls = 0;
  // The first two checks let the line and station searches through; the third stops the request
  // for station lines, and the fourth the places.
  await findResults('市民', everything, () => ++calls <= 2);
  expect(asked()).toHaveLength(2);
});
