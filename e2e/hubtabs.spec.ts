/*
 * Opens the ride-code screen and reads its codes back from the picture, so a code that is visible
 * but wrong fails too. Codes come from two sources: the gateway, for cards, tickets and custom-bus
 * orders, and the SDK modules of the phone bridge, for the metro and the district. Gateway answers
 * can be set before the page opens, whereas SDK answers live in the page and have to follow
 * `goto`. The tests then switch tabs, pay, sign or refresh, and compare the decoded text or the
 * recorded requests with what is expected.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';
import { rideCodePicture } from '../gateway/rideCodes';

import { openScreen } from './support/openScreen';
import { readCode, readPicture } from './support/readCode';
import { button, goTo, says, session, stored } from './support/rider';
import { expect, test } from './support/test';

const CARD_CODES = '/ewm-card/user-account/v1/get-times-ticket-qrcode';
const TICKET_CODES = '/ewm-ticket/code/get-times-ticket-qrcode';
const CHANGE_TICKET = '/ewm-ticket/code/editTicketChannel';
const ADVERTS = '/market/market/queryAdvertByLocation';
const CUSTOM_BUS = '/custombus-passenger/order';

/** Bytes of every kind: a text in their place would read back longer. */
const payload = '0a41ff00c3a9807f';
const codes = { data: [{ qrcode: payload }] };
/**
 * The payload sits between filler digits. The tests expect the payload alone, so the tab has to
 * cut it out before drawing the code.
 */
const ownerData = `0000${payload}00000000000`;
const picture = rideCodePicture('M1');
/**
 * The expected text is read from the very picture that the SDK answers with, so the two can't
 * drift apart.
 */
const metroCode = readPicture(Buffer.from(picture, 'base64'));

const code = (page: Page) => page.getByRole('img', { name: '二维码' });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const order = (page: Page, name: string) => page.getByRole('button', { name });
const sent = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === path).map(({ data }) => data);

/** What an operation of a card's SDK answers: one value after the other, the last one for good. */
const sdkAnswers = (page: Page, module: string, operation: string, ...values: unknown[]) =>
  page.evaluate(
    (given) => {
      // The list is held by this closure inside the page. A navigation drops it, and another call
      // for the same operation starts with a list of its own. With the values A and B, the answers
      // are A, B, B and so on.
      const next = () => (given.values.length > 1 ? given.values.shift() : given.values[0]);
      window.phone.answer(given.module, given.operation, next);
    },
    { module, operation, values },
  );

/**
 * Expects the home tab to be on screen, as the way in is its 乘车码 button.
 */
async function openTab(page: Page, name: string): Promise<void> {
  await button(page, '乘车码').click();
  await tab(page, name).click();
}

test.beforeEach(({ preset }) => preset(session));

test('each tab shows a code that a reader reads', async ({ page, gateway }) => {
  gateway.always(CARD_CODES, codes);
  gateway.always(`${CUSTOM_BUS}/buyTicketQuery`, { data: { state: 1, ownerData } });
  await page.goto('/');
  await sdkAnswers(page, 'CGDTMoudle', 'getQrCode', { code: '9000', data: picture });
  await openTab(page, '地铁');
  // Polls, because the tab is there before its code is drawn.
  await expect.poll(() => readCode(page)).toBe(metroCode);

  await tab(page, '票夹').click();
  await expect(page.getByText('开始时间：')).toBeVisible();
  expect(await readCode(page)).toBe(payload);

  await tab(page, '汐湾公交').click();
  // The start time belongs to the tab just left. Waiting for it to go keeps the read below from
  // meeting the old code.
  await expect(page.getByText('开始时间：')).toHaveCount(0);
  await expect(code(page)).toBeVisible();
  // `readCode` gives hex, so text has to be turned back first: 44 49 53 54 becomes 'DIST'.
  expect(Buffer.from(await readCode(page), 'hex').toString()).toMatch(/^DISTRICT-/);

  await tab(page, '定制公交').click();
  await order(page, '东站快线').click();
  await expect(page.getByText('2张成人票')).toBeVisible();
  expect(await readCode(page)).toBe(payload);
  await button(page, '返回列表').click();
  await expect(order(page, '东站快线')).toBeVisible();
});

test('the district’s tab wears nothing of the rider’s skin', async ({ page, gateway }) => {
  gateway.riders.owner.skin = 2;
  const decorations = page.locator('img[src*="/skins/2/"]');
  await page.goto('/');
  await openTab(page, '地铁');
  // Shows that the skin's pictures are there on another tab. Without this, a count of zero below
  // would prove nothing.
  await expect(decorations).not.toHaveCount(0);
  await tab(page, '汐湾公交').click();
  await expect(decorations).toHaveCount(0);
});

