/*
 * Tests the list of vehicles on a line and the map that follows one of them. The line, its stops
 * and the vehicles are built here and handed to the screens as parameters, while the gateway is
 * told to answer with vehicles from the same `bus` helper. Positions are thus known exactly, and a
 * test moves a vehicle by replacing the answer and then refreshing, by button or by timer.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';
import type { BusInfo, LineDetail, StationInfo } from '../src/api/lineRecords';

import { openScreen } from './support/openScreen';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const LINE_DATA = '/nextbus/nextbus/v2';
const VEHICLES = `${LINE_DATA}/getLineInfoById`;

/** The stand-in city's line 12 runs east, past these three. */
const statList = ['市民广场', '文化宫', '会展中心'].map((statName, index) => ({
  statName,
  statSeq: index + 1,
  gCJ02Lng: 120 + index / 200,
  gCJ02Lat: 30,
})) as StationInfo[];
/**
 * The third and last stop. Distances in `bus` are measured to 3, so a vehicle at 0.5 gets 2500
 * metres.
 */
const stationInfo = statList[2]!;
const lineDetail = {
  lineUuid: '12_0',
  s2eNum: '12',
  startName: '市民广场',
  endName: '会展中心',
  lineStart: '05:30',
  lineEnd: '23:00',
  price: 2,
  statList,
} as LineDetail;

/** `at`: how far it has come, in stops. */
const bus = (busGps: string, at: number) =>
  ({
    busGps,
    busCal: '2025-03-04 07:05:00',
    lineWstationN: Math.floor(at) + 1,
    busSemeter: Math.round(1000 * (3 - at)),
    busNoaircond: '0',
    gCJ02Lng: 120 + at / 200,
    gCJ02Lat: 30,
  }) as BusInfo;

const lineMap = (page: Page) => page.frameLocator('iframe');
/**
 * The accessible name carries the vehicle's number, which tells the markers on the map apart.
 */
const vehicle = (page: Page, number: string) =>
  lineMap(page).getByRole('button', { name: `公交车${number}` });
/**
 * Compares the bare path, so requests to the same path with different data are counted together.
 */
const count = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === path).length;

/**
 * The vehicle to follow is passed in at 0.5 stops, so the screen has one before its own first load
 * answers.
 */
const follow = (page: Page, gateway: Gateway) =>
  openScreen(page, gateway, {
    name: 'BusMapPage',
    params: { lineDetail, stationInfo, busInfo: bus('1201', 0.5) },
  });

test.beforeEach(({ preset }) => preset(session));

test('the vehicles on their way are listed, and a tapped one is followed', async ({
  page,
  gateway,
}) => {
  // At 2.3 a vehicle has `lineWstationN` 3 and 700 metres to go, which is listed as 0 stops and
  // 700m. At 0.5 it has 1 and 2500 metres, so 2 stops and 2.50km.
  gateway.always(VEHICLES, { data: { busListBefore: [bus('1201', 2.3), bus('1202', 0.5)] } });
  // The load names vehicle 1202 alone, so only its row may say that it is crowded.
  gateway.always(`${LINE_DATA}/getBusCrowded`, {
    data: { vehicleCode: '1202', passengerLoadRate: 90 },
  });
  gateway.always('/nextbus/nextbus/v1/getLineDiscount', { data: [{ lineName: '12' }] });
  // A departure one second before midnight: the five-minute span shown for it has to wrap to
  // 00:04.
  gateway.always(`${LINE_DATA}/getBusTimePlan`, { data: [{ timePlans: ['23:59:59'] }] });
  await openScreen(page, gateway, { name: 'RouteBusPage', params: { lineDetail, stationInfo } });
  await expect(page.getByText('23:59 ~ 00:04')).toBeVisible();
  await expect(page.getByText('换乘', { exact: true }).last()).toBeVisible();
  const rows = page.getByRole('button', { name: /编号/ });
  await expect(rows).toHaveCount(2);
  await expect(rows.first()).toHaveAccessibleName('7:05，0站 / 700m，空调，编号 1201');
  await expect(rows.last()).toHaveAccessibleName('7:05，2站 / 2.50km，空调，拥挤，编号 1202');

  await goTo(page, '7:05，2站 / 2.50km，空调，拥挤，编号 1202');
  await expect(page.getByRole('heading', { name: '正在乘坐12路' })).toBeVisible();
  await expect(page.getByText('编号1202', { exact: true })).toBeVisible();
  await expect(vehicle(page, '1202')).toBeVisible();
});

