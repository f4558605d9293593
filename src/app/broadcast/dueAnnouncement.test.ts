/*
 * Checks which sentence, if any, is due for a single bus, given the stops that are left and the
 * level its rider has been told. Neither a store nor a clock takes part: the told level is handed
 * in by each row. A second test is about the order of several lines.
 */
import type { BusInfo } from '@/api/lineRecords';

import type { VoiceBroadcastSettings } from '../storeKeys';

import { approachingBuses } from './approachingBuses';
import { APPROACHING, ARRIVING, dueAnnouncement } from './dueAnnouncement';

const line = { lineUuid: '12_0', statSeq: 8, s2eNum: '12' };
const bus = (lineWstationN: number, busSemeter: string) =>
  ({ busGps: '0812', lineWstationN, busSemeter }) as BusInfo;

const approach = '12路公交车距市民广场还有2站';
const arrival = '12路即将到站，请准备上车';

// Each row gives the chosen stops, the bus, the level told and the sentence, where undefined
// stands for silence. With the station at 8, a bus at 7 has one stop left, which is neither 0 nor
// the chosen 2. "never told of" shows that an arrival needs no earlier announcement. In the last
// row 8 - 9 is -1, equal to the setting, and must still be silent.
it.each([
  ['at the chosen number of stops', 2, bus(6, '900'), 0, approach],
  ['there again', 2, bus(6, '880'), APPROACHING, undefined],
  ['between the two announcements', 2, bus(7, '500'), APPROACHING, undefined],
  ['at the station', 2, bus(8, '250'), APPROACHING, arrival],
  ['at the station, but not near yet', 2, bus(8, '300'), APPROACHING, undefined],
  ['at the station again', 2, bus(8, '20'), ARRIVING, undefined],
  ['never told of', 2, bus(8, '250'), 0, arrival],
  ['past the station, where only arrivals are wanted', -1, bus(9, '900'), 0, undefined],
])('a bus %s', (_, stationNumber, next, told, sentence) => {
  const settings = { stationNumber, DIST: '300' } as VoiceBroadcastSettings;
  const announcement = dueAnnouncement({ line, bus: next }, settings, '市民广场', told);
  expect(announcement?.sentence).toBe(sentence);
});

it('takes the next bus of each line, the nearest first', () => {
  const lines = ['8_0', '12_0', '48_0', '9_0'].map((lineUuid) => ({ ...line, lineUuid }));
  const live = [
    { lineUuid: '12_0', busListBefore: [bus(1, '1000'), bus(1, '2000')] },
    { lineUuid: '48_1', busListBefore: [bus(1, '90')] },
    { lineUuid: '9_0', busListBefore: [] },
  ];
  const found = approachingBuses(lines, live);
  expect(found.map(({ line, bus }) => [line.lineUuid, bus.busSemeter])).toEqual([
    ['48_0', '90'],
    ['12_0', '1000'],
  ]);
});
