/*
 * Plays a rider's use of the driverless bus screens: booking, switching lines, cancelling and
 * showing the boarding code. The tests steer the server through `gateway`: `next` arranges answers
 * for coming requests to one path, and `requests` tells afterwards what the app sent. `sent`
 * narrows that record to one call, so a test can check both what the rider sees and what was asked
 * for. An answer has to be arranged before the tap or the screen that asks for it. The
 * `beforeEach` presets a logged-in session, and the last test presets anew without a login.
 */
import type { Page } from '@playwright/test';

import { askAs } from '../gateway/askAs';
import type { Gateway } from '../gateway/createGateway';
import { reserveNextBus } from '../gateway/driverless/reserveNextBus';
import type { Target } from '../src/app/navigation/routerHelper';

import { openScreen } from './support/openScreen';
import { readCode } from './support/readCode';
import { button, field, goTo, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const SERVICE = '/ewm-driverless/driverless/v2';

/**
 * Gives the `data` of each recorded request to one call, in recorded order, or an empty list when
 * there was none. The path has to match in full, so 'queryPlan' does not pick up
 * 'queryUserPlanList'. The list is made at the moment of the call; to wait for a further request,
 * call it again inside `expect.poll`.
 */
const sent = (gateway: Gateway, call: string) =>
  gateway.requests.filter(({ path }) => path === `${SERVICE}/${call}`).map(({ data }) => data);

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name });
/**
 * The text may be part of a longer one. Hidden matches are dropped, as a strict assertion would
 * fail on two elements with the same text.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });
const map = (page: Page) => page.frameLocator('iframe[title="地图"]');

/**
 * The name is matched as a part of the button's accessible name, so the line's name alone finds a
 * card that says more.
 */
async function openCard(page: Page, name: string) {
  await untilTapsCount(page);
  await page.getByRole('button', { name }).click();
}

test.beforeEach(({ preset }) => preset(session));

test('from the home tab to a booking with a new passenger, and on to its code', async ({
  page,
  gateway,
}) => {
  await page.goto('/');
  await goTo(page, '智驾专线');
  await button(page, '进入').click();
  await goTo(page, '立即预约');
  await openCard(page, '智驾1号线');
  await button(page, '立即预约').click();
  await button(page, '我知道了').click();
  await expect(page.getByRole('radio', { name: '已售空' })).toBeDisabled();
  await button(page, '确认预约').click();
  await says(page, '请先添加位乘车人！');

  await goTo(page, '添加乘车人');
  await goTo(page, '新增乘车人');
  await field(page, '请输入姓名').fill('周小满');
  await field(page, '请输入身份证号').fill('110101201001019876');
  await button(page, '确认').click();
  await tick(page, '周小满').click();
  await tick(page, '林晓月').click();
  await tick(page, '陈小澈').click();
  await button(page, '确认').click();
  // The number is masked to its first six and last four digits: of the 18 digits typed above,
  // eight turn into stars.
  await expect(shown(page, '身份证 110101********9876')).toBeVisible();
  // With three passengers chosen, no further one can be added. One is then taken out, so the order
  // is for two.
  await expect(button(page, '添加乘车人')).toBeDisabled();
  await button(page, '删除乘车人林晓月').click();

  gateway.next(`${SERVICE}/addUserPlan`, { code: '4001', message: '该班次余座不足' });
  // Counted before the tap, so the poll below can tell that the refusal makes the app ask for the
  // plan exactly once more.
  const asked = sent(gateway, 'queryPlan').length;
  await button(page, '确认预约').click();
  await says(page, '该班次余座不足');
  await expect.poll(() => sent(gateway, 'queryPlan').length).toBe(asked + 1);

  // Measured before the tap, because the button may be gone once the booking has succeeded.
  const confirm = (await button(page, '确认预约').boundingBox())!;
  await button(page, '确认预约').click();
  await says(page, '预约成功');
  // A second tap on the same spot, now landing on whatever has taken the button's place. It must
  // neither book again nor lead away from the order.
  await page.mouse.click(confirm.x + 20, confirm.y + 20);
  await expect(shown(page, '乘车人：周小满 陈小澈')).toBeVisible();
  // Two in all: the one refused with 4001 and the one that went through. The tap without a
  // passenger and the late tap on the old spot sent none.
  expect(sent(gateway, 'addUserPlan')).toHaveLength(2);
  expect(sent(gateway, 'addUserPlan')[1]).toMatchObject({
    takeUserId: '100103,100101',
    lineUuid: '3002_0',
  });
  expect(await stored(page, 'checkedUser')).toBeNull();

  await button(page, '返回').click();
  await expect(page.getByRole('timer', { name: '距上车还剩' })).toBeVisible();
  await openCard(page, '智驾1号线');
  // Listens before the tap; started afterwards, it could miss a quick answer. The code on the
  // screen is then compared with the very text the server sent, by polling, since it is drawn some
  // time after the answer.
  const answer = page.waitForResponse(/takeBus/);
  await goTo(page, '刷码上车');
  const { data: hex } = (await (await answer).json()) as { data: string };
  await expect.poll(() => readCode(page)).toBe(hex);
});

