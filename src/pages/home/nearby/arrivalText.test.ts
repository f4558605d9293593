/*
 * Checks the wording of the first and the second arrival, the answer for a line without vehicles,
 * and the wheelchair mark. The time is handed in for the first arrival, so the results do not hang
 * on when the tests run.
 */
import dayjs from 'dayjs';

import type { BusInfo } from '@/api/lineRecords';
import type { LiveLine } from '@/transit/live/mergeLive';

import { firstArrival, secondArrival } from './arrivalText';

/**
 * Noon lies within the hours of the sample line, 05:30 to 23:00, and `NIGHT` before them.
 */
const NOON = dayjs('2026-01-01T12:00:00').valueOf();
const NIGHT = dayjs('2026-01-01T04:00:00').valueOf();

/** The station is the fifth of the line. */
const line = (...vehicles: Partial<BusInfo>[]): LiveLine => ({
  lineUuid: '12_0',
  lineId: '12',
  lineNum: '12',
  statSequ: '5',
  lineStart: '05:30',
  lineEnd: '23:00',
  busListBefore: vehicles as BusInfo[],
});

type Case = [vehicle: Partial<BusInfo>, first: string, second: string | undefined];

/**
 * The pairs stand on both sides of a limit: 100 metres is at the station and 101 is not, 30
 * seconds stay seconds and 31 become a minute, 89 round to one minute and 90 to two. Stop 6 lies
 * past stop 5, and a missing stop gives NaN; neither counts as a vehicle to come.
 */
const cases: Case[] = [
  [{ lineWstationN: 5, busSemeter: 100, busTime: 50 }, '已到站', '已到站'],
  [{ lineWstationN: '5' }, '已到站', '已到站'],
  [{ lineWstationN: 5, busSemeter: 101, busTime: 30 }, '30秒·即将到站', '30秒 即将到站'],
  [{ lineWstationN: 5, busSemeter: '101', busTime: '31' }, '1分钟·即将到站', '1分钟 即将到站'],
  [{ lineWstationN: 5, busSemeter: 400, busTime: 89 }, '1分钟·即将到站', '1分钟 即将到站'],
  [{ lineWstationN: 5, busSemeter: 400, busTime: 90 }, '2分钟·即将到站', '2分钟 即将到站'],
  [{ lineWstationN: 4, busSemeter: 90, busTime: 20 }, '0分钟·1站', '下辆 0分钟 1站'],
  [{ lineWstationN: '1', busSemeter: 4000, busTime: '600' }, '10分钟·4站', '下辆 10分钟 4站'],
  [{ lineWstationN: 6, busSemeter: 90, busTime: 20 }, '等候发车', undefined],
  [{ busSemeter: 90, busTime: 20 }, '等候发车', undefined],
];

// The empty object fills the first place, so the same vehicle is read as the second.
it.each(cases)('%j reads %s, and as the second %s', (vehicle, first, second) => {
  expect(firstArrival(line(vehicle), NOON).text).toBe(first);
  expect(secondArrival(line({}, vehicle))?.text).toBe(second);
});

// An end at 00:30 falls after midnight, so noon still counts as in service.
it('tells whether a line without vehicles still runs', () => {
  expect(firstArrival(line(), NOON)).toEqual({ text: '等候发车' });
  expect(firstArrival(line(), NIGHT)).toEqual({ text: '已过末班时间' });
  expect(firstArrival({ ...line(), lineEnd: '00:30' }, NOON)).toEqual({ text: '等候发车' });
  expect(firstArrival({ ...line(), busListBefore: undefined }, NOON)).toEqual({
    text: '等候发车',
  });
});

// The text '0' is truthy in JavaScript, which is why it is tried beside the number.
it.each([
  [1, true],
  ['1', true],
  [0, false],
  ['0', false],
  ['', false],
])('marks vehicles on their way; wheelchair %j is %s', (wheelchair, isAccessible) => {
  const arrival = firstArrival(line({ lineWstationN: 3, wheelchair }), NOON);
  expect(arrival).toMatchObject({ isLive: true, isAccessible });
});
