import AsyncStorage from '@react-native-async-storage/async-storage';

import type { StationInfo } from '@/api/lineRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { currentLayers } from '@/components/overlay/layers';
import { toastUtil } from '@/components/overlay/toast';
import type { MapMessage } from '@/maps/MapMessage';
import type { Position } from '@/platform/position';
import { lineControls } from '@/transit/lineView/lineControls';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';
import type { ScriptedAnswer } from '../../../../gateway/Script';
import type { LineRef } from '../routes';

import { LineSession } from './LineSession';

const LINE = '/nextbus/nextbus/v2/getLineSiteInfoByLineId';
const NOTES = '/nextbus/nextbus/v2/getLineSiteNotes';
const PATH = '/nextbus/nextbus/v2/getLinePointInfoByLineIdNew';
const TRANSFERS = '/nextbus/nextbus/v2/getNearTransitionInfo';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoById';
const NEAR = '/nextbus/nextbus/v2/getNearLineByQuery';
const COLLECTION = '/universal/user/v2/getCollection';

jest.spyOn(console, 'warn').mockImplementation();
const tell = jest.spyOn(toastUtil, 'message');
const reason = jest.spyOn(toastUtil, 'reason');

let gateway: Gateway;
let session: LineSession;
/** What the maps were told, and where the strip went. */
const sent: string[] = [];

/**
 * Both maps and the strip write to the same list, so a test can check the order of messages across
 * them.
 */
const map = () => ({
  current: { postMessage: ({ action }: MapMessage) => void sent.push(action) },
});

function open(ref: Partial<LineRef>): LineSession {
  // A test may open several sessions; the earlier one has to stop its polls, or its requests and
  // timers would mix with those of the next.
  session?.close();
  const strip = { current: { showStation: (index: number) => void sent.push(`strip ${index}`) } };
  session = new LineSession(ref, { lineMap: map(), tripMap: map(), strip });
  return session;
}

/**
 * Both parts have a `failure`, and the one of the vehicles wins here. Tests about the failure of a
 * load read `session.line.current()` instead.
 */
const state = () => ({ ...session.line.current(), ...session.vehicles.state.current() });
const pass = (seconds = 1) => jest.advanceTimersByTimeAsync(seconds * 1000);
/** Starts something, and waits until it has settled. */
async function run(work: () => Promise<void>): Promise<void> {
  // Not awaited: the work contains pauses that end only when the fake clock moves, so waiting here
  // first would hang.
  void work();
  await pass();
}
async function opened(ref: Partial<LineRef>): Promise<LineSession> {
  await run(open(ref).init);
  return session;
}

/**
 * The bodies sent to one path, oldest first, so that a test can check both how often and with what
 * a service was asked.
 */
const asked = (path: string) =>
  gateway.requests.filter((request) => request.path === path).map(({ data }) => data);
const names = () => state().stationList.map(({ statName }) => statName);
const station = (name: string) => state().stationList.find(({ statName }) => statName === name)!;
/**
 * Sequences count from 1, so `lineWith('东站', '西站')` gives 东站 the `statSeq` 1 and 西站 the 2. The
 * stations carry no coordinates.
 */
const lineWith = (...stations: string[]): ScriptedAnswer => ({
  data: {
    lineUuid: '12_0',
    s2eNum: '12',
    statList: stations.map((statName, index) => ({ statName, statSeq: index + 1 })),
  },
});
/** One vehicle on its way, so many seconds off. */
const vehicleIn = (busTime: number) => ({
  data: { busListBefore: [{ busGps: '1', lineWstationN: 1, busTime }] },
});

beforeEach(async () => {
  jest.useFakeTimers();
  gateway = connectGateway();
  sent.length = 0;
  tell.mockClear();
  reason.mockClear();
  // Loading a line saves a copy of it in storage. A copy left by an earlier test would turn an
  // expected failure into a line that loads.
  await AsyncStorage.clear();
  await store.save('myCoords', { latitude: 30, longitude: 120 } as Position);
  await store.save('lineSingleDir', [{ lineName: '24' }]);
});

afterEach(async () => {
  session.close();
  await pass();
  // After closing, a second passes for work that was still pausing; a timer left then means that a
  // poll has outlived its session.
  expect(jest.getTimerCount()).toBe(0);
});

