/*
 * Drives the voice broadcast by its events alone and reads the spoken sentences from the calls
 * that `phone` records. The line data, the chime and the vibration are mocked, while the store,
 * the rounds and the choice of sentences are the app's own. Opening leads to a round at once and
 * one every ten seconds; closing must end them, even with an answer still on its way. The store
 * and the listeners are shared by all tests, so each test resets the one and closes its broadcast
 * for the other.
 */
import { getLineInfoByIds } from '@/api/lineData';
import { notifications } from '@/platform/notifications';
import { playSound } from '@/platform/sound';
import { phone } from '@/platform/standIn/phone';
import { vibration } from '@/platform/vibration';

import { eventBus } from '../eventBus';
import { routerHelper } from '../navigation/routerHelper';
import { reminderServiceTask } from '../reminder/reminderServiceTask';
import { store } from '../store';

import { initVoiceBroadcastSettings } from './initVoiceBroadcastSettings';
import { startBroadcast } from './startBroadcast';

jest.mock('@/platform/sound', () => ({ playSound: jest.fn(async () => {}) }));
jest.mock('@/platform/vibration', () => ({ vibration: { start: jest.fn(), cancel: jest.fn() } }));
jest.mock('@/api/lineData', () => ({ getLineInfoByIds: jest.fn() }));

/**
 * Has to match the interval in voiceBroadcast, or the tests count the wrong number of rounds.
 */
const ROUND_MS = 10_000;
const lines = [{ lineUuid: '12_0', statSeq: 8, s2eNum: '12' }];
const arrival = '12路即将到站，请准备上车';

type Answer = Awaited<ReturnType<typeof getLineInfoByIds>>;

/**
 * The rounds read only the values of `data`, so the key `x` is arbitrary. A position of 8 means no
 * stops left.
 */
const answerWith = (lineWstationN: number, busSemeter: number) =>
  ({
    code: '9000',
    data: {
      x: { lineUuid: '12_0', busListBefore: [{ busGps: '0812', lineWstationN, busSemeter }] },
    },
  }) as unknown as Answer;

const spoken = () =>
  phone.calls.filter(({ operation }) => operation === 'PlayVoice').map(({ args }) => args[0]);

// Done once: listeners added before each test would pile up, and one event would open several
// broadcasts.
beforeAll(() => {
  notifications.register(reminderServiceTask);
  startBroadcast();
});

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  phone.calls.length = 0;
  // Forgets what was said of bus 0812, which would otherwise stay silent in the next test.
  await initVoiceBroadcastSettings();
  await store.save('voiceBroadcastSta', { stationName: '市民广场' });
  await store.save('voiceBroadcastLineList', lines);
});

// Stops the timer and outdates any open request, so that no round reaches into the next test.
afterEach(() => eventBus.emit('closeOldVoiceBroadcas'));

it('says each thing once of each bus, round after round', async () => {
  // At the station by stops, but 320 m is beyond the default 300, so this round is silent.
  jest.mocked(getLineInfoByIds).mockResolvedValue(answerWith(8, 320));
  eventBus.emit('openVoiceBroadcast', lines);
  await jest.advanceTimersByTimeAsync(100);
  expect(getLineInfoByIds).toHaveBeenCalledWith({ lineStatIds: '12_0,8' });
  expect(spoken()).toEqual([]);

  jest.mocked(getLineInfoByIds).mockResolvedValue(answerWith(8, 250));
  await jest.advanceTimersByTimeAsync(3 * ROUND_MS);
  // Three times is the default `voiceNum` within one announcement; the later rounds add nothing,
  // as the single chime shows.
  expect(spoken()).toEqual([arrival, arrival, arrival]);
  expect(playSound).toHaveBeenCalledTimes(1);
  expect(vibration.start).toHaveBeenCalledTimes(1);
});

it('goes on after a round that failed', async () => {
  jest.mocked(getLineInfoByIds).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(getLineInfoByIds).mockResolvedValue(answerWith(8, 250));
  eventBus.emit('openVoiceBroadcast', lines);
  // The failed round leaves the timer running, so the second request goes out after ten seconds.
  await jest.advanceTimersByTimeAsync(ROUND_MS + 100);
  expect(spoken()).toHaveLength(3);
});

it('is silent once the rider has left the voice mode', async () => {
  // Reads the mark at the moment of navigation: [null] proves that it was deleted before the main
  // frame was opened.
  const marks: unknown[] = [];
  const readMark = async () => marks.push(await store.get('ISBindPerson'));
  jest.spyOn(routerHelper, 'replace').mockImplementation(() => void readMark());
  await store.save('ISBindPerson', 1);
  // Holds the answer back until the rider has left.
  let answer = (_: Answer) => {};
  jest.mocked(getLineInfoByIds).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  eventBus.emit('openVoiceBroadcast', lines);
  await jest.advanceTimersByTimeAsync(100);

  eventBus.emit('closeOldVoiceBroadcas');
  eventBus.emit('closeVoiceBroadcas');
  // The round was cancelled by now, so its answer is dropped although 250 m would be an arrival.
  answer(answerWith(8, 250));
  await jest.advanceTimersByTimeAsync(3 * ROUND_MS);
  expect(routerHelper.replace).toHaveBeenCalledWith({ name: 'MainTabPage' });
  expect(marks).toEqual([null]);
  expect(phone.calls.at(-1)?.operation).toBe('Cancel');
  expect(spoken()).toEqual([]);
  expect(getLineInfoByIds).toHaveBeenCalledTimes(1);
});
