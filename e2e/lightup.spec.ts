/*
 * Plays campaigns in which a rider lights places, by standing there or by having ridden, and then
 * picks up gifts. A light-up follows one path: the button turns active, a tap sends `DO`, a
 * success opens a dialog, and closing that dialog loads the statuses again, which turn the button
 * into a lit place or a gift to take. The tests break this path at different points with refused,
 * slow or dropped answers. They then compare the recorded requests, since a light-up or a prize
 * that is sent twice need not show on the screen.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { holdStatuses } from './support/campaignSteps';
import { openScreen } from './support/openScreen';
import { readCode } from './support/readCode';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const DO = '/market/market/userDoMission';
const STATUS = '/market/market/userGpMissionStatus';
/**
 * Well away from the places of the campaigns, so standing there can't be what lights them.
 */
const FAR = { latitude: 31, longitude: 121 };
const newcomer = { ...session, token: 't-1002-1', userId: 1002 };

const dialog = (page: Page) => page.getByRole('dialog');
const lit = (page: Page, name: string) => page.getByLabel(`${name}，已点亮`);
const sent = (gateway: Gateway, path: string) =>
  gateway.requests.filter((one) => one.path === path).map(({ data }) => data);
/**
 * Counts loads of the campaign itself, apart from the statuses, which have a path of their own.
 * That tells a full reload from a refresh of the statuses.
 */
const askedFor = (gateway: Gateway, code: number) =>
  sent(gateway, '/market/market/getMissionGroup').filter(
    (body) => (body as { groupCode: number }).groupCode === code,
  ).length;
const calls = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      window.phone.calls.filter(({ operation }) => operation === wanted).map(({ args }) => args),
    name,
  );
const codeText = async (page: Page) => Buffer.from(await readCode(page), 'hex').toString();

/** A light button is grey until the round has its fix and rides. */
async function light(page: Page, name: string, label = '点亮'): Promise<void> {
  const control = button(page, `${label}${name}`);
  // Waits for white text, which marks the button as active. The colour belongs to the text element
  // inside the button, so that is what gets checked.
  await expect(control.getByText(label)).toHaveCSS('color', 'rgb(255, 255, 255)');
  await control.click();
}

test.beforeEach(({ preset }) => preset(session));

test('from the home tab through the hall: a place is lit, its gift picked up, a card won', async ({
  page,
  gateway,
}) => {
  await page.goto('/');
  await goTo(page, '数字典藏馆');
  await expect(button(page, '查看奖励，清凉一夏纪念卡')).toBeVisible();
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(180, 400);
  const wayIn = button(page, '参与活动，打卡赢典藏纪念卡');
  // The entry is attached only once the list is scrolled far enough. Each round scrolls 600 pixels
  // and waits just 300 milliseconds, so a miss leads quickly to the next.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(wayIn).toBeAttached({ timeout: 300 });
  }).toPass();
  await goTo(page, '参与活动，打卡赢典藏纪念卡');

  await light(page, '湖滨公园');
  await expect(dialog(page)).toContainText('您已点亮了「湖滨公园」');
  await button(page, '立即领取').click();
  await expect(dialog(page)).toContainText('还剩100个福袋');
  await expect.poll(() => codeText(page)).toMatch(/^CGLP\d+$/);
  expect(sent(gateway, DO)).toEqual([{ missionGroupCode: 29, missionId: 105, finishLocation: '' }]);

  // The banner opens another screen: the dialog waits below it.
  await goTo(page, '出行提示');
  await expect(dialog(page)).toHaveCount(0);
  // Coming back must bring the same dialog up again; the tap on 好的 below depends on it.
  await page.evaluate('phone.back()');
  await button(page, '好的').click();
  await expect(lit(page, '湖滨公园')).toBeVisible();

  // One lit place completes the first step of the campaign, which has a card as its gift.
  await button(page, '去领取点亮1站').click();
  await expect(dialog(page)).toContainText('公交典藏卡');
  await button(page, '好的').click();
  await goTo(page, '去查看点亮1站');
  // Scrolls far beyond the top on purpose, as the browser stops at the edge.
  await page.mouse.wheel(0, -5000);
  await expect(button(page, '查看奖励，公交典藏卡')).toBeVisible();
});

