/*
 * Checks the long and short arrival texts against the same vehicles, then the choice between
 * waiting and late when no vehicle is coming. The clock is passed in, so the results don't hang on
 * the time of the run.
 */
import dayjs from 'dayjs';

import type { BusInfo } from '@/api/lineRecords';

import { shortArrival, stationArrival } from './arrivals';

const noon = dayjs('2025-01-01 12:00').valueOf();

/**
 * The station is stop 5. The second vehicle, at stop 4, must not show in any text, as the first of
 * the list alone counts.
 */
const line = (vehicle?: Partial<BusInfo>, hours: [string?, string?] = ['06:00', '22:30']) => ({
  lineUuid: '12_0',
  lineId: '12',
  lineNum: '12',
  statSequ: '5',
  lineStart: hours[0],
  lineEnd: hours[1],
  busListBefore: vehicle && [vehicle as BusInfo, { lineWstationN: 4 } as BusInfo],
});

const here = { lineWstationN: 5 };

// At stop 2 there are 5 - 2 = 3 stops to go, and 29 seconds round to 0 minutes. At stop 6 the
// difference is -1, so the vehicle has passed. A distance of 100 still counts as arrived, 101 does
// not, and 90 seconds round up to 2 minutes.
test.each([
  [{ ...here, busSemeter: '100', busTime: 90 }, '已到站', '即将到站'],
  [{ ...here, busSemeter: 101, busTime: 90 }, '2分钟·即将到站', '即将到站'],
  [{ ...here, busSemeter: 101, busTime: 30 }, '30秒·即将到站', '即将到站'],
  [here, '已到站', '即将到站'],
  [{ lineWstationN: '2', busTime: 29 }, '3站·0分钟', '3站'],
  [{ lineWstationN: 6, busTime: 60 }, '等候发车', '等候发车'],
  [undefined, '等候发车', '等候发车'],
])('%j reads %s, in short %s', (vehicle, text, short) => {
  expect(stationArrival(line(vehicle), noon).text).toBe(text);
  expect(shortArrival(line(vehicle), noon).text).toBe(short);
});

// The first minute of service is not tested, but the closing one is already late. An end of 00:30
// lies after midnight, so noon is still in service, and a line without a start counts as out of
// service.
test.each([
  ['05:59', '06:00', '22:30', 'late'],
  ['22:29', '06:00', '22:30', 'waiting'],
  ['22:30', '06:00', '22:30', 'late'],
  ['12:00', '06:00', '00:30', 'waiting'],
  ['12:00', undefined, '22:30', 'late'],
])('at %s a line from %s to %s is %s', (time, start, end, kind) => {
  const now = dayjs(`2025-01-01 ${time}`).valueOf();
  expect(stationArrival(line(undefined, [start, end]), now).kind).toBe(kind);
});