test('a line opens step by step, at the station nearest to the rider', async () => {
  await opened({ lineUuid: '12_1' });
  const steps = [LINE, NOTES, PATH, TRANSFERS, NEAR, VEHICLES];
  const order = gateway.requests.map(({ path }) => path).filter((path) => steps.includes(path));
  expect(order).toEqual(steps);
  // The station's sequence is 6, while the strip below is sent to 5, because it takes an index
  // into the list, which counts from 0.
  expect(asked(VEHICLES)).toEqual([{ lineUuid: '12_1', statSeq: 6 }]);
  expect(state()).toMatchObject({
    lineDirection: '1',
    stationInfo: { statName: '市民广场' },
    offStation: { statName: '市民广场' },
    isReady: true,
  });
  expect(station('市民广场').mtroeList).toHaveLength(2);
  // The first `bus_maker` comes from `show`: direction 1 differs from the one a new session starts
  // with, so the vehicles are forgotten and the empty set is drawn. After the focus pause come the
  // strip, the stations, the trip and the path; the last two messages follow the answer about the
  // vehicles.
  expect(sent).toEqual([
    'bus_maker',
    'strip 5',
    'set_stations',
    'segment_search',
    'center_current_position',
    'set_polyLine',
    'set_crowding',
    'bus_maker',
    'center_current_position',
  ]);
});

test.each<[string, Partial<LineRef>, string]>([
  ['by its name', { cur_station_name: '体育中心' }, '体育中心'],
  ['by its id', { cur_station_name: '旧名', cur_station_stationZhpid: 'Z4' }, '体育中心'],
])('the station that the line was opened with is found %s', async (_, ref, name) => {
  await opened({ lineUuid: '12_0', ...ref });
  expect(state().stationInfo?.statName).toBe(name);
  // The nearest station is looked up only when the wanted one isn't found, so no such request may
  // be made here.
  expect(asked(NEAR)).toEqual([]);
});

describe('a station that is not on this direction', () => {
  const ref = { lineUuid: '12_0', cur_station_name: '体育中心' };

  test('turns the line, once, and for good', async () => {
    const found = { lineDirection: '1', stationInfo: { statName: '体育中心' } };
    // Only the first answer is scripted. It lacks 体育中心, so the session asks for `12_1`, which gets
    // the gateway's usual answer and has the station.
    gateway.next(LINE, lineWith('东站', '西站'));
    await opened(ref);
    expect(asked(LINE)).toEqual([{ lineUuid: '12_0' }, { lineUuid: '12_1' }]);
    expect(state()).toMatchObject(found);
    await run(session.init);
    // The first two requests belong to the opening. Beginning again goes straight to `12_1`,
    // without another try at the direction that lacks the station.
    expect(asked(LINE).slice(2)).toEqual([{ lineUuid: '12_1' }]);
    expect(state()).toMatchObject(found);
  });

  test('is given up when the other direction lacks it too', async () => {
    gateway.always(LINE, lineWith('东站', '西站'));
    await opened(ref);
    // Exactly two requests: one for each direction, and no turning back and forth when neither has
    // the station.
    expect(asked(LINE)).toHaveLength(2);
    expect(state().stationInfo?.statName).toBe('东站');
    expect(tell.mock.calls).toEqual([['此方向不经过您所在站点～']]);
  });

  test('is given up where the line can’t turn, or its other direction can’t be had', async () => {
    // The first answer is for `12_0`, the dropped one for `12_1`. The line must then stay usable
    // in the direction it already has.
    gateway.next(LINE, lineWith('东站', '市民广场'), { dropped: true });
    await opened(ref);
    expect(state()).toMatchObject({
      lineDirection: '0',
      isReady: true,
      stationInfo: { statName: '市民广场' },
      lineMsg: expect.stringContaining('施工') as string,
    });

    await opened({ lineUuid: '24_0', cur_station_name: '体育中心' });
    expect(state()).toMatchObject({ canReverse: false, stationInfo: { statName: '市民广场' } });
    expect(asked(LINE)).not.toContainEqual({ lineUuid: '24_1' });
  });
});

test('without a network the line is as it was seen last, with its notes', async () => {
  const note = { statSeq: 2, stationName: '文化宫', title: '改道', showType: 1 };
  gateway.next(NOTES, { data: [note] });
  await opened({ lineUuid: '12_0' });
  const seen = names();

  gateway.always(LINE, { dropped: true });
  await opened({ lineUuid: '12_0' });
  expect(names()).toEqual(seen);
  // The scripted note was used up by the first opening, so it can only come from the saved copy,
  // into which `loadLine` has merged the notes.
  expect(station('文化宫').details).toEqual(note);
  expect(state()).toMatchObject({ isReady: true, lineDetail: { startName: '市民广场' } });

  await opened({ lineUuid: '8_0' });
  expect(state()).toMatchObject({ isReady: false, stationList: [] });
  gateway.always(LINE, {});
  session.refresh();
  await pass();
  expect(state()).toMatchObject({ isReady: true, lineDetail: { s2eNum: '8' } });
});

