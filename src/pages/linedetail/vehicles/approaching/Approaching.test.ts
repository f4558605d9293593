/*
 * Runs Approaching against a gateway with prepared answers and a fake clock, and looks at the
 * state that it publishes. Answers given with next are used up one by one, those given with always
 * stay. Time moves only through pass, so a test decides which polls have happened: they come at 0,
 * 20, 40 seconds and so on. Checks are made a second later, to let the answers in.
 */
import dayjs from 'dayjs';

import type { LineDetail, StationInfo } from '@/api/lineRecords';

import { connectGateway, type Gateway } from '../../../../../gateway/createGateway';

import { Approaching } from './Approaching';

const VEHICLES = '/nextbus/nextbus/v2/getLineInfoById';
const CROWDING = '/nextbus/nextbus/v2/getBusCrowded';
const TIMETABLE = '/nextbus/nextbus/v2/getBusTimePlan';

const place = {
  lineDetail: { lineUuid: '12_0' } as LineDetail,
  stationInfo: { statSeq: 5 } as StationInfo,
};

let gateway: Gateway;
let approaching: Approaching;

/**
 * The async form lets promises settle between timers; without it, answers would not have reached
 * the state.
 */
const pass = (seconds = 1) => jest.advanceTimersByTimeAsync(seconds * 1000);
const vehicles = (...numbers: string[]) => ({
  data: { busListBefore: numbers.map((busGps) => ({ busGps })) },
});
const state = () => approaching.state.current();
const shown = () => state().busInfoList.map(({ busGps }) => busGps);

beforeEach(() => {
  // The clock has to be set before Approaching is made, since that reads the day for its
  // departures at once.
  jest.useFakeTimers({ now: dayjs('2025-03-04 21:00').toDate() });
  gateway = connectGateway();
  gateway.always(CROWDING, { data: { vehicleCode: 1, passengerLoadRate: 90 } });
  approaching = new Approaching(place);
});

afterEach(() => {
  approaching.close();
  // Fails a test that leaves the poll or a delayed answer pending after close.
  expect(jest.getTimerCount()).toBe(0);
});

test('vehicles, crowding and timetable are asked for every 20 seconds', async () => {
  gateway.next(VEHICLES, vehicles('1', '2'), vehicles('2'));
  gateway.next(TIMETABLE, { data: [{ timePlans: ['22:00'] }] }, { data: [] });
  approaching.open();
  await pass();
  // Crowding and timetable come after the vehicles because they are asked for once those have been
  // answered.
  expect(gateway.requests.map(({ path }) => path)).toEqual([VEHICLES, CROWDING, TIMETABLE]);
  expect(gateway.requests[0]?.data).toEqual({ lineUuid: '12_0', statSeq: 5 });
  expect(shown()).toEqual(['1', '2']);
  expect(state().crowding.vehicleMap.get('1')).toBe(3);

  await pass(20);
  expect(shown()).toEqual(['2']);
  // The second timetable is empty, so the departure from the first one stays.
  expect(state().nextbus).toBe('22:00 ~ 22:05');
});

test('a planned departure stays until a later one is found', async () => {
  gateway.always(TIMETABLE, { data: [{ timePlans: ['21:01', '21:30'] }] });
  approaching.open();
  await pass();
  expect(state().nextbus).toBe('21:01 ~ 21:06');
  // It is now past 21:02, so 21:01 has gone and 21:30 is next.
  await pass(2 * 60);
  expect(state().nextbus).toBe('21:30 ~ 21:35');
  // Past 22:02 the plan holds nothing later, and the last one found remains.
  await pass(60 * 60);
  expect(state().nextbus).toBe('21:30 ~ 21:35');
});

test('a failure leaves the list as it is, an answer without vehicles empties it', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The three answers fall at 0, 20 and 40 seconds. The second counts as no answer, the third as
  // an answer without vehicles.
  gateway.next(VEHICLES, vehicles('1'), { code: '5000' }, { code: '6006' });
  approaching.open();
  await pass(21);
  expect(shown()).toEqual(['1']);
  expect(state().waiting).toBe('');
  await pass(20);
  expect(shown()).toEqual([]);
  // Just the first round got as far as the timetable.
  expect(gateway.requests.filter(({ path }) => path === TIMETABLE)).toHaveLength(1);
});

test('vehicles that nobody has heard of for minutes are gone, and the rider knows why', async () => {
  gateway.next(VEHICLES, vehicles('1'));
  gateway.always(VEHICLES, { dropped: true });
  approaching.open();
  await pass(101);
  expect(shown()).toEqual(['1']);
  // The age of the last answer is looked at when a call fails or the screen opens, so the list
  // goes with a failed poll between 101 and 141 seconds.
  await pass(40);
  expect(state()).toMatchObject({ busInfoList: [], waiting: '网络开小差了，请稍后再试' });

  gateway.always(VEHICLES, vehicles('1'));
  approaching.open();
  // Set by open itself, before any answer.
  expect(state().waiting).toBe('加载中...');
  await pass();
  expect(shown()).toEqual(['1']);
});

test('vehicles show before anybody knows how full they are', async () => {
  gateway.always(VEHICLES, vehicles('1'));
  gateway.always(CROWDING, { delay: 8000 });
  approaching.open();
  await pass();
  expect(shown()).toEqual(['1']);
  // Lets the slow answer in, so that no timer is left to count.
  await pass(10);
});

test("a page in an answer's place, as of a station's network, is a failure", async () => {
  gateway.next(VEHICLES, vehicles('1'), { text: '<p>请登录无线网络</p>' });
  approaching.open();
  await pass(21);
  expect(shown()).toEqual(['1']);
});

test('until the first answer the rider knows what they wait for', async () => {
  gateway.next(VEHICLES, { dropped: true });
  approaching.open();
  expect(state().waiting).toBe('加载中...');
  await pass();
  expect(state().waiting).toBe('网络开小差了，请稍后再试');
  await pass(20);
  expect(state().waiting).toBe('');
});

test('an answer that comes after the screen has closed changes nothing', async () => {
  gateway.always(VEHICLES, { ...vehicles('1'), delay: 3000 });
  approaching.open();
  await pass();
  const before = state();
  approaching.close();
  await pass(60);
  // The very same object, so nothing was set after closing.
  expect(state()).toBe(before);
  expect(gateway.requests).toHaveLength(1);
});
