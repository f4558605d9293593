/*
 * Tests the voice mode, in which the app speaks the station and arriving buses and can be used by
 * keyboard alone. The store decides the mode and settings at the start, the gateway decides which
 * bus is near, and the phone's recorded calls show what was spoken. Most steps compare the whole
 * history of sentences, so one that is repeated or missing shows up. Focus, labels and stored
 * values are checked along the way, as a rider who can't see the screen depends on them.
 */
import type { Page } from '@playwright/test';

import { button, goTo, logIn, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const STATIONS = '/nextbus/nextbus/v2/getNearLineByQueryNew';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';
const CYCLE_MS = 10_000;
const ALL_AT_SQUARE = '已为市民广场开启全部线路播报';

/**
 * The starting settings. In the test of the settings, `broadcastType` is 1 for all lines and 2 for
 * favourites, `shake` 0 turns the vibration off, and `stationNumber` goes from -1 to 2 when the
 * rider wants to be told two stops ahead.
 */
const voiceBroadcast = {
  stationNumber: -1,
  broadcastType: 1,
  shake: 1,
  voiceNum: 1,
  DIST: '280',
  speakspeed: '5',
};
/**
 * Not logged in: of the session only `userOnceOpen` is kept.
 */
const guest = { userOnceOpen: session.userOnceOpen, voiceBroadcast };
/**
 * With `ISBindPerson` set, the app opens straight in the voice mode.
 */
const inVoiceMode = { ...session, voiceBroadcast, ISBindPerson: 1 };

const noBus = { data: {} };
/**
 * One vehicle of one line. Its number defaults to the line's id, so repeated calls describe the
 * same bus, and a third argument makes it a different one.
 */
const arriving = (lineUuid: string, lineWstationN: number, busGps = lineUuid) => ({
  data: { any: { lineUuid, busListBefore: [{ busGps, lineWstationN, busSemeter: 120 }] } },
});

/**
 * Collects the sentences of both operations in the order of the calls, so the same checks serve
 * android and ios.
 */
const spoken = (page: Page) =>
  page.evaluate(() =>
    window.phone.calls
      .filter(({ operation }) => operation === 'speak' || operation === 'PlayVoice')
      .map(({ args }) => args[0]),
  );

/**
 * Polls until the full history equals the given sentences. An extra one that comes later is caught
 * by the next such check, not by this one.
 */
const hears = (page: Page, ...sentences: string[]) =>
  expect.poll(() => spoken(page)).toEqual(sentences);

const row = (page: Page, name: RegExp) => page.getByRole('button', { name });
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const station = (page: Page, name: string) => page.getByRole('listitem', { name, exact: true });

/** Uses a button as a rider without a pointer does. */
async function press(page: Page, name: string): Promise<void> {
  // A dialog that is still open would stand between the rider and the button, so it has to be gone
  // first.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, name).press('Enter');
}

/** The tab's next reload and the announcer's next round, without the wait. */
const nextRound = (page: Page) => page.clock.fastForward(CYCLE_MS);

// Without this, buses of the gateway's own could be announced and upset the expected sentences.
test.beforeEach(({ gateway }) => gateway.always(VEHICLES, noBus));

// On android one button leaves the mode. On ios the rider first opens a tab, hence the two
// entries.
for (const [os, leave] of [
  ['android', ['退出模式']],
  ['ios', ['我的', '退出语音播报']],
] as const) {
  test(`${os}: into the voice mode, a bus arrives, and out by ${leave.join(' and ')}`, async ({
    page,
    gateway,
    preset,
  }) => {
    await preset({ ...session, voiceBroadcast });
    await page.clock.install();
    await page.goto(`/?os=${os}`);
    await button(page, '语音站牌').click();
    await hears(page, ALL_AT_SQUARE);
    await expect(button(page, '市民广场，距我最近，120米')).toHaveAttribute(
      'aria-expanded',
      'true',
    );

    // A locator finds its row anew at each use, so it still means the K1 line after the list is
    // sorted differently.
    const last = row(page, /^K1路/);
    await last.focus();
    gateway.always(VEHICLES, arriving('901_0', 2));
    await nextRound(page);
    await hears(page, ALL_AT_SQUARE, 'K1路即将到站，请准备上车');
    // It has moved to the top, and the rider's focus with it.
    await expect(row(page, /起点/).first()).toHaveAccessibleName(
      'K1路，即将到站，起点 澈港西站，终点 澈港东站',
    );
    await expect(last).toBeFocused();

    // The bus still stands there, and a rider who asks is told again.
    await press(page, '刷新');
    // The refresh repeats both the station and the bus, which makes four sentences in all.
    const again = [ALL_AT_SQUARE, 'K1路即将到站，请准备上车'];
    await hears(page, ...again, ...again);

    if (leave.length > 1) await page.getByRole('tab', { name: leave[0] }).click();
    await button(page, leave.at(-1)!).click();
    await expect(button(page, '语音站牌')).toBeVisible();
    // A bus with another number would be announced if the mode were still running, so silence is
    // proof that it has stopped.
    gateway.always(VEHICLES, arriving('901_0', 2, 'next'));
    const loads = () => gateway.requests.filter(({ path }) => path === STATIONS).length;
    const before = loads();
    // Three rounds pass with neither a new sentence nor a new load of the stations.
    await page.clock.runFor(3 * CYCLE_MS);
    expect(await spoken(page)).toHaveLength(4);
    expect(loads()).toBe(before);
    expect(await stored(page, 'voiceBroadcastSta')).toBeNull();
  });
}

test('the broadcast moves, crosses the street, and is still there after a login', async ({
  page,
  gateway,
  preset,
}) => {
  await preset({ ...guest, ISBindPerson: 1 });
  await page.clock.install();
  await page.goto('/');
  await hears(page, ALL_AT_SQUARE);

  const atLibrary = '已为图书馆开启全部线路播报';
  await press(page, '图书馆，关闭');
  await hears(page, ALL_AT_SQUARE, atLibrary);
  // The button's name changes with its state, and the focus must stay on it.
  await expect(button(page, '图书馆，全部线路播报')).toBeFocused();
  await expect(button(page, '市民广场，关闭')).toBeVisible();

  await press(page, '图书馆，换向');
  await expect(page.locator('[aria-live]').filter({ hasText: '终点 澈港西站' })).toBeAttached();
  await expect(button(page, '图书馆，换向')).toBeFocused();
  // The new direction is announced with the same words, so the sentence has to appear twice.
  await hears(page, ALL_AT_SQUARE, atLibrary, atLibrary);

  // A guest who taps a line is sent to log in. The station and direction chosen before must
  // survive this.
  await row(page, /^8路，停运，.*终点 澈港西站$/).click();
  await logIn(page, '13800000001', 'abc123');
  // The new tab opens its first card, and announces the rider's choice.
  await expect(row(page, /^12路/)).toBeVisible();
  await expect(button(page, '图书馆，全部线路播报')).toBeVisible();
  // `8_1` is the direction chosen before the login. A broadcast that had fallen back to `8_0`
  // would not speak for this bus.
  gateway.always(VEHICLES, arriving('8_1', 3));
  await nextRound(page);
  // Only the latest sentence is compared, as the login may bring further announcements of the
  // station.
  await expect.poll(async () => (await spoken(page)).at(-1)).toBe('8路即将到站，请准备上车');

  await press(page, '湖滨公园，换向');
  await expect(page.getByRole('dialog', { name: '此线路为单行线路' })).toBeVisible();
  // The notice closes by itself. Waiting for that lets the Escape below reach the app instead of
  // the dialog.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await says(page, '再按一次返回键退出应用');
});

test('favourites only, and settings that the broadcast follows', async ({
  page,
  gateway,
  preset,
}) => {
  gateway.always('/universal/user/v2/getCollection', {
    data: [{ objId: '8_0', lineUuid: '8_0', objName: '8' }],
  });
  await preset(inVoiceMode);
  await page.goto('/');
  await hears(page, ALL_AT_SQUARE);
  await press(page, '市民广场，全部线路播报');
  await expect(button(page, '市民广场，仅播报收藏线路')).toBeVisible();
  expect(await stored(page, 'voiceBroadcastLineList')).toEqual([
    { lineUuid: '8_0', s2eNum: '8', statSeq: 3 },
  ]);

  await goTo(page, '语音播报设置');
  await expect(page.getByRole('heading', { name: '当前提醒站点：市民广场' })).toBeVisible();
  await expect(radio(page, '已设置播报站点收藏线路')).toBeChecked();
  await radio(page, '切换为播报站点全部线路').press('Space');
  await radio(page, '播报震动，关闭').press('Space');
  // Each setting is opened by a button that tells its present value, and the choice is then made
  // in a group of radios.
  for (const [setting, choice] of [
    ['仅到站时播报', '2站'],
    ['已设置播报1次', '2次'],
    ['语速为正常', '最快'],
  ] as const) {
    await press(page, setting);
    await radio(page, choice).press('Space');
  }
  await press(page, '距离2站时提醒');
  await button(page, '暂不修改').click();
  // Nothing of the screen's choices is stored before saving. The 2 comes from the switch to
  // favourites made earlier on the station's button.
  expect(await stored(page, 'voiceBroadcast')).toEqual({ ...voiceBroadcast, broadcastType: 2 });

  // The bus is at stop 1, two stops before the square, which is just the distance chosen.
  gateway.always(VEHICLES, arriving('24_0', 1));
  await press(page, '保存');
  const near = '24路公交车距市民广场还有2站';
  // Saving announces all lines again, and the bus is then told twice because the rider chose two
  // repeats.
  await hears(page, ALL_AT_SQUARE, '已为市民广场开启收藏线路播报', ALL_AT_SQUARE, near, near);
  const saved = { ...voiceBroadcast, stationNumber: 2, shake: 0, voiceNum: 2, speakspeed: '15' };
  expect(await stored(page, 'voiceBroadcast')).toEqual(saved);

  await page.getByRole('tab', { name: '收藏路线' }).click();
  await goTo(page, '8');
  await expect(button(page, '提醒')).toBeVisible();
});

test('settings count also where the rider goes back before the screen does', async ({
  page,
  preset,
}) => {
  await preset(inVoiceMode);
  await page.clock.install();
  await page.goto('/');
  await hears(page, ALL_AT_SQUARE);
  await goTo(page, '语音播报设置');
  await radio(page, '切换为播报站点收藏线路').click();
  // With the clock paused, the notice of success can't close by its own timer, nor can the screen
  // go back by itself. The first Escape closes the notice and the second leaves the screen.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 3 * CYCLE_MS);
  await button(page, '保存').press('Enter');
  await expect(page.getByRole('dialog', { name: '保存成功' })).toBeAttached();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await page.clock.resume();
  // The saved choice must be in effect although the screen never finished its own way back.
  await expect(button(page, '市民广场，仅播报收藏线路')).toBeVisible();
});

test('a network outage is told, and after it the buses are announced as before', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(inVoiceMode);
  await page.clock.install();
  await page.goto('/');
  await hears(page, ALL_AT_SQUARE);
  await expect(row(page, /^12路/)).toBeVisible();

  // Both the stations and the vehicles fail, as they would without a network.
  for (const path of [STATIONS, VEHICLES]) gateway.always(path, { dropped: true });
  await nextRound(page);
  await says(page, '网络开小差了');
  // The stations loaded before stay listed. A failed round must not look like a place without
  // stations.
  await expect(row(page, /^12路/)).toBeVisible();
  await expect(page.getByText('暂无附近站点')).toHaveCount(0);
  await page.getByRole('tab', { name: '收藏路线' }).click();
  await expect(button(page, '12')).toBeVisible();
  await expect(page.getByText('加载失败')).toHaveCount(0);
  await page.getByRole('tab', { name: '附近站点' }).click();
  // A reload that the rider asks for reports its failure in a dialog, which closes again by
  // itself.
  await press(page, '重新加载');
  await expect(page.getByRole('dialog', { name: '加载失败' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  gateway.always(STATIONS, {});
  gateway.always(VEHICLES, arriving('12_0', 1));
  await nextRound(page);
  await expect(row(page, /^12路，即将到站/)).toBeVisible();
  // The outage itself adds no sentence, and the station is not announced a second time.
  await hears(page, ALL_AT_SQUARE, '12路即将到站，请准备上车');
});

test('from the search to a line, its other direction and a line to change to', async ({
  page,
  preset,
}) => {
  await preset(inVoiceMode);
  await page.goto('/');
  await goTo(page, '搜索公交线路');
  await expect(page.getByRole('textbox', { name: '搜索公交线路' })).toBeFocused();
  await page.keyboard.type('8');
  await goTo(page, '8，换乘，澈港西站 - 澈港大学');

  await expect(page.getByRole('group', { name: '起始站澈港西站，终点站澈港大学' })).toBeVisible();
  await expect(station(page, '3 上车站 市民广场')).toBeVisible();
  await expect(station(page, '5 科技园，暂不停靠')).toBeVisible();
  await press(page, '换向');
  // The same square is stop 3 in one direction and stop 4 in the other, so the boarding stop has
  // to be found again after the change.
  await expect(station(page, '4 上车站 市民广场')).toBeVisible();
  await expect(page.locator('[aria-live]').filter({ hasText: '终点站澈港西站' })).toBeAttached();
  await expect(button(page, '换向')).toBeFocused();
  await page.keyboard.press('Escape');
  // The direction last viewed is stored as the screen closes, here `8_1` instead of the `8_0` it
  // opened with.
  await expect.poll(() => stored(page, 'userLineDirection')).toEqual(['8_1']);

  // Plants a running reminder straight in the store. Cancelling it must remove the button and
  // leave an empty string under the key.
  await page.evaluate(() => localStorage.setItem('warningIntervaKey', '99999'));
  await goTo(page, '8，换乘，澈港西站 - 澈港大学');
  await press(page, '取消到站提醒');
  await expect(button(page, '取消到站提醒')).toHaveCount(0);
  expect(await stored(page, 'warningIntervaKey')).toBe('');

  await untilTapsCount(page);
  await press(page, '24路');
  await expect(station(page, '始，1 轮渡码头')).toBeVisible();
  await press(page, '收藏');
  await expect(button(page, '已收藏')).toBeVisible();
  await press(page, '换向');
  await says(page, '此线路为单行线路');
  await press(page, '返回');
  // The second line is added behind the first, whose direction is kept.
  await expect.poll(() => stored(page, 'userLineDirection')).toEqual(['8_1', '24_0']);
});
