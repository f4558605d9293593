/*
 * Goes through a rider's list of rides: opening details, paying what is owed and rating a ride.
 * openRecords leads to the list, and the small locators above the tests find tabs, rows and texts
 * in it. The gateway plays the servers and window.phone the native modules, so a payment is
 * checked both on the page and by the requests or calls it caused. Several tests replace the
 * page's clock, which has to happen before the page is opened.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';
import type { OpenPayment } from '../src/app/payments/openPayments';

import { sitOut } from './support/payApps';
import { button, field, goTo, pullDown, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const TRADES = '/ewm-card/user-account/v1/getTrades';
const COLLECT = '/ewm-card/user-account/v1/arrearageFillBuckleBak';
const RATE = '/ewm-card/riding_evaluate/riding/evaluate';

/**
 * Without an exact match, 公交 would also find the tab 汐湾公交.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Takes the first of several matching rides. A count of 0 on it therefore means that no row
 * matches any more.
 */
const row = (page: Page, name: RegExp) => page.getByRole('button', { name }).first();
/**
 * Hidden copies of a text are dropped before the first one is taken; otherwise a match that is not
 * on view could fail the check.
 */
const shown = (page: Page, text: string) =>
  expect(page.getByText(text, { exact: true }).filter({ visible: true }).first()).toBeVisible();
const back = (page: Page) => button(page, '返回').click();
const code = (page: Page) => page.getByRole('img', { name: '二维码' });
/**
 * Gives the bodies in the order they were sent, so an index picks out one attempt. The end of a
 * path is enough to find them.
 */
const sent = (gateway: Gateway, end: string) =>
  gateway.requests.filter(({ path }) => path.endsWith(end)).map(({ data }) => data);

async function openRecords(page: Page, address = '/'): Promise<void> {
  await page.goto(address);
  await tab(page, '我的').click();
  await goTo(page, '乘车记录');
}

async function openRow(page: Page, name: RegExp): Promise<void> {
  await untilTapsCount(page);
  await row(page, name).click();
}

/**
 * The three numbers differ on purpose: had two of them been swapped in the request, the comparison
 * with 5, 2 and 4 would fail.
 */
async function giveStars(page: Page): Promise<void> {
  for (const name of ['综合评分，5星', '车厢环境，2星', '服务态度，4星'])
    await page.getByRole('radio', { name }).click();
}

test.beforeEach(({ preset }) => preset(session));

test('each tab and a partner city lead to a ride’s detail', async ({ page }) => {
  await openRecords(page);
  await openRow(page, /乘车，1\.30元/);
  await shown(page, '联乘补退 :');
  await back(page);

  await tab(page, '地铁').click();
  await shown(page, '仅展示30天以内的订单');
  await openRow(page, /2\.70元，已完成/);
  await shown(page, '0.3元');
  await back(page);

  await tab(page, '汐湾公交').click();
  await openRow(page, /联程/);
  await shown(page, '1.00元');
  await back(page);

  await button(page, '澈港，选择城市').click();
  await page.getByRole('radio', { name: '澜禾' }).click();
  // A list of texts also fixes the number of tabs, so a 地铁 tab left over from the city before
  // would fail here.
  await expect(page.getByRole('tab')).toHaveText(['公交']);
  await openRow(page, /路上车.*1\.50元/);
  await shown(page, '1.5 元');
  await shown(page, '已支付');
});

test('a list that failed is not called empty, and is loaded again', async ({ page, gateway }) => {
  // Fails one request, so the list can load when 重新加载 asks again.
  gateway.next(TRADES, { code: '5000' });
  await openRecords(page);
  await expect(button(page, '重新加载')).toBeVisible();
  await expect(page.getByText('暂无乘车记录')).toHaveCount(0);
  await button(page, '重新加载').click();
  await expect(row(page, /乘车退款/)).toBeVisible();
});

/** Owes a fare in three cities. Whatever this rider pays the servers hear 8 s late. */
const debtor = {
  ...session,
  token: 't-1004-1',
  userId: 1004,
  userInfo: { id: 1004, loginName: '13800000004', defaultCity: '1' },
};

