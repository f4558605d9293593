import { act, screen } from '@testing-library/react-native/pure';
import * as Speech from 'expo-speech';
import notifee from 'react-native-notify-kit';

import type { StationInfo } from '@/api/lineRecords';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';
import { backgroundInterval } from '@/platform/backgroundInterval';

import { COMPILING_MS, startRelease, wait } from './support/startRelease';

let app: Awaited<ReturnType<typeof startRelease>>;

beforeAll(async () => {
  app = await startRelease();
  await store.save('firstnotifee', '1');
}, COMPILING_MS);

// Clears the recorded calls but keeps the mocks' implementations, so notices and speech are
// counted per test.
beforeEach(() => jest.clearAllMocks());
// Taking the faults also empties their lists, so each is held against the test in which it arose.
afterEach(() => expect(app.takeFaults()).toEqual([]));
afterAll(() => screen.unmount());

/**
 * The rider's stop is number 5, so a bus at 4 is one stop away.
 */
const line = { lineUuid: '12_0', statSeq: 5, s2eNum: '12' };

/**
 * Gives the same bus in both forms of the answer, for a single line and for several under keys.
 * Called again, it moves the bus.
 */
function putBusAt(lineWstationN: number): void {
  const data = { ...line, busListBefore: [{ busGps: '0812', lineWstationN, busSemeter: 200 }] };
  app.gateway.always('/nextbus/nextbus/v2/getLineInfoById', { data });
  app.gateway.always('/nextbus/nextbus/v2/getLineInfoByIds', { data: { any: data } });
}

const notices = () => jest.mocked(notifee.displayNotification).mock.calls.map(([{ body }]) => body);

async function setReminder(): Promise<void> {
  const upStation = { statName: '市民广场', statSeq: line.statSeq } as StationInfo;
  act(() => eventBus.emit('setWarning', { lineUuid: line.lineUuid, upStation, upIndex: 1 }));
  await wait(1500);
}

test("a broadcast is spoken in the phone's own voice, at the rider's speed", async () => {
  const settings = (await store.get('voiceBroadcast'))!;
  await store.save('voiceBroadcast', { ...settings, voiceNum: 2, speakspeed: '15' });
  await store.save('voiceBroadcastSta', { stationName: '市民广场' });
  await store.save('voiceBroadcastLineList', [line]);
  putBusAt(3);
  act(() => eventBus.emit('openVoiceBroadcast', [line]));
  await wait(2000);
  expect(notices()).toEqual(['正在为您进行语音播报服务']);
  // At stop 3 the bus is still two stops away: the notice of the service is out, but nothing may
  // be spoken yet.
  expect(Speech.speak).not.toHaveBeenCalled();

  putBusAt(5);
  await wait(10_000);
  const said = jest.mocked(Speech.speak).mock.calls;
  // The announcement is expected twice within these ten seconds, no more and no less.
  expect(said.map(([text]) => text)).toEqual(Array(2).fill('12路即将到站，请准备上车'));
  expect(said[0]![1]!.rate).toBeGreaterThan(1);
  act(() => eventBus.emit('closeOldVoiceBroadcas'));
  act(() => eventBus.emit('unWarning'));
});

test('a reminder rings when the bus is near', async () => {
  putBusAt(2);
  await setReminder();
  expect(notices()).toEqual(['已为您预约到市民广场的提醒，请时刻关注']);

  putBusAt(4);
  await wait(20_000);
  // The calls add up within a test, so the first notice, the one that confirmed the reminder, is
  // cut off.
  expect(notices().slice(1)).toEqual(['您预约的0812班车据您还有1站 ,请您做好上车准备']);
  expect(screen.getByText('温馨提示')).toBeTruthy();
});

test("a reminder that can't start says so, and nothing reads as set", async () => {
  putBusAt(2);
  // This reminder starts normally, so that the failing one below has an earlier one to replace and
  // a leftover key would show.
  await setReminder();
  // Only the next start throws; after that the real one is back.
  jest.spyOn(backgroundInterval, 'start').mockImplementationOnce(() => {
    throw new Error('No timer is left');
  });
  await setReminder();
  expect(screen.getByText('到站提醒开启失败，请稍后再试')).toBeTruthy();
  expect(await store.get('warningIntervaKey')).toBe('');
});