test('a ride lights all bridges; the lottery then gives a gift', async ({
  page,
  gateway,
  context,
}) => {
  // With the position out of play, only the ride can light the bridges.
  await context.setGeolocation(FAR);
  await openScreen(page, gateway, { name: 'EightBridge' });
  for (const name of [
    '澈港大桥',
    '环湖桥',
    '文昌桥',
    '月洞桥',
    '状元桥',
    '彩虹桥',
    '风雨桥',
    '渔人桥',
    '阿帆',
  ]) {
    await light(page, name);
    // The dialog of one place has to be closed before the next can be lit, and closing it is also
    // what loads the lit state checked below.
    await button(page, '关闭').click();
    await expect(lit(page, name)).toBeVisible();
  }
  // The ninth request, counted from zero. Its location begins with '0_' and the ridden line,
  // whereas a place lit by standing there sends '1_' and the coordinates, such as '1_30_120'.
  expect(sent(gateway, DO)[8]).toEqual({
    missionGroupCode: 9,
    missionId: 53,
    finishLocation: expect.stringMatching(/^0_12路,/),
  });
  await expect(page.getByText('9/9')).toBeVisible();

  await goTo(page, '去抽奖');
  // The lottery is a web page in a frame, so its elements can't be found from the page itself.
  const lottery = page.frameLocator('iframe[title="抽奖"]');
  await lottery.getByRole('button', { name: '立即抽奖' }).click();
  await expect(lottery.getByRole('status')).toHaveText('恭喜获得八桥纪念册');
  await lottery.getByRole('link', { name: '返回活动' }).click();
  await button(page, '去领取').click();
  await expect(dialog(page)).toContainText('八桥纪念册');
  // A single request for a pick-up code, although the rider has left for the lottery and come
  // back.
  expect(sent(gateway, '/market/market/getOfflineTakeCode')).toMatchObject([{ takeRelType: 30 }]);
});

test('one light-up at a time, and only a success opens its dialog', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'RazodeCarPage' });
  // Two answers in a row: the first light-up is refused, the second succeeds after 1.5 seconds.
  // That delay is the gap in which the third tap falls.
  gateway.next(DO, { code: '6006' }, { delay: 1500 });
  await light(page, '纯电巴士');
  await expect.poll(() => sent(gateway, DO)).toHaveLength(1);
  // Something that should not appear can't be waited for, so the dialog gets 300 milliseconds to
  // show up wrongly.
  await page.waitForTimeout(300);
  await expect(dialog(page)).toHaveCount(0);

  await light(page, '经典公交');
  // Sends the click straight to the element without Playwright's checks, which could otherwise
  // wait until the button is usable and miss the gap.
  await button(page, '点亮有轨电车').dispatchEvent('click');
  await expect(dialog(page)).toContainText('您已点亮了「经典公交」');
  // The refused light-up and the successful one. The tap in between has left no request.
  expect(sent(gateway, DO)).toHaveLength(2);
});

test('until a slow reload answers, the old buttons send nothing', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'RazodeCarPage' });
  await light(page, '纯电巴士');
  // Has to be in place before the dialog closes, because closing starts the reload. Until
  // `release` is called, the screen keeps its old buttons.
  let release = holdStatuses(gateway);
  await button(page, '关闭').click();
  await button(page, '点亮纯电巴士').click();
  release();

  await button(page, '去领取纯电巴士').click();
  release = holdStatuses(gateway);
  await button(page, '好的').click();
  await button(page, '去领取纯电巴士').click();
  release();
  await expect(page.getByText('已领取')).toBeVisible();
  // One light-up and one prize, although both buttons were tapped a second time while their
  // statuses were outdated.
  expect(sent(gateway, DO)).toHaveLength(1);
  expect(sent(gateway, '/market/market/userTakePrize')).toHaveLength(1);
});

