/*
 * Checks the page of a bus line as a rider uses it: the strip of stations, the map in its frame,
 * the arrivals, the favourite, the reminder and the notices. The tests script the gateway's
 * replies, open the screen with its route params, act through accessible names, and then read the
 * page, the stored values or the gateway's log of requests. A reply set with `always` stays until
 * another replaces it, so it has to be set before the tap that asks for it.
 */
import type { Page } from '@playwright/test';

import { directions } from '../gateway/city/directions';
import type { Gateway } from '../gateway/createGateway';
import { lineDetail } from '../gateway/services/lineRecords';
import type { LineRef } from '../src/pages/linedetail/routes';

import { openScreen } from './support/openScreen';
import { button, goTo, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const LINE_DATA = '/nextbus/nextbus/v2';
const LINE = `${LINE_DATA}/getLineSiteInfoByLineId`;
const VEHICLES = `${LINE_DATA}/getLineInfoById`;

const openLine = (page: Page, gateway: Gateway, params: LineRef) =>
  openScreen(page, gateway, { name: 'RouteDetailPage', params });

/** A station of the strip: what blind riders hear of it begins with its name. */
const station = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}(，|$)`) });
/**
 * Without `exact`, a name would match any heading that contains it, so 12路 would also find 112路.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Counts over the whole test, including the requests made while the screen opened.
 */
const count = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === path).length;

/** One vehicle on its way, so many seconds off. */
const vehicleIn = (busTime: number) => ({
  data: { busListBefore: [{ busGps: '1', lineWstationN: 1, busSemeter: 2340, busTime }] },
});

/**
 * More than one frame can be in the document, so tests that want a later screen's map take
 * `last()` instead.
 */
const lineMap = (page: Page) => page.frameLocator('iframe').first();

test.beforeEach(({ preset }) => preset({ ...session, firstnotifee: '1' }));

test('a line opens from the home tab, at the station whose card was tapped', async ({ page }) => {
  await page.goto('/');
  await page
    .getByRole('button', { name: /^12路，开往 澈港东站/ })
    .first()
    .click();
  await expect(heading(page, '12路')).toBeVisible();
  // The word 候车站 in a station's accessible name marks the one where the rider waits, so this
  // checks that the page took the station over from the card.
  await expect(station(page, '市民广场')).toHaveAccessibleName(/候车站/);
  await expect(lineMap(page).getByText('澈港医院')).toBeVisible();
  await expect(
    lineMap(page)
      .getByRole('button', { name: /^公交车/ })
      .first(),
  ).toBeVisible();
});

test('a tapped station shows its own arrivals, in both directions', async ({ page, gateway }) => {
  // Opens at a different station from the one tapped below, so that the tap has something to
  // change.
  await openLine(page, gateway, { lineUuid: '12_0', cur_station_name: '澈港医院' });
  await expect(station(page, '澈港医院')).toHaveAccessibleName(/候车站/);
  // 420 seconds show as 7 分钟, and the 2340 of `busSemeter` as 2.3千米.
  gateway.always(VEHICLES, vehicleIn(420));
  gateway.always(`${LINE_DATA}/getBusCrowded`, {
    data: { vehicleCode: '1', passengerLoadRate: 90 },
  });
  await station(page, '体育中心').click();
  await expect(page.getByText('7 分钟')).toBeVisible();
  await expect(page.getByRole('img', { name: '拥挤' })).toBeVisible();
  await expect(page.getByText('3站 / 2.3千米')).toBeVisible();

  // 840 seconds make 14 分钟. The number differs from the one before, so the text can only come from
  // a request made after the turn.
  gateway.always(VEHICLES, vehicleIn(840));
  await button(page, '换向').click();
  await expect(page.getByText('14 分钟')).toBeVisible();
  await expect(station(page, '体育中心')).toHaveAccessibleName(/候车站/);
  // The log holds requests for the first direction too, so the last one counts. It must name the
  // other direction, 12_1, and the station's number there, with no further fields.
  expect(gateway.requests.findLast(({ path }) => path === VEHICLES)?.data).toEqual({
    lineUuid: '12_1',
    statSeq: 3,
  });
});

test('a map that loads late shows the line too, and from afar fewer names', async ({
  page,
  gateway,
  served,
}) => {
  // Keeps the map's script back until `release`, so that the strip of stations is ready before the
  // map is.
  const script = served.hold('/standin/map.js');
  await openLine(page, gateway, { lineUuid: '12_0', cur_station_name: '文化宫' });
  await expect(station(page, '文化宫')).toHaveAccessibleName(/候车站/);
  // The release has to wait until the script has been asked for, or nothing would have been held
  // up.
  await expect.poll(script.waiting).toBeGreaterThan(0);
  script.release();
  await expect(lineMap(page).getByText('澈港医院')).toBeVisible();
  // The name only has to be in the frame's document, as it may lie outside the part of the map
  // that is shown.
  await expect(page.frameLocator('iframe').last().getByText('澈港东站')).toBeAttached();

  // The map first moves to the rider's station.
  await page.waitForTimeout(500);
  // Wheel events go to whatever lies under the pointer, so it has to be over the map first.
  await page.mouse.move(187, 120);
  await page.mouse.wheel(0, 200);
  // Zoomed out, the map drops the names of other stations but keeps that of the rider's own, 文化宫.
  await expect(lineMap(page).getByText('澈港医院')).toHaveCount(0);
  await expect(lineMap(page).getByText('文化宫')).toBeVisible();
});

test('a line that goes one way does not turn', async ({ page, gateway }) => {
  await openLine(page, gateway, { lineUuid: '24_0' });
  await expect(heading(page, '24路')).toBeVisible();
  await button(page, '换向').click();
  await says(page, '此线路为单行线路');
  // The single request is the one from opening the page. The count is taken after the message,
  // when the tap has been dealt with, so a request made for the turn would show here.
  expect(count(gateway, LINE)).toBe(1);
});

test('a favourite is taken away and added again', async ({ page, gateway }) => {
  await openLine(page, gateway, { lineUuid: '12_1' });
  // The test needs 12_1 to start as a favourite, since the first tap must find the button that
  // reads 已收藏.
  await button(page, '已收藏').click();
  await button(page, '收藏').click();
  await expect(button(page, '已收藏')).toBeVisible();
});

test('a reminder is set for both stations, and cancelled', async ({ page, gateway }) => {
  // The reply holds no vehicle, so the outcome does not depend on how near one happens to be.
  gateway.always(VEHICLES, { data: {} });
  await openLine(page, gateway, { lineUuid: '12_0', cur_station_name: '文化宫' });
  await expect(heading(page, '12路')).toBeVisible();
  const sheet = page.getByRole('dialog', { name: '选择下车站' });
  // Works for both stations: the open sheet has a choice of stops for whichever one is being set.
  // Other buttons named 提醒 can be present, hence `last()`.
  const choose = async (stops: string) => {
    await button(page, '提醒').last().click();
    await sheet.getByRole('radio', { name: stops }).click();
  };
  await button(page, '提醒').click();
  // No number of stops is chosen yet, so this tap must be refused and leave the sheet open for the
  // next steps.
  await button(page, '设置提醒').click();
  await says(page, '您未设置提醒站数');
  await choose('2站');
  await button(page, '5 会展中心').click();
  await choose('1站');
  // The last station offers no choice, and the one that was made stays.
  await sheet.getByRole('button', { name: /终点站 澈港东站$/ }).click();
  await button(page, '设置提醒').click();
  await expect(sheet).toBeHidden();
  await expect(button(page, '下车站 澈港东站')).toBeAttached();
  // The first entry is the waiting station with 2 stops, the second the alighting station with the
  // 1 that was chosen while 会展中心 was still picked. The numbers are stored as text. Polling allows
  // for a write that lands after the sheet has closed.
  await expect
    .poll(() => stored(page, 'setWarning'))
    .toMatchObject({
      lineUuid: '12_0',
      warningList: [
        { station: { statName: '文化宫' }, num: '2' },
        { station: { statName: '澈港东站' }, num: '1' },
      ],
    });

  await button(page, '提醒').click();
  await button(page, '取消提醒').click();
  await expect(button(page, '设置提醒')).toBeVisible();
  expect(await stored(page, 'setWarning')).toBe('');
});

test('a line that is known by its number alone has its vehicles and its reminder', async ({
  page,
  gateway,
}) => {
  // Takes the full record of direction 12_0 but blanks its id, so the page can rely on the line's
  // number only. The lookup must find 12_0, as the assertion hides a missing one from the type
  // checker.
  const line = { ...lineDetail(directions.find(({ uuid }) => uuid === '12_0')!), lineUuid: null };
  gateway.always(LINE, { data: line });
  await openScreen(page, gateway, {
    name: 'RouteDetailPage',
    params: { lineNum: '12', cur_station_name: '会展中心' },
  });
  await expect(station(page, '会展中心')).toHaveAccessibleName(/候车站/);
  await button(page, '提醒').click();
  await button(page, '提醒').last().click();
  await page.getByRole('radio', { name: '5站' }).click();
  await button(page, '设置提醒').click();
  const notice = page.getByRole('dialog', { name: /^温馨提示/ });
  // The test does not fix where the vehicles are. The rider asked to be told at 5 stops, so any
  // distance from 0 to 5 is right.
  await expect(notice).toContainText(/距您[0-5]站/);
  await notice.getByRole('button', { name: '关闭' }).click();

  await goTo(page, '更多车辆');
  const vehicle = page.getByRole('button', { name: /编号 \d+$/ }).first();
  await vehicle.waitFor();
  await untilTapsCount(page);
  await vehicle.click();
  // The vehicle's own map is the last frame, because the screens below may still have theirs in
  // the document.
  const map = page.frameLocator('iframe').last();
  await expect(map.getByRole('button', { name: /^公交车/ }).first()).toBeVisible();
});

test('without a network the line is there as it was seen last', async ({ page, gateway }) => {
  await openLine(page, gateway, { lineUuid: '12_0' });
  // This first visit must have shown the line before the network goes, as the second visit has
  // only the saved copy to draw on.
  await expect(station(page, '文化宫')).toHaveAccessibleName(/站点迁移/);
  // From here on each request for the line fails, so what the second opening shows, the mark 站点迁移
  // included, was kept from the first.
  gateway.always(LINE, { dropped: true });
  await openLine(page, gateway, { lineUuid: '12_0' });
  await expect(heading(page, '12路')).toBeVisible();
  await expect(station(page, '文化宫')).toHaveAccessibleName(/站点迁移/);
});

test('leaving during a load leaves nothing behind', async ({ page, gateway }) => {
  // Puts the page's timers in the test's hands, so that a minute can pass at once further down.
  await page.clock.install();
  gateway.always(LINE, { delay: 5000 });
  await openLine(page, gateway, { lineUuid: '12_0' });
  // The line is not there yet, so the tap is answered with a request to wait.
  await button(page, '收藏').click();
  await says(page, '请稍后');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  // Lets the delayed reply arrive after the rider has left. Then the page's clock runs on for a
  // minute, in which any timer started by that reply would ask for vehicles.
  await page.waitForTimeout(5000);
  await page.clock.runFor(60_000);
  expect(count(gateway, VEHICLES)).toBe(0);
});

test('the sheet is pulled over the map, and lets it be seen again', async ({ page, gateway }) => {
  await openLine(page, gateway, { lineUuid: '12_0' });
  await expect(heading(page, '12路')).toBeVisible();
  // The heading moves with the sheet, so its top edge in pixels tells how far the sheet is up.
  const top = () => heading(page, '12路').evaluate((title) => title.getBoundingClientRect().top);
  const before = await top();
  // Starts at a point that has to lie on the sheet. A negative distance pulls upwards, and the
  // steps give the page moves to follow between press and release.
  const pull = async (distance: number) => {
    await page.mouse.move(30, 330);
    await page.mouse.down();
    await page.mouse.move(30, 330 + distance, { steps: 5 });
    await page.mouse.up();
  };
  // 100 pixels are too few, and the sheet falls back to where it was.
  await pull(-100);
  await expect.poll(top).toBe(before);
  // 210 pixels are enough, and the sheet goes on by itself to 240 above its start. The comparison
  // allows less than half a pixel of difference.
  await pull(-210);
  await expect.poll(top).toBeCloseTo(before - 240, 0);
  await button(page, '下拉查看地图').click();
  await expect.poll(top).toBe(before);
});

test('the line’s notices stand beside what stays the same about it', async ({ page, gateway }) => {
  await openLine(page, gateway, { lineUuid: '12_0' });
  await page.getByRole('button', { name: /线路信息$/ }).click();
  await expect(page.getByText('市民广场至澈港东站全程2.88公里')).toBeVisible();
  await page.getByRole('tab', { name: '公告' }).click();
  // An array makes this check the number and the order of the notices as well: exactly two, the
  // newest first.
  await expect(page.getByRole('button', { name: /^\d+年/ })).toHaveText([
    '2025年03月04日最新',
    '2025年01月20日',
  ]);
  await button(page, '2025年01月20日').click();
  await expect(page.getByRole('dialog')).toContainText('末班车提前至21:00');
});

test('the reminder’s panel closes when a return to the app turns the line', async ({
  page,
  gateway,
}) => {
  await openLine(page, gateway, { lineUuid: '12_0', cur_station_name: '体育中心' });
  await expect(station(page, '体育中心，候车站')).toBeVisible();
  await button(page, '换向').click();
  // 市民广场 is the alighting station only after the turn, so this waits for the other direction
  // before the panel opens.
  await expect(button(page, '下车站 市民广场')).toBeAttached();
  await button(page, '提醒').click();
  const sheet = page.getByRole('dialog', { name: '选择下车站' });
  await expect(sheet).toBeVisible();
  // On its return the app turns the line back, and the panel would then offer stations of the
  // wrong direction.
  await page.evaluate(() => {
    window.phone.background();
    window.phone.foreground();
  });
  await expect(sheet).toBeHidden();
});
