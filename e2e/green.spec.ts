/*
 * Buys a travel pass with either pay app on both systems, then covers the lottery and the medal on
 * the same screen. The payment tests count requests, because the page has to learn of a payment by
 * asking the server, and must neither ask too little nor order twice. Time is moved by hand
 * through the installed clock. Single answers are queued just before the step that uses them,
 * since the next request on that path takes them.
 */
import type { Page } from '@playwright/test';

import {
  drawLottery,
  holdAnswers,
  holdStatuses,
  scansAsGift,
  sent,
  untilChecked,
} from './support/campaignSteps';
import { openScreen } from './support/openScreen';
import { answerIn, payApp } from './support/payApps';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

/**
 * Goes as far as the pay button and does not wait for a result. After a purchase the same steps
 * may therefore end in the success dialog instead of a new order.
 */
async function confirm(page: Page, vendor: '支付宝' | '微信支付') {
  await button(page, '去购买').click();
  await page.getByRole('radio', { name: vendor }).click();
  await button(page, '确认支付').click();
}

test.beforeEach(async ({ page, preset }) => {
  await preset(session);
  await page.clock.install();
});

for (const os of ['android', 'ios']) {
  for (const vendor of ['支付宝', '微信支付'] as const) {
    test(`the pass by ${vendor} on ${os}: cancelled, then paid behind a failed check`, async ({
      page,
      gateway,
    }) => {
      const checks = () => sent(gateway, 'orderPayState');
      await openScreen(page, gateway, { name: 'GreePage' }, `/?os=${os}`);
      await confirm(page, vendor);
      await answerIn(page, vendor, '取消');
      // After a cancelled payment the message comes only after some seconds of page time. Each try
      // moves the clock on by one second and looks briefly, without a real pause in between.
      await expect(async () => {
        await page.clock.fastForward(1000);
        await expect(page.getByRole('alert')).toContainText('支付失败', { timeout: 100 });
      }).toPass({ intervals: [0] });

      // The cancelled attempt has already made requests, so both totals are taken here and only
      // the increase is checked.
      const before = checks().length;
      const loads = sent(gateway, 'queryUserIsBuyTicketOrder').length;
      // The check fails once, but the reload that follows reports the pass as bought. That reload
      // alone tells the page that the payment went through.
      gateway.next('/ewm-ticket/buy/orderPayState', { status: 500 });
      gateway.next('/ewm-ticket/dayTicket/queryUserIsBuyTicketOrder', {
        data: { buyTicketOrderState: '1' },
      });
      await confirm(page, vendor);
      await answerIn(page, vendor, '支付成功');
      await untilChecked(page, checks, before + 1);
      await expect.poll(() => sent(gateway, 'queryUserIsBuyTicketOrder').length).toBe(loads + 1);

      // A paid pass is not offered again, however slow the reload.
      holdAnswers(gateway, '/ewm-ticket/dayTicket/queryUserIsBuyTicketOrder');
      await confirm(page, vendor);
      await page.getByRole('dialog', { name: '支付成功' }).getByRole('button').click();
      // Two orders: the cancelled one and the paid one. The third confirmation showed the success
      // dialog without making another.
      expect(sent(gateway, 'buyDayTicketOrder')).toHaveLength(2);
      await goTo(page, '去查看已购客票');
      await expect(page.getByText('绿色出行周卡').filter({ visible: true })).toHaveCount(1);
    });
  }
}

test('on an iPhone the return from WeChat starts the check, without its answer', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'GreePage' }, '/?os=ios');
  // The pay call is answered with null at once, so no pay app appears and no result comes from it.
  // The return to the foreground is then the only sign that the check can start.
  await page.evaluate("phone.answer('WXPayManager', 'sendWechatPayReq', null)");
  await confirm(page, '微信支付');
  await expect.poll(() => page.evaluate('phone.calls.at(-1).module')).toBe('WXPayManager');
  await expect(payApp(page, '微信支付')).toHaveCount(0);
  gateway.next('/ewm-ticket/buy/orderPayState', { data: { orderState: 3 } });
  await page.evaluate('phone.background(), phone.foreground()');
  await untilChecked(page, () => sent(gateway, 'orderPayState'));
  await expect(page.getByRole('dialog', { name: '支付成功' })).toBeVisible();
});

test('without a pass on offer nothing is ordered', async ({ page, gateway }) => {
  gateway.always('/ewm-ticket/dayTicket/getDayTicketList', { data: [] });
  await openScreen(page, gateway, { name: 'GreePage' });
  // The button can be pressed even with an empty list; the missing pass is noticed before an order
  // is sent.
  await confirm(page, '支付宝');
  await says(page, '商品信息异常');
  expect(sent(gateway, 'buyDayTicketOrder')).toEqual([]);
});

test('the passes that were bought can be seen though the one on sale doesn’t load', async ({
  page,
  gateway,
}) => {
  // Both calls of the pass fail, yet the way to the passes already bought must stay open.
  for (const name of ['getDayTicketList', 'queryUserIsBuyTicketOrder'])
    gateway.always(`/ewm-ticket/dayTicket/${name}`, { code: '6006' });
  await openScreen(page, gateway, { name: 'GreePage' });
  await expect(button(page, '重新加载')).toBeVisible();
  await goTo(page, '去查看已购客票');
});

test('the lottery gives a gift with its code, and the medal leads to the profile', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'GreePage' });
  await drawLottery(page, '去抽奖', '环保帆布袋');
  await button(page, '去查看奖品').click();
  await button(page, '去领取').click();
  await scansAsGift(page);
  await page.mouse.click(10, 10);

  await expect(page.getByText('已完成 5/5 次乘车支付')).toBeVisible();
  // The medal is the rider's before any reload says so.
  holdStatuses(gateway);
  await button(page, '领取电子勋章').click();
  await button(page, '立即领取').click();
  await button(page, '去查看勋章').click();
  // The medal is shown on the profile, so the button has to end with that tab selected.
  await expect(page.getByRole('tab', { name: '我的' })).toHaveAttribute('aria-selected', 'true');
});