test('by standing there; the special place leads to the mini program, the others to their stations', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'LabourPage' });
  await light(page, '市民广场');
  await button(page, '立即领取').click();
  await expect(dialog(page)).toContainText('20积分');
  await button(page, '好的').click();
  await expect(page.getByText('已领取')).toBeVisible();
  // Read from the gateway's own record of the rider, so the points were really booked and not just
  // shown.
  expect(gateway.riders.owner.points).toBe(140);

  // Tapped directly and not through `light`, which would wait for an active colour that this place
  // doesn't get.
  await button(page, '点亮市民公园').click();
  await says(page, '当前不符合点亮条件');
  await light(page, '阿帆');
  await button(page, '去跳转').click();
  await expect
    .poll(() => page.evaluate('JSON.stringify(phone.calls)'))
    .toContain('gh_000000000000');
  await button(page, '取消').click();
  // Neither the place out of reach nor the one that leads to the mini program has sent a light-up.
  expect(sent(gateway, DO)).toEqual([
    { missionGroupCode: 22, missionId: 74, finishLocation: '1_30_120' },
  ]);

  await goTo(page, '查看详情 澈港博物馆');
  await expect(page.frameLocator('iframe[title="附近站点"]').getByRole('heading')).toHaveText([
    '澈港博物馆',
    '文化宫',
    '市民广场',
  ]);
});

test('a campaign of the mini program sends nothing from the app', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'ClockIn520Page' });
  await button(page, '去领取初见广场').click();
  await expect(dialog(page)).toContainText('活动需要访问澈港公交微信小程序进行参与');
  // The tap ends in the hint, so no prize request may have left.
  expect(sent(gateway, '/market/market/userTakePrize')).toEqual([]);
});

test('far away and without a ride, one badge a day', async ({ page, gateway, context, preset }) => {
  await preset(newcomer);
  await context.setGeolocation(FAR);
  await openScreen(page, gateway, { name: 'JanHalf' });
  await light(page, '汤圆徽章', '去点亮');
  await expect(button(page, '立即领取')).toBeVisible();
  // The code comes all the same when the statuses don't.
  gateway.next(STATUS, { dropped: true }, { dropped: true });
  await button(page, '立即领取').click();
  await expect(dialog(page)).toContainText('您已点亮了汤圆徽章');
  await expect(dialog(page)).toContainText('还剩 100个元宵福袋');
  await button(page, '好的').click();
  await button(page, '刷新').click();
  await expect(lit(page, '汤圆徽章')).toBeVisible();

  await button(page, '去点亮赏月徽章').click();
  await says(page, '暂不满足点亮条件');
  // The second badge of the day is turned down with a message and sends no request.
  expect(sent(gateway, DO)).toEqual([{ missionGroupCode: 8, missionId: 38 }]);
});

test('a lit landmark completes a task, and stays lit without the location permission', async ({
  page,
  gateway,
  context,
}) => {
  await openScreen(page, gateway, { name: 'NewYearPage' });
  await light(page, '澈港灯塔');
  await expect(dialog(page)).toContainText('恭喜您点亮了澈港灯塔');
  // Withdrawn while the dialog is open, as closing it makes the app locate again. The failed fix
  // then meets a place that is already lit, which must stay so.
  await context.clearPermissions();
  await button(page, '好的').click();
  await says(page, '定位失败，请开启手机中的定位权限');
  await expect(lit(page, '澈港灯塔')).toBeVisible();
  await expect(button(page, '点亮澈港灯塔')).toHaveCount(0);
  await button(page, '去领取打卡1处').click();
  await expect(dialog(page)).toContainText('您已打卡1处');
  // Only the statuses were asked for again.
  expect(askedFor(gateway, 7)).toBe(1);
});

