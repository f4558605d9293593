/*
 * Runs `VoiceLineSession` against a scripted gateway and a fake clock, then checks the line's
 * state and the requests that went out. A test opens a line with `open`, moves time with `pass`,
 * and reads the outcome with `line` and `asked`. `gateway` and `session` are shared variables: the
 * gateway is new for each test, the session only where a test calls `open`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import type { StationInfo } from '@/api/lineRecords';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import type { Position } from '@/platform/position';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { stationRows } from './stationRows';
import { VoiceLineSession, type VoiceLineRef } from './VoiceLineSession';

const LINE = 'getLineSiteInfoByLineId';
const PATH = 'getLinePointInfoByLineId';
const VEHICLES = 'getLineInfoById';
const path = (name: string) => `/nextbus/nextbus/v2/${name}`;

jest.spyOn(console, 'warn').mockImplementation();
const toast = jest.spyOn(toastUtil, 'message');

let gateway: Gateway;
let session: VoiceLineSession;

/**
 * The async form also lets promises settle between timers, which a chain of requests needs to get
 * on.
 */
const pass = (seconds = 2) => jest.advanceTimersByTimeAsync(seconds * 1000);
const line = () => session.line.current();
/**
 * The bodies sent to one endpoint, in the order of sending, so a test can check number, order and
 * content at once.
 */
const asked = (name: string) =>
  gateway.requests.filter((request) => request.path === path(name)).map(({ data }) => data);

async function open(ref: VoiceLineRef): Promise<void> {
  session = new VoiceLineSession(ref);
  // Not awaited: an answer may hang on a timer that moves only with `pass`, as the delayed one in
  // the last test does.
  void session.init();
  await pass();
}

beforeEach(async () => {
  jest.useFakeTimers();
  gateway = connectGateway();
  toast.mockClear();
  await AsyncStorage.clear();
  await store.save('myCoords', { latitude: 30, longitude: 120 } as Position);
  await store.save('lineSingleDir', [{ lineName: 24 as never }]);
});

afterEach(async () => {
  // May meet a session that is already closed, by the last test or after a test that opened none,
  // so `close` has to bear a second call.
  session?.close();
  await pass(5);
  // A poll or delay that outlives its session fails the test here, whatever the test itself was
  // about.
  expect(jest.getTimerCount()).toBe(0);
});

test('stations, stop marks and transfers come also without the path', async () => {
  // Every request for the path is lost, yet the stations are complete, and the path is asked for
  // just once.
  gateway.always(path(PATH), { dropped: true });
  await open({ lineUuid: '8_0' });
  expect(stationRows(line()).map(({ spoken }) => spoken)).toEqual([
    '始，1 澈港西站',
    '2 湖滨公园',
    '3 上车站 市民广场',
    '4 图书馆',
    '5 科技园，暂不停靠',
    '终，6 澈港大学',
  ]);
  expect(line().stationInfo?.mtroeList).toHaveLength(2);
  expect(asked(PATH)).toEqual([{ lineUuid: '8_0', show: '0', compress: '0' }]);
  expect(asked('getNearTransitionInfo')).toEqual([{ chzhids: 'Z8,Z7,Z1,Z9,Z10,Z11' }]);
});

// The first and the third share a name, so marking by name would give two boarding stations.
test('of two stations of one name only the boarding station is marked', () => {
  const stationList = ['甲', '乙', '甲'].map(
    (statName, index) => ({ statName, statSeq: index + 1 }) as StationInfo,
  );
  const rows = stationRows({ stationList, stationInfo: stationList[2], stopStates: [] });
  expect(rows.map(({ text }) => text)).toEqual(['1 甲', '2 乙', '3 上车站 甲']);
});

test.each([
  [{ lineUuid: '47_1' }, { lineUuid: '47_0' }],
  [{ name: 'K1' }, { lineId: 'K1', upDownType: '0' }],
  [{}, { lineId: '1', upDownType: '0' }],
])('opened with %j it asks for %j', async (ref, body) => {
  await open(ref);
  expect(asked(LINE)).toEqual([body]);
});

test.each<[VoiceLineRef, string, string]>([
  [{ lineUuid: '12_0', latitude: 30, longitude: 120.0104 }, '0', '澈港医院'],
  [{ lineUuid: '12_1', latitude: 31, longitude: 121 }, '1', '澈港东站'],
  [{ lineUuid: '12_0', cur_station_name: '体育中心' }, '0', '体育中心'],
  [{ lineUuid: '12_0', cur_station_name: '别处' }, '1', '市民广场'],
  [{ lineUuid: '24_0', cur_station_name: '别处' }, '0', '市民广场'],
])('opened with %j it boards in direction %s at %s', async (ref, direction, station) => {
  await open(ref);
  expect([line().lineDirection, line().stationInfo?.statName]).toEqual([direction, station]);
});

test('a reversal that fails leaves direction, buttons and poll as they were', async () => {
  await open({ lineUuid: '12_0' });
  expect(line().lineMsg).toContain('文化路施工');
  // `next` spoils a single answer, so the second reversal below goes through; `always` holds for
  // the whole test.
  gateway.next(path(LINE), { code: '5000' });
  await session.reverse();
  await pass(20);
  expect(line()).toMatchObject({ lineDirection: '0', isReady: true, hasTurned: false });

  await session.reverse();
  await pass();
  const there = { lineUuid: '12_0', statSeq: 1 };
  // The first request belongs to the opening. The second shows that polling went on in the old
  // direction after the failed reversal, and the third that it follows the new one, with the
  // boarding station now number 6.
  expect(asked(VEHICLES)).toEqual([there, there, { lineUuid: '12_1', statSeq: 6 }]);
});

test('the refresh button loads a missing line; a poll without a network is told of once', async () => {
  const reason = jest.spyOn(toastUtil, 'reason');
  gateway.next(path(LINE), { code: '5000' });
  gateway.always(path(VEHICLES), { dropped: true });
  await open({ lineUuid: '12_0' });
  expect(line().isReady).toBe(false);
  session.refresh();
  await pass(45);
  // All three polls are lost, and still only one toast gives the reason.
  expect(asked(VEHICLES)).toHaveLength(3);
  expect(reason).toHaveBeenCalledTimes(1);
});

test('nothing follows an answer that comes after the screen has closed', async () => {
  // Three seconds outlast the two that `open` waits, so the session closes with this request still
  // under way. The thirty seconds after that would be enough for the answer and for polls, if any
  // were started.
  gateway.next(path('getNearLineByQuery'), { delay: 3000 });
  await open({ lineUuid: '12_0' });
  session.close();
  await pass(30);
  expect(asked(VEHICLES)).toEqual([]);
});
