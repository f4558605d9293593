/*
 * Walks through the charter service: finding a car, filling in the order form, paying, refunding,
 * cancelling, and managing contacts and places. The helpers at the top carry the steps that tests
 * share; `prepareWayBack` builds on the order list that `openOrders` leaves open, and `loseOrder`
 * joins the two. Several tests fail or refuse one request and then compare what the rider sees
 * with what `sent` recorded, above all to prove that no order is placed and no fee paid twice. The
 * last test stands outside the logged-in group and presets no login.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import type { Gateway } from '../gateway/createGateway';

import { FLOW_START } from './support/clock';
import { openScreen } from './support/openScreen';
import { button, field, goTo, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

/**
 * Counted from the start of the test clock instead of today, so the trip stays five days ahead
 * whenever the tests run.
 */
const DAY = dayjs(FLOW_START).add(5, 'day').format('YYYY-MM-DD');

/**
 * The path goes without '/charter/', but with its next part, as both 'api/…' and 'alipay/…' calls
 * are looked up here.
 */
const sent = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === `/charter/${path}`).map(({ data }) => data);

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const text = (page: Page, shown: string) =>
  page.getByText(shown, { exact: true }).filter({ visible: true });
/**
 * The exact name matters: 支付 must not find 支付成功, nor 取消 find 确定取消.
 */
const answer = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
/**
 * Finds an order by its state. The state is matched in full, so 取消 does not pick a card that
 * merely has the button 取消订单.
 */
const card = (page: Page, state: string) =>
  page.getByRole('group').filter({ has: text(page, state) });

async function choosePlace(page: Page, box: string, name: string) {
  await goTo(page, box);
  await field(page, '请填写地址内容进行搜索').fill(name);
  // Waits for the results, so that the tap goes to a place found by this search.
  await expect(heading(page, '搜索结果：')).toBeVisible();
  await button(page, name).click();
}

async function chooseTimes(page: Page) {
  await field(page, '出发日期').fill(DAY);
  await field(page, '出发时间').fill('08:30');
  await field(page, '结束日期').fill(DAY);
  await field(page, '结束时间').fill('17:00');
}

async function openOrders(page: Page, gateway: Gateway) {
  await openScreen(page, gateway, { name: 'DZHome' });
  // Leaves for the orders only after the home has shown its cars.
  await expect(button(page, '商务中巴，全日市内，￥900')).toBeVisible();
  await goTo(page, '订单');
}

/**
 * Waits first for the card and then for taps to count, because the list may still be loading when
 * this is called.
 */
async function openOrder(page: Page, state: string) {
  const opener = card(page, state).getByRole('button', { name: '查看订单' });
  await opener.waitFor();
  await untilTapsCount(page);
  await opener.click();
}

/** Fills the form that "再来一单" opens. */
async function prepareWayBack(page: Page) {
  await goTo(page, '再来一单');
  // The places come from the earlier order. The times, the contact and the consent have to be
  // given again, or the form cannot be sent.
  await expect(button(page, '出发位置，澈港大学南门')).toBeVisible();
  await expect(button(page, '预计下车位置，市民中心')).toBeVisible();
  await chooseTimes(page);
  await goTo(page, '联系人，请选择');
  await button(page, '姓名：林晓，电话：13800000001').click();
  await page.getByRole('checkbox', { name: '已知晓并同意' }).click();
}

/** The server takes the order, and its answer never comes. */
async function loseOrder(page: Page, gateway: Gateway) {
  await openOrders(page, gateway);
  await prepareWayBack(page);
  gateway.next('/charter/api/addorder', { lost: true });
  await button(page, '提交订单').click();
  await says(page, '接口错误');
}

/**
 * Goes as far as confirming the payment; the caller then settles how it ends, mostly through the
 * dialog's 支付成功.
 */
async function startPaying(page: Page, name = '立即支付') {
  await button(page, name).click();
  await answer(page, '支付');
}