test('friends are invited by link or code, and never by a dead message', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'BegoniaPage' });
  await expect(page.getByText('您已成功邀请 3 位好友')).toBeVisible();
  // An answer without a code. No choice of targets may open, as the message would lead nowhere.
  gateway.next('/market/market/shareFriendCode', { data: '{}' });
  await button(page, '邀请好友').click();
  await says(page, '网络开小差了，请稍后再试');
  await expect(dialog(page)).toHaveCount(0);

  for (const target of ['微信好友', '微信朋友圈']) {
    await button(page, '邀请好友').click();
    await button(page, target).click();
  }
  await expect.poll(() => calls(page, 'shareWebpage')).toHaveLength(2);
  const [chat, moments] = (await calls(page, 'shareWebpage')).map((args) => JSON.stringify(args));
  // The pattern asks for title, text and link in this order, with the rider's code in the link.
  // The message for 朋友圈 lacks the extra text.
  expect(chat).toMatch(/澈上好风景.*更多好礼等你拿.*invitation\?code=A1B2/);
  expect(moments).not.toContain('更多好礼');

  await page.context().grantPermissions(['geolocation', 'clipboard-read', 'clipboard-write']);
  await button(page, '复制').click();
  await says(page, '复制成功');
});

test('when the login ends under a campaign, the rider gets back from the login page', async ({
  page,
  gateway,
}) => {
  await page.clock.install();
  await openScreen(page, gateway, { name: 'RazodeCarPage' });
  await light(page, '经典公交');
  await expect(dialog(page)).toBeVisible();
  // The next status request, due within 15 seconds, reports the end of the login while a dialog is
  // open. The login page has to take the dialog's place.
  gateway.next(STATUS, { code: '1000', message: '登录已过期' });
  await page.clock.fastForward(15_000);
  await expect(button(page, '登录')).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  // Noted on the login page. The campaign left below must not load again while time passes there,
  // nor on the way back.
  const asked = askedFor(gateway, 28);
  await page.clock.fastForward(15_000);
  await page.evaluate('phone.back()');
  await button(page, '关闭').click();
  await page.clock.fastForward(15_000);
  await button(page, '返回').click();
  await expect(button(page, '数字典藏馆')).toBeVisible();
  expect(askedFor(gateway, 28)).toBe(asked);
});

test('past campaigns, after a load that fails', async ({ page, gateway }) => {
  gateway.next('/market/market/hisMissionGps', { code: '5000', message: '系统繁忙' });
  // The list and the poster each fail once, so 重新加载 is needed twice: first for the list, then for
  // the picture in the opened campaign.
  gateway.next('/images/campaigns/past-4-poster.svg', { status: 500 });
  await openScreen(page, gateway, { name: 'ActiveHistoryPage' });
  await button(page, '重新加载').click();
  await page.getByRole('button', { name: /^中秋赏月行，\d{4}-\d\d-\d\d - / }).click();
  await button(page, '重新加载').click();
  await expect(page.getByRole('img', { name: '中秋赏月行' })).toBeAttached();
  await expect(page.getByText('加载中', { exact: true })).toHaveCount(0);
  await expect(button(page, '重新加载')).toHaveCount(0);
});

test('a card that the rider has turns', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'CollectionHallPage' });
  await button(page, '查看奖励，清凉一夏纪念卡').click();
  await expect(page.getByText('编号：CG000352')).toBeVisible();
  const canvas = page.frameLocator('iframe').locator('canvas');
  // Each poll adds the canvas as a data URL, and equal pictures count once. Getting past 2 takes
  // three different pictures, which a card standing still wouldn't give.
  const seen = new Set<string>();
  // An empty picture, and the card from two sides.
  await expect
    .poll(
      async () => seen.add(await canvas.evaluate((one: HTMLCanvasElement) => one.toDataURL())).size,
    )
    .toBeGreaterThan(2);
});
