/*
 * Follows the points of a rider: earning them by signing in and watching videos, reading their log
 * and rules, and picking up prizes. It also covers what bars the way to the balance and the
 * top-up, and how the tab copes with an ended session or a failed load. Tests that go through the
 * tab start from 120 points, and `sentTo` shows what the gateway was asked.
 */
import type { Page } from '@playwright/test';

import { onView, scanAtCounter, sentTo, shows } from './support/mall';
import { openScreen } from './support/openScreen';
import { button, field, goTo, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

/**
 * Goes back as the phone's own key does, not through a button on the page.
 */
const back = (page: Page) => page.evaluate(() => window.phone.back());

async function openTab(page: Page, address = '/'): Promise<void> {
  await page.goto(address);
  await page.getByRole('tab', { name: 'vuv' }).click();
  await expect(button(page, '积分，120')).toBeVisible();
}

test.beforeEach(({ preset }) => preset(session));

test('a sign-in raises the points and shows in their log', async ({ page, gateway }) => {
  await openTab(page);
  await button(page, '客服热线').click();
  await button(page, '关闭').click();
  await button(page, '签到').click();
  await button(page, '好的').click();
  await expect(button(page, '签到')).toBeDisabled();
  expect(sentTo(gateway, 'signAdd')).toEqual([{ missionId: 1 }]);
  // Once when the tab opened and once after the sign-in, which also makes 125 of the 120 points.
  expect(sentTo(gateway, 'misHomeShowList')).toHaveLength(2);

  await goTo(page, '积分，125');
  await shows(page, '每日签到');
  await shows(page, '125');
});

test('the hotline keeps its place while the cards are read', async ({ page }) => {
  await openTab(page);
  const hotline = button(page, '客服热线');
  const place = await hotline.boundingBox();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 200);
  // Waits until the cards have really scrolled away; before that, an unmoved hotline would prove
  // nothing.
  await expect(button(page, '余额36.50元')).not.toBeInViewport();
  expect(await hotline.boundingBox()).toEqual(place);
});

test('the rules of the points open while they load', async ({ page, gateway }) => {
  // The delay keeps the loading text up long enough to be seen in the open dialog.
  gateway.next('/market/market/queryGjpointdesc', { delay: 4000 });
  await openScreen(page, gateway, { name: 'IntegralDetails' });
  await button(page, '积分规则').click();
  await expect(page.getByRole('dialog').getByText('正在加载..')).toBeVisible();
  await expect(page.getByRole('dialog').getByText('正在加载..')).toBeHidden();
  expect(sentTo(gateway, 'queryGjpointdesc')).toHaveLength(1);
});

test('two videos earn the prize of the day; one that is closed early earns nothing', async ({
  page,
}) => {
  await openTab(page, '/?os=ios');
  await button(page, '去完成').click();
  // Closed before its end, this video must not count, so the next one brings the count to 1/2 and
  // not 2/2.
  await button(page, '关闭').click();
  for (const done of ['1/2', '2/2']) {
    await button(page, '去完成').click();
    await button(page, '看完').click();
    await shows(page, done);
  }
  await button(page, '去领取').click();
  await button(page, '好的').click();
  await expect(button(page, '明天再来')).toBeDisabled();

  const loads = await page.evaluate(() =>
    window.phone.calls.filter(({ operation }) => operation === 'loadRewarded'),
  );
  // Three videos were loaded: the one closed early and the two watched. The first argument is left
  // out of the comparison.
  expect(loads.map(({ args }) => args.slice(1))).toEqual(Array(3).fill(['video-ios', '1001']));
});

test('the balance and the top-up each have their gate', async ({ page, gateway }) => {
  await openTab(page);
  // Changed with the tab already open, so the gate has to go by the rider's state at the tap.
  gateway.riders.owner.isAuthorised = false;
  await button(page, '余额36.50元').click();
  await button(page, '再想想').click();
  // Affects one request only: a refund in this state holds the top-up back, and the next attempt
  // further down gets through.
  gateway.next('/universal/user/v1/refundApplyInfo', { data: { records: [{ state: 0 }] } });
  await button(page, '充值').click();
  await button(page, '知道了').click();

  gateway.riders.owner.isAuthorised = true;
  for (const gate of ['余额36.50元', '充值']) {
    await goTo(page, gate);
    await expect(button(page, '积分，120')).toBeHidden();
    await back(page);
  }
});

test("a rider who declines the login after a session sees a guest's tab", async ({
  page,
  gateway,
}) => {
  await openTab(page);
  // The session ends at the next request for the points, which the return to the tab sets off.
  gateway.next('/activity/market//market/getmypoints', { code: '1003', message: '登录已过期' });
  await page.getByRole('tab', { name: '首页' }).click();
  // Two switches within a second load once.
  await page.waitForTimeout(1000);
  await page.getByRole('tab', { name: 'vuv' }).click();
  await expect(field(page, '请输入密码')).toBeVisible();
  await goTo(page, '返回');
  await shows(page, '请先登录');
  // A guest has no tasks to wait for, so the loading text must not stay.
  await expect(onView(page, '任务加载中...')).toBeHidden();
  await goTo(page, '立即登录');
  await expect(field(page, '请输入密码')).toBeVisible();
});

test('tasks that fail to load leave the balance, and can be loaded again', async ({
  page,
  gateway,
}) => {
  // Fails on each load until it is replaced, so the page can not recover by itself before the
  // rider taps.
  gateway.always('/activity/market//market/misHomeShowList', { code: '5000', message: '系统繁忙' });
  await openTab(page);
  await shows(page, '任务加载失败');
  await expect(button(page, '余额36.50元')).toBeVisible();
  // An override without content lets the tasks load as usual again.
  gateway.always('/activity/market//market/misHomeShowList', {});
  await button(page, '重新加载').click();
  await expect(button(page, '签到')).toBeEnabled();
  await expect(onView(page, '任务加载失败')).toBeHidden();
});

test('points are taken, a chance is drawn and a gift is picked up', async ({ page, gateway }) => {
  // Each prize has a button of the same name, so a tap is first narrowed down to the prize's own
  // row.
  const prize = (name: string) => page.getByRole('listitem').filter({ hasText: name });
  const collect = (name: string) => prize(name).getByRole('button', { name: '去领取' }).click();
  await openScreen(page, gateway, { name: 'MyPointsPrizesPage' });
  await expect(prize('纪念徽章')).toContainText('已领完');
  for (const name of ['50积分', '公交体验券']) {
    await collect(name);
    await button(page, '好的').click();
    await expect(prize(name)).toContainText('已领取');
  }

  await collect('新春福袋');
  await shows(page, '还剩10个福袋');
  // This gift is handed over at a counter, so it counts as taken only after the scan there.
  await scanAtCounter(page);
  await button(page, '好的').click();
  await expect(prize('新春福袋')).toContainText('已领取');

  await untilTapsCount(page);
  await collect('抽奖机会');
  // Frames of other screens may be in the document too, so only a visible one is taken.
  const lottery = page.frameLocator('iframe:visible');
  await lottery.getByRole('button', { name: '立即抽奖' }).click();
  await expect(lottery.getByRole('status')).toHaveText('恭喜获得公交模型');
  await back(page);
  // The prize just drawn has to be in the list on return, where it is picked up like the other
  // gift.
  await collect('公交模型');
  await scanAtCounter(page);
});
