import type { Page } from '@playwright/test';

import { holdAnswers } from './support/campaignSteps';
import { addAddress, onView, openNamed, scanAtCounter, sentTo, shows } from './support/mall';
import { openScreen } from './support/openScreen';
import { button, field, goTo, says, session, staffSession, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const back = (page: Page) => page.evaluate(() => window.phone.back());
const row = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name });

async function openEntry(page: Page, entry: string): Promise<void> {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await goTo(page, entry);
}

/** Leaves two flasks and an umbrella in the cart, and the cart open over the umbrella. */
async function fillCart(page: Page): Promise<void> {
  await openEntry(page, '员工商城');
  await page.getByRole('tab', { name: '居家日用' }).click();
  await openNamed(page, '司机保温杯');
  await button(page, '加入购物车').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: '500毫升' }).click();
  await expect(sheet.getByRole('radio', { checked: true })).toHaveCount(1);
  await sheet.getByRole('button', { name: '增加' }).click();
  await sheet.getByRole('button', { name: '加入购物车' }).click();
  await says(page, '添加成功');
  await button(page, '关闭').click();
  await button(page, '返回').click();
  await openNamed(page, '加固雨伞');
  await button(page, '加入购物车').click();
  await goTo(page, '购物车，2件商品');
  await shows(page, '¥66.80');
}

test.beforeEach(({ preset }) => preset(staffSession));

test('a cart is ordered to a new address, paid and followed', async ({ page, gateway }) => {
  await fillCart(page);
  await button(page, '数量1，修改').click();
  await row(page, '加固雨伞').getByRole('button', { name: '增加' }).click();
  await shows(page, '购物车（4）');
  await goTo(page, '结算');
  await shows(page, '81.8元+240积分');
  expect(sentTo(gateway, 'coverGoods')).toEqual([
    { userNo: 1003, priceSkuNo: 'S7612-1P', buyCount: 2 },
  ]);

  await addAddress(page, '周小安');
  await button(page, '提交订单').click();
  await button(page, '立即支付').click();
  await button(page, '支付成功').click();
  await button(page, '查看订单').click();
  await shows(page, '待发货');
  await button(page, '返回').click();
  await shows(page, '购物车（0）');
  await button(page, '返回').click();
  await expect(button(page, '购物车，0件商品')).toBeVisible();
  await button(page, '返回').click();

  await goTo(page, '我的订单');
  await page.getByRole('tab', { name: '精选商品' }).click();
  await expect(
    button(page, '员工内购，司机保温杯，加固雨伞，81.8元+240积分，共4件，待发货'),
  ).toBeVisible();
  await openNamed(page, '员工内购，坚果礼盒');
  await shows(page, '请放在车队门卫');
});

test('a refused quantity keeps the rider in the cart; every way back saves first', async ({
  page,
  gateway,
}) => {
  await fillCart(page);
  const flasks = row(page, '司机保温杯').getByLabel('数量', { exact: true });
  await button(page, '数量2，修改').click();
  await flasks.fill('9');
  await goTo(page, '结算');
  await says(page, '商品库存不足');
  await expect(button(page, '数量2，修改')).toBeVisible();
  expect(sentTo(gateway, 'orderConfirmVo')).toEqual([]);

  gateway.always('/market/market/coverGoods', { delay: 500 });
  await button(page, '数量2，修改').click();
  await flasks.fill('3');
  await back(page);
  await back(page);
  await goTo(page, '购物车，2件商品');
  await button(page, '数量3，修改').click();
  await flasks.fill('4');
  await button(page, '返回').click();
  await goTo(page, '购物车，2件商品');
  await expect(button(page, '数量4，修改')).toBeVisible();
});

test('a save that ends the session leaves the login on view, and the way back from it', async ({
  page,
  gateway,
}) => {
  await fillCart(page);
  gateway.next('/market/market/coverGoods', { code: '1003', message: '登录已过期' });
  await button(page, '数量2，修改').click();
  await row(page, '司机保温杯').getByRole('button', { name: '减少' }).click();
  await back(page);
  await expect(field(page, '请输入密码')).toBeVisible();
  await goTo(page, '返回');
  await shows(page, '购物车（3）');
  await goTo(page, '返回');
  await goTo(page, '返回');
  await shows(page, '员工商城');
});

test('goods and a cart that fail to load can be loaded again', async ({ page, gateway }) => {
  const down = { code: '5000', message: '系统繁忙' };
  gateway.next('/market/market/goodsAllShowByWhite', down);
  gateway.next('/market/market/carList', down);
  await openScreen(page, gateway, { name: 'PointGoodsSA', params: { goodsId: 7611 } });
  await button(page, '重新加载').click();
  await shows(page, '司机保温杯');
  await goTo(page, '购物车，0件商品');
  await button(page, '重新加载').click();
  await shows(page, '购物车（0）');
});

test('entries are deleted one by one, or all at once', async ({ page, gateway }) => {
  await fillCart(page);
  await page.getByRole('checkbox', { name: '加固雨伞' }).click();
  await shows(page, '已选1件商品');
  await button(page, '管理').click();
  gateway.next('/market/market/removeGoods', { code: '5000', message: '系统繁忙' });
  await button(page, '删除司机保温杯').click();
  await button(page, '确定').click();
  await says(page, '系统繁忙');
  await button(page, '确定').click();
  await shows(page, '购物车（1）');

  await button(page, '清空商品').click();
  await button(page, '确定').click();
  await shows(page, '购物车（0）');
  await expect(button(page, '管理')).toBeVisible();
});

