/*
 * Makes sure that an order is paid once, however late or badly the news of the payment travels.
 * Each test starts with the payment app open for a new order, then lets the answer come late, get
 * lost or never reach the app. Further taps on the pay button must ask about the payment already
 * made.
 */
import type { Page } from '@playwright/test';

import { openNamed, sentTo, shows } from './support/mall';
import { answerIn, payApp } from './support/payApps';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const openMall = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'vuv' }).click();
  await goTo(page, '进入积分商城');
};

/** The list of orders offers the payment until the city has heard of it. */
async function payFromList(page: Page): Promise<void> {
  await goTo(page, '我的订单');
  await goTo(page, '去支付');
  await button(page, '立即支付').click();
}

test.beforeEach(async ({ page, preset }) => {
  await preset(session);
  await page.clock.install();
  await openMall(page);
  await page.getByRole('tab', { name: '出行票券' }).click();
  await openNamed(page, '公交周卡');
  await button(page, '马上兑换').click();
  await goTo(page, '确认');
  await button(page, '立即支付').click();
});

// However often a test taps to pay, exactly one payment may have been sent.
test.afterEach(({ gateway }) => expect(sentTo(gateway, 'orderPay')).toHaveLength(1));

test('a payment that the city hears of late is not made again', async ({ page, gateway }) => {
  // With `Infinity` the gateway does not hear of the payment until the test sets 0 further down.
  gateway.riders.owner.paymentsHeardAfterMs = Infinity;
  await answerIn(page, '支付宝', '支付成功');
  await says(page, '支付处理中');

  await button(page, '返回').click();
  await payFromList(page);
  await says(page, '支付处理中');

  gateway.riders.owner.paymentsHeardAfterMs = 0;
  await button(page, '立即支付').click();
  await shows(page, '积分兑换+支付宝支付');
});

test('a payment of which no answer arrives is asked for at the next tap', async ({
  page,
  gateway,
}) => {
  // The payment itself succeeds; only the first question about it is lost.
  gateway.next('/market/market/freshOrderPay', { dropped: true });
  await answerIn(page, '支付宝', '支付成功');
  await says(page, '网络开小差了');
  await button(page, '立即支付').click();
  await shows(page, '积分兑换+支付宝支付');
});

test('a payment during which the phone ended the app is found after the new start', async ({
  page,
  gateway,
}) => {
  gateway.riders.owner.paymentsHeardAfterMs = Infinity;
  await payApp(page, '支付宝').waitFor();
  // The order is taken from the first argument with which the payment app was opened.
  const order = await page.evaluate(
    () => window.phone.calls.find(({ operation }) => operation === 'openPay')?.args[0],
  );
  // Pays behind the app's back: no answer reaches the page, as when the phone has ended it.
  await page.request.post('/gateway/standin/paid', { data: { order } });

  // Loading the page anew stands for the new start, so only what was stored or the gateway can
  // tell of the payment.
  await openMall(page);
  await payFromList(page);
  await button(page, '再等等').click();
  gateway.riders.owner.paymentsHeardAfterMs = 0;
  await button(page, '立即支付').click();
  await shows(page, '积分兑换+支付宝支付');
});
