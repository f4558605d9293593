/*
 * Drives a VehicleFollow against a simulated gateway and a map that merely records its commands.
 * Each test sets the answers, opens the follow and moves a fake clock, then looks at the commands
 * sent, the observed state, the requests made or the toasts shown. Times count from opening:
 * cycles start at 0, 20, 40 seconds and so on, and a drawing follows its answers by a pause of one
 * second, which is why the tests look two seconds after a cycle starts.
 */
import type { BusInfo, LineDetail, StationInfo } from '@/api/lineRecords';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../../gateway/createGateway';
import type { BusMapCommand } from '../../maps/BusMap';

import { VehicleFollow } from './VehicleFollow';

const KINDS = '/nextbus/nextbus/v2/getBusNoList';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoById';
const PATH = '/nextbus/nextbus/v2/getLinePointInfoByLineIdNew';
const DISTANCE = '/map/v3/distance';

const tell = jest.spyOn(toastUtil, 'message');
jest.spyOn(console, 'warn').mockImplementation();

/** On a line of four points running north, 0.01° apart. */
const bus = (busGps: string, at = 0) =>
  ({ busGps, gCJ02Lng: 120, gCJ02Lat: 30 + at / 100 }) as BusInfo;
/**
 * Coordinates are text here but numbers in the vehicles, and the points at odd places carry no
 * index: 0, none, 2, none.
 */
const linePoint = [0, 1, 2, 3].map((at) => ({
  gCJ02Lng: '120',
  gCJ02Lat: String(30 + at / 100),
  index: at % 2 ? undefined : at,
}));
const stations = [1, 2].map((statSeq) => ({
  statName: `${statSeq}号站`,
  statSeq,
  gCJ02Lng: 120,
  gCJ02Lat: 30,
}));
const opened = {
  lineDetail: { lineUuid: '12_0', s2eNum: '12', stName: '1号站', statList: stations } as LineDetail,
  stationInfo: stations[1] as StationInfo,
  busInfo: bus('A'),
};

let gateway: Gateway;
let follow: VehicleFollow;
let sent: BusMapCommand[] = [];

/**
 * The async form lets promises settle between timers, which a cycle of requests and pauses needs
 * to get on.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const answer = (busListBefore: BusInfo[], busListAfter: BusInfo[] = []) => ({
  data: { busListBefore, busListAfter, roads: [[{ seq: 1, distancePercent: 1, level: 3 }]] },
});
const state = () => follow.line.current();
const actions = () => sent.map(({ action }) => action);
/**
 * The cast hides that the result is undefined when no such command was sent.
 */
const sentLast = <Action extends BusMapCommand['action']>(action: Action) =>
  sent.findLast((command) => command.action === action) as Extract<
    BusMapCommand,
    { action: Action }
  >;
const count = (path: string) => gateway.requests.filter((request) => request.path === path).length;
/** How many of the path's points the vehicle has passed. */
const passed = () => sentLast('set_polyLine').data.polyLine[0]?.path.length;

beforeEach(() => {
  jest.useFakeTimers();
  gateway = connectGateway();
  gateway.always(PATH, { data: { linePoint } });
  gateway.always(VEHICLES, answer([bus('A', 1), bus('B')]));
  sent = [];
  tell.mockClear();
  const map = { current: { postMessage: (command: BusMapCommand) => void sent.push(command) } };
  follow = new VehicleFollow(opened, map);
});

// Leaves time for pauses and requests under way to run out; a timer still left then would mean
// that closing did not stop the polling.
afterEach(async () => {
  follow.close();
  await pass(60);
  expect(jest.getTimerCount()).toBe(0);
});

