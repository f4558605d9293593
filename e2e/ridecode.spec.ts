/*
 * Opens the ride code and checks what a reader would get from it, as well as what the app asks of
 * the gateway and the phone. Every test starts with a session and three known codes, and replaces
 * single answers for a short balance, a debt or a lost network. openCode waits until the screen
 * takes taps, but not for a code, since several tests expect none. Tests about time install the
 * page's clock before they open the page.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { measureCode } from './support/measureCode';
import { openScreen } from './support/openScreen';
import { readCode } from './support/readCode';
import { button, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const CHANNELS = '/ewm-card/user-account/v1/get-pay-channel';
const CODES = '/ewm-card/user-account/v1/get-qrcode';
const REFUNDS = '/universal/user/v1/refundApplyInfo';

/** Bytes of every kind: a text in their place would read back longer. */
const payloads = ['0a41ff00c3a9807f', '0a42fe10', '0a43fd20'];
/**
 * All three codes come in one answer, and the screen goes through them without asking again.
 */
const codes = { data: payloads.map((qrcode) => ({ qrcode })) };
/**
 * The channel with sort 0 is the one that pays. Status 2 stands for a short balance, as the tests
 * below use it.
 */
const wallet = { accountNo: 'W1001', cardSubType: 11, aliAuth: 1, sort: 0, status: 1 };
const alipay = { accountNo: 'A1001', cardSubType: 12, aliAuth: 1, sort: 1, status: 1 };

const code = (page: Page) => page.getByRole('img', { name: '二维码' });
const dialog = (page: Page) => page.getByRole('dialog');
const sent = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === path).map(({ data }) => data);

/** What the phone was last told to do by the code's screen. */
const phoneState = (page: Page) =>
  page.evaluate(() => {
    // Looks for the latest call to a module, as brightness and flag are set on entry and again on
    // leaving. A module that was not called gives undefined.
    const last = (module: string) => window.phone.calls.findLast((call) => call.module === module);
    return [last('BrightnessModule')?.args[0], last('FlagSecureModule')?.operation];
  });

async function openCode(page: Page): Promise<void> {
  await page.goto('/');
  await button(page, '乘车码').click();
  await expect(page.getByRole('tab', { name: '公交', exact: true })).toBeVisible();
  await untilTapsCount(page);
}

test.beforeEach(async ({ preset, gateway }) => {
  await preset(session);
  gateway.always(CODES, codes);
});

test('a tap brings the code that a reader reads, and each minute the next one', async ({
  page,
  gateway,
}) => {
  await page.clock.install();
  await openCode(page);
  await expect(code(page)).toBeVisible();
  expect(await readCode(page)).toBe(payloads[0]);
  expect(await phoneState(page)).toEqual([0.9, 'setFlag']);

  // A tap moves from the first code to the second, and the minute that follows moves on to the
  // third.
  await button(page, '刷新').click();
  await expect.poll(() => readCode(page)).toBe(payloads[1]);
  await page.clock.runFor(60_000);
  await expect.poll(() => readCode(page)).toBe(payloads[2]);
  // Counted before the last tap: three codes were shown for one request. The tap after them brings
  // the first payload back.
  expect(sent(gateway, CODES)).toEqual([{ cardNo: 'W1001' }]);
  await button(page, '刷新').click();
  await expect.poll(() => readCode(page)).toBe(payloads[0]);

  await button(page, '返回').click();
  expect(await phoneState(page)).toEqual([0.5, 'clearFlag']);
});

test.describe('on a screen whose pixels are no simple fraction', () => {
  // At this factor a module of 3 CSS pixels would be 7.875 device pixels wide, so widths chosen
  // without regard to it come out uneven.
  test.use({ deviceScaleFactor: 2.625 });

  test('all modules are equally wide, with white around them', async ({ page }) => {
    await openCode(page);
    await expect(code(page)).toBeVisible();
    const [white = 0, corner = 0, ...others] = await measureCode(page);
    // The corner square of a QR code is seven modules wide. A corner of 56 pixels gives modules of
    // 8, and the white beside it must then be at least 32.
    const module = corner / 7;
    expect(white).toBeGreaterThanOrEqual(4 * module);
    // The last width is left out, as it is the margin behind the code and need not be a whole
    // number of modules. With modules of 8, widths of 16 or 24 pass and 20 fails.
    expect(others.slice(0, -1).filter((width) => width % module !== 0)).toEqual([]);
    expect(await readCode(page)).toBe(payloads[0]);
  });
});

test('a short balance leads to the wallet, unless it is being refunded', async ({
  page,
  gateway,
}) => {
  gateway.always(CHANNELS, { data: [{ ...wallet, status: 2 }] });
  // Counts for the first question about refunds, so the wallet is barred on this visit and open on
  // the next.
  gateway.next(REFUNDS, { data: { records: [{ state: 20 }] } });
  await openCode(page);
  await expect(dialog(page)).toContainText('余额不足，请充值。');
  await page.keyboard.press('Escape');
  await button(page, '去充值').click();
  await expect(dialog(page)).toContainText('暂时不能进行充值操作');
  await button(page, '知道了').click();
  await expect(dialog(page)).toHaveCount(0);
  expect(sent(gateway, CODES)).toEqual([]);

  await button(page, '返回').click();
  await button(page, '乘车码').click();
  await button(page, '去充值').click();
  await expect(page.getByRole('tab', { name: 'vuv' })).toHaveAttribute('aria-selected', 'true');
});