test('the map turns round, and switches to a planned line that cannot be booked', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'AiBusListPage' });
  await page.getByRole('button', { name: '会展专线' }).scrollIntoViewIfNeeded();
  await expect(page.getByRole('button', { name: '大学城专线' })).toBeAttached();
  await openCard(page, '智驾1号线');
  await expect(map(page).getByRole('button', { name: '智能驾驶车辆3002' }).first()).toBeAttached();
  await button(page, '换向').click();
  await expect(page.getByRole('group', { name: '从会展中心到湖滨公园' })).toBeVisible();

  await goTo(page, '切换线路');
  await expect(page.getByRole('listitem', { name: '车辆' }).first()).toBeAttached();
  // Holds back the first line's answer by 1.5 seconds, so that the second line is chosen while the
  // first is still on its way.
  gateway.next('/alchemy/nextbus-alchemy/v2/queryLineBasic', { delay: 1500 });
  const overruled = page.waitForRequest(/queryLineBasic/);
  await page.getByRole('button', { name: '智驾2号线' }).click();
  const late = (await overruled).response();
  await page.getByRole('button', { name: '文旅接驳线' }).click();
  // Without this wait the checks below could pass before the overruled answer had arrived and had
  // its chance to replace the newer line.
  await late;
  await expect(page.getByRole('group', { name: '从轮渡码头到图书馆' })).toBeVisible();
  await expect(button(page, '换向')).toBeHidden();
  await expect(map(page).getByRole('button', { name: '轮渡码头' })).toBeVisible();
  // The vehicle seen on the first line's map must not stay behind on the new one.
  await expect(map(page).getByRole('button', { name: '智能驾驶车辆3002' })).toHaveCount(0);

  await goTo(page, '切换线路');
  await page.getByRole('button', { name: '智驾3号线' }).click();
  await expect(button(page, '立即预约')).toBeDisabled();
  await expect(map(page).getByAltText('澈港西站')).toHaveAttribute('src', /_gray\.png$/);
});