test('a fare is not collected twice, though the app was ended before the answer', async ({
  page,
  preset,
  gateway,
}) => {
  const owed = row(page, /未支付，余额不足/);
  await preset(debtor);
  await openRecords(page);
  // The promise is never settled, so the payment is still without an answer when the app starts
  // again.
  gateway.next(COLLECT, { until: new Promise(() => {}) });
  await owed.click();
  await button(page, '支付').click();
  // The request has to reach the gateway before the page is opened anew, as leaving the page could
  // cut it off.
  await expect.poll(() => sent(gateway, COLLECT)).toHaveLength(1);
  // However long the app takes to start here, the payment is a moment old.
  await page.evaluate(() => {
    const payments = JSON.parse(localStorage.getItem('openPayments') ?? '') as OpenPayment[];
    // Moves the start of each payment a minute ahead in localStorage, which outlives the reload
    // while the app's memory does not.
    const later = payments.map((one) => ({ ...one, since: one.since + 60_000 }));
    localStorage.setItem('openPayments', JSON.stringify(later));
  });
  await openRecords(page);
  await owed.click();
  await says(page, '正在补缴');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Still the one request from before the restart: the second tap got a notice instead of another
  // dialog to pay.
  expect(sent(gateway, COLLECT)).toHaveLength(1);
});

for (const [city, name] of [
  ['1', '澈港'],
  ['4', '槐汀'],
] as const) {
  test(`a fare owed in ${name} is paid, and the code is back`, async ({
    page,
    preset,
    gateway,
  }) => {
    // Changes the gateway's own record of the rider before the session is set. The debtor preset
    // names city 1 in both runs, so for 槐汀 the two differ at the start.
    Object.assign(gateway.riders.byId(1004) ?? {}, { defaultCity: city });
    await preset(debtor);
    await page.goto('/');
    await button(page, '乘车码').click();
    await expect(button(page, '去补缴')).toBeVisible();
    await goTo(page, '去补缴');

    const owed = row(page, /未支付，余额不足/);
    await owed.click();
    // Putting the payment off must leave the fare owed, so that the same row can be tapped and
    // paid afterwards.
    await button(page, '再等等').click();
    await owed.click();
    await button(page, '支付').click();
    await expect(page.getByRole('alert')).toContainText('正在补缴', { timeout: 10_000 });
    // The city hears of this rider's fares later than the list is asked for.
    await expect(async () => {
      await pullDown(page);
      // Gives up after a second, so that toPass pulls the list down again instead of waiting on
      // one that was asked for too early.
      await expect(owed).toHaveCount(0, { timeout: 1000 });
    }).toPass();
    await back(page);
    await button(page, '刷新').click();
    await expect(code(page)).toBeVisible();
  });
}

// Each phone system has its own names for the two native modules; the payments are compared with
// them at the end.
for (const [os, metro, district] of [
  ['android', 'CGDTMoudle', 'XiwanBusModule'],
  ['ios', 'CGMetroManager', 'XiwanBusManager'],
] as const) {
  test(`${os}: a metro trip and a district ride are paid once`, async ({ page }) => {
    await page.clock.install();
    await openRecords(page, `/?os=${os}`);
    const owed = row(page, /未支付/);
    await tab(page, '地铁').click();
    await owed.click();
    // Its answer waits until the ride has been tapped again.
    await page.clock.pauseAt(Date.now() + 60_000);
    await button(page, '支付').click();
    // With time standing still the first payment is still open, and a second tap on the ride must
    // not offer to pay again.
    await owed.click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.clock.resume();
    await says(page, '支付中');
    await expect(owed).toHaveCount(0);

    await tab(page, '汐湾公交').click();
    await owed.click();
    await button(page, '支付').click();
    await says(page, '支付成功');
    await owed.click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Passes the 5 s at once, so that a timer of the page that is due by then fires without a real
    // wait.
    await page.clock.fastForward(5000);
    await expect(owed).toHaveCount(0);

    const payments = await page.evaluate(() =>
      window.phone.calls.filter(({ operation }) => operation.startsWith('tripPay')),
    );
    // A list given to toMatchObject must also agree in length, so a third call that starts with
    // tripPay would fail the test.
    expect(payments).toMatchObject([
      { module: metro, args: ['M13'] },
      { module: district, args: ['D4'] },
    ]);
  });
}