test.describe('logged in', () => {
  test.beforeEach(({ preset }) => preset(session));

  test('from an advert to a paid order', async ({ page, gateway }) => {
    // Triples the time limit, as this test goes from the advert to the refund in one run.
    test.slow();
    // The link brings a user id of its own. It must not displace the logged-in rider: the order
    // below is sent for 1001, and 1001 is still stored at the end. The cast lets the extra
    // parameter past the type check.
    await openScreen(page, gateway, { name: 'DZHome', params: { userId: 4711 } as never });
    await expect(button(page, '旅游大巴，半日周边，￥1000')).toBeVisible();

    await button(page, '筛 选').click();
    const slider = page.getByRole('slider', { name: '价格（元）' });
    for (let step = 0; step < 4; step++) await slider.press('ArrowLeft');
    await page.getByRole('radio', { name: '6小时以上' }).click();
    // Checked after the duration was chosen, so it also shows that the second filter leaves the
    // first as it was.
    await expect(slider).toHaveAttribute('aria-valuenow', '600');
    await answer(page, '确定');
    // The button's text is cut to four characters and dots, while its accessible name keeps the
    // whole choice.
    await expect(button(page, '用车时长，6小时以上')).toHaveText('6小时以...');
    await expect(text(page, '暂时没有符合条件的车型')).toHaveCount(4);

    // The price calculation fails once. The form must then go on showing the ￥900 known from the
    // car's card.
    gateway.next('/charter/api/jiagejisuan2', { status: 500 });
    await goTo(page, '商务中巴，全日市内，￥900');
    await says(page, '接口错误');
    await expect(text(page, '￥900').last()).toBeVisible();
    await button(page, '提交订单').click();
    await expect(page.getByRole('dialog', { name: '请点击查看乘车须知！' })).toBeVisible();
    await answer(page, '确定');
    await page.getByRole('link', { name: '用车须知' }).click();
    await expect(page.getByText('提前8小时预订')).toBeVisible();
    // A tap near the page's corner, outside the rules, closes them.
    await page.mouse.click(5, 5);
    await page.getByRole('checkbox', { name: '已知晓并同意' }).click();

    await choosePlace(page, '出发位置，请选择', '市民中心');
    await choosePlace(page, '预计下车位置，请选择', '会展中心北馆');
    await button(page, '添加中途点').click();
    // The field is number 2, but it is the only stop filled in, so the request below carries a
    // single entry.
    await choosePlace(page, '中途点2，请选择途径点', '澈港博物馆');
    await chooseTimes(page);
    await expect(button(page, '中途点2，澈港博物馆')).toBeVisible();

    await goTo(page, '联系人，请选择');
    await button(page, '添加').click();
    await page.getByPlaceholder('请填写真实姓名').fill('王小明');
    await page.getByPlaceholder('请填写有效手机号').fill('13900000002');
    await button(page, '保存').click();
    await button(page, '姓名：王小明，电话：13900000002').click();
    await field(page, '备注').fill('带 两个行李箱');
    await goTo(page, '优惠券，请选择');
    await page.getByRole('button', { name: '包车立减券 金额：50' }).click();
    // ￥900 less the coupon's 50.
    await expect(text(page, '￥850')).toBeVisible();

    await button(page, '是否开具发票，否').click();
    await page.getByRole('combobox').selectOption({ label: '是' });
    await answer(page, '确定');
    await goTo(page, '开票信息，请选择');
    await button(page, '添加').click();
    const invoice = [
      '王小明',
      '文化路6号',
      '13900000002',
      'wang@example.com',
      '澈港书店',
      '91110000X',
    ];
    // The boxes are filled by position, so the values must stand in the order of the dialog. The
    // check on the tax number, the last of them, notices when the two no longer agree.
    for (const [index, value] of invoice.entries())
      await page.getByRole('dialog').getByRole('textbox').nth(index).fill(value);
    await expect(page.getByPlaceholder('开票单位税号')).toHaveValue('91110000X');
    await button(page, '保存').click();
    await page.getByRole('button', { name: '开票抬头：澈港书店' }).click();
    await expect(button(page, '开票信息，已选择：澈港书店')).toBeVisible();

    // The double click must place one order only; the list compared below has a single entry.
    await button(page, '提交订单').dblclick();
    await expect(heading(page, '未付款')).toBeVisible();
    // Compares every field, so one that is added or dropped fails the test. Both dates fall on the
    // same day, which gives a `daynum` of 1, and the space within the remark must arrive
    // unchanged. The stop's id and coordinates are checked by their form alone.
    expect(sent(gateway, 'api/addorder')).toEqual([
      {
        'obj[user_id]': '1001',
        'obj[daynum]': '1',
        'obj[day]': `${DAY} 08:30`,
        'obj[eday]': `${DAY} 17:00`,
        'obj[baotype]': '3',
        'obj[startname]': '市民中心',
        'obj[startxys]': '120.001865,29.999461',
        'obj[endname]': '会展中心北馆',
        'obj[endxys]': '120.019484,30.005570',
        'obj[carid]': '104',
        'obj[carnum]': '1',
        'obj[couponid]': '2',
        'obj[passenger]': '10001',
        'obj[remarks]': '带 两个行李箱',
        'obj[ishs_fee]': '是',
        'obj[middlenode]': expect.stringMatching(
          /^\[{"id":\d+,"name":"澈港博物馆","xys":"[\d.,]+"}]$/,
        ),
        'obj[invoice]': '10002',
        'obj[invoice_type]': '0',
      },
    ]);

    await startPaying(page);
    await answer(page, '支付成功');
    await says(page, '支付成功');
    // Back on the home, the price filter set at the beginning still holds.
    await expect(button(page, '价 格，￥600')).toBeVisible();
    await goTo(page, '订单');
    await expect(card(page, '待确认')).toContainText('￥850');
    expect(await stored(page, 'userId')).toBe(1001);

    await button(page, '申请退款').click();
    await answer(page, '确定');
    await says(page, '退款申请已提交');
    await expect(card(page, '退款中')).toBeVisible();
  });

  test('the way back: refused at first, then placed and cancelled', async ({ page, gateway }) => {
    await openOrders(page, gateway);
    await prepareWayBack(page);
    // The refusal comes as a text body with its own code. The form must stay filled, since the
    // next tap sends it again without any new input.
    gateway.next('/charter/api/addorder', { text: '{"code":500,"msg":"该时段车辆已约满"}' });
    await button(page, '提交订单').click();
    await says(page, '该时段车辆已约满');
    await button(page, '提交订单').click();
    await expect(heading(page, '未付款')).toBeVisible();

    await button(page, '立即支付').click();
    // Declining to pay leaves the order unpaid, which is the state it is then cancelled from.
    await answer(page, '取消');
    await goTo(page, '订单');
    await button(page, '取消订单').click();
    await answer(page, '确定取消');
    await says(page, '订单已取消');
    await expect(card(page, '取消')).toBeVisible();

    // Looking at an order and going back changes nothing, so the list must not be loaded again.
    const loads = sent(gateway, 'api/queryorder').length;
    await openOrder(page, '取消');
    await expect(heading(page, '取消')).toBeVisible();
    await button(page, '返回').click();
    await untilTapsCount(page);
    expect(sent(gateway, 'api/queryorder')).toHaveLength(loads);
  });

  test('an iPhone pays, and the refund is asked for on the detail', async ({ page, gateway }) => {
    // Runs before the app's own scripts, so the app finds `os=ios` in its address from the start.
    // The effect shows below, where the payment goes through `alipayManager`.
    await page.addInitScript(() => history.replaceState(null, '', '?os=ios'));
    await openOrders(page, gateway);
    await prepareWayBack(page);
    await button(page, '提交订单').click();
    await startPaying(page);
    await answer(page, '支付成功');
    await says(page, '支付成功');
    expect(await page.evaluate('phone.calls')).toContainEqual(
      expect.objectContaining({ module: 'alipayManager', operation: 'alipay' }),
    );

    await goTo(page, '订单');
    await openOrder(page, '待确认');
    await expect(page.getByRole('img', { name: '第2步' })).toBeVisible();
    await button(page, '申请退款').click();
    await answer(page, '退款');
    await expect(heading(page, '退款中')).toBeVisible();
  });

  test('an extra fee is paid under its own id; the home then takes the detail’s place', async ({
    page,
    gateway,
  }) => {
    await openScreen(page, gateway, { name: 'DZOrderDetail', params: { oid: 9002 } });
    await expect(text(page, '行程中产生了路途费用，请确认并支付')).toBeVisible();
    // The trip itself is paid already; only the extra fee is open.
    await expect(button(page, '已支付')).toBeDisabled();
    await startPaying(page, '费用无误，立即支付 ￥35元');
    await answer(page, '支付成功');
    await expect(heading(page, '包车')).toBeVisible();
    // The fee goes by its own id, 501, and not by the order's 9002.
    expect(sent(gateway, 'alipay/getOrderStringDetails')).toEqual([{ orderid: '501' }]);
    // Back from here leads to the tab with 特价包车 and not to the detail, whose place the home has
    // taken.
    await button(page, '返回').click();
    await expect(button(page, '特价包车')).toBeVisible();
  });

  test('a fee that the city has not heard of yet is not paid again', async ({ page, gateway }) => {
    // For ten minutes, longer than the test takes, the city does not learn of a payment. The fee
    // therefore still looks open when the order is opened again, and the app has to remember that
    // it was paid.
    gateway.riders.byId(1001)!.paymentsHeardAfterMs = 600_000;
    await openScreen(page, gateway, { name: 'DZHome' });
    await goTo(page, '订单');
    await openOrder(page, '出行中');
    await startPaying(page, '费用无误，立即支付 ￥35元');
    await answer(page, '支付成功');
    await says(page, '支付成功');
    await expect(heading(page, '包车')).toBeVisible();
    await goTo(page, '订单');
    await openOrder(page, '出行中');
    await startPaying(page, '费用无误，立即支付 ￥35元');
    await says(page, '支付处理中');
    expect(sent(gateway, 'alipay/getOrderStringDetails')).toHaveLength(1);
  });

  test('an order whose answer was lost is found, and no second one is sent', async ({
    page,
    gateway,
  }) => {
    await loseOrder(page, gateway);
    await button(page, '提交订单').click();
    await expect(heading(page, '未付款')).toBeVisible();
    // The second tap sends the same form as the first, so the order already placed is shown
    // instead of a new one.
    expect(sent(gateway, 'api/addorder')).toHaveLength(1);
  });

  test('after a lost answer, what the rider has changed meanwhile is ordered', async ({
    page,
    gateway,
  }) => {
    await loseOrder(page, gateway);
    // A changed remark makes it another order. Showing the earlier one would lose what the rider
    // has just typed.
    await field(page, '备注').fill('带轮椅');
    await button(page, '提交订单').click();
    await expect(heading(page, '未付款')).toBeVisible();
    await expect(page.getByText('带轮椅')).toBeVisible();
  });

  test('an order that has not come shows no state and no button', async ({ page, gateway }) => {
    gateway.always('/charter/api/getorder', { status: 502 });
    await openScreen(page, gateway, { name: 'DZOrderDetail', params: { oid: 9002 } });
    await button(page, '如何申请退款？').click();
    // Waits for a text that does come before the check for absence, which would pass at once on an
    // empty page.
    await expect(page.getByText('审核通过后原路退回')).toBeVisible();
    await expect(page.getByText(/未付款|立即支付|￥/)).toHaveCount(0);
  });

  test('a contact stays in its dialog until it is added, and a swipe deletes one', async ({
    page,
    gateway,
  }) => {
    await openScreen(page, gateway, { name: 'DZPassenger' });
    await button(page, '添加').click();
    await page.getByPlaceholder('请填写真实姓名').fill('林晓');
    // The same name and number as a contact the rider already has, so the server refuses it.
    await page.getByPlaceholder('请填写有效手机号').fill('13800000001');
    await button(page, '保存').click();
    await says(page, '该乘车人已存在');
    gateway.next('/charter/api/addpassenger', { dropped: true });
    await button(page, '保存').click();
    await says(page, '接口错误');
    // Neither the refusal nor the lost answer may close the dialog or empty its fields.
    await expect(page.getByPlaceholder('请填写真实姓名')).toHaveValue('林晓');
    await answer(page, '关闭');

    const row = button(page, '姓名：林晓，电话：13800000001');
    // A swipe on the row itself: 150 pixels to the left at the same height, in six moves, which
    // uncovers the delete button.
    await row.dragTo(row, {
      sourcePosition: { x: 250, y: 30 },
      targetPosition: { x: 100, y: 30 },
      steps: 6,
    });
    await button(page, '删除').click();
    await says(page, '删除成功');
    await expect(row).toHaveCount(0);
    // `relation_id` is the rider's id, and the contact's id stands between commas.
    expect(sent(gateway, 'api/delpassenger')).toEqual([{ relation_id: '1001', ids: ',1,' }]);
  });

  test('the car search keeps the trip for the next car', async ({ page, gateway, preset }) => {
    // These tags become the tabs of the search. It opens with the second one, 半日市内, and the test
    // later moves to 全日市内.
    const dzYWTags = [
      { id: '0', title: '不 限', desc: '套餐' },
      { id: 1, title: '半日市内', desc: '4小时' },
      { id: 3, title: '全日市内', desc: '8小时' },
    ];
    await preset({ ...session, dzYWTags });
    await openScreen(page, gateway, {
      name: 'DZCarSearch',
      params: { searchData: { baocheType: dzYWTags[1] } },
    });
    await expect(heading(page, '请选择 ~ 请选择')).toBeVisible();
    await goTo(page, '舒适商务车，可坐6名乘客，澈港公交，4.9分，￥280');
    await chooseTimes(page);
    await choosePlace(page, '出发位置，请选择', '市民中心');
    await expect(button(page, '出发位置，市民中心')).toBeVisible();
    await button(page, '返回').click();
    await expect(heading(page, `${DAY} ~ ${DAY}`)).toBeVisible();

    await page.getByRole('tab', { name: '全日市内' }).click();
    await page.getByRole('tab', { name: '中巴' }).click();
    await expect(text(page, '暂无可选车辆，请选择其他车型')).toHaveCount(2);
    await goTo(page, '商务中巴，可坐19名乘客，澈港公交，4.8分，￥900');
    // The place and times were entered for the first car and must reach the form of the second.
    // The package, however, follows the tab chosen since then.
    await expect(button(page, '出发位置，市民中心')).toBeVisible();
    await expect(field(page, '结束时间')).toHaveValue('17:00');
    await expect(text(page, '全日市内 8小时')).toBeVisible();
  });

  test('a place is picked on the map', async ({ page, gateway }) => {
    await openScreen(page, gateway, {
      name: 'DZAddressMap',
      params: { searchType: 0, backType: 'home' },
    });
    const map = page.frameLocator('iframe[title=地图]');
    await expect(map.getByRole('status')).toHaveText('市民广场');
    await field(page, '请填写地址内容进行搜索').fill('月球');
    await expect(text(page, '无查询结果！').last()).toBeVisible();
    await field(page, '请填写地址内容进行搜索').fill('大剧院');
    await button(page, '澈港大剧院').click();
    await expect(map.getByRole('status')).toHaveText('澈港大剧院');
    await button(page, '清空').click();
    await expect(heading(page, '搜索历史：')).toBeVisible();
    await map.getByRole('button', { name: '确认地点' }).click();
    await expect(button(page, '特价包车')).toBeVisible();
    // Only the place that was picked is remembered, not the search that found nothing. The
    // location is written with the longitude first.
    expect(await stored(page, 'historyList')).toEqual([
      { id: expect.any(String), name: '澈港大剧院', location: '120.005804,30.000539' },
    ]);
  });
});