test('the line is drawn around the followed vehicle', async () => {
  gateway.always(KINDS, { data: { 2: { busNo: 'B,C' } } });
  follow.open();
  await pass(2);
  expect(actions()).toEqual([
    'center_current_position',
    'set_polyLine',
    'bus_maker',
    'set_stations',
    'set_crowding',
  ]);
  // A stands at point 1, hence 30 + 1/100; points 0 and 1 lie behind it, which makes two passed.
  expect(sentLast('center_current_position').data).toMatchObject({ lng: 120, lat: 30.01 });
  expect(passed()).toBe(2);
  expect(sentLast('bus_maker')).toMatchObject({
    data: [
      { busGps: 'A', isNowBus: true, isDoubleBus: false },
      { busGps: 'B', isNowBus: false, isDoubleBus: true },
    ],
    name: '1号站',
  });
  expect(sentLast('set_stations').data.map(({ isNowStation }) => isNowStation)).toEqual([
    false,
    true,
  ]);
  expect(sentLast('set_crowding').data.oneResult).toHaveLength(1);
  expect(state().isLoading).toBe(false);
});

test('every 20 seconds it has moved on, and at the end all of the line lies behind it', async () => {
  follow.open();
  await pass(2);
  gateway.always(VEHICLES, answer([bus('B')], [bus('A', 3)]));
  await pass(20);
  // A is now at point 3, so points 0 to 3 are passed. It moved to the other list but is still on
  // the line, so no toast is due.
  expect(passed()).toBe(4);
  expect(state().busInfo?.busGps).toBe('A');
  expect(tell).not.toHaveBeenCalled();
});

test('when it has left the line the nearest one is followed, and the rider hears of it once', async () => {
  follow.open();
  // Answers for 0, 20, 40 and 60 seconds. The first lacks A, so B is taken and the switch is told.
  // The second is empty and the end is told. The third finds no vehicle in the state and stays
  // silent, as does the fourth, which brings C.
  gateway.next(VEHICLES, answer([bus('B')]), answer([]), answer([]), answer([bus('C')]));
  await pass(2);
  expect(state().busInfo?.busGps).toBe('B');
  await pass(40);
  expect(state().busInfo).toBeUndefined();
  expect(actions().at(-1)).toBe('set_crowding');
  // With no vehicle to centre on, the map is fitted instead.
  expect(sentLast('set_FitView')).toBeDefined();
  await pass(20);
  expect(state().busInfo?.busGps).toBe('C');
  expect(tell.mock.calls).toEqual([
    ['车辆已到达终点站,已为您切换到最近车辆'],
    ['车辆已到达终点站'],
  ]);
});

test('an answer that misses every vehicle does not cost the rider theirs', async () => {
  gateway.next(VEHICLES, answer([bus('A')]), answer([]), answer([bus('B'), bus('A')]));
  follow.open();
  await pass(22);
  expect(state().busInfo).toBeUndefined();
  // B comes first in this answer, yet A is found again because it was remembered through the empty
  // one.
  await pass(20);
  expect(state().busInfo?.busGps).toBe('A');
});

test('no vehicle stays on the map where it was seen minutes ago', async () => {
  follow.open();
  await pass(2);
  gateway.always(VEHICLES, { dropped: true });
  await pass(100);
  expect(sentLast('bus_maker').data).toHaveLength(2);
  await pass(40);
  sent = [];
  // Shows that the stored drawing was emptied too, not only the map, so a reload cannot bring old
  // places back.
  follow.drawAgain();
  expect(sentLast('bus_maker').data).toEqual([]);
  expect(state()).toMatchObject({ busInfoList: [], failure: '网络开小差了，请稍后再试' });
  gateway.always(VEHICLES, answer([bus('A')]));
  await pass(22);
  expect(sentLast('bus_maker').data).toHaveLength(1);
  expect(state().failure).toBe('');

  // Whoever comes back to the app waits, and reads neither old places nor that there are none.
  jest.setSystemTime(Date.now() + 600_000);
  // The clock has jumped ten minutes without running any timer. Opening clears the old places at
  // once, before an answer is there.
  follow.open();
  expect(sentLast('bus_maker').data).toEqual([]);
  expect(state()).toMatchObject({ busInfoList: [], isLoading: true });
  await pass(2);
  expect(state()).toMatchObject({ busInfoList: [{ busGps: 'A' }], isLoading: false });
});

test('on a slow network the line is drawn all the same, if late', async () => {
  for (const path of [VEHICLES, PATH, DISTANCE]) {
    gateway.always(path, { ...(path === PATH && { data: { linePoint } }), delay: 8000 });
  }
  follow.open();
  // With 8 seconds each for vehicles, path and distance, a cycle can take about 25 seconds. The
  // tick at 20 must skip while it is busy, or it would end the cycle before it draws.
  await pass(30);
  expect(actions()).toContain('set_polyLine');
});

