/*
 * These tests follow the double-decker campaign from its stories to buying the pass, its record
 * and its prizes, and then the ways a payment can end. Paying takes three steps: confirm picks the
 * vendor, answerIn plays the pay app's part, and sitOut passes the waiting time on a clock
 * installed before the page loads. Payments differ in when the gateway hears of them, which a test
 * sets on the rider. Requests are counted at the end to prove that nothing was ordered or taken
 * twice.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { holdStatuses } from './support/campaignSteps';
import { openScreen } from './support/openScreen';
import { answerIn, sitOut } from './support/payApps';
import { readCode } from './support/readCode';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const ORDER = '/ewm-ticket/dayTicket/buyDayTicketOrder';
const TAKE = '/market/market/userTakePrize';

type Vendor = '支付宝' | '微信支付';

const orders = (gateway: Gateway) => gateway.requests.filter(({ path }) => path === ORDER);

/**
 * Stops before the pay app is answered, so it also serves when no new payment is expected.
 */
async function confirm(page: Page, vendor: Vendor) {
  await button(page, '购买畅行包').click();
  await page.getByRole('radio', { name: vendor }).click();
  await button(page, '确认支付').click();
}

async function pay(page: Page, vendor: Vendor, outcome: '支付成功' | '取消' = '支付成功') {
  await confirm(page, vendor);
  await answerIn(page, vendor, outcome);
  // The box of the trip to the pay app has the same name as that of the wait.
  await expect(async () => {
    await sitOut(page, '支付中', 5000);
    await expect(page.getByRole('dialog', { name: '支付中' })).toHaveCount(0, { timeout: 500 });
  }).toPass();
}

async function readSuccess(page: Page) {
  await page.getByRole('dialog', { name: '支付成功' }).getByRole('button').click();
  await expect(button(page, '查看畅行包')).toBeVisible();
}

test.beforeEach(async ({ page, preset }) => {
  await preset(session);
  await page.clock.install();
});

test('from the stories to the pass, its record and its prizes', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'FirstDoubleBusPage' });
  await page.mouse.click(180, 200);
  await page.keyboard.press('PageDown');
  await expect(page.getByText(/^1998年/)).toBeInViewport({ ratio: 1 });
  // Scrolls 700 pixels at a time without a pause between tries, until the button at the end of the
  // stories is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(button(page, '参与活动')).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
  await button(page, '参与活动').click();

  await expect(button(page, '去抽奖')).toBeDisabled();
  await button(page, '使用畅行票').click();
  // Without a pass the button only explains itself and the screen stays, so the purchase can
  // follow directly.
  await says(page, '当前未购买畅行包');
  await pay(page, '支付宝');
  await readSuccess(page);

  await goTo(page, '购买记录');
  await expect(page.getByText('9.9元', { exact: true })).toBeVisible();
  await button(page, '返回').click();
  await goTo(page, '查看畅行包');
  await expect(page.getByText('剩余10次')).toBeVisible();
  await button(page, '返回').click();

  await button(page, '去领取，数字纪念票').click();
  await expect(page.getByRole('dialog', { name: '恭喜获得双层巴士纪念票' })).toBeVisible();
  // Until a slow reload answers, the old button sends nothing.
  const release = holdStatuses(gateway);
  await page.evaluate('phone.back()');
  await button(page, '去领取，数字纪念票').click();
  release();
  await goTo(page, '去查看，数字纪念票');
  // The second tap fell while the statuses were held back, so only the first one may have reached
  // the server.
  expect(gateway.requests.filter(({ path }) => path === TAKE)).toHaveLength(1);
  await expect(button(page, '查看奖励，双层巴士纪念票')).toBeVisible();
  await page.evaluate('phone.back()');

  await button(page, '去领取，限时福袋').click();
  const code = Buffer.from(await readCode(page), 'hex').toString();
  // The bag is handed over by a scan on the gateway. The screen learns of it after going back,
  // when the button must be spent.
  await page.request.post('/gateway/standin/scan', { data: { code } });
  await page.evaluate('phone.back()');
  await expect(button(page, '已领取，限时福袋')).toBeDisabled();

  await goTo(page, '去抽奖');
  const lottery = page.frameLocator('iframe[src*="missionGroupCode=34"]');
  await lottery.getByRole('button', { name: '立即抽奖' }).click();
  await expect(lottery.getByText('恭喜获得双层巴士模型')).toBeVisible();
  await page.evaluate('phone.back()');
  await expect(button(page, '已抽奖')).toBeDisabled();
  await button(page, '去查看，双层巴士模型').click();
  await button(page, '好的').click();

  await goTo(page, '使用畅行票');
  await expect(button(page, '双层巴士畅行包')).toBeVisible();
});

for (const [os, vendor] of [
  ['android', '微信支付'],
  ['ios', '支付宝'],
  ['ios', '微信支付'],
] as const) {
  test(`the pass is paid with ${vendor} on ${os}`, async ({ page, gateway }) => {
    await openScreen(page, gateway, { name: 'DoubleBusPage' }, `/?os=${os}`);
    await pay(page, vendor);
    await readSuccess(page);
  });
}

test('a cancelled payment fails, and one that the server hears of late is not made twice', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'DoubleBusPage' });
  // Backing out before a vendor is confirmed must leave no order behind; the count at the end
  // would show one.
  await button(page, '购买畅行包').click();
  await page.evaluate('phone.back()');
  await button(page, '关闭').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await pay(page, '支付宝', '取消');
  await says(page, '支付失败');

  // With Infinity the gateway never hears of the payment, so the wait runs out with 支付处理中 although
  // the rider has paid. Setting it to 0 afterwards makes the payment known at once.
  gateway.riders.owner.paymentsHeardAfterMs = Infinity;
  await pay(page, '支付宝');
  await says(page, '支付处理中');
  gateway.riders.owner.paymentsHeardAfterMs = 0;
  // No answer is given in a pay app here: the earlier payment has to be recognised and lead
  // straight to success.
  await confirm(page, '支付宝');
  await readSuccess(page);
  // The cancelled order and the late one make two. The last confirmation adds none.
  expect(orders(gateway)).toHaveLength(2);
});