test('the district’s code leads to its own rides, and is back once they are paid', async ({
  page,
}) => {
  // The module hands its answer over as text, so the object is turned into JSON before it goes to
  // the page.
  const codeIs = (answer: object) =>
    page.evaluate(
      (qrData) => window.phone.answer('XiwanBusModule', 'getBusQRInfo', { qrData }),
      JSON.stringify(answer),
    );

  await page.goto('/');
  await button(page, '乘车码').click();
  // Set once the page exists, as window.phone lives in it, and before the tab is tapped. This
  // status leads to 前往支付, while 0 with a qrInfo brings the code.
  await codeIs({ status: '9877' });
  await tab(page, '汐湾公交').click();
  await goTo(page, '前往支付');
  await row(page, /^汐湾1路.*未支付/).click();
  await button(page, '支付').click();
  await says(page, '支付成功');
  // Changed before the way back, so that opening the tab again finds the debt settled.
  await codeIs({ status: '0', qrInfo: 'DISTRICT' });
  await back(page);
  await tab(page, '汐湾公交').click();
  await expect(code(page)).toBeVisible();
});

test('after a deduction in 岐原 the records open anew in the rider’s own city', async ({
  page,
  gateway,
}) => {
  gateway.always('/ewm-card/qiyuan-call/v1/qiyuanConsume', { data: [{ payStatus: '2' }] });
  await page.clock.install();
  await openRecords(page);
  await button(page, '澈港，选择城市').click();
  await page.getByRole('radio', { name: '岐原' }).click();
  await row(page, /支付失败/).click();
  await button(page, '支付').click();
  const operations = () =>
    page.evaluate(() =>
      window.phone.calls
        .filter(({ module }) => module === 'QiyuanMoudle')
        .map(({ operation }) => operation),
    );
  // The order counts too: the module is set up first and then told of the result.
  await expect.poll(operations).toEqual(['initSDK', 'wxPayResultNotice']);
  await sitOut(page, '补扣中。。。', 5000);
  await expect(tab(page, '地铁')).toBeVisible();
  // One step back must lead out of the records, so the list opened anew may not lie on top of the
  // old one.
  await back(page);
  await expect(button(page, '支付管理')).toBeVisible();
});

test('a rating is refused, then stored and read back', async ({ page, gateway }) => {
  await openRecords(page);
  await openRow(page, /^去评价，7路/);
  await shown(page, '3-1021');
  await button(page, '提交评价').click();
  await says(page, '请完成评价');
  await giveStars(page);
  await field(page, '请描述您的具体评价及建议').fill('车里有点闷');
  gateway.next(RATE, { code: '5000', message: '系统繁忙' });
  await button(page, '提交评价').click();
  await says(page, '系统繁忙');
  await button(page, '提交评价').click();
  await says(page, '提交成功');
  await shown(page, '已提交');
  // Index 0 is the attempt that was refused. The incomplete one before it was stopped on the page
  // with 请完成评价.
  expect(sent(gateway, RATE)[1]).toEqual({
    lineNo: '7',
    paid: 1.7,
    raid: 2,
    payType: 1,
    ridingTime: expect.any(String),
    tradeNo: expect.stringMatching(/10010001$/),
    comprehensiveEvaluation: 5,
    carEnvironment: 2,
    serviceAttitude: 4,
    remark: '车里有点闷',
  });

  await back(page);
  await openRow(page, /^7路上车.*1\.70元/);
  await goTo(page, '查看评价');
  await expect(page.getByRole('img', { name: '车厢环境，2星，差' })).toBeVisible();
  await shown(page, '车里有点闷');
});

test('a second push starts the rating anew, for its own ride', async ({ page, gateway }) => {
  // The ride's number doubles as its line, so the text 12 路 or 7 路 tells which push the screen
  // belongs to.
  async function push(tradeNo: string): Promise<void> {
    await untilTapsCount(page);
    const payload = JSON.stringify({ gtType: 1, tradeNo, lineNo: tradeNo });
    await page.evaluate(
      (message) => window.phone.emit('app', 'receiveRemoteNotification', message),
      { type: 'payload', payload },
    );
    await shown(page, `${tradeNo} 路`);
  }

  gateway.always(RATE, { code: '9000' });
  await page.goto('/');
  await expect(button(page, '乘车码')).toBeVisible();
  await push('12');
  await giveStars(page);
  await button(page, '提交评价').click();
  await shown(page, '已提交');
  // No remark was typed, so a standard sentence is sent in its place.
  expect(sent(gateway, RATE)).toMatchObject([{ tradeNo: '12', remark: '您没有填写评价内容' }]);
  await push('7');
  await expect(button(page, '提交评价')).toBeVisible();
  // The stars given to ride 12 must not be carried over to ride 7.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});
