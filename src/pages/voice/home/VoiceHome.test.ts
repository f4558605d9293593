/*
 * Drives a VoiceHome against a test gateway, a mocked position and fake timers, and checks what it
 * says, shows, asks for and starts. Three eventBus listeners play the announcer and keep
 * `announced` and `hasNotice`. A test usually calls open(), changes the position or the next
 * answers, and lets time go by with pass(). afterEach closes the home and checks that nothing goes
 * on, so every test has to leave `home` set.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { broadcastSound } from '@/app/broadcast/broadcastSound';
import { defaultVoiceBroadcast } from '@/app/broadcast/initVoiceBroadcastSettings';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { BaiduTts } from '@/platform/BaiduTts';
import { findPosition } from '@/transit/position/findPosition';
import { pause } from '@/utils/pause';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { VoiceHome } from './VoiceHome';

// Jest hoists these calls above the imports, so VoiceHome already receives the mocks. Speech is
// recorded for spoken(), while sound and vibration do nothing.
jest.mock('@/platform/BaiduTts', () => ({ BaiduTts: { speak: jest.fn(), stopspeak: jest.fn() } }));
jest.mock('@/platform/sound', () => ({ playSound: async () => {} }));
jest.mock('@/platform/vibration', () => ({ vibration: { start() {}, cancel() {} } }));
// Mocked without a factory, it has no position to give until standAt or loseFix sets one.
jest.mock('@/transit/position/findPosition');

const STATIONS = '/nextbus/nextbus/v2/getNearLineByQueryNew';
const LINES = '/nextbus/nextbus/v2/getLineInfoByUuid';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';
const FAVOURITES = '/universal/user/v2/getCollection';
const ALL_AT_SQUARE = '已为市民广场开启全部线路播报';
const FAVOURITES_AT_SQUARE = '已为市民广场开启收藏线路播报';
const OFFLINE = '网络开小差了，请稍后再试';

jest.spyOn(console, 'warn').mockImplementation();
const toast = jest.spyOn(toastUtil, 'message');
// Sends the message of a failure on to the spy above, so that toasts() lists failures and plain
// messages in one sequence.
jest
  .spyOn(toastUtil, 'reason')
  .mockImplementation((failure) => void toastUtil.message((failure as Error).message));
const navigate = jest.spyOn(routerHelper, 'navigate').mockImplementation();

let gateway: Gateway;
let home: VoiceHome;
/** What the announcer would announce now, by what it finds in the store as it is started. */
let announced: string | undefined;
/**
 * Kept apart from `announced`, as a resting broadcast announces nothing and still holds its
 * notice.
 */
let hasNotice = false;

eventBus.addListener('closeOldVoiceBroadcas', () => (announced = undefined));
eventBus.addListener('unWarning', () => (hasNotice = false));
// The event brings no data: station and lines come from the store, so VoiceHome has to save them
// before it emits. The result is the name, a space and the line ids joined by commas.
eventBus.addListener('openVoiceBroadcast', () => {
  hasNotice = true;
  void Promise.all([store.get('voiceBroadcastSta'), store.get('voiceBroadcastLineList')]).then(
    ([station, lines]) =>
      (announced = `${station?.stationName} ${lines?.map((line) => line.lineUuid).join()}`),
  );
});

/**
 * The async variant lets promises settle between timers, so that a request, its answer and the
 * timer set after it can all fall within one call.
 */
const pass = (seconds = 1) => jest.advanceTimersByTimeAsync(seconds * 1000);
const spoken = () => jest.mocked(BaiduTts.speak).mock.calls.map(([text]) => text);
const toasts = () => toast.mock.calls.flat();
const asked = (path: string) => gateway.requests.filter((request) => request.path === path);
const state = () => home.stations.state.current();
const card = (name: string) => state().nearbyStationList.find((one) => one.stationName === name)!;
/**
 * The lines of the open card; empty where no card is open or its lines are not there.
 */
const rows = () => state().lines[state().openId ?? ''] ?? [];
const prompt = () => home.prompts.state.current().prompt?.text;
const favourites = (...ids: string[]) => ({ data: ids.map((lineUuid) => ({ lineUuid })) });

