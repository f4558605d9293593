/*
 * Checks the wording of a single card first, then which form the whole row takes. The row tests
 * start from one good state, with the line and station known and the times asked for that station,
 * and change only what the case is about. Times are fixed wherever the clock matters.
 */
import dayjs from 'dayjs';

import type { BusInfo, LineDetail, StationInfo } from '@/api/lineRecords';

import { noLine, noVehicles, type LineState, type VehicleState } from '../session/LineState';

import { arrivalCard } from './arrivalCard';
import { arrivalRow } from './arrivalRow';

const station = { statName: '体育中心', statSeq: '5' } as StationInfo;
/**
 * Metres and seconds may be numbers, strings or absent, and the cases below use all three.
 */
const bus = (lineWstationN: number, busSemeter?: number | string, busTime?: number | string) =>
  ({ busGps: '0812', lineWstationN, busSemeter, busTime }) as BusInfo;

// For '2340' and '420', three stops lie between 2 and 5, 2340 metres round to 2.3 kilometres, and
// 420 / 60 gives 7 minutes. 170 seconds round up to 3 minutes, while 20 are told as 30 seconds. A
// vehicle already past the station, at 6, must read 0 stops, never a negative count.
test.each([
  [bus(5, 80, 20), { text: '已到站' }],
  [bus(5), { text: '已到站' }],
  [bus(5, '100', 20), { text: '已到站' }],
  [bus(5, 400, 20), { text: '即将到站', detail: '30秒 / 400米' }],
  [bus(5, 400, 170), { text: '即将到站', detail: '3分钟 / 400米' }],
  [bus(2, '2340', '420'), { minutes: 7, text: '分钟', detail: '3站 / 2.3千米' }],
  [bus(4, 999, 20), { minutes: 0, text: '分钟', detail: '1站 / 999米' }],
  [bus(6, 80, 60), { minutes: 1, text: '分钟', detail: '0站 / 80米' }],
])('%j', (vehicle, card) => {
  expect(arrivalCard(vehicle, station)).toEqual(card);
});

describe('the row', () => {
  const line = { lineStart: '05:30', lineEnd: '23:00' } as LineDetail;
  const state: LineState = { ...noLine, lineDetail: line, stationInfo: station };
  // A number here against the station's '5' as text: the comparison must hold across both types.
  const vehicles: VehicleState = { ...noVehicles, seenFrom: 5 };
  const at = (time: string) => dayjs(`2026-01-01T${time}`).valueOf();
  const NOON = at('12:00:00');

  // Three vehicles go in and two cards must come out. The second has no metres, which reads as 0.
  test('shows the next two vehicles, and how full they are', () => {
    const crowding = { vehicleMap: new Map([['0812', 3 as const]]), overallLevel: null };
    const busInfoList = [bus(5), bus(4), bus(3)];
    expect(arrivalRow(state, { ...vehicles, busInfoList, crowding }, false, NOON)).toEqual({
      cards: [{ text: '已到站', level: 3 }, expect.objectContaining({ detail: '1站 / 0米' })],
    });
  });

  // Each change is spread into both states, so a `failure` reaches the line and the vehicles
  // alike. The test after these sets it on the line alone.
  test.each<[string, Partial<LineState & VehicleState>, boolean, object]>([
    ['the line does not run', { busInfoList: [bus(5)] }, true, { closed: '该线路暂时停运' }],
    [
      'the station is not served',
      { busInfoList: [bus(5)], stopStates: [{ siteName: '体育中心', state: '2' }] },
      false,
      { closed: '该站点暂不停靠，恢复时间未定' },
    ],
    [
      'another station is not served',
      { stopStates: [{ siteName: '体育馆', state: 2 }] },
      false,
      { wait: '等候发车' },
    ],
    ['the times are those of another station', { seenFrom: 4 }, false, { wait: '加载中...' }],
    ['there is no line yet', { lineDetail: undefined }, false, { wait: '加载中...' }],
    [
      'the times could not be had',
      { seenFrom: 4, failure: '线路不存在' },
      false,
      { wait: '线路不存在' },
    ],
    ['only the newest times are missing', { failure: '加载失败' }, false, { wait: '等候发车' }],
  ])('when %s', (_, change, isOutOfService, row) => {
    expect(
      arrivalRow({ ...state, ...change }, { ...vehicles, ...change }, isOutOfService, NOON),
    ).toEqual(row);
  });

  // No time is passed, because this answer is given before the clock is used.
  test('at a station tapped after a failed load waits for its times', () => {
    const row = arrivalRow({ ...state, failure: '加载失败' }, { ...vehicles, seenFrom: 4 }, false);
    expect(row).toEqual({ wait: '加载中...' });
  });

  // A last departure at 00:30 belongs to the night before: at 00:10 riders may still wait, at
  // 03:00 it is over. Without a last time the text stays empty.
  test.each([
    ['23:00', { '04:00:00': '等候发车', '23:00:00': '', '23:00:01': '已过末班时间' }],
    ['00:30', { '12:00:00': '等候发车', '00:10:00': '等候发车', '03:00:00': '已过末班时间' }],
    [undefined, { '12:00:00': '' }],
  ])('without a vehicle, when the last one leaves at %s', (lineEnd, expected) => {
    const lineDetail = { ...line, lineEnd } as LineDetail;
    // A row of another form yields false instead of a text, so it fails the comparison below.
    const found = Object.keys(expected).map((time) => {
      const row = arrivalRow({ ...state, lineDetail }, vehicles, false, at(time));
      return [time, 'wait' in row && row.wait];
    });
    expect(Object.fromEntries(found)).toEqual(expected);
  });
});
