/*
 * Runs ArrivalReminder with hand-driven timers and a server whose answers are released one at a
 * time. A test starts a reminder, ticks and answers in turn, then looks at the announcements, the
 * stored reminder and the timers left. The reminder is kept in the store, which tests also change
 * directly to cancel or replace it while an answer is pending.
 */
import type { BusInfo, StationInfo } from '@/api/lineRecords';

import { store } from '../store';
import type { StoredReminder } from '../storeKeys';

import { ArrivalReminder } from './ArrivalReminder';

/**
 * `num` is how many stops ahead the rider wants to be told, as text.
 */
const entry = (statSeq: number, num: string) => ({ station: { statSeq } as StationInfo, num });
const busAt = (lineWstationN: number, busGps = '0812') => ({ busGps, lineWstationN }) as BusInfo;

/**
 * Due from stop 5 on, as 8 - 3 = 5. For `alighting` it is stop 10, as 12 - 2 = 10.
 */
const boarding = entry(8, '3');
const alighting = entry(12, '2');
const both: StoredReminder = { lineUuid: '12_0', warningList: [boarding, alighting] };
const otherLine: StoredReminder = { lineUuid: '8_1', warningList: [boarding] };

/** A phone whose timers tick when the test says so, and a server that answers when it says so. */
function setUp() {
  const timers = new Map<number, () => void>();
  // Requests not answered yet, oldest first.
  const answers: ((buses: BusInfo[]) => void)[] = [];
  let lastTimer = 0;
  const calls = {
    startTimer: (tick: () => void) => {
      timers.set(++lastTimer, tick);
      return lastTimer;
    },
    // The id may come back as text, while the map's keys are numbers.
    stopTimer: (timer: string | number) => void timers.delete(Number(timer)),
    busesTo: jest.fn(() => new Promise<BusInfo[]>((answer) => answers.push(answer))),
    notifyArrival: jest.fn(async (_bus: string, _stops: number) => {}),
    onEnd: jest.fn(async () => {}),
  };
  const reminder = new ArrivalReminder(calls);
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  return {
    ...calls,
    timers,
    async start(...wanted: StoredReminder[]) {
      // Started without waiting in between, so two reminders really overlap.
      wanted.forEach((one) => void reminder.start(one));
      await settle();
    },
    async tick() {
      timers.forEach((tick) => tick());
      await settle();
    },
    async answer(...buses: BusInfo[]) {
      // Answers the oldest request, and does nothing where none is waiting.
      answers.shift()?.(buses);
      await settle();
    },
  };
}

beforeEach(async () => {
  // The store outlasts `setUp`, so a reminder left by one test would reach the next.
  await store.save('setWarning', '');
  await store.save('warningIntervaKey', '');
});

it.each([
  ['reminds of a bus at the chosen number of stops', [busAt(5)], [['0812', 3]]],
  ['tells how near a closer one is', [busAt(7)], [['0812', 1]]],
  ['waits for one that is a stop farther', [busAt(4)], []],
  ['waits while no bus is on its way', [], []],
  ['passes over one that has left the station', [busAt(9), busAt(6, '0813')], [['0813', 2]]],
])('%s', async (_, buses, told) => {
  // The station is stop 8 and the limit 3 stops: a bus at 5 is announced with 3, one at 7 with 1,
  // one at 4 not yet. A bus at 9 has passed and is skipped for the one at 6, which is 2 away.
  const phone = setUp();
  await phone.start(both);
  await phone.answer(...buses);
  expect(phone.notifyArrival.mock.calls).toEqual(told);
});

