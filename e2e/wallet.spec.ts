/*
 * Drives the wallet through a browser: topping up with the pay apps, and asking for the balance
 * back as a refund. A test opens a screen, taps as a rider would, and plays the pay app's part
 * through answerIn. The server side is the gateway, whose balances, queued answers and recorded
 * requests the tests read and change. A queued answer must therefore be set before the step whose
 * request should take it, and after any earlier request for the same path.
 */
import type { Page } from '@playwright/test';

import { openScreen } from './support/openScreen';
import { answerIn, payApp, sitOut } from './support/payApps';
import { button, field, goTo, pullDown, says, session } from './support/rider';
import { expect, test } from './support/test';

const ORDER = '/ewm-card/recharge-order/v1/rechargeOrder';
const BALANCE = '/ewm-card/recharge-order/v1/balanceQuery';
const REFUNDS = '/universal/user/v1/refundApplyInfo';

const APPLY = '/universal/user/v1/submitRefundApply';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
/**
 * The match is exact, so a longer title that merely contains 充值 does not count as the top-up
 * screen.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const back = (page: Page) => button(page, '返回').click();

/**
 * An amount must be chosen first, since the confirm button stays disabled without one. It ends
 * with the tap on the method; how the payment turns out is left to the caller.
 */
async function payBy(page: Page, method: string): Promise<void> {
  await goTo(page, '确认充值');
  await button(page, method).click();
}

test.beforeEach(async ({ preset, page }) => {
  await preset(session);
  // The clock goes in before a screen is opened, so that the app's timers are made on it from the
  // start.
  await page.clock.install();
});

for (const os of ['android', 'ios'] as const) {
  test(`${os}: each pay app tops the wallet up, and a cancelled payment does not`, async ({
    page,
    gateway,
  }) => {
    await openScreen(page, gateway, { name: 'WalletOld' }, `/?os=${os}`);
    await expect(page.getByText('¥36.50')).toBeVisible();
    await button(page, '充值').click();
    await expect(button(page, '确认充值')).toBeDisabled();
    await page.getByRole('radio', { name: '20 元', exact: true }).click();

    await payBy(page, '微信');
    await answerIn(page, '微信支付', '取消');
    await says(page, os === 'ios' ? '支付失败' : '充值失败');

    // The method's label and the pay app's name can differ: 微信 is answered as 微信支付. Three paid
    // rounds of 20 turn 36.50 into 96.50; had the cancelled one counted too, the wallet would show
    // 116.50.
    for (const [method, vendor] of [
      ['抖音支付', '抖音支付'],
      ['支付宝', '支付宝'],
      ['微信', '微信支付'],
    ] as const) {
      await payBy(page, method);
      await answerIn(page, vendor, '支付成功');
      await sitOut(page, '充值中', 3000);
      await button(page, '继续充值').click();
    }
    await back(page);
    await expect(page.getByText('¥96.50')).toBeVisible();
    // The pattern takes whole yuan without decimals, so it passes over the balance ¥96.50 and
    // finds the ¥20 of a top-up.
    await expect(page.getByText(/^¥\d+$/).first()).toHaveText('¥20');
  });

  test(`${os}: a top-up above the hub signs nothing and closes nothing`, async ({
    page,
    gateway,
  }) => {
    await openScreen(page, gateway, { name: 'PayManagePage' }, `/?os=${os}`);
    await button(page, '公交钱包，去充值').click();
    await page.getByRole('radio', { name: '30 元' }).click();
    await payBy(page, '抖音支付');
    await answerIn(page, '抖音支付', '支付成功');
    await sitOut(page, '充值中', 9000);
    await expect(page.getByRole('dialog')).toHaveAccessibleName('充值成功，您是否要继续充值');
    await button(page, '继续充值').click();
    await back(page);
    await expect(button(page, '抖音免密支付，未签约')).toBeVisible();
  });

  test(`${os}: no pay app opens for a rider who has left meanwhile`, async ({ page, gateway }) => {
    await openScreen(page, gateway, { name: 'WalletOld' }, `/?os=${os}`);
    await button(page, '充值').click();
    await page.getByRole('radio', { name: '30 元' }).click();
    let release = () => {};
    // The promise runs its callback at once, so release is already the real resolve by the time
    // the route below can be hit.
    const held = new Promise<void>((resolve) => (release = resolve));
    await page.route(`**${ORDER}`, (route) => held.then(() => route.continue()));
    // Listening starts before the tap, or a quick request could be missed. Awaiting it later makes
    // sure that the rider leaves with the order already under way.
    const asked = page.waitForRequest(`**${ORDER}`);
    await payBy(page, '支付宝');
    await asked;
    await back(page);
    await expect(heading(page, '充值')).toHaveCount(0);
    const answered = page.waitForResponse(`**${ORDER}`);
    release();
    await answered;
    // Moving on to another screen gives a late pay app time to appear. Checked straight after the
    // answer, a count of 0 could pass too early.
    await goTo(page, '退款');
    await expect(button(page, '我要退款')).toBeVisible();
    await expect(payApp(page, '支付宝')).toHaveCount(0);
  });
}