test('a basic good is had for points, and picked up from the list', async ({ page, gateway }) => {
  await openEntry(page, '员工商城');
  await openNamed(page, '食堂午餐券');
  await expect(button(page, '立即兑换')).toBeEnabled();
  await expect(button(page, '加入购物车')).toBeHidden();
  await button(page, '立即兑换').click();
  await button(page, '确认').click();
  await shows(page, '兑换成功');
  await button(page, '返回').click();
  await goTo(page, '当前有1个订单待处理');
  await button(page, '去领取').click();
  await scanAtCounter(page);
  await button(page, '好的').click();
  await shows(page, '订单状态：订单完成');
  expect(sentTo(gateway, 'orderBuild')).toHaveLength(1);
  expect(sentTo(gateway, 'pageOrder')[0]).toMatchObject({
    categoryFirst: '76',
    goodsTypes: [1, 2],
  });
});

test('an order that waits for its payment is found from the mall, under its tab', async ({
  page,
  gateway,
}) => {
  await openEntry(page, '员工商城');
  await openNamed(page, '加固雨伞');
  await button(page, '立即兑换').click();
  await goTo(page, '确认');
  await addAddress(page, '周小安');
  await button(page, '提交订单').click();
  await shows(page, '确认支付');
  await goTo(page, '返回');
  await goTo(page, '返回');
  await goTo(page, '当前有1个订单待处理');
  await expect(page.getByRole('tab', { name: '精选商品', selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: /^员工内购，加固雨伞.*待支付$/ })).toBeVisible();
  expect(sentTo(gateway, 'pageOrder')).toMatchObject(
    [[1, 2], [3], [3]].map((goodsTypes) => ({ goodsTypes })),
  );
  expect(sentTo(gateway, 'userOrderCount')).toHaveLength(2);
});

test('a session that ends in the sheet leaves the login free', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'PointGoodsSA', params: { goodsId: 7611 } });
  gateway.next('/market/market/addGoods', { code: '1003', message: '登录已过期' });
  await button(page, '加入购物车').click();
  await page.getByRole('dialog').getByRole('button', { name: '加入购物车' }).click();
  await expect(field(page, '请输入密码')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('goods with a quota ask by themselves, and can be had once', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'PointGoodsSA', params: { goodsId: 7603, type: '1' } });
  await button(page, '确认').click();
  await shows(page, '兑换成功');
  await page.evaluate(() =>
    window.router.navigateForAPI({ name: 'PointGoodsSA', params: { goodsId: 7603 } }),
  );
  await shows(page, '当前商品限购 1 个，已购 1 个');
  await expect(button(page, '立即兑换')).toBeDisabled();
});

test('a full price goes to the address chosen last, which can be deleted', async ({
  page,
  gateway,
}) => {
  const card = page.getByRole('button', { name: /^收货地址/ });
  await openScreen(page, gateway, { name: 'PointGoodsSA', params: { goodsId: 7611 } });
  await button(page, '增加').click();
  await button(page, '原价购买').click();
  await shows(page, '本次兑换需要花费118元');
  await goTo(page, '确认');
  await untilTapsCount(page);
  await addAddress(page, '周小安');
  await untilTapsCount(page);
  await addAddress(page, '李小满');

  // The addresses that follow the deletion come after the rider has chosen another.
  gateway.next('/market/market/getAddressList', { delay: 2500 });
  await card.click();
  await untilTapsCount(page);
  await page.getByRole('button', { name: /^编辑/ }).first().click();
  const letDelete = holdAnswers(gateway, '/market/market/deleteAddress');
  for (let tap = 0; tap < 2; tap++) {
    await button(page, '删除').click();
    await button(page, '确定').click();
  }
  letDelete();
  await shows(page, '删除成功');
  await button(page, '确定').click();
  await card.click();
  await page.getByRole('radio', { name: '周小安' }).click();
  await card.click();
  await expect(page.getByRole('radio')).toHaveCount(2);
  await button(page, '关闭').click();
  await button(page, '提交订单').click();
  await shows(page, '￥118');
  expect(sentTo(gateway, 'deleteAddress')).toEqual([{ userAddressId: 1, userNo: 1003 }]);
  expect(sentTo(gateway, 'orderBuildMuch')).toMatchObject([{ receiver: '周小安' }]);
});

test('one gift set is reserved, and stands in the record', async ({ page, gateway }) => {
  await openEntry(page, '员工关怀');
  await shows(page, '第三车队');
  await goTo(page, '免费预订，风雨同行套装');
  gateway.next('/market/market/userGpDoMission', { data: false });
  await button(page, '免费预订').click();
  await button(page, '确定预定').click();
  await says(page, '预定失败');
  await button(page, '免费预订').click();
  await button(page, '确定预定').click();
  await button(page, '我知道了').click();
  await expect(button(page, '已预定')).toBeDisabled();
  expect(sentTo(gateway, 'userGpDoMission')[1]).toEqual({
    missionGroupCode: '76',
    missionId: 7602,
  });

  await button(page, '返回').click();
  await expect(button(page, '已预定，风雨同行套装')).toBeVisible();
  await expect(button(page, '免费预订，清凉一夏套装')).toBeDisabled();
  await button(page, '预定记录').click();
  await shows(page, '预定套装:');
  await shows(page, '风雨同行套装');
  await expect(onView(page, '暂未预定')).toBeHidden();
});

test('other riders find neither entry', async ({ page, gateway, preset }) => {
  await preset(session);
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await expect
    .poll(() => sentTo(gateway, 'QueryUserWhiteDto'))
    .toContainEqual({ missionGroupCode: 76 });
  await page.waitForLoadState('networkidle');
  await expect(page.getByRole('button', { name: /^员工/ })).toHaveCount(0);
});