it('watches the second station for the bus that was boarded at the first, then ends', async () => {
  const phone = setUp();
  await phone.start(both);
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).toHaveBeenLastCalledWith('0812', 3);
  // The boarding station leaves the stored list once it is announced, and the alighting one
  // remains.
  expect(await store.get('setWarning')).toMatchObject({
    lineUuid: '12_0',
    warningList: [alighting],
  });
  expect(phone.onEnd).not.toHaveBeenCalled();

  await phone.tick();
  expect(phone.busesTo).toHaveBeenLastCalledWith({ lineUuid: '12_0', statSeq: 12 });
  // Bus 0811 is one stop from station 12 but isn't the one boarded, and 0812 at 6 is still 6 stops
  // away, so nothing new is told.
  await phone.answer(busAt(11, '0811'), busAt(6));
  expect(phone.notifyArrival).toHaveBeenCalledTimes(1);

  await phone.tick();
  await phone.answer(busAt(10));
  expect(phone.notifyArrival).toHaveBeenLastCalledWith('0812', 2);
  // With the last station announced, the store, the timer and `onEnd` are all dealt with.
  expect(await store.get('setWarning')).toBe('');
  expect(await store.get('warningIntervaKey')).toBe('');
  expect(phone.timers.size).toBe(0);
  expect(phone.onEnd).toHaveBeenCalledTimes(1);
});

/** The buses of each answer after the boarding was announced, by their stop. Without a network there are none. */
type Trip = Record<string, number>[];

it.each<[string, Trip, unknown[][]]>([
  ['is lost for good', [{ a: 6 }, {}, {}, {}, {}], []],
  ['is lost, and one behind it comes', [{ a: 6, b: 4 }, {}, { b: 9 }, { b: 10 }], [['b', 2]]],
  ['is lost, and one comes that set out later', [{ c: 8 }, { c: 11 }], [['c', 1]]],
  ['is missing for a while', [{ a: 6 }, {}, {}, { a: 9 }, { a: 11 }], [['a', 1]]],
  ['is overtaken by the one behind it', [{ a: 7, b: 10 }], [['b', 2]]],
  ['is still on its way when one arrives that had left before', [{ a: 6, d: 9 }, { d: 10 }], []],
])('reminds of getting off where the bus %s', async (_, trip, told) => {
  const phone = setUp();
  await phone.start(both);
  // Bus `a` at 5 is announced for boarding, and `b` follows behind at 2. That call is cleared so
  // that `told` holds the alighting alone.
  await phone.answer(busAt(5, 'a'), busAt(2, 'b'));
  phone.notifyArrival.mockClear();
  // One tick and one answer per entry. With `{ b: 9 }` bus `b` is 3 stops from 12 and nothing is
  // said; with `{ b: 10 }` it is 2 away and is announced.
  for (const buses of trip) {
    await phone.tick();
    await phone.answer(...Object.entries(buses).map(([busGps, stop]) => busAt(stop, busGps)));
  }
  expect(phone.notifyArrival.mock.calls).toEqual(told);
});

it('asks once while an answer is late, and announces the bus once', async () => {
  const phone = setUp();
  await phone.start(both);
  await phone.tick();
  await phone.tick();
  // Two ticks passed while the first request was open, and neither sent another.
  expect(phone.busesTo).toHaveBeenCalledTimes(1);
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).toHaveBeenCalledTimes(1);
});

it('says nothing when the answer comes after the reminder was cancelled', async () => {
  const phone = setUp();
  await phone.start(both);
  // Cancelled through the store alone, so the reminder has to look there again after the answer
  // arrives.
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
  // The old timer is gone, but the old request is still waiting and gets the first answer below.
  expect(phone.timers.size).toBe(1);
  expect(phone.busesTo).toHaveBeenLastCalledWith({ lineUuid: '8_1', statSeq: 8 });

  await phone.answer(busAt(5)); // the old line's bus
  expect(phone.notifyArrival).not.toHaveBeenCalled();
  await phone.answer(busAt(5));
  expect(phone.notifyArrival).toHaveBeenCalledTimes(1);
});

it('leaves a reminder alone that is set while the rider is told of the last', async () => {
  const phone = setUp();
  // The new reminder is saved in the middle of the announcement. The old one has no station left
  // after it, and its ending must not wipe what was just stored.
  phone.notifyArrival.mockImplementation(() => store.save('setWarning', otherLine));
  await phone.start({ ...both, warningList: [boarding] });
  await phone.answer(busAt(5));
  expect(await store.get('setWarning')).toEqual(otherLine);
  expect(phone.timers.size).toBe(1);
});

it('leaves one timer when two reminders are set in the same moment', async () => {
  const phone = setUp();
  await phone.start(both, otherLine);
  await phone.tick();
  // Both starts could have left a timer, and one without an owner would go on ticking.
  expect(phone.timers.size).toBe(1);
});