/**
 * The latitude stays at 30 and the longitude picks the place: at 120 the nearest station is 市民广场,
 * at 120.0104 it is 澈港医院, and at 121 there is none.
 */
const standAt = (lng: number) =>
  jest.mocked(findPosition).mockResolvedValue({ isPermitted: true, position: { lat: 30, lng } });
const loseFix = () =>
  jest.mocked(findPosition).mockResolvedValue({ isPermitted: true, failure: '定位失败' });

/**
 * start() is not awaited: under fake timers nothing would move it on. pass() gives it one second
 * instead.
 */
async function open(): Promise<void> {
  home = new VoiceHome();
  void home.start();
  await pass();
}

/**
 * The intersection with keyof VoiceHome makes a renamed method fail to compile here.
 */
async function tap(
  action: keyof VoiceHome & ('toggle' | 'unfold' | 'switchBroadcast' | 'reverse'),
  name: string,
) {
  void home[action](card(name));
  await pass();
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps the implementations, so the spies above go on working.
  jest.clearAllMocks();
  gateway = connectGateway();
  standAt(120);
  // The storage is emptied before the defaults are saved; the other way round they would be lost.
  await AsyncStorage.clear();
  await store.save('voiceBroadcast', defaultVoiceBroadcast);
});

afterEach(async () => {
  home.close();
  // Twenty seconds are two cycles: a cycle that outlived close() would show up in the checks
  // below.
  await pass(20);
  expect([announced, hasNotice]).toEqual([undefined, false]);
  expect(jest.getTimerCount()).toBe(0);
  expect(gateway.faults).toEqual([]);
});

