/*
 * Walks a rider through the points mall, from picking goods to the finished order, against a
 * gateway whose answers a test can replace. openGoods and exchange share the way up to the
 * confirmation; from there the tests part, since goods may be picked up, claimed by SMS, paid for
 * or posted. A replaced answer has to be set before the tap that sends its request. What the app
 * asked for is read back from the gateway with sentTo, next to what the page shows.
 */
import type { Page } from '@playwright/test';

import { addAddress, onView, openNamed, scanAtCounter, sentTo, shows } from './support/mall';
import { openScreen } from './support/openScreen';
import { button, field, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

/**
 * The address matters to the tests that choose a phone system through its query, such as /?os=ios;
 * the others start at the root.
 */
async function openGoods(page: Page, category: string, name: string, address = '/') {
  await page.goto(address);
  await page.getByRole('tab', { name: 'vuv' }).click();
  await goTo(page, '进入积分商城');
  await page.getByRole('tab', { name: category }).click();
  await openNamed(page, name);
}

/**
 * Ends at the confirmation without looking at the outcome, because that depends on the goods: a
 * ticket reports 兑换成功, a weekly pass shows the time left to pay, and posted goods lead to a form
 * with 提交订单.
 */
async function exchange(page: Page): Promise<void> {
  await button(page, '马上兑换').click();
  await goTo(page, '确认');
}

test.beforeEach(({ preset }) => preset(session));

test('a variant is had for points, and picked up with its code', async ({ page, gateway }) => {
  await openGoods(page, '公交文创', '澈港公交马克杯');
  await shows(page, '当前商品限购 2 个，已购 0 个');
  await button(page, '查看图片1').click();
  await page.getByRole('tab', { name: '图片3' }).click();
  await button(page, '图片3，关闭').click();

  await button(page, '已选，海港蓝').click();
  await page.getByRole('radio', { name: '樱花粉' }).click();
  await button(page, '立即支付').click();
  await shows(page, '本次兑换需要消耗90积分');
  // The second click must not build a second order. The comparison with a list of one request
  // below would fail if it did.
  await button(page, '确认').dblclick();
  await shows(page, '兑换成功');
  expect(sentTo(gateway, 'orderBuildV2')).toEqual([
    { buyCount: 1, priceSkuNo: 'S201-2P', receiveNumber: '', receiver: '', userNo: 1001 },
  ]);

  await button(page, '查看订单').click();
  await button(page, '去领取').click();
  await scanAtCounter(page);
  await button(page, '好的').click();
  await button(page, '返回').click();
  await expect(button(page, '30积分，积分明细')).toBeVisible();
  expect(sentTo(gateway, 'userOrderCount')).toHaveLength(2);
});

// In the lost run the app gets no answer to its claim, so there is no 好的 to confirm, yet the order
// must still reach 订单完成.
for (const isLost of [false, true]) {
  const outcome = isLost ? ', and the order tells it where the answer was lost' : '';
  test(`a ticket is claimed by SMS from the list${outcome}`, async ({ page, gateway }) => {
    await openGoods(page, '出行票券', '公交单次乘车券');
    await exchange(page);
    await shows(page, '兑换成功');
    await button(page, '返回').click();
    await goTo(page, '当前有1个订单待处理');
    await button(page, '去领取').click();
    await button(page, '获取').click();
    await says(page, '请输入手机号');
    await field(page, '请输入手机号').fill('13800000001');
    await button(page, '获取').click();
    // While the seconds run down they are the button's name, for example 59s, and it cannot be
    // used to ask for another SMS.
    await expect(page.getByRole('button', { name: /^\d+s$/ })).toBeDisabled();
    await field(page, '请输入验证码').fill('123456');
    if (isLost) gateway.next('/market/market/verifyUserCode', { lost: true });
    await button(page, '领取奖励').click();
    if (!isLost) await button(page, '好的').click();
    await shows(page, '订单状态：订单完成');
  });
}

test('a late answer to a claim closes no other order’s dialog', async ({ page, gateway }) => {
  const order = { orderState: 21, orderTrans: { transWay: 3, transState: 11 } };
  // The two orders differ in nothing but orderId, so their dialogs look alike and a mix-up of the
  // two would be possible.
  const records = [1, 2].map((orderId) => ({ ...order, orderId }));
  gateway.always('/market/market/pageOrder', { data: { total: 2, records } });
  // Holds back the first claim for 3 s, which leaves time to go back and open the second order
  // before the answer arrives.
  gateway.next('/market/market/verifyUserCode', { delay: 3000, data: true });
  await openScreen(page, gateway, { name: 'ExchangeRecord' });
  const claims = page.getByRole('button', { name: '去领取', exact: true });
  await claims.first().click();
  await button(page, '领取奖励').click();
  await page.evaluate('phone.back()');
  await claims.last().click();
  // This belongs to the late answer for order 1. Confirming it must leave the dialog of order 2
  // open, which the button 领取奖励 shows.
  await button(page, '好的').click();
  await expect(button(page, '领取奖励')).toBeVisible();
});

for (const os of ['android', 'ios']) {
  test(`${os}: a cancelled payment is made from the list of orders`, async ({ page }) => {
    await openGoods(page, '出行票券', '公交周卡', `/?os=${os}`);
    await exchange(page);
    // Accepts 00:15:00 as well as 00:14:58, as a second or more may pass before the text is read.
    await shows(page, /^支付剩余时间 00:1[45]:/);
    await button(page, '立即支付').click();
    await button(page, '取消').click();

    await goTo(page, '我的订单');
    await button(page, '去支付').click();
    await button(page, '立即支付').click();
    await button(page, '支付成功').click();
    await expect(onView(page, '积分兑换+支付宝支付')).toBeVisible({ timeout: 10_000 });
    await shows(page, '9.9元+50积分');
  });
}

test('goods go by post to a new address, and only at a price that was shown', async ({
  page,
  gateway,
}) => {
  gateway.next('/market/market/orderConfirmVo', { code: '5000', message: '系统繁忙' });
  await openGoods(page, '生活好物', '城市漫游手册');
  await exchange(page);
  await addAddress(page, '林小舟');
  // Stays queued through the first 提交订单, which must send no order while the price request has
  // failed. The second tap uses it up and gets 创建订单失败; the third goes through.
  gateway.next('/market/market/orderBuildMuch', { code: '3403', message: '商品库存不足' });
  await button(page, '提交订单').click();
  await shows(page, '×1');
  expect(sentTo(gateway, 'orderBuildMuch')).toEqual([]);

  await field(page, '买家留言').fill('放在门卫');
  await button(page, '提交订单').click();
  await says(page, '创建订单失败');
  await button(page, '提交订单').click();
  await button(page, '查看订单').click();
  await shows(page, '北京市 北京市 东城区 梧桐街9号');
  // Index 0 is the refused order and index 1 the accepted one, so the note must have outlived the
  // refusal.
  expect(sentTo(gateway, 'orderBuildMuch')[1]).toMatchObject({ userNote: '放在门卫' });
});

test('an order without an address is given one', async ({ page }) => {
  await openGoods(page, '生活好物', '城市风景明信片');
  await exchange(page);
  await button(page, '查看订单').click();
  await openNamed(page, '收货地址');
  await goTo(page, '编辑陈小澈的地址');
  await field(page, '详细地址').fill('海棠路20号');
  await button(page, '保存').click();
  await button(page, '确定').click();
  await shows(page, /海棠路20号$/);
  await button(page, '保存收货地址').click();
  await says(page, '保存成功');
  // Once saved, the address is no longer a button that leads to a choice, but its text must still
  // be there.
  await expect(page.getByRole('button', { name: /收货地址/ })).toHaveCount(0);
  await shows(page, /海棠路20号$/);
});
