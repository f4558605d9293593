/*
 * Walks whole journeys through the app from its home page, each crossing several screens: from
 * registering to a ride code, from a short balance back to a code, from points to goods, from a
 * prize to a ride. The last two tests go through the web pages of the home grid and through a
 * change of riders on one phone. What a test needs of a rider, such as balance, points or session,
 * is set before the page loads. Numbers shown on one tab are then compared with what was done on
 * another.
 */
import type { Page } from '@playwright/test';

import { openNamed, scanAtCounter, shows } from './support/mall';
import { answerIn, sitOut } from './support/payApps';
import { readCode } from './support/readCode';
import { button, field, goTo, logIn, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const back = (page: Page) => button(page, '返回').click();
/**
 * Polls, because the code may be drawn some time after its screen opens.
 */
const showsCode = (page: Page) => expect.poll(() => readCode(page)).not.toBe('');

/** With the back key, through whatever is open. */
const backToTabs = (page: Page) =>
  expect(async () => {
    // A stack of one means that only the tabs are left. Each try looks first and presses back at
    // most once, so back is not pressed on the tabs themselves. A press that closes only a dialog
    // leaves the stack as it was, and the next try presses again.
    const isThere = () => page.evaluate(() => window.router.stack().length === 1);
    if (!(await isThere())) await page.evaluate(() => window.phone.back());
    expect(await isThere()).toBe(true);
  }).toPass({ intervals: [100] });

/**
 * Token, id and login name have to belong to one rider. The name ends in the id's last digit, so
 * 1003 gets a number ending in 3, and two ids with the same last digit would share one.
 */
const asRider = (id: number) => ({
  ...session,
  token: `t-${id}-1`,
  userId: id,
  userInfo: { id, loginName: `1380000000${id % 10}` },
});

test('a stranger registers, proves who they are, signs a channel and has a code', async ({
  page,
}) => {
  // The clock is replaced before the page loads, so that the page's own timers run on it.
  await page.clock.install();
  await page.goto('/');
  await button(page, '同意').click();
  await button(page, '乘车码').click();
  await tab(page, '注册').click();
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await field(page, '请输入手机号').fill('13800000009');
  await field(page, '请输入验证码').fill('123456');
  await field(page, '设置6位数以上的密码').fill('abc456');
  await button(page, '完成注册').click();
  await says(page, '注册成功');
  // Registering does not log the rider in: the same number and password are entered once more.
  await field(page, '请输入手机号').fill('13800000009');
  await field(page, '请输入密码').fill('abc456');
  await button(page, '登录').click();
  await says(page, '登录成功');
  await button(page, '跳过').click();

  await goTo(page, '乘车码');
  await goTo(page, '手动认证');
  await field(page, '请输入您的姓名').fill('林小港');
  await field(page, '请输入您的身份证号').fill('110101199202024321');
  await button(page, '提交认证').click();
  await says(page, '认证成功');

  // The same entry leads one step further each time: first to the login, then to the identity
  // check, now to the payment channel, and at last to the code.
  await goTo(page, '乘车码');
  await button(page, '去授权').click();
  await goTo(page, '去开通');
  await goTo(page, '支付宝免密支付，签约');
  await answerIn(page, '支付宝', '签约成功');
  await sitOut(page, '签约中', 8000);
  await showsCode(page);
  await goTo(page, '乘车记录');
  await shows(page, '暂无乘车记录');
});

test('a short balance is topped up on the points tab, and the code is back', async ({
  page,
  preset,
  gateway,
}) => {
  // Starting from 1, a top-up of 20 has to show as 21.00, and the code is offered again.
  gateway.riders.owner.balance = 1;
  await preset(session);
  await page.clock.install();
  await page.goto('/');
  await button(page, '乘车码').click();
  await goTo(page, '去充值');
  await expect(button(page, '余额1.00元')).toBeVisible();
  await goTo(page, '充值');
  await page.getByRole('radio', { name: '20 元', exact: true }).click();
  await goTo(page, '确认充值');
  await button(page, '支付宝').click();
  await answerIn(page, '支付宝', '支付成功');
  await sitOut(page, '充值中', 3000);
  // Looked up inside the dialog, as the screen behind it may have a return button of its own.
  await page.getByRole('dialog').getByRole('button', { name: /返回/ }).click();
  await expect(button(page, '余额21.00元')).toBeVisible();
  await goTo(page, '乘车码');
  await showsCode(page);
});

test('the points of a sign-in buy goods, which are picked up with their code', async ({
  page,
  preset,
  gateway,
}) => {
  // The test ends at 0 points, so these 55 and the points of the sign-in together make up the
  // price of the mug. A change to one of the three needs the others adjusted.
  gateway.riders.owner.points = 55;
  await preset(session);
  await page.goto('/');
  await tab(page, 'vuv').click();
  await button(page, '签到').click();
  await button(page, '好的').click();
  await openNamed(page, '澈港公交马克杯');
  await button(page, '马上兑换').click();
  await goTo(page, '确认');
  await shows(page, '兑换成功');
  await button(page, '查看订单').click();
  await button(page, '去领取').click();
  await scanAtCounter(page);
  await button(page, '好的').click();
  await backToTabs(page);
  // Both tabs show the points, and neither may keep the count from before the exchange.
  await expect(button(page, '积分，0')).toBeVisible();
  await tab(page, '我的').click();
  await expect(button(page, '我的积分，0')).toBeVisible();
});

test('a campaign’s prize is found among the tickets, and ridden with', async ({ page, preset }) => {
  await preset(asRider(1003));
  await page.goto('/');
  await tab(page, 'vuv').click();
  await expect(button(page, '电子客票，1张')).toBeVisible();
  await goTo(page, '点亮公交车');
  await button(page, '点亮纯电巴士').click();
  await button(page, '立即领取').click();
  await button(page, '好的').click();
  await backToTabs(page);
  // The rider began with one ticket. The prize makes it two without a reload of the page.
  await goTo(page, '电子客票，2张');
  await goTo(page, '去使用，公交体验券');
  await expect(button(page, '公交体验券')).toBeVisible();
  await showsCode(page);
});

test('the web pages of the home grid open, and lead back', async ({ page, preset }) => {
  await preset(asRider(1003));
  await page.goto('/');
  const entries = [
    '定制公交',
    '问卷收集',
    '畅游澈港',
    '失物招领',
    '公交众筹',
    '称谓计算',
    '公务租车',
  ];
  // The next entry can be tapped only from the home grid, so a page that fails to lead back stops
  // the following round. The last return is checked after the loop.
  for (const entry of entries) {
    await openNamed(page, entry);
    await page.frameLocator('iframe:visible').getByRole('button', { name: '回到首页' }).click();
  }
  await expect(tab(page, '首页')).toBeVisible();
});

test('nothing of a rider is left for whoever holds the phone next', async ({ page, preset }) => {
  async function enterAs(phone: string): Promise<void> {
    await untilTapsCount(page);
    await tab(page, '我的').click();
    await logIn(page, phone, 'abc123');
    await says(page, '登录成功');
  }

  // Ends on the tabs after two steps back, which `enterAs` and the checks rely on.
  async function logOut(): Promise<void> {
    await tab(page, '我的').click();
    await goTo(page, '设置');
    await button(page, '退出登录').click();
    await button(page, '退出').click();
    await shows(page, '下一站更精彩');
    await back(page);
    await back(page);
  }

  async function openRides(channel: string): Promise<void> {
    await goTo(page, '乘车码');
    await showsCode(page);
    await goTo(page, '乘车记录');
    await tab(page, channel).click();
  }

  const favourite = page.getByRole('button', { name: /^12/ }).first();
  // The whole local storage as one text. `lastUserId` is blanked because the id it holds would set
  // off the search for traces of the rider.
  const kept = () => page.evaluate(() => JSON.stringify({ ...localStorage, lastUserId: '' }));

  // No session is preset, so both riders come in through the login page and leave by logging out.
  await preset({ userOnceOpen: session.userOnceOpen });
  await page.goto('/');
  await enterAs('13800000001');
  await goTo(page, '搜索公交线路、车站、地点');
  await page.locator('input:visible').fill('K1');
  await openNamed(page, 'K1');
  // The history must really be stored first. Otherwise the empty search of the second rider would
  // prove nothing.
  await expect.poll(kept).toContain('SE_HIST');
  await backToTabs(page);
  await openRides('地铁');
  await shows(page, '待支付');
  await tab(page, '汐湾公交').click();
  await shows(page, '支付宝:未支付');
  await back(page);
  await back(page);
  await tab(page, 'vuv').click();
  await expect(button(page, '余额36.50元')).toBeVisible();
  await tab(page, '首页').click();
  await tab(page, '收藏路线').click();
  await expect(favourite).toBeVisible();

  await logOut();
  // Looks for the rider's id, phone number and part of the name under every key.
  expect(await kept()).not.toMatch(/1001|13800000001|小澈/);
  await tab(page, '首页').click();
  await expect(favourite).toHaveCount(0);

  await enterAs('13800000003');
  await button(page, '跳过').click();
  await goTo(page, '搜索公交线路、车站、地点');
  await shows(page, '您可以搜索');
  await backToTabs(page);
  await expect(page.getByRole('button', { name: '问卷收集' })).toBeVisible();
  await openRides('地铁');
  await shows(page, '暂无乘车记录');
  await tab(page, '汐湾公交').click();
  await shows(page, '暂无乘车记录');
  await back(page);
  await back(page);
  await tab(page, 'vuv').click();
  await expect(button(page, '余额20.00元')).toBeVisible();

  await logOut();
  // A count of zero includes hidden elements, so a covered screen that still holds the second
  // rider's data fails too.
  await expect(page.getByText(/员工商城|司机签到|问卷收集|20\.00|3000|0003/)).toHaveCount(0);
  expect(await kept()).not.toMatch(/1003|13800000003|周安/);
});