describe('turning the line', () => {
  beforeEach(() => opened({ lineUuid: '12_0', cur_station_name: '体育中心' }));

  test('takes the vehicles and the path of the old direction away', async () => {
    const before = state().linePoint;
    gateway.next(PATH, { delay: 5000 });
    sent.length = 0;
    void session.reverse();
    // Checked without letting time pass: the line must stop being ready at once, before any
    // answer.
    expect(state().isReady).toBe(false);
    await pass();
    // The line of the new direction has come but its path is held back for 5 s, so the only
    // message is the one that clears the old vehicles.
    expect(sent).toEqual(['bus_maker']);
    expect(state()).toMatchObject({
      lineDirection: '1',
      busPosition: [],
      linePoint: [],
      stationInfo: undefined,
    });
    await pass(5);
    // The station is found again by name: 体育中心 is number 4 in direction 0 and number 3 in
    // direction 1.
    expect(state().stationInfo).toMatchObject({ statName: '体育中心', statSeq: 3 });
    expect(state().linePoint[0]).not.toEqual(before[0]);
  });

  test('goes on when the rider asks for the vehicles meanwhile', async () => {
    gateway.next(PATH, { delay: 5000 });
    void session.reverse();
    await pass();
    // No station is chosen yet, so this loads direction 1 again. Its path request gets an
    // immediate answer, and the delayed one belongs to a load that no longer counts.
    session.refresh();
    await pass();
    expect(state()).toMatchObject({
      lineDirection: '1',
      stationInfo: { statName: '体育中心', statSeq: 3 },
    });
    await pass(5);
  });

  test('leaves nothing of the old direction on the maps when the new path fails', async () => {
    gateway.next(PATH, { dropped: true });
    sent.length = 0;
    await run(session.reverse);
    // An empty path and no roads are drawn before `clear_map`, since the turn has already taken
    // away what belonged to direction 0.
    expect(state()).toMatchObject({ linePoint: [], roadsArr: [], lineMsg: '' });
    expect(sent).toEqual([
      'bus_maker',
      'set_stations',
      'set_polyLine',
      'set_crowding',
      'clear_map',
    ]);
  });

  test('leaves everything as it is when it fails', async () => {
    const before = state();
    gateway.next(LINE, { code: '5000' });
    await run(session.reverse);
    expect(state()).toEqual(before);
    await pass(20);
    // The poll has to survive a failed turn: the next beat still asks for station 4 of `12_0`.
    expect(asked(VEHICLES).at(-1)).toEqual({ lineUuid: '12_0', statSeq: 4 });
  });

  test('ends with the next return to the app, which brings back the path too', async () => {
    const before = state();
    await run(session.reverse);
    session.maps.hear({ action: 'mapZoomend', data: 13 });
    session.tapStation(station('文化宫'));
    // Beginning again returns to the direction and station given at opening, over both the turn
    // and the tap on 文化宫.
    await run(session.init);
    expect(state()).toMatchObject({
      lineDirection: '0',
      linePoint: before.linePoint,
      stationInfo: { statName: '体育中心' },
    });
  });
});

describe('vehicles', () => {
  beforeEach(() => opened({ lineUuid: '12_0', cur_station_name: '体育中心' }));
  const busTime = () => state().busInfoList[0]?.busTime;

  test('come every 20 s, counted anew from each refresh', async () => {
    await pass(15);
    session.refresh();
    // Without a new count, the poll begun at the opening would beat about 4 s after the refresh,
    // and there would be three requests already.
    await pass(19);
    expect(asked(VEHICLES)).toHaveLength(2);
    await pass(1);
    expect(asked(VEHICLES)).toHaveLength(3);
  });

  test('are those of the station tapped last, whichever answer is late', async () => {
    // The answer for 文化宫 arrives after 3 s, when 会展中心 has long been answered with 120.
    // `VehicleWatch` drops it because the question it belongs to has been replaced.
    gateway.next(VEHICLES, { ...vehicleIn(60), delay: 3000 }, vehicleIn(120));
    sent.length = 0;
    session.tapStation(station('文化宫'));
    session.tapStation(station('会展中心'));
    await pass(5);
    expect(busTime()).toBe(120);
    expect(sent).not.toContain('segment_search');
  });

  test('stay after a failure, and go after an answer that tells of none', async () => {
    const gone = { busListAfter: null, roads: null };
    const answer = { data: { ...vehicleIn(60).data, ...gone } };
    // The three answers go to the refresh and the next two beats. Code 5000 counts as a failure
    // and keeps the 60 s; code 6006 counts as an answer and empties the arrivals, but leaves the
    // positions alone.
    gateway.next(VEHICLES, answer, { code: '5000' }, { code: '6006' });
    session.refresh();
    await pass();
    await pass(20);
    expect(busTime()).toBe(60);
    await pass(20);
    expect(state().busInfoList).toEqual([]);
    expect(state().busPosition).toHaveLength(1);
  });
});

