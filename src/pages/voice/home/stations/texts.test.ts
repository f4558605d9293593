/*
 * Checks the wording and ordering behind the voice cards on hand-made records, without any
 * network. Times are passed in through `at`, so the results do not hang on the hour of the run.
 * The records are cast and hold just the fields that matter here.
 */
import dayjs from 'dayjs';

import type { BusInfo, NearbyStation } from '@/api/lineRecords';

import { arrivalText } from './arrivalText';
import { pairDirections } from './pairDirections';
import { rowSentence } from './spoken';
import { linesOf, withArrivals } from './VoiceLine';

const at = (time: string) => dayjs(`2025-03-04 ${time}`).valueOf();
const day = { statSequ: 5, lineStart: '06:00', lineEnd: '22:00' };
/**
 * Service runs past midnight: 12:00 lies within it, 03:00 after its end.
 */
const night = { ...day, lineEnd: '01:00' };
const bus = (lineWstationN: number, busSemeter?: number | string) =>
  ({ lineWstationN, busSemeter }) as BusInfo;

// The rider's station is number 5, so a bus at 3 is 2 stops away. At the station itself 299 m is
// arriving and 300 m no longer; 1000 m stays in metres and 1001 m turns into 1.1km. A bus at 6 has
// passed (5 − 6 = −1), so the service hours decide, and 22:00 sharp is already over. A bus that is
// there wins over the hours, as at 23:00.
test.each([
  ['即将到站', day, bus(5, '299'), '12:00'],
  ['即将到站', day, bus(5), '23:00'],
  ['0站 300m', day, bus(5, 300), '12:00'],
  ['1站 1000m', day, bus(4, 1000), '12:00'],
  ['2站 1.1km', day, bus(3, 1001), '12:00'],
  ['3站 2.0km', day, bus(2, 2000), '12:00'],
  ['等候发车', day, bus(6, 10), '12:00'],
  ['已过末班时间', day, undefined, '22:00'],
  ['等候发车', night, undefined, '12:00'],
  ['已过末班时间', night, undefined, '03:00'],
])('arrival text %s', (text, line, vehicle, time) => {
  expect(arrivalText(line, vehicle, at(time)).text).toBe(text);
});

// Expected cards read as shown id/other direction's id; b1 has no namesake and so nothing after
// the slash.
test.each([
  ['the first of a name, paired with the last', undefined, ['a1/a3', 'b1/']],
  ['the direction seen last', 'a3', ['a3/a1', 'b1/']],
  ['never the second of three', 'a2', ['a1/a3', 'b1/']],
])('pairing shows %s', (_, seen, expected) => {
  const answer = ['a1', 'b1', 'a2', 'a3'].map(
    (id) => ({ stationName: id[0], stationZhpid: id }) as NearbyStation,
  );
  const cards = pairDirections(answer, new Map(seen ? [['a', seen]] : []));
  expect(cards.map((card) => `${card.stationZhpid}/${card.brotherStaId ?? ''}`)).toEqual(expected);
});

test('rows: records go by number and vehicles by id; the nearest bus comes first', () => {
  const transitionLine = [
    ['1', '1'],
    ['2', '2'],
    ['901', 'K1'],
    ['3', '3'],
    ['4', '4'],
    ['2', '2'],
  ].map(([id, s2eNum]) => ({ lineUuid: `${id}_0`, s2eNum: s2eNum!, statSeq: 5 }));
  const records = ['K1', '3', '2', '1', '9'].map((number) => ({
    lineUuid: `${number}_0`,
    s2eName: '(东站-西站)',
    workTime: number === '3' ? '' : '06:00-22:00',
  }));
  const live = [
    { lineUuid: '901_0', busListBefore: [bus(3, 1250)] },
    { lineUuid: '2_0', busListBefore: null as never },
  ];
  const rows = withArrivals(
    linesOf({ transitionLine } as NearbyStation, records),
    live,
    at('12:00'),
  );
  expect(rows.map((row) => rowSentence({ ...row, arrival: row.arrival?.text }))).toEqual([
    'K1路，2站 1.3km，起点 东站，终点 西站',
    '1路，等候发车，起点 东站，终点 西站',
    '2路，等候发车，起点 东站，终点 西站',
  ]);
});