describe('the broadcast', () => {
  test('starts once at the nearest station, and reloads leave it alone', async () => {
    // A record from before the start has to be gone after it, whereas the one saved further down
    // has to outlast the reloads.
    await store.save('broadcastRecord', { old: { level: 2, at: 0 } });
    await open();
    expect(state().nearbyStationList.map((one) => one.stationName)).toEqual([
      '市民广场',
      '湖滨公园',
      '图书馆',
      '文化宫',
    ]);
    // The last line is asked for as K1_0, while the announcement and the vehicle request name it
    // 901_0.
    expect(announced).toBe('市民广场 12_0,8_0,24_0,901_0');
    expect(asked(LINES)[0]?.data).toEqual({ lineUuids: '12_0,8_0,24_0,K1_0' });
    expect(asked(VEHICLES)[0]?.data).toEqual({ lineStatIds: '12_0,1;8_0,3;24_0,3;901_0,2' });
    expect(await store.get('broadcastRecord')).toBeNull();

    await store.save('broadcastRecord', { told: { level: 2, at: 0 } });
    await pass(30);
    // One request at the start and one at each of 10, 20 and 30 s make four, with a single spoken
    // text.
    expect(asked(STATIONS)).toHaveLength(4);
    expect(spoken()).toEqual([ALL_AT_SQUARE]);
    expect(await store.get('broadcastRecord')).toEqual({ told: { level: 2, at: 0 } });
    // Neither favourites nor a visit without a login.
    expect(new Set(gateway.requests.map(({ path }) => path))).toEqual(
      new Set([STATIONS, LINES, VEHICLES]),
    );
  });

  test('needs neither line records nor vehicles', async () => {
    gateway.always(LINES, { dropped: true });
    await open();
    await tap('switchBroadcast', '文化宫');
    expect([announced, prompt()]).toEqual(['文化宫 12_0,24_0,103_0', undefined]);
    expect(state().lacksLines).toBe(true);
  });

  test('moves with all lines, keeps the other settings, and flips on its own card', async () => {
    // Type 2 stands for the favourite lines, yet the first tap at another station starts all
    // lines. The second tap on the same card flips to the favourites, and neither tap writes the
    // type back to the settings.
    const settings = { ...defaultVoiceBroadcast, broadcastType: 2, voiceNum: 1, speakspeed: '15' };
    await store.save('voiceBroadcast', settings);
    await open();
    await tap('switchBroadcast', '图书馆');
    expect(BaiduTts.speak).toHaveBeenLastCalledWith('已为图书馆开启全部线路播报', {
      speakspeed: '15',
    });
    expect(home.stations.isOpen(card('图书馆'))).toBe(true);
    await tap('switchBroadcast', '图书馆');
    expect(spoken().slice(-2)).toEqual(['已为图书馆开启收藏线路播报', '本站没有收藏线路']);
    expect(await store.get('voiceBroadcast')).toEqual(settings);
  });

  test('rests where no station is near, and starts at the next; a failed load leaves it running', async () => {
    await open();
    gateway.next(STATIONS, { dropped: true });
    await pass(10);
    expect([state().load, state().nearbyStationList.length, hasNotice]).toEqual([
      'failed',
      4,
      true,
    ]);
    expect(announced).toMatch(/^市民广场/);

    standAt(121);
    await pass(10);
    // In the background it could not start again without its notice.
    expect([announced, hasNotice]).toEqual([undefined, true]);

    standAt(120.0104);
    await pass(10);
    // Neither the failed load nor the rest is spoken: two starts, two texts.
    expect(spoken()).toEqual([ALL_AT_SQUARE, '已为澈港医院开启全部线路播报']);
  });

  test('does not move back to a chosen station that returns, until it is restarted', async () => {
    await open();
    await tap('switchBroadcast', '湖滨公园');
    standAt(120.003);
    await pass(10);
    standAt(120);
    await pass(10);
    expect(announced).toMatch(/^市民广场/);
    // The choice was kept all along, and the restart goes back to it. The next refresh comes a
    // second later and is turned down.
    home.refresh();
    await pass();
    expect(announced).toMatch(/^湖滨公园/);
    home.refresh();
    expect(prompt()).toBe('操作频繁');
  });

  test('a refresh ends what is being said, and every bus is told anew', async () => {
    // No bus may be due to be announced beside it.
    gateway.always(VEHICLES, { data: {} });
    await open();
    await store.save('broadcastRecord', { bus: { level: 2, at: 0 } });
    broadcastSound.announce({ level: 2, sentence: '12路即将到站' }, defaultVoiceBroadcast);
    // Calls up to here are forgotten, so the one counted below belongs to the refresh.
    jest.mocked(BaiduTts.stopspeak).mockClear();
    home.refresh();
    await pass();
    expect(spoken().slice(-2)).toEqual(['12路即将到站', ALL_AT_SQUARE]);
    expect(BaiduTts.stopspeak).toHaveBeenCalledTimes(1);
    expect(await store.get('broadcastRecord')).toBeNull();
  });

  test.each([0.1, 0.5])(
    'never starts after the rider has left, %s s into the first step',
    async (seconds) => {
      // The first answer takes 1 s, so the rider leaves while it is still awaited. The 30 s
      // afterwards give a late start the time to show itself.
      gateway.next(STATIONS, { delay: 1000 });
      await store.save('voiceBroadcastStation', { stationName: '文化宫' } as never);
      home = new VoiceHome();
      void home.start();
      await pass(seconds);
      home.leaveVoiceMode();
      await pass(30);
      expect(spoken()).toEqual([]);
      expect(await store.get('voiceBroadcastStation')).toBeNull();
    },
  );

  test('starts also where each fix takes longer than the cycle', async () => {
    jest.mocked(findPosition).mockImplementation(async () => {
      // A fix takes 11 s and a cycle 10 s. If each cycle discarded the one before it, none would
      // ever finish; here 12 s in all are enough for the first start.
      await pause(11_000);
      return { isPermitted: true, position: { lat: 30, lng: 120 } };
    });
    await open();
    await pass(11);
    expect(spoken()).toEqual([ALL_AT_SQUARE]);
  });
});

