/*
 * Drives the screens for relatives' cards in a browser against a scripted gateway: linking a card,
 * unlinking it, raising the shared balance, saving a QR card and reading a clock-in map. Each test
 * begins with the same stored session and an installed page clock, then opens its screen by route
 * name. An answer that has to differ is put on the gateway before the tap that asks for it.
 * Results are read from the page, and from the router's stack where the way back matters.
 */
import type { Page } from '@playwright/test';

import { sentTo } from './support/mall';
import { openScreen } from './support/openScreen';
import { answerIn, sitOut } from './support/payApps';
import { button, field, goTo, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const back = (page: Page) => page.evaluate(() => window.phone.back());
const stackOf = (page: Page) => page.evaluate(() => window.router.stack());
const balance = (page: Page) => page.getByText('当前余额');

async function open(page: Page, name: RegExp): Promise<void> {
  await untilTapsCount(page);
  await page.getByRole('button', { name }).first().click();
}

/**
 * The keys are labels without their 请输入, which is put in front here: 卡号 fills the field 请输入卡号.
 */
async function fill(page: Page, typed: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(typed)) await field(page, `请输入${label}`).fill(text);
}

/**
 * Must start on the list of cards. The card's page and its dialog both have a 取消绑定 button, so the
 * second click is scoped to the dialog. Waiting for the balance means that the list is back when
 * this returns, and the caller can open another card.
 */
async function unlink(page: Page, holder: RegExp, told: string): Promise<void> {
  await open(page, holder);
  await button(page, '取消绑定').click();
  await page.getByRole('dialog').getByRole('button', { name: '取消绑定' }).click();
  await says(page, told);
  await expect(balance(page)).toBeVisible();
}

// The clock has to be in place before a screen opens, so that the page's timers run on it.
test.beforeEach(async ({ preset, page }) => {
  await preset(session);
  await page.clock.install();
});

test('the guide leads to linking a parent’s card, which is unlinked at once', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'NursingGuidePage' });
  await expect(page.getByText('可以关联哪些卡')).toBeVisible();
  await goTo(page, '关联公交卡');
  // 父亲 has reached its limit and gives only a message; 母亲 is still free, so the test goes on with
  // that one.
  await open(page, /^父亲/);
  await says(page, '此类型卡绑定已上限');
  await open(page, /^母亲/);
  await button(page, '获取验证码').click();
  await page.getByRole('dialog', { name: '请输入正确的手机号码' }).getByRole('button').click();
  await fill(page, { 卡号: '3000100031111', 姓名: '王秀英', 身份证号: '110101550102123' });
  await fill(page, { 手机号: '13900001955', 验证码: '000000' });
  await button(page, '获取验证码').click();
  await back(page);
  await button(page, '确认关联').click();
  await says(page, '验证码错误');

  // What was typed comes back, and the wait for another code is still running. Only the code has
  // to be entered again.
  await open(page, /^母亲/);
  await expect(field(page, '请输入姓名')).toHaveValue('王秀英');
  await expect(page.getByRole('button', { name: /秒后重新发送/ })).toBeDisabled();
  await fill(page, { 验证码: '123456' });
  await button(page, '确认关联').click();
  // The mask is four digits, eight stars and four digits, however many are hidden: 3000100031111
  // has just five in the middle.
  await expect(button(page, '王秀英，3000********1111')).toBeVisible();
  // The linking form is off the stack, so back leads to the guide and not into a form that was
  // already sent.
  expect(await stackOf(page)).toEqual(['MainTabPage', 'NursingGuidePage', 'NursingModePage']);

  await unlink(page, /^王秀英/, '解绑成功');
  await expect(page.getByText('王秀英')).toHaveCount(0);
});

test('a child’s card is linked and waits to be unlinked; a parent’s shows its rides', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'NursingModePage' });
  await goTo(page, '关联公交卡');
  await open(page, /^子女/);
  await fill(page, { 卡号: '3000200042222', 姓名: '陈果', 学号: 'S7' });
  await fill(page, { 身份证号: '110101201509011234' });
  await button(page, '确认关联').click();
  await expect(page.getByText('暂无乘车记录')).toBeVisible();
  expect(await stackOf(page)).toEqual(['MainTabPage', 'NursingModePage']);

  // A child's card is only applied for: it stays in the list as 解绑中, and without its 取消绑定 button
  // no second application can be made.
  await unlink(page, /^陈果/, '解绑申请成功');
  await open(page, /^陈果/);
  await expect(page.getByText('解绑中', { exact: true })).toBeVisible();
  await expect(button(page, '取消绑定')).toHaveCount(0);
  await back(page);

  await open(page, /^更多乘车记录/);
  await expect(page.getByText('余额不足')).toBeVisible();
  await open(page, /^8路上车/);
  await expect(page.getByText('1.50元')).toBeVisible();
});