test('one passenger is cancelled in the detail, the rest from the list', async ({
  page,
  gateway,
}) => {
  // Books straight at the gateway with the session's token, so there is an order to cancel without
  // filling in the form. The ids are compared with the cancel requests at the end.
  const ids = await reserveNextBus(askAs(gateway, session.token));
  await openScreen(page, gateway, { name: 'MyReservationPage' });
  await openCard(page, '智驾2号线');
  await expect(page.getByRole('timer', { name: '发车倒计时' })).toBeVisible();
  await expect(map(page).getByRole('button', { name: '澈港大学' })).toBeAttached();

  // Drags the sheet up by its handle, from 16 pixels below the button's top edge to 120 pixels
  // from the top of the page. The 60 steps give the page a run of moves, as a finger would,
  // instead of one jump.
  const grip = (await button(page, '展开').boundingBox())!;
  await page.mouse.move(40, grip.y + 16);
  await page.mouse.down();
  await page.mouse.move(40, 120, { steps: 60 });
  await page.mouse.up();
  await expect(button(page, '收起')).toBeVisible();

  await button(page, '取消预约').click();
  await button(page, '提交').click();
  await says(page, '请选择要取消行程的乘车人');
  await tick(page, '林晓月').click();
  // The cancelling itself succeeds and only the list loaded after it is lost. So both messages
  // come, and the passenger must read as cancelled all the same.
  gateway.next(`${SERVICE}/queryUserPlanList`, { dropped: true });
  await button(page, '提交').click();
  await says(page, '取消预约成功');
  await says(page, '网络开小差了，请稍后再试');
  await expect(shown(page, '已取消').first()).toBeVisible();
  await goTo(page, '刷码上车');
  await page.getByRole('radio', { name: '林晓月' }).click();
  await says(page, '该用户已取消预约');
  await button(page, '返回').click();
  await expect(shown(page, '取消时间')).toBeVisible();

  await button(page, '返回').click();
  await button(page, '取消预约').click();
  await button(page, '确定').click();
  await expect(shown(page, '暂时没有出行订单')).toBeVisible();
  await page.getByRole('tab', { name: '已取消' }).click();
  await expect(shown(page, `订单号：${ids.resId}`)).toBeVisible();
  // The first request names one passenger; the second carries the ids alone and so cancels the
  // rest. The submit with nobody ticked adds no entry.
  expect(sent(gateway, 'cancelBus')).toEqual([{ ...ids, takeUserId: '100102', online: '1' }, ids]);
});

test('a booking whose answer is lost keeps its form, and is found at the next tap', async ({
  page,
  gateway,
}) => {
  const selLine = { lineUuid: '3002_0' };
  const params = { selLine, lineBasic: selLine };
  await openScreen(page, gateway, { name: 'ReservationInfoPage', params });
  await goTo(page, '添加乘车人');
  await tick(page, '林晓月').click();
  await button(page, '确认').click();
  await expect(button(page, '删除乘车人林晓月')).toBeVisible();
  // Lets the request reach the server and then drops the answer, so the booking exists while the
  // app sees a network failure. The route stays for the second tap too, where a repeated booking
  // request would fail in the same way.
  await page.route('**/addUserPlan', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, '确认预约').click();
  await says(page, '网络开小差了，请稍后再试');
  await expect(button(page, '删除乘车人林晓月')).toBeVisible();
  await button(page, '确认预约').click();
  await says(page, '预约成功');
  await expect(shown(page, '乘车人：林晓月')).toBeVisible();
  expect(sent(gateway, 'addUserPlan')).toHaveLength(1);
});

test('a link keeps its place where the other one is missing', async ({ page, gateway }) => {
  // The first link is null. If the app closed the gap, '/pages/two' would move up to the first
  // button and the second would lead nowhere.
  gateway.next(`${SERVICE}/getHomeProperties`, { data: [null, '/pages/two'] });
  await openScreen(page, gateway, { name: 'AiBusStartPage' });
  await button(page, '澈港首线').click();
  await button(page, '智能小车').click();
  await expect(page.getByRole('heading', { name: '智能小车' })).toBeVisible();
});

test('the home loads again when a bus leaves, and after a time in the pocket', async ({
  page,
  gateway,
}) => {
  // The countdown runs from `currentTime` to `beginTime`. The first answer leaves one second, so
  // the bus leaves at once and the home has to ask again. The second leaves 26 hours, 3 minutes
  // and 50 seconds, shown as 1天2时3分; the third leaves 20 minutes less, 1天1时43分. The spare 50
  // seconds keep the minute from changing while the test looks.
  const coming = (beginTime: string) => ({
    data: [{ resId: 1, lineName: '智驾1号线', currentTime: '2026-03-15 08:00:00', beginTime }],
  });
  const path = `${SERVICE}/queryUserNearPlan`;
  gateway.next(
    path,
    coming('2026-03-15 08:00:01'),
    coming('2026-03-16 10:03:50'),
    coming('2026-03-16 09:43:50'),
  );
  await openScreen(page, gateway, { name: 'AiBusPage' });
  await expect(page.getByRole('timer')).toHaveAccessibleName('距上车还剩： 1天2时3分');
  await page.evaluate('phone.background(), phone.foreground()');
  await expect(page.getByRole('timer')).toHaveAccessibleName('距上车还剩： 1天1时43分');
});

