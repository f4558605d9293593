/*
 * Checks the functions that turn a bus line's records into what is shown: directions, names of the
 * ends, notes and transfers on stations, looks of vehicles, stops away and path sections. The note
 * and transfer tests share one list of three stations, which neither changes.
 */
import type { BusInfo, LineDetail, LinePoint, StationInfo, StationNote } from '@/api/lineRecords';

import { directionOf, inDirection, lineIdOf, openingDirection, otherDirection } from './lineUuid';
import { stationSections } from './path';
import { withNotes, withTransfers } from './stations';
import { stopsAway, withLooks } from './vehicles';
import { withTerminals } from './withTerminals';

test('a line is reversed by its id and its direction', () => {
  const back = inDirection('12_1', otherDirection(directionOf('12_1')));
  expect([back, lineIdOf(back)]).toEqual(['12_0', '12']);
});

// The whole id is compared, so 147 keeps its direction although it ends in 47.
test.each([
  ['12_1', '1'],
  ['12', '0'],
  [undefined, '0'],
  ['47_1', '0'],
  ['48_1', '0'],
  ['147_1', '1'],
])('line %s opens in direction %s', (lineUuid, direction) =>
  expect(openingDirection(lineUuid)).toBe(direction),
);

// Only the first bracket of each kind is dropped, so （北） keeps its pair once （南） has lost one. A
// given stName is taken as it stands, brackets included.
test.each<[Partial<LineDetail>, string | undefined, string | undefined]>([
  [{ s2eName: '东站(南)-湖滨' }, '东站南', '湖滨'],
  [{ s2eName: '东站（南）-湖滨（北）' }, '东站南', '湖滨（北）'],
  [{ s2eName: '东站-湖滨', stName: '东站(南)', etName: '湖滨公园' }, '东站(南)', '湖滨公园'],
  [{}, '', ''],
])('the ends of %j are %s and %s', (line, startName, endName) =>
  expect(withTerminals(line as LineDetail)).toMatchObject({ startName, endName }),
);

const stations = ['市民广场', '文化宫', '体育中心'].map((statName, index) => ({
  statName,
  statSeq: index + 1,
  statZhpid: `Z${index + 1}`,
})) as StationInfo[];

test('a note stays with the station of its place and its name', () => {
  const note = (statSeq: number | string, stationName: string, title = '') =>
    ({ statSeq, stationName, title }) as StationNote;
  // Places count from 1. Place 2 is 文化宫, so the second note fits nowhere, and 0 and 4 lie outside
  // the list. Both notes for place 3 match, and the later one wins.
  const notes = [
    note(0, '市民广场'),
    note(2, '体育中心'),
    note('3', '体育中心', '旧'),
    note(3, '体育中心', '新'),
    note(4, '体育中心'),
  ];
  const titles = withNotes(stations, notes).map(({ details }) => details?.title);
  expect(titles).toEqual([undefined, undefined, '新']);
});

test('transfers go to their station, and leave what the answer does not speak of', () => {
  const before = stations.map((station) => ({ ...station, mtroeList: [{ lineNum: '地铁1号线' }] }));
  // An empty list is still an answer and is written; the absent mtroeList leaves the earlier one
  // in place.
  const after = withTransfers(before, [{ stationId: 'Z2', lineList: [] }]);
  expect(after[0]).toEqual(before[0]);
  expect(after[1]).toEqual({ ...before[1], lineList: [] });
});

test('a vehicle looks like the fleets that list its number', () => {
  const vehicles = ['0815', '815', '12'].map((busGps) => ({ busGps }) as BusInfo);
  // Numbers are compared as texts, so 815 is not 0815. A kind without busNo lists no vehicle.
  const looks = withLooks(vehicles, { 99: { busNo: '0815,12' }, 2: {} });
  expect(looks.map(({ isRazOdeBus }) => isRazOdeBus)).toEqual([true, false, true]);
  expect(looks.some(({ isDoubleBus }) => isDoubleBus)).toBe(false);
});

test('stops are counted by value, whether the server writes them as numbers or as texts', () =>
  expect(stopsAway({ statSeq: '10' }, { lineWstationN: 9 })).toBe(1));

test('a section runs from its station to the next, also from a station with index 0', () => {
  // The longitude holds each point's place, so the sections can be read back. Point 0 comes before
  // the first station and falls into no section.
  const points = [undefined, 0, undefined, 1, undefined, undefined].map((index, at) => ({
    gCJ02Lng: at,
    gCJ02Lat: 0,
    index,
  })) as LinePoint[];
  const places = stationSections(points).map((section) => section.map(({ gCJ02Lng }) => gCJ02Lng));
  expect(places).toEqual([
    [1, 2],
    [3, 4, 5],
  ]);
});