test('an order that the custom-bus pages hand over opens once', async ({ page, gateway }) => {
  const orderData = { orderNo: 'C2', returnTime: '2025-01-04 21:30' };
  // `next` answers one request only, which is the one for the order handed over.
  gateway.next(`${CUSTOM_BUS}/buyTicketQuery`, { data: { state: 1, ownerData } });
  await openScreen(page, gateway, { name: 'RideCodePage', params: { activeTab: 2, orderData } });
  await expect(page.getByText('返程时间：2025-01-04 21:30')).toBeVisible();
  expect(await readCode(page)).toBe(payload);
  // The return time in the order makes this a return trip, journey type 2. A second request for
  // the same order would make the list longer and fail.
  expect(sent(gateway, `${CUSTOM_BUS}/buyTicketQuery`)).toEqual([
    { orderNo: 'C2', journeyType: 2 },
  ]);

  // '公交' is also part of '汐湾公交' and '定制公交', so the filter keeps only the tab whose whole text it
  // is.
  await tab(page, '公交')
    .filter({ hasText: /^公交$/ })
    .click();
  // Coming back shows the list of orders: what was handed over has been used up and doesn't open
  // again.
  await tab(page, '定制公交').click();
  await expect(order(page, '东站快线')).toBeVisible();
  await order(page, '返程').click();
  await says(page, '未到乘车时间');
  await order(page, '科技园早班').click();
  await expect(page.getByText('已购票', { exact: true })).toBeVisible();
  await expect(code(page)).toHaveCount(0);
});

test('the ticket that the rider chooses stays chosen', async ({ page, gateway }) => {
  gateway.always(TICKET_CODES, codes);
  const params = { tabActiveIndex: 3, cardNo: 'T1' };
  await openScreen(page, gateway, { name: 'RideCodePage', params });
  await button(page, '次票').click();
  await page.getByRole('dialog').getByRole('button', { name: '敬老票' }).click();
  // The dialog has to be gone before the code is read, so that the code belongs to the chosen
  // ticket.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect.poll(() => readCode(page)).toBe(payload);

  await tab(page, '地铁').click();
  await tab(page, '票夹').click();
  await expect(button(page, '敬老票')).toBeVisible();
  // T1 comes from the screen's parameters and T2 from the rider's choice. Arrays must match in
  // length, so returning to the tab may not send a third change or fall back to T1.
  expect(sent(gateway, CHANGE_TICKET)).toMatchObject([{ cardNo: 'T1' }, { cardNo: 'T2' }]);
});

test('a ticket’s code shows although the account could not be checked', async ({
  page,
  gateway,
}) => {
  // Only the check of the account gets no answer; the request for the code itself is left alone.
  gateway.always('/ewm-card/buy-times-ticket-order/v1/isOpenTicketAccount', { dropped: true });
  await page.goto('/');
  await openTab(page, '票夹');
  await expect(code(page)).toBeVisible();
});

test('a card that is due for its inspection leads there', async ({ page, gateway }) => {
  gateway.always(CARD_CODES, { code: '3210', message: '请先完成年检' });
  await page.goto('/');
  await openTab(page, '票夹');
  await button(page, '去年检').click();
  await expect(page.getByRole('heading', { name: '信息实名' })).toBeVisible();
  // The inspection page learns from storage which card it is about, so the number must have been
  // saved on the way there.
  expect(await stored(page, 'oldmanCardNo')).toBe('T1');
});

test('the metro’s and the district’s fares are signed for on the way to a code', async ({
  page,
}) => {
  const channel = { payWayName: '支付宝', payWay: '102', pwId: '102', signState: 0 };
  // The list of channels is itself JSON text inside the answer, and so are the `qrData` values
  // below; the app has to parse them a second time.
  const channels = { code: '9000', data: JSON.stringify([channel]) };
  const noChannel = { qrData: '{"status":"1"}' };
  const districtCode = { qrData: '{"status":"0","qrInfo":"XW1"}' };
  await page.goto('/');
  await sdkAnswers(page, 'CGDTMoudle', 'queryQrCodeStatus', { code: '9000', IsOpened: false });
  await sdkAnswers(page, 'CGDTMoudle', 'getAllPayChannelList', channels);
  // The first answer has no code and leads to signing. The second brings the code and stays for
  // later requests.
  await sdkAnswers(page, 'XiwanBusModule', 'getBusQRInfo', noChannel, districtCode);
  await openTab(page, '地铁');
  await button(page, '确认开通').click();
  await says(page, '开通成功');
  // Two quick taps must count as one: a single 取消 has to be enough to make 签约 usable again.
  await button(page, '签约').dblclick();
  await button(page, '取消').click();
  await goTo(page, '签约');
  await button(page, '签约成功').click();
  await expect(code(page)).toBeVisible();

  await tab(page, '汐湾公交').click();
  await button(page, '签约').click();
  await button(page, '签约成功').click();
  await expect(code(page)).toBeVisible();
  await expect(page.getByText('支付宝免密支付')).toBeVisible();
});