test('a followed vehicle moves on, passes the station and gives way to the next', async ({
  page,
  gateway,
}) => {
  // These two stand still throughout, so 1203 at the first stop can serve as the fixed point for
  // measuring.
  const others = [bus('1202', 1), bus('1203', 0)];
  const number = (text: string) => page.getByText(`编号${text}`, { exact: true });
  /** Where it stands between the two ends of the line, whatever the map shows of it. */
  const progress = async () => {
    const left = async (locator: ReturnType<typeof vehicle>) =>
      (await locator.boundingBox())?.x ?? 0;
    // The map may pan or follow by itself, which shifts both markers alike. Their difference
    // leaves only the vehicle's own movement.
    return (await left(vehicle(page, '1201'))) - (await left(vehicle(page, '1203')));
  };
  gateway.always(VEHICLES, { data: { busListBefore: [bus('1201', 0.5), ...others] } });
  await follow(page, gateway);
  await expect(vehicle(page, '1201')).toBeVisible();
  const before = await progress();

  // 1201 is now at 2.5, beyond the third stop, and comes in `busListAfter`. It must stay the
  // followed one even though it has passed the rider's station.
  gateway.always(VEHICLES, { data: { busListAfter: [bus('1201', 2.5)], busListBefore: others } });
  await button(page, '刷新').click();
  await expect.poll(progress).toBeGreaterThan(before + 50);
  await expect(number('1201')).toBeVisible();

  // 1201 is in neither list any more. Of the two left, 1202 at 1 is nearer to the station than
  // 1203 at 0, so it takes over.
  gateway.always(VEHICLES, { data: { busListBefore: others } });
  await button(page, '刷新').click();
  await says(page, '车辆已到达终点站,已为您切换到最近车辆');
  await expect(number('1202')).toBeVisible();
  await expect(vehicle(page, '1201')).toHaveCount(0);

  await vehicle(page, '1203').click();
  await expect(number('1203')).toBeVisible();
  await button(page, '更多车辆').click();
  await page.getByRole('dialog', { name: '更换车辆' }).getByRole('radio', { name: /1202/ }).click();
  await expect(number('1202')).toBeVisible();
});

test('leaving during a load leaves nothing behind', async ({ page, gateway }) => {
  await page.clock.install();
  // The slow answer keeps the load open long enough to leave the screen in the middle of it.
  gateway.always(VEHICLES, { delay: 3000 });
  await follow(page, gateway);
  await expect(page.getByRole('progressbar', { name: '加载中' })).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  // This wait is in real time, so that the late answer can arrive. The installed clock then runs a
  // further minute for any timers the screen might have left.
  await page.waitForTimeout(3000);
  await page.clock.runFor(60_000);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // One request means that no reload followed. The line's track, counted next, was not asked for
  // either.
  expect(count(gateway, VEHICLES)).toBe(1);
  expect(count(gateway, `${LINE_DATA}/getLinePointInfoByLineIdNew`)).toBe(0);
});

test('a vehicle that was listed twice leaves no row behind', async ({ page, gateway }) => {
  // Both entries carry the number 1201 but differ in position, so a row key made from the number
  // alone would clash.
  const twice = [1, 0.5].map((at) => ({ ...bus('1201', at), busGpsxy: String(at) }));
  gateway.always(VEHICLES, { data: { busListBefore: [...twice, bus('1202', 0)] } });
  await page.clock.install();
  await openScreen(page, gateway, { name: 'RouteBusPage', params: { lineDetail, stationInfo } });
  await expect(page.getByText('编号 1201')).toHaveCount(2);
  gateway.always(VEHICLES, { data: { busListBefore: [bus('1202', 0)] } });
  // Long enough for the list to reload by itself. Both rows must go, not just one of the pair.
  await page.clock.runFor(20_000);
  await expect(page.getByText('编号 1201')).toHaveCount(0);
});