describe('directions', () => {
  const REVERSED = '市民广场 12_1,8_1,901_1';

  test('a reversed broadcast outlasts a failed load, a restart and a new tab', async () => {
    await open();
    await tap('reverse', '市民广场');
    expect(announced).toBe(REVERSED);
    expect(home.reversal.current().etName).toBe(rows()[0]?.etName);

    // A failure that is answered with a code, unlike a dropped request.
    gateway.next(STATIONS, { code: '5000' });
    await pass(20);
    home.refresh();
    await pass();
    expect([announced, card('市民广场').stationZhpid]).toEqual([REVERSED, 'Z1_1']);

    // open() makes a new VoiceHome, so the direction has to survive outside the old object.
    home.close();
    await open();
    expect([announced, card('市民广场').stationZhpid]).toEqual([REVERSED, 'Z1_1']);
  });

  test('the old direction is silent at once, also where the load fails', async () => {
    await open();
    gateway.next(STATIONS, { dropped: true });
    await tap('reverse', '市民广场');
    // The reversal ends the old broadcast without waiting for a successful load. The new direction
    // starts with the next cycle, ten seconds later.
    expect([announced, prompt()]).toEqual([undefined, undefined]);
    await pass(10);
    expect(announced).toBe(REVERSED);
  });

  test('without a fix the reversal still starts', async () => {
    await open();
    loseFix();
    await tap('reverse', '市民广场');
    expect([announced, prompt()]).toEqual([REVERSED, undefined]);
  });

  test('the broadcast follows a card whose direction is no longer answered', async () => {
    await open();
    // It has the same name but another stationZhpid and a single line, so the broadcast has to
    // find its station by the name.
    const other = {
      ...card('市民广场'),
      stationZhpid: 'X',
      transitionLine: [{ lineUuid: '8_1', s2eNum: '8', statSeq: 4 }],
    };
    gateway.always(STATIONS, { data: { stations: [other] } });
    await pass(10);
    expect(announced).toBe('市民广场 8_1');
  });

  test('another card turns without a restart and says where it leads; not a single one, nor twice at once', async () => {
    await open();
    await tap('reverse', '图书馆');
    expect(home.reversal.current().etName).toBe('澈港西站');
    expect(spoken()).toEqual([ALL_AT_SQUARE]);
    // No time passes after this call or the next, so their prompts have to appear at once.
    void home.reverse(card('湖滨公园'));
    expect(prompt()).toBe('此线路为单行线路');
    void home.reverse(card('图书馆'));
    // Z9_1 is the side that the first tap turned to; a second turn would have brought Z9_0 back.
    expect([prompt(), card('图书馆').stationZhpid]).toEqual(['您的操作频率太高', 'Z9_1']);
  });
});

test('a broadcast of favourites waits for them, outlasts their failure and follows their change', async () => {
  await store.save('token', 't-1001-1');
  await store.save('voiceBroadcast', { ...defaultVoiceBroadcast, broadcastType: 2 });
  // The first answer comes after 2 s, and each later request is dropped. One second in, nothing
  // may have been spoken.
  gateway.next(FAVOURITES, { ...favourites('901_0', '12_0', '8_1'), delay: 2000 });
  gateway.always(FAVOURITES, { dropped: true });
  await open();
  expect(spoken()).toEqual([]);
  await pass(30);
  // 8_1 runs the other way and is left out. The order follows the favourites, 901_0 before 12_0,
  // and not the station. The list outlasts the failed loads, which lead to one toast.
  expect([announced, spoken(), toasts()]).toEqual([
    '市民广场 901_0,12_0',
    [FAVOURITES_AT_SQUARE],
    [OFFLINE],
  ]);

  // Another order, and a line that does not stop here, leave the broadcast with the same lines, so
  // it is not started again.
  gateway.always(FAVOURITES, favourites('12_0', '901_0', '103_0'));
  await pass(10);
  expect(spoken()).toHaveLength(1);
  gateway.always(FAVOURITES, favourites('8_0'));
  // The event brings the load forward: one second is enough, with no cycle to wait for.
  eventBus.emit('collectionUpdata');
  await pass();
  expect([announced, spoken().length]).toEqual(['市民广场 8_0', 2]);
});

test('favourites that could not be had are not said to be none', async () => {
  await store.save('token', 't-1001-1');
  await store.save('voiceBroadcast', { ...defaultVoiceBroadcast, broadcastType: 2 });
  gateway.always(FAVOURITES, { dropped: true });
  await open();
  await pass(20);
  expect(spoken()).toEqual([FAVOURITES_AT_SQUARE, '获取收藏线路失败']);
  // An empty answer is not a failure: now the station may be said to have no favourite lines.
  gateway.always(FAVOURITES, favourites());
  await pass(20);
  expect(spoken().slice(2)).toEqual([FAVOURITES_AT_SQUARE, '本站没有收藏线路']);
});

