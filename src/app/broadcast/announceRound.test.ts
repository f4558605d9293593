/*
 * Plays a rider's broadcast minute by minute through approachingBuses and announceRound, and
 * compares all that is said with a short script. The record of what was heard goes from each round
 * into the next, so a row tests the memory between rounds as well as the choice within one. The
 * last test takes approachingBuses alone, for its order of lines.
 */
import type { BusInfo } from '@/api/lineRecords';

import type { HeardBuses } from '../storeKeys';

import { announceRound } from './announceRound';
import { approachingBuses } from './approachingBuses';

const line = { lineUuid: '12_0', statSeq: 8, s2eNum: '12' };
/**
 * The position is counted back from the station at 8: two stops left gives 6, and -1 gives 9, a
 * bus that has passed.
 */
const bus = (busGps: string, stops: number, busSemeter: number) =>
  ({ busGps, lineWstationN: line.statSeq - stops, busSemeter: String(busSemeter) }) as BusInfo;

const sentences: Record<string, string> = {
  '12路公交车距市民广场还有2站': 'near',
  '12路即将到站，请准备上车': 'here',
};

/** A rider's broadcast: each round takes the buses on their way, and gives what is said of them. */
function broadcast(stationNumber: number) {
  const rider = { settings: { stationNumber, DIST: '300' }, stationName: '市民广场' };
  // Kept between the rounds of one rider; every call of `broadcast` starts with nothing heard.
  let heard: HeardBuses = {};
  return (minute: number, ...busListBefore: BusInfo[]) => {
    const lines = approachingBuses([line], [{ ...line, busListBefore }]);
    const round = announceRound(lines, rider, heard, minute * 60_000);
    heard = round.heard;
    return round.due.map(({ sentence }) => `${minute} ${sentences[sentence]}`);
  };
}

// A mark lasts less than five minutes unless a round renews it. In "begins anew at once", the bus
// is 9 and then 7 stops away after its arrival, so the mark stays at minute 3; at minute 9 it is 6
// minutes old and "near" is said again. In "waits at the station", each round renews the mark, so
// minute 12 is silent.
test.each([
  ['comes near, then arrives', 2, '0:2 1:2 2:1 3:0 4:0:9', '0 near, 3 here'],
  ['is not there yet at 300 m', 2, '1:0:300 3:0:299', '3 here'],
  ['is told of only where it arrives', -1, '0:2 1:1 2:-1 3:0', '3 here'],
  ['is missing from some answers', 2, '0:2 1:- 2:- 3:2 4:0 5:- 8:0', '0 near, 4 here'],
  ['waits at the station', 2, '0:0 4:0 8:0 12:0', '0 here'],
  ['seems to go back a stop', 2, '0:2 1:3 2:2 3:0 4:1 5:0', '0 near, 3 here'],
  ['comes round again', 2, '0:2 3:0 4:- 30:7 40:2 43:0', '0 near, 3 here, 40 near, 43 here'],
  ['begins anew at once', 2, '0:2 3:0 4:9 6:7 9:2 12:0', '0 near, 3 here, 9 near, 12 here'],
  ['comes after the clock was set back', 2, '60:0 0:0', '60 here, 0 here'],
])('a bus that %s', (_, stationNumber, trip, told) => {
  const play = broadcast(stationNumber);
  // Of each round: the minute, the stops that are left, "-" where the answer misses the bus, and metres.
  const said = trip.split(' ').flatMap((round) => {
    // Without metres a bus is 200 m away, within the rider's 300.
    const [minute, stops, metres = 200] = round.split(':');
    const buses = stops === '-' ? [] : [bus('0812', Number(stops), Number(metres))];
    return play(Number(minute), ...buses);
  });
  expect(said.join(', ')).toBe(told);
});

test('a bus that was overtaken for long is not told of again once it is the next', () => {
  const play = broadcast(2);
  const [slow, quick] = [bus('0812', 2, 900), bus('0813', 2, 800)];
  expect(play(0, slow)).toEqual(['0 near']);
  expect(play(3, quick, slow)).toEqual(['3 near']);
  // The round at minute 3 also renewed the mark of the slow bus, which was not the next one. Left
  // at minute 0, that mark would be 6 minutes old here, and "near" would be said twice.
  expect(play(6, slow)).toEqual([]);
});

test('a bus is told of though one that has passed is still listed before it', () => {
  const play = broadcast(2);
  expect(play(0, bus('0812', -1, 60), bus('0813', 0, 200))).toEqual(['0 here']);
});

test('the next bus of each line counts, the nearest first', () => {
  const lines = ['8_0', '12_0', '48_0', '9_0'].map((lineUuid) => ({ ...line, lineUuid }));
  const live = [
    { lineUuid: '12_0', busListBefore: [bus('1', 2, 1000), bus('2', 4, 2000)] },
    { lineUuid: '48_1', busListBefore: [bus('3', 1, 90)] },
    { lineUuid: '9_0', busListBefore: [] },
  ];
  const found = approachingBuses(lines, live);
  expect(found.map(({ line, buses }) => [line.lineUuid, buses[0].busSemeter])).toEqual([
    ['48_0', '90'],
    ['12_0', '1000'],
  ]);
});
