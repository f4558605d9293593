/*
 * Runs the officer's day against a faked gateway and a faked clock. The tests queue answers for
 * certain paths, open or refresh the day, let the pending work settle, and then look at the view
 * and at the requests sent.
 */
import { store } from '@/app/store';

import { visitForTest } from '../visitForTest';

import { nothingYet, officerDay } from './officerDay';

const PLAN = '/nextbus/nextbus/v2/querySafetyLineTransfer';
const NEAR = '/nextbus/nextbus/v2/getNearLineByQuery';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';

/**
 * Also lets waiting promises run, so 0 milliseconds is enough for work that needs no timer.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
/**
 * An answer with a single near station, at the very coordinates that are stored for the officer.
 */
const station = (stationName: string, statSeq: number, stationDist: number) => ({
  data: { stations: [{ stationName, statSeq, stationDist, gCJ02Lat: 30, gCJ02Lng: 120 }] },
});

const visitDay = () => visitForTest(officerDay, nothingYet);
let day: ReturnType<typeof visitDay>;

async function open() {
  day.code.open();
  await settle();
}

// The clock is faked and the login stored before the visit is made, so that the day finds both.
beforeEach(async () => {
  jest.useFakeTimers();
  await store.save('token', 't-1003-1');
  await store.save('userId', 1003);
  await store.save('myCoords', { latitude: 30, longitude: 120 } as never);
  day = visitDay();
});
// Closed while the clock is still faked, so that no timer of the day passes into the next test.
afterEach(() => {
  day.code.close();
  jest.useRealTimers();
});

test('vehicles are asked for at each station of the day, the first being the nearest', async () => {
  // Queued before opening, as opening sends the request.
  day.gateway.next(NEAR, station('文化宫', 2, 81));
  await open();
  expect(day.view()).toMatchObject({
    safetyEmployVo: { safetyName: '周安' },
    safetyRightData: [{ lineName: '12路' }],
    start: { walkDistance: '81米 (2分钟)', nearestStation: { name: '文化宫' } },
  });
  const asked = day.asked(VEHICLES).map((body) => (body as { lineStatIds: string }).lineStatIds);
  // The first request joins two stops with a semicolon; the first line's stop follows by itself,
  // with the number 2 of the near station.
  expect(asked).toEqual(['103_0,4;12_1,2', '12_0,2']);
  expect(Object.keys(day.view().vehicles ?? {})).toEqual(['103_0,4', '12_1,2', '12_0,2']);
});

test('beyond the first change the line’s second station is the one to walk to', async () => {
  // Number 5 lies past the first change, so its 10 metres must not show up in the result.
  day.gateway.next(NEAR, station('会展中心', 5, 10));
  await open();
  const { start } = day.view();
  expect(start?.nearestStation?.name).toBe('文化宫');
  // 469 / 80 is 5.86, rounded up to 6.
  expect(start?.walkDistance).toBe('469米 (6分钟)');
});

test('what could not be had stays as it was, unless the day begins on another line', async () => {
  await open();
  const { start, vehicles, plan } = day.view();
  // From here on both calls fail, unlike `next`, which queues single answers.
  day.gateway.always(NEAR, { code: '500' });
  day.gateway.always(VEHICLES, { code: '500' });
  await settle(30_000);
  expect(day.view()).toMatchObject({ start, vehicles });

  // Two answers in a row: the plan without its first line, then an empty one for the second
  // refresh.
  day.gateway.next(PLAN, { data: plan?.slice(1) }, { data: [] });
  day.code.refresh();
  await settle();
  // The kept start belonged to the former first line, so it is dropped, not carried over.
  expect(day.view().start).toBeUndefined();

  const before = day.asked(VEHICLES).length;
  day.code.refresh();
  await settle();
  expect(day.view().plan).toEqual([]);
  // An empty plan has no stops, so no further request for vehicles goes out.
  expect(day.asked(VEHICLES)).toHaveLength(before);
});