describe('the cards', () => {
  test.each([
    ['stations', () => gateway.next(STATIONS, { dropped: true })],
    ['vehicles', () => gateway.next(VEHICLES, { dropped: true })],
    ['line records', () => gateway.next(LINES, { dropped: true })],
    [
      'a fix',
      () =>
        jest.mocked(findPosition).mockResolvedValueOnce({ isPermitted: true, failure: '定位失败' }),
    ],
  ])('without %s the rows stay and tell no arrival', async (_, fail) => {
    await open();
    // Pairs each line with the missing arrival expected of it, so that one comparison checks
    // order, number and arrivals. The failure strikes once, and the cycle after it brings the
    // arrivals back.
    const order = rows().map(({ lineUuid }) => [lineUuid, undefined]);
    expect(order).toHaveLength(4);
    fail();
    await pass(10);
    expect(rows().map(({ lineUuid, arrival }) => [lineUuid, arrival])).toEqual(order);
    await pass(10);
    expect(rows().every(({ arrival }) => arrival)).toBe(true);
  });

  test('each failure is told once, and again after a success', async () => {
    // Loads at 0, 10, 20 and 30 s meet failure, failure, success and failure. The second is silent
    // as it follows the first, and the fourth is told again. The lost fix is told apart from
    // these, once in three cycles.
    gateway.next(STATIONS, { dropped: true }, { dropped: true }, {}, { dropped: true });
    await open();
    await pass(30);
    loseFix();
    await pass(30);
    expect(toasts()).toEqual([OFFLINE, OFFLINE, '定位失败']);
  });

  test('a rider who tries again hears that it has failed again, or sees what has come', async () => {
    gateway.next(STATIONS, { dropped: true }, { dropped: true });
    await open();
    expect([state().load, toasts()]).toEqual(['failed', [OFFLINE]]);
    // Left running, so that the prompt of the work under way can be seen. The new failure then
    // comes as a prompt, and the toast is not repeated.
    void home.retry();
    expect(prompt()).toBe('Loading...');
    await pass();
    expect([prompt(), toasts()]).toEqual(['加载失败', [OFFLINE]]);
    void home.retry();
    await pass();
    expect([prompt(), state().load, rows().length]).toEqual([undefined, 'there', 4]);
  });

  test('headers reload once in 5 s; folding the last card opens the first', async () => {
    await open();
    await tap('toggle', '文化宫');
    await tap('toggle', '市民广场');
    // One request comes from open() and one from the first tap. The second tap falls within the 5
    // s and opens its card without a load.
    expect([asked(STATIONS).length, state().openId]).toEqual([2, 'Z1_0']);
    expect(rows().filter(({ arrival }) => arrival)).toEqual([]);
    await tap('unfold', '图书馆');
    expect([rows().map(({ lineNum }) => lineNum), prompt()]).toEqual([['8'], undefined]);
    await home.fold();
    expect(state().openId).toBe('Z1_0');
  });

  test('a late answer does not overrule a newer one', async () => {
    await open();
    // This empty answer belongs to the first tap and needs 3 s, so the answer to the second tap
    // overtakes it. Were it still taken, the open card would be lost.
    gateway.next(STATIONS, { data: { stations: [] }, delay: 3000 });
    await tap('toggle', '文化宫');
    await tap('unfold', '图书馆');
    await pass(3);
    expect([state().openId, hasNotice]).toEqual(['Z9_0', true]);
  });

  test('the settings open for the station announced, also where its card is closed', async () => {
    gateway.next(STATIONS, { dropped: true });
    await open();
    // The first load has failed, so there is no station to open the settings for, and the rider is
    // told so.
    home.openSettings();
    expect(prompt()).toBe('未设置播报站点');
    await store.save('voiceBroadcastStation', { stationName: '图书馆' } as never);
    await pass(10);
    home.openSettings();
    // The station is the whole record from the list, and not the bare name saved above. With its
    // card closed, stationLine is an empty list.
    expect(navigate).toHaveBeenCalledWith({
      name: 'VoiceSetPage',
      params: { station: card('图书馆'), stationLine: [] },
    });
  });
});