for (const os of ['android', 'ios']) {
  test(`${os}: both pay apps raise the family’s balance`, async ({ page, gateway }) => {
    await openScreen(page, gateway, { name: 'NursingModePage' }, `/?os=${os}`);
    await expect(balance(page)).toHaveText('当前余额：￥ 36.50');
    await goTo(page, '充值');
    // The amount is chosen once, before the loop. The second payment relies on the page keeping
    // it.
    await page.getByRole('radio', { name: '20 元', exact: true }).click();
    // Each pair is the button in the sheet and the app that it opens; the names differ for WeChat.
    for (const [method, vendor] of [
      ['支付宝', '支付宝'],
      ['微信', '微信支付'],
    ] as const) {
      await goTo(page, '确认充值');
      await expect(page.getByRole('dialog')).toHaveText(/^充值方式支付宝微信关闭$/);
      await button(page, method).click();
      await answerIn(page, vendor, '支付成功');
      await sitOut(page, '充值中', 3000);
      await button(page, '继续充值').click();
    }
    await button(page, '返回').click();
    // Two payments of 20 on top of 36.50 make 76.50, so each was counted exactly once.
    await expect(balance(page)).toHaveText('当前余额：￥ 76.50');
  });
}

test('an unknown balance is no empty wallet, and a refund blocks the top-up', async ({
  page,
  gateway,
}) => {
  // With the connection dropped the amount stays blank; a zero would tell the rider that the money
  // is gone.
  gateway.always('/ewm-card/recharge-order/v1/balanceQuery', { dropped: true });
  gateway.always('/universal/user/v1/refundApplyInfo', { data: { records: [{ state: 0 }] } });
  await openScreen(page, gateway, { name: 'NursingModePage' });
  await goTo(page, '充值');
  await page.getByRole('dialog', { name: '不能充值' }).getByRole('button').click();
  await expect(balance(page)).toHaveText('当前余额：');
  gateway.always('/ewm-card/recharge-order/v1/balanceQuery', { data: 8 });
  await button(page, '重新加载').click();
  await expect(balance(page)).toHaveText('当前余额：￥ 8');
});

test('the cards don’t wait for the balance, nor look a refused unlinking up', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'NursingModePage' });
  await open(page, /3000\*/);
  // The number is the running total of detail queries. Opening the card makes the first. A refusal
  // settles the matter, so it stays at 1; a dropped answer leaves open whether the card was
  // unlinked, so the page asks again and it becomes 2.
  for (const [answer, asked] of [
    [{ code: '5000', message: '系统繁忙' }, 1],
    [{ dropped: true }, 2],
  ] as const) {
    gateway.next('/ewm-card/home/v1/homeCardUnBind', answer);
    await button(page, '取消绑定').click();
    await page.getByRole('dialog').getByRole('button', { name: '取消绑定' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect.poll(() => sentTo(gateway, 'queryHomeCardDataDetail')).toHaveLength(asked);
  }
  // This promise never settles, so the balance stays unanswered while the card must still open.
  gateway.next('/ewm-card/recharge-order/v1/balanceQuery', { until: new Promise(() => {}) });
  await back(page);
  await open(page, /3000\*/);
  await expect(button(page, '取消绑定')).toBeVisible();
});

test('the QR card is saved only where the album takes it', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'MyFamilyPage' });
  await button(page, '添加备注').click();
  await expect(field(page, '添加备注')).toBeFocused();
  await goTo(page, '添加新成员');
  await goTo(page, '我的二维码');
  await button(page, '保存至相册').click();
  await says(page, '保存成功');
  const saved = await page.evaluate(() =>
    window.phone.calls.find(({ module }) => module === 'Album'),
  );
  // Base64 of a JPEG begins with /9j/, and the 4000 characters after it rule out a nearly empty
  // picture.
  expect(saved?.args).toEqual([expect.stringMatching(/^\/9j\/.{4000}/), 'jpeg']);
  await page.evaluate(() => window.phone.answer('Album', 'save', new Error('refused')));
  await button(page, '保存至相册').click();
  await says(page, '保存失败');
});

test('the clock-in map draws its station, and its panel rises without a drag', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'NursingCardClockPage', params: { selTeb: '2' } });
  // Back does not dismiss the sheet over this map: its 关闭 button must still be there to press.
  await back(page);
  await button(page, '关闭').click();
  await expect(page.frameLocator('iframe[title="地图"]').locator('.clocked')).toHaveText(
    '市民广场',
  );
  await button(page, '展开面板').click();
  await expect(page.getByText('186上车').first()).toBeInViewport();
  // A click that finds its target moving scrolls to it anew, which would pull the panel back down.
  const stations = page.getByRole('tab', { name: '打卡站点' });
  // Holds the last reading, so the first try fails against undefined and two equal ones in a row
  // are needed: 500, 420, 420 passes on the third.
  let place: number | undefined;
  await expect(async () => {
    const before = place;
    place = (await stations.boundingBox())?.y;
    expect(place).toBe(before);
  }).toPass({ intervals: [200] });
  await stations.click();
  await button(page, '收起面板').click();
  await expect(page.getByText('已打卡站点')).not.toBeInViewport();
});