describe('without a network', () => {
  const lost = '网络开小差了，请稍后再试';
  const toldOf = () =>
    reason.mock.calls.filter(([failure]) => (failure as Error).message === lost).length;

  test('the rider hears of it once, and again when they ask themselves', async () => {
    await opened({ lineUuid: '12_0' });
    gateway.always(VEHICLES, { dropped: true });
    gateway.always('/nextbus/nextbus/v2/getBusTypeByUuid', { dropped: true });
    // This covers six beats of the 20 s poll. The first sets `failure`, which keeps the later ones
    // quiet and holds back the 60 s poll for short turns; `refresh` clears it, so the rider is
    // told again.
    await pass(130);
    expect(toldOf()).toBe(1);
    session.refresh();
    await pass();
    expect(toldOf()).toBe(2);
    gateway.always(VEHICLES, vehicleIn(60));
    await pass(20);
    expect(state()).toMatchObject({ failure: '', busInfoList: [{ busTime: 60 }] });
  });

  test('no bus stands where it was seen minutes ago, nor after a longer absence', async () => {
    await opened({ lineUuid: '12_0' });
    gateway.next(VEHICLES, vehicleIn(60));
    session.refresh();
    await pass();
    gateway.always(VEHICLES, { dropped: true });
    // After about 100 s without an answer the vehicle still stands; within the next 40 s a failed
    // beat finds it too old, clears it and redraws once.
    await pass(100);
    expect(state().busInfoList).toHaveLength(1);
    sent.length = 0;
    await pass(40);
    expect(state()).toMatchObject({ busInfoList: [], busPosition: [], seenFrom: undefined });
    expect(sent).toEqual(['bus_maker']);

    gateway.always(VEHICLES, vehicleIn(60));
    await pass(20);
    expect(state().busInfoList).toHaveLength(1);
    // Moves the clock without running timers, as when the app has been away for ten minutes. The
    // state is checked before time passes, because `init` has to clear old vehicles before it
    // waits for anything.
    jest.setSystemTime(Date.now() + 600_000);
    void session.init();
    expect(state()).toMatchObject({ busInfoList: [], failure: '' });
    await pass();
    expect(state().busInfoList).toHaveLength(1);
  });

  test.each([
    [LINE, { dropped: true }, lost],
    [LINE, { code: '5001', message: '线路不存在' }, '线路不存在'],
    [LINE, { code: '5001' }, '加载失败'],
    [PATH, { dropped: true }, lost],
    [PATH, { text: '<html>' }, '加载失败'],
  ])('%s with %j leaves a line that a refresh brings on', async (path, answer, failure) => {
    gateway.next(path, answer);
    await opened({ lineUuid: '12_0' });
    expect(session.line.current()).toMatchObject({ failure });
    // After a failed line this begins anew, and after a failed path it loads the same direction
    // again, since the line detail is there but no station.
    session.refresh();
    await pass();
    expect(session.line.current()).toMatchObject({
      failure: '',
      stationInfo: { statName: '市民广场' },
    });
  });
});

test('a map that loads late is drawn again', async () => {
  await opened({ lineUuid: '12_0' });
  sent.length = 0;
  session.maps.drawAgain();
  session.maps.searchTrip();
  expect(sent).toEqual([
    'set_stations',
    'set_polyLine',
    'set_crowding',
    'bus_maker',
    'segment_search',
  ]);
});