test('a debt can be paid, and bars neither another channel nor the way back', async ({
  page,
  gateway,
}) => {
  gateway.always(CODES, { code: '3112', message: '欠费' });
  await openCode(page);
  await button(page, '去补缴').click();
  await expect(page.getByRole('heading', { name: '乘车记录' })).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  await button(page, '返回').click();
  await button(page, '公交钱包，85折乘车').click();
  await expect(dialog(page)).toContainText('更换默认支付方式');
  await page.keyboard.press('Escape');
  // Going to the records and back and looking at the channels has asked for no further code; 刷新
  // below does, and meets the debt again.
  expect(sent(gateway, CODES)).toHaveLength(1);
  await button(page, '刷新').click();
  await button(page, '再等等').click();
  await expect(button(page, '乘车码')).toBeVisible();
});

test('a phone that wakes without a network still has the code', async ({ page, gateway }) => {
  await page.clock.install();
  await openCode(page);
  await expect.poll(() => readCode(page)).toBe(payloads[0]);
  await page.evaluate(() => window.phone.background());
  // Puts the clock an hour ahead without firing timers, much as a phone sleeps through them.
  await page.clock.setSystemTime(Date.now() + 3_600_000);
  gateway.always(CODES, { dropped: true });
  await page.evaluate(() => window.phone.foreground());
  await expect.poll(() => sent(gateway, CODES)).toHaveLength(2);
  await says(page, '网络开小差了');
  // The refresh on waking has failed by now, and the code from before must stay readable rather
  // than be cleared.
  expect(await readCode(page)).toBe(payloads[0]);
});

test('another channel pays from now on', async ({ page, gateway }) => {
  // Two accounts bear the same name. The last one, B1, has a short balance and is refused; the
  // first can be chosen.
  gateway.next(CHANNELS, { data: [wallet, alipay, { ...alipay, accountNo: 'B1', status: 2 }] });
  await openCode(page);
  await button(page, '公交钱包，85折乘车').click();
  const choice = dialog(page).getByRole('button', { name: '支付宝免密支付' });
  await choice.last().click();
  await expect(page.getByRole('alert')).toContainText('此账号余额不足');
  await choice.first().click();

  await expect(dialog(page)).toHaveCount(0);
  await expect(button(page, '支付宝免密支付')).toBeVisible();
  await expect(code(page)).toBeVisible();
  expect(sent(gateway, '/ewm-card/user-account/v1/edit-pay-channel')).toEqual([
    { cardNo: 'A1001', sort: 1 },
  ]);
  expect(sent(gateway, CODES).at(-1)).toEqual({ cardNo: 'A1001' });
});

test('a rider without a channel is led to open one', async ({ page, gateway }) => {
  // With sort 1 on both, none of the channels is the one that pays.
  gateway.always(CHANNELS, { data: [wallet, alipay].map((one) => ({ ...one, sort: 1 })) });
  await openCode(page);
  await button(page, '去开通').click();
  await expect(page.getByRole('heading', { name: '支付通道' })).toBeVisible();
});

test('the rider authorises the app first', async ({ page, preset, gateway }) => {
  gateway.riders.owner.isAuthorised = false;
  await preset(session);
  await openCode(page);
  await page.getByRole('tab', { name: '地铁' }).click();
  await expect(page.getByRole('alert')).toContainText('请先授权app');
  // Until the app is authorised, not even the channels may be asked for, although a tab was
  // tapped.
  expect(sent(gateway, CHANNELS)).toEqual([]);
  await button(page, '去授权').click();
  await expect(code(page)).toBeVisible();
  expect(await stored(page, 'userInfo')).toMatchObject({ isAuthApp: 1, loginName: '13800000001' });
});

test('an opener’s city follows once the app is authorised', async ({ page, gateway }) => {
  gateway.riders.owner.isAuthorised = false;
  await openScreen(page, gateway, { name: 'RideCodePage', params: { defaultCity: '5' } });
  await button(page, '去授权').click();
  await expect(button(page, '榆岙')).toBeVisible();
  await expect(page.getByRole('tab', { name: '地铁' })).toHaveCount(0);
});

test('another city’s codes take the place of these', async ({ page, gateway }) => {
  await openCode(page);
  await button(page, '澈港').click();
  await expect(page.getByRole('radio', { name: '澈港公交乘车码' })).toBeChecked();
  await page.getByRole('radio', { name: '槐汀公交乘车码' }).click();
  await expect(page.getByRole('tab', { name: '地铁' })).toHaveCount(0);
  // The city is stored as text but sent as a number, and the rest of the rider's data, such as the
  // nickname, must survive the change.
  expect(await stored(page, 'userInfo')).toMatchObject({ defaultCity: '4', nickName: '小澈' });
  expect(sent(gateway, '/ewm-card/user/v1/updateDefaultCity')).toEqual([{ chooseDefaultCity: 4 }]);

  await page.keyboard.press('Escape');
  await expect(button(page, '乘车码')).toBeVisible();
});

test('nothing goes on after the rider has left during a request', async ({ page, gateway }) => {
  await page.clock.install();
  gateway.always(CODES, { code: '3111', message: '余额不足', delay: 3000 });
  // Begins to listen before the screen opens, because a response that came earlier would be
  // missed. It is awaited after the rider has left.
  const lateAnswer = page.waitForResponse((response) => response.url().endsWith(CODES));
  await openCode(page);
  await expect.poll(() => sent(gateway, CODES)).toHaveLength(1);
  await button(page, '返回').click();
  await lateAnswer;
  // Two minutes would be enough for the change of code each minute to run twice, had a timer
  // outlived the screen.
  await page.clock.runFor(120_000);
  await expect(dialog(page)).toHaveCount(0);
  expect(sent(gateway, CODES)).toHaveLength(1);
  expect(await phoneState(page)).toEqual([0.5, 'clearFlag']);
});