test('logged out: cars, rules and the hotline are open, orders are not', async ({
  page,
  gateway,
  preset,
}) => {
  await preset({ userOnceOpen: session.userOnceOpen });
  await page.goto('/');
  // Wherever the banner has turned to by now.
  await page.locator('[aria-label=包车出行]').dispatchEvent('click');
  await button(page, '筛 选').click();
  await answer(page, '确定');
  // Confirming the filter untouched already leaves out the ￥1000 coach; resetting it brings the
  // coach back.
  await expect(button(page, '旅游大巴，半日周边，￥1000')).toHaveCount(0);
  await button(page, '筛 选').click();
  await answer(page, '重置');
  await page.getByRole('tab', { name: '大巴' }).click();
  await expect(button(page, '旅游大巴，半日周边，￥1000')).toBeInViewport();

  await field(page, '搜索车型').fill('双层');
  await button(page, '计费规则').click();
  await expect(page.getByText('超出时长每小时加收60元')).toBeVisible();
  await answer(page, '关闭');
  await button(page, '双层观光巴士，全日市内，￥780').click();
  await page.getByRole('link', { name: '预定热线2' }).click();
  // Turns all recorded calls into one text, so that they can be searched without knowing their
  // modules. The cookies must be cleared exactly once.
  const calls = JSON.stringify(await page.evaluate('phone.calls'));
  expect(calls).toContain('tel:00000004');
  expect(calls.match(/clearCookies/g)).toHaveLength(1);
  await answer(page, '关闭');

  await goTo(page, '订单');
  await expect(field(page, '请输入手机号')).toBeVisible();
  // Without a login the car data are asked for once, with no user attached, and the orders not at
  // all.
  expect(sent(gateway, 'api/ywsj')).toEqual([{}]);
  expect(sent(gateway, 'api/queryorder')).toEqual([]);
});