test('a favourite is one in both directions, and asked for only with a login', async () => {
  await opened({ lineUuid: '12_1' });
  expect(asked(COLLECTION)).toEqual([]);

  await store.save('token', 't-1001-1');
  await opened({ lineUuid: '12_1' });
  // Opened in direction 1, yet found under the id of direction 0, which stands for the line in
  // both.
  expect(state().favourite).toMatchObject({ objId: '12_0' });
  gateway.next(COLLECTION, { code: '5000' });
  await run(session.init);
  expect(state().favourite).toBeDefined();
  // Nobody could tell: a tap on "收藏" must not add it a second time.
  gateway.next(COLLECTION, { dropped: true });
  await opened({ lineUuid: '12_1' });
  // Undefined means that nobody knows yet, while null, as at the end of this test, means known not
  // to be a favourite.
  expect(state().favourite).toBeUndefined();
  await run(session.toggleFavourite);
  expect(state().favourite).toMatchObject({ objId: '12_0' });
  expect(asked('/universal/user/v2/setCollection')).toEqual([]);

  // An answer from before the change could bring the favourite back.
  gateway.next('/universal/user/v1/delCollection', { delay: 3000 });
  const before = asked(COLLECTION).length;
  void session.toggleFavourite();
  await run(session.init);
  // While the removal is under way no question goes out; exactly one follows once it has ended.
  expect(asked(COLLECTION)).toHaveLength(before);
  await pass(5);
  expect(asked(COLLECTION)).toHaveLength(before + 1);
  expect(state().favourite).toBeNull();
});

test.each<[string, ScriptedAnswer[]]>([
  ['still under way', [{ delay: 7000 }]],
  ['asked again after a failure', [{ dropped: true }, { delay: 7000 }]],
])('a tap on "收藏" shows a progress box while its question is %s', async (_, answers) => {
  const boxes = () => currentLayers().map(({ label }) => label);
  await store.save('token', 't-1001-1');
  gateway.next(COLLECTION, ...answers);
  await opened({ lineUuid: '12_1' });
  expect(boxes()).toEqual([]);
  await run(session.toggleFavourite);
  expect(boxes()).toEqual(['请稍后']);
  // In the second case the question is asked again at the tap, about 1 s after the start, so its
  // answer comes at about 8 s; by now 9 s have passed.
  await pass(7);
  expect(boxes()).toEqual([]);
  // It was a favourite all along, and the rider wanted one.
  await pass(1);
  expect(state().favourite?.objId).toBe('12_0');
  await run(session.toggleFavourite);
  expect(boxes()).toEqual([]);
});

test('nothing goes on after the screen has closed', async () => {
  for (const slow of [LINE, PATH, VEHICLES]) {
    gateway.next(slow, { delay: 500 });
    void open({ lineUuid: '12_0' }).init();
    // At 0.3 s the slowed request is still out in each round, including the one for vehicles,
    // which starts only after the 0.1 s focus pause.
    await pass(0.3);
    session.close();
    const count = gateway.requests.length;
    const last = state();
    // Long enough for beats of both the 20 s and the 60 s poll, had either gone on.
    await pass(60);
    expect(gateway.requests).toHaveLength(count);
    expect(state()).toEqual(last);
  }
});

test('the stations of a line that has none are an empty list', async () => {
  gateway.always(LINE, { data: { lineUuid: '12_0', s2eNum: '12' } });
  await opened({ lineUuid: '12_0' });
  expect(state()).toMatchObject({ stationList: [] as StationInfo[], isReady: true });
  expect(asked(VEHICLES)).toEqual([]);
});

test('a line without an id or the names of its ends opens, and is asked for by number', async () => {
  const statList = [{ statName: '东站', statSeq: 1 }];
  gateway.always(LINE, { data: { s2eNum: '12', s2eName: null, statList } });
  await opened({ lineNum: '12', cur_station_name: '东站' });
  const there = { lineNum: '12', upDownType: '0', statSeq: 1 };
  expect(asked(VEHICLES)).toEqual([there]);

  // Its station has the same place in both directions, and only these tell them apart.
  gateway.next(VEHICLES, { ...vehicleIn(60), delay: 3000 }, vehicleIn(120));
  session.refresh();
  await run(session.reverse);
  // The opening, the refresh and the turn differ only in `upDownType`, so a late answer can't be
  // told apart by its station number.
  expect(asked(VEHICLES)).toEqual([there, there, { ...there, upDownType: '1' }]);
  await pass(5);
  expect(state().busInfoList).toMatchObject([{ busTime: 120 }]);

  const navigate = jest.spyOn(routerHelper, 'navigate').mockImplementation();
  await lineControls(session).onOpenInfo();
  // The answer had neither field; the number has to come from the opening and the direction from
  // the turn.
  const lineDetail = expect.objectContaining({ lineNum: '12', upDownType: '1' }) as object;
  expect(navigate).toHaveBeenCalledWith({ name: 'RouteInfoPage', params: { lineDetail } });
});