test('the path is asked for again until the map has been zoomed, and after a refresh', async () => {
  follow.open();
  await pass(22);
  expect(count(PATH)).toBe(2);
  sent = [];
  // A zoom redraws the stations alone and ends the repeated asking for the path; only a refresh
  // starts it again.
  follow.hear({ action: 'mapZoomend', data: 13 });
  expect(sent).toMatchObject([{ action: 'set_stations', mapZoom: 13 }]);
  await pass(20);
  expect(count(PATH)).toBe(2);
  follow.refresh();
  await pass(2);
  expect(count(PATH)).toBe(3);
});

test('a path that could not be had is asked for again, also after a zoom', async () => {
  gateway.next(PATH, { dropped: true });
  follow.open();
  await pass(2);
  expect(sent).toEqual([]);
  expect(state().isLoading).toBe(false);
  // The zoom would stop further requests for the path, but an empty path is asked for regardless.
  follow.hear({ action: 'mapZoomend', data: 14 });
  await pass(20);
  expect(actions()).toContain('set_polyLine');
});

test('of a missing network the rider hears once, until they ask again', async () => {
  const reason = jest.spyOn(toastUtil, 'reason');
  gateway.always(KINDS, { dropped: true });
  gateway.always(VEHICLES, { dropped: true });
  follow.open();
  await pass(2);
  const told = reason.mock.calls.length;
  expect(told).toBeGreaterThan(0);
  await pass(60);
  expect(reason).toHaveBeenCalledTimes(told);
  // A refresh forgets the earlier failure, so the next one is told again.
  follow.refresh();
  await pass(2);
  expect(reason.mock.calls.length).toBeGreaterThan(told);
});

test('a tapped vehicle is followed, a tapped station is not', async () => {
  follow.open();
  await pass(2);
  // A station has no busGps, and that is how the two kinds of marker are told apart.
  follow.hear({ action: 'clickMarker', data: { ...stations[0], lng: 120, lat: 30 } });
  expect(state().isLoading).toBe(false);
  follow.hear({ action: 'clickMarker', data: bus('B') });
  expect(state()).toMatchObject({ isLoading: true, busInfo: { busGps: 'B' } });
  await pass(2);
  expect(sentLast('bus_maker').data.find(({ isNowBus }) => isNowBus)?.busGps).toBe('B');
});

test('only the newest vehicle is drawn, however late the answers for the one before', async () => {
  gateway.next(DISTANCE, { delay: 3000 });
  follow.open();
  await pass(1);
  follow.follow(bus('B'));
  // Long enough for the delayed distance of the first cycle to arrive; that cycle is no longer
  // current and draws nothing.
  await pass(6);
  expect(actions().filter((action) => action === 'set_polyLine')).toHaveLength(1);
  expect(passed()).toBe(1);
});

test('a long line is drawn all the same when nobody measures it', async () => {
  const points = Array.from({ length: 250 }, () => linePoint[0]);
  gateway.always(PATH, { data: { linePoint: points } });
  gateway.always(DISTANCE, { delay: 15_000 });
  follow.open();
  // Ends before the distance arrives at 15 seconds, so the drawing cannot have waited for it.
  await pass(12);
  expect(passed()).toBe(1);
  expect(state().isLoading).toBe(false);
});

test('a map that loads late gets what was drawn before', async () => {
  follow.open();
  follow.drawAgain();
  expect(sent).toEqual([]);
  await pass(2);
  sent = [];
  follow.drawAgain();
  // The four stored commands and the centring, each of its own kind.
  expect(new Set(actions()).size).toBe(5);
});

test('after the screen has closed nothing is asked, drawn or told', async () => {
  follow.open();
  // Closes within the first cycle, before the centring pause of 900 ms can have ended.
  await pass(0.5);
  follow.close();
  const before = gateway.requests.length;
  await pass(60);
  expect(sent).toEqual([]);
  expect(gateway.requests).toHaveLength(before);
});
