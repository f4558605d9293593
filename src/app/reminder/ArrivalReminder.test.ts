import type { BusInfo, StationInfo } from '@/api/lineRecords';

import { store } from '../store';
import type { StoredReminder } from '../storeKeys';

import { ArrivalReminder } from './ArrivalReminder';

const entry = (statSeq: number, num: string) => ({ station: { statSeq } as StationInfo, num });
const busAt = (lineWstationN: number) => ({ busGps: '0812', lineWstationN }) as BusInfo;

const boarding = entry(8, '3');
const alighting = entry(12, '2');
const both: StoredReminder = { lineUuid: '12_0', warningList: [boarding, alighting] };
const otherLine: StoredReminder = { lineUuid: '8_1', warningList: [boarding] };

/** A phone whose timers tick when the test says so, and a server that answers when it says so. */
function setUp() {
  const timers = new Map<number, () => void>();
  const answers: ((bus?: BusInfo) => void)[] = [];
  let lastTimer = 0;
  const calls = {
    startTimer: (tick: () => void) => {
      timers.set(++lastTimer, tick);
      return lastTimer;
    },
    stopTimer: (timer: string | number) => void timers.delete(Number(timer)),
    nearestBus: jest.fn(() => new Promise<BusInfo | undefined>((answer) => answers.push(answer))),
    notifyArrival: jest.fn(async () => {}),
    onEnd: jest.fn(async () => {}),
  };
  const reminder = new ArrivalReminder(calls);
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  return {
    ...calls,
    timers,
    async start(...wanted: StoredReminder[]) {
      wanted.forEach((one) => void reminder.start(one));
      await settle();
    },
    async tick() {
      timers.forEach((tick) => tick());
      await settle();
    },
    async answer(bus?: BusInfo) {
      answers.shift()?.(bus);
      await settle();
    },
  };
}

beforeEach(async () => {
  await store.save('setWarning', '');
  await store.save('warningIntervaKey', '');
});

it.each([
  ['reminds of a bus at the chosen number of stops', busAt(5), 1],
  ['reminds of one that is closer', busAt(8), 1],
  ['waits for one that is a stop farther', busAt(4), 0],
  ['waits while no bus is on its way', undefined, 0],
])('%s', async (_, bus, times) => {
  const phone = setUp();
  await phone.start(both);
  await phone.answer(bus);
  expect(phone.notifyArrival).toHaveBeenCalledTimes(times);
});

it('watches the second station after the first, then ends', async () => {
  const phone = setUp();
  await phone.start(both);
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).toHaveBeenLastCalledWith('0812', '3');
  expect(await store.get('setWarning')).toEqual({ ...both, warningList: [alighting] });
  expect(phone.onEnd).not.toHaveBeenCalled();

  await phone.tick();
  expect(phone.nearestBus).toHaveBeenLastCalledWith({ lineUuid: '12_0', statSeq: 12 });
  await phone.answer(busAt(10));
  expect(phone.notifyArrival).toHaveBeenLastCalledWith('0812', '2');
  expect(await store.get('setWarning')).toBe('');
  expect(await store.get('warningIntervaKey')).toBe('');
  expect(phone.timers.size).toBe(0);
  expect(phone.onEnd).toHaveBeenCalledTimes(1);
});

it('asks once while an answer is late, and announces the bus once', async () => {
  const phone = setUp();
  await phone.start(both);
  await phone.tick();
  await phone.tick();
  expect(phone.nearestBus).toHaveBeenCalledTimes(1);
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).toHaveBeenCalledTimes(1);
});

it('says nothing when the answer comes after the reminder was cancelled', async () => {
  const phone = setUp();
  await phone.start(both);
  await store.save('setWarning', '');
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).not.toHaveBeenCalled();

  await phone.tick();
  expect(phone.timers.size).toBe(0);
  expect(await store.get('warningIntervaKey')).toBe('');
  expect(phone.onEnd).toHaveBeenCalledTimes(1);
});

it('gives way to a new reminder at once', async () => {
  const phone = setUp();
  await phone.start(both);
  await phone.start(otherLine);
  expect(phone.timers.size).toBe(1);
  expect(phone.nearestBus).toHaveBeenLastCalledWith({ lineUuid: '8_1', statSeq: 8 });

  await phone.answer(busAt(5)); // the old line's bus
  expect(phone.notifyArrival).not.toHaveBeenCalled();
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).toHaveBeenCalledTimes(1);
});

it('leaves one timer when two reminders are set in the same moment', async () => {
  const phone = setUp();
  await phone.start(both, otherLine);
  await phone.tick();
  expect(phone.timers.size).toBe(1);
});