test('on an iPhone a payment without a result leaves the screen free for a second try', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'RechargePage' }, '/?os=ios');
  // Makes the phone's alipay call come back with nothing, neither paid nor cancelled.
  await page.evaluate(() => window.phone.answer('alipayManager', 'alipay', undefined));
  await page.getByRole('radio', { name: '100 元' }).click();
  await payBy(page, '支付宝');
  await page.waitForFunction(() => window.phone.calls.some((call) => call.operation === 'alipay'));
  await payBy(page, '微信');
  await answerIn(page, '微信支付', '支付成功');
  await sitOut(page, '充值中', 3000);
  await dialog(page, '充值成功').getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('tab', { name: /vuv/, selected: true })).toBeVisible();
  // This is 36.5 + 100. The try without a result added nothing, or the balance would be 236.5.
  expect(gateway.riders.owner.balance).toBe(136.5);
});

test('a refund is applied for, stops top-ups, and is withdrawn', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'WalletOld' });
  await button(page, '退款').click();
  await button(page, '我要退款').click();
  await field(page, '备注').fill('搬家了');
  // Putting the form off must not lose the remark, which is looked for when the form opens again.
  await button(page, '等等').click();
  await button(page, '我要退款').click();
  await expect(field(page, '备注')).toHaveValue('搬家了');
  await button(page, '提交申请').click();
  // The name joins the remark, the whole balance and the state. A locator searches anew at each
  // use, so this one also finds the entry after the rider has left the screen and come back.
  const waiting = page.getByRole('button', { name: '搬家了，36.5元，等待审核' });
  await expect(waiting).toBeVisible();
  await expect(page.getByText('您有正在审核的订单')).toBeVisible();
  await expect(button(page, '我要退款')).toHaveCount(0);

  await back(page);
  await button(page, '充值').click();
  await dialog(page, '不能充值').getByRole('button', { name: '知道了' }).click();

  await goTo(page, '退款');
  await waiting.click();
  await expect(page.getByRole('img', { name: '退款进度，第1步，共3步，发起退款' })).toBeVisible();
  await button(page, '取消申请').click();
  await expect(page.getByRole('button', { name: '搬家了，36.5元，已取消' })).toBeVisible();
  await expect(button(page, '我要退款')).toBeVisible();
  await back(page);
  await goTo(page, '充值');
  await expect(heading(page, '充值')).toBeVisible();
});

test('a balance that the server has not told is not 0, and is not applied for twice', async ({
  page,
  gateway,
}) => {
  // The answers are taken in order: the wallet's query gets 6006 and shows ¥--, and the refund
  // screen's query gets 5000 and shows its message.
  gateway.next(BALANCE, { code: '6006' }, { code: '5000', message: '系统繁忙' });
  await openScreen(page, gateway, { name: 'WalletOld' });
  await expect(page.getByText('¥--')).toBeVisible();
  await button(page, '退款').click();
  await says(page, '系统繁忙');
  await expect(page.getByText('被驳回')).toBeVisible();
  await button(page, '我要退款').click();
  // The question that comes before the form has its answer.
  await expect(button(page, '提交申请')).toBeVisible();
  // Queued this late so that the list request after the application takes it, not one made before
  // the form. The button must go even though the new list never came.
  gateway.next(REFUNDS, { code: '5000', message: '列表繁忙' });
  await button(page, '提交申请').click();
  await says(page, '列表繁忙');
  await expect(button(page, '我要退款')).toHaveCount(0);
});

test('a top-up that the rider left by hand is in the wallet on the return, or after a pull', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'WalletOld' });
  await expect(page.getByText('¥36.50')).toBeVisible();
  await goTo(page, '充值');
  await expect(heading(page, '充值')).toBeVisible();
  // The balance grows on the server while the top-up screen is open. The first query on the return
  // fails, so the old amount has to stay until the pull asks again.
  gateway.riders.owner.balance = 56.5;
  gateway.next(BALANCE, { code: '5000', message: '系统繁忙' });
  await back(page);
  await says(page, '系统繁忙');
  await expect(page.getByText('¥36.50')).toBeVisible();
  await pullDown(page);
  await expect(page.getByText('¥56.50')).toBeVisible();
});

test('a refund whose answer was lost is not applied for again', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'RefundPage' });
  await button(page, '我要退款').click();
  // The server files it, and the phone never hears of that.
  await page.route(`**${APPLY}`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  // The question that comes before the form has its answer.
  await expect(button(page, '提交申请')).toBeVisible();
  // With the list failing too, the app cannot know that the application exists, so the button is
  // still there. The next tap finds the filed application and shows it instead of a second form.
  gateway.next(REFUNDS, { code: '5000', message: '列表繁忙' });
  await button(page, '提交申请').click();
  await says(page, '列表繁忙');
  await button(page, '我要退款').click();
  await expect(page.getByRole('button', { name: '全额退款，36.5元，等待审核' })).toBeVisible();
  await expect(button(page, '我要退款')).toHaveCount(0);
  expect(gateway.requests.filter(({ path }) => path === APPLY)).toHaveLength(1);
});

test('an open application turns the rider away from the top-up', async ({ page, gateway }) => {
  gateway.always(REFUNDS, { data: { records: [{ state: 20 }] } });
  await openScreen(page, gateway, { name: 'RechargePage' });
  await expect(dialog(page, '不能充值')).toBeVisible();
  // Escape must not get the rider past this dialog: its button is still there to be tapped
  // afterwards.
  await page.keyboard.press('Escape');
  await dialog(page, '不能充值').getByRole('button', { name: '返回' }).click();
  await expect(button(page, '乘车码')).toBeVisible();
});