test('the code shows only inside its window', async ({ page, gateway }) => {
  const ids = await reserveNextBus(askAs(gateway, session.token));
  // Freezes the page's clock relative to the test runner's time. A negative number lies ahead: -21
  // is 21 minutes from now.
  const minutesAgo = (minutes: number) => page.clock.setFixedTime(Date.now() - minutes * 60_000);
  const veil = shown(page, '乘车码于上车前10分钟显示');
  const code = page.getByRole('img', { name: '二维码' });
  await minutesAgo(20);
  await openScreen(page, gateway, {
    name: 'SelectQRcodePage',
    params: { ...ids, type: 'starting' },
  });
  await expect(veil).toBeVisible();
  // While the code is veiled, it is not even asked for.
  expect(sent(gateway, 'takeBus')).toEqual([]);

  await minutesAgo(0);
  await button(page, '刷新二维码').click();
  await expect(code).toBeVisible();

  await minutesAgo(-21);
  await button(page, '刷新二维码').click();
  await expect(veil).toBeVisible();
  await expect(code).toBeHidden();
});

test('the single-screen booking', async ({ page, gateway }) => {
  const selLine = { lineUuid: '3001_0', lineBh: 3001 };
  const target: Target = { name: 'AiBusConfirmPage', params: { selLine } };
  // Holds for the first opening only: the refusal shows as a message, and no empty dialog may
  // stand in the way. The second opening gets the article.
  gateway.next('/universal/richText/v1/getInfo', { code: '5000', message: '文章不存在' });
  await openScreen(page, gateway, target);
  await says(page, '文章不存在');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await openScreen(page, gateway, target);
  const article = page.frameLocator('iframe[title="正文"]');
  await expect(article.getByText('欢迎乘坐文旅接驳线')).toBeVisible();
  await button(page, '我知道了').click();
  await button(page, '展开').click();
  await expect(page.getByRole('listitem')).toHaveCount(4);
  await button(page, '确认预约').click();
  await says(page, '请选择班次！');

  await page.getByRole('button', { name: '选择班次' }).click();
  await page.getByRole('combobox', { name: '日期' }).selectOption({ index: 2 });
  await page.getByRole('combobox', { name: '班次' }).selectOption('08:30');
  await button(page, '确定').click();
  await goTo(page, '乘车人员，添加乘车人');
  await expect(page.getByText(/^预约时间：.* 08:30$/)).toBeVisible();
  await tick(page, '林晓月').click();
  await button(page, '确认').click();
  await expect(button(page, '乘车人员，林晓月')).toBeVisible();
  await button(page, '确认预约').click();
  await expect(page.getByRole('button', { name: /文旅接驳线.*08:30.*林晓月/ })).toBeVisible();
  await expect(button(page, '查看订单')).toBeDisabled();
});

test('a rider who will not log in gets in, and out again', async ({ page, gateway, preset }) => {
  await preset({ userOnceOpen: session.userOnceOpen });
  // Waits for the login screen before going back, as an earlier back would close the screen
  // beneath it.
  const declineLogin = async () => {
    await expect(field(page, '请输入手机号')).toBeVisible();
    await page.evaluate('phone.back()');
  };
  await page.goto('/');
  await goTo(page, '智驾专线');
  await button(page, '进入').click();
  await declineLogin();
  await goTo(page, '预约记录');
  await declineLogin();
  await untilTapsCount(page);
  await button(page, '返回').click();
  await expect(shown(page, '加载失败')).toBeVisible();
  await untilTapsCount(page);
  await button(page, '返回').click();
  await expect(button(page, '智驾专线')).toBeVisible();
  expect(sent(gateway, 'queryUserNearPlan')).toHaveLength(1);
  expect(JSON.stringify(gateway.requests)).not.toContain('智能驾驶首页');
});