// Both providers go through the same steps, but report an unpaid ride differently: the metro in
// the outer `code`, the district in a status inside `qrData`.
for (const [name, module, operation, unpaid, paid] of [
  ['地铁', 'CGDTMoudle', 'getQrCode', { code: '1' }, { code: '9000', data: picture }],
  [
    '汐湾公交',
    'XiwanBusModule',
    'getBusQRInfo',
    { qrData: '{"status":"9877"}' },
    { qrData: '{"status":"0","qrInfo":"XW1"}' },
  ],
] as const) {
  test(`${name}: an unpaid ride is paid first, and 刷新 brings the code`, async ({ page }) => {
    await page.goto('/');
    await sdkAnswers(page, module, operation, unpaid, paid);
    await openTab(page, name);
    await goTo(page, '前往支付');
    await expect(page.getByRole('heading', { name: '乘车记录' })).toBeVisible();
    await page.keyboard.press('Escape');
    await button(page, '刷新').click();
    await expect(code(page)).toBeVisible();
    const asked = await page.evaluate(() => window.phone.calls.map((call) => call.operation));
    // One request when the tab opens and one for 刷新. Returning from the ride records must not ask
    // by itself.
    expect(asked.filter((one) => one === operation)).toHaveLength(2);
  });
}

test('an expired district session is renewed unseen', async ({ page, preset }) => {
  // Replaces the preset of `beforeEach` with a session whose district token is no longer the
  // current one.
  await preset({ ...session, xiwanTkInfo: { token: 'x-old', xiwanUserId: 'X1001' } });
  await page.goto('/');
  await openTab(page, '汐湾公交');
  await expect(code(page)).toBeVisible();
  // The token is new and the user the same, and the missing alert below shows that the rider was
  // told nothing.
  expect(await stored(page, 'xiwanTkInfo')).toEqual({ token: 'x-1001', xiwanUserId: 'X1001' });
  await expect(page.getByRole('alert')).toHaveCount(0);
});

for (const fontIncrement of [0, 2]) {
  test(`banner and toast leave a short phone’s codes free, font +${fontIncrement}`, async ({
    page,
    gateway,
    preset,
  }) => {
    await preset({ ...session, ADD_FONT_SISE: fontIncrement });
    // Under a status bar.
    const browser = await page.context().newCDPSession(page);
    // Page styles can't set this inset, so it goes through a Chromium DevTools session. It takes
    // 24 pixels from the height that the code has.
    await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 24 } });
    gateway.riders.owner.skin = 2;
    gateway.always(`${CUSTOM_BUS}/buyTicketQuery`, { data: { state: 1, ownerData } });
    await page.goto('/');
    // The home tab has to be up before the adverts are switched, so the new banner is meant for
    // the ride-code screen.
    await expect(page.getByText('附近站点').first()).toBeVisible();
    const advert = {
      id: 1,
      coverImgContent: '/images/banner.png',
      material: { advertName: '横幅' },
    };
    gateway.always(ADVERTS, { data: { contentType: 1, advertGroupVos: [advert] } });
    await button(page, '乘车码').click();

    // Measures the box around the picture, not the picture itself. A box at 200 with a height of
    // 240 ends at 440, and the banner may begin there at the earliest.
    const endOfCode = async () => {
      const { y, height } = (await code(page).locator('..').boundingBox())!;
      return y + height;
    };
    const bannerTop = async () => (await button(page, '横幅').last().boundingBox())!.y;
    await expect(page.locator('img[src*="/skins/2/"]')).not.toHaveCount(0);
    for (const name of [/^公交$/, '地铁', '票夹', '汐湾公交', '定制公交']) {
      await page.getByRole('tab', { name }).click();
      if (name === '定制公交') await order(page, '东站快线').click();
      expect(await endOfCode()).toBeLessThanOrEqual(await bannerTop());
      expect(await readCode(page)).not.toBe('');
    }

    await tab(page, '地铁').click();
    await expect(code(page)).toBeVisible();
    // Measured while the metro code is still shown, because the tab opened next gets an error
    // instead of a code and would leave nothing to measure.
    const end = await endOfCode();
    gateway.always(CARD_CODES, { code: '5000', message: '系统繁忙' });
    await tab(page, '票夹').click();
    const toast = page.getByRole('alert').filter({ hasText: '系统繁忙' });
    expect((await toast.boundingBox())!.y).toBeGreaterThan(end);
  });
}

for (const os of ['android', 'ios']) {
  test(`the district’s code is a new one each time on ${os}`, async ({ page }) => {
    await page.goto(`/?os=${os}`);
    await openTab(page, '汐湾公交');
    const read = async () => Buffer.from(await readCode(page), 'hex').toString();
    await expect.poll(read).toMatch(/^DISTRICT-/);
    const first = await read();
    await button(page, '刷新').click();
    // The lookahead rules out the first code as a whole. If that was 'DISTRICT-1', then
    // 'DISTRICT-2' passes and so does 'DISTRICT-12', because of the `$`.
    await expect.poll(read).toMatch(new RegExp(`^(?!${first}$)DISTRICT-`));
  });
}

test('a ticket without its content leaves the other tabs in reach', async ({ page, gateway }) => {
  // The order is found, but has nothing to draw. The tabs must still be there afterwards, so the
  // failure has to stay inside its own tab.
  gateway.always(`${CUSTOM_BUS}/buyTicketQuery`, { data: { state: 1, ownerData: null } });
  await page.goto('/');
  await openTab(page, '定制公交');
  await order(page, '东站快线').click();
  await expect(page.getByText('获取二维码失败').first()).toBeVisible();
  await expect(tab(page, '地铁')).toBeVisible();
});
