/*
 * Shows the ride codes of partner cities and reads them back, then follows riders through signing,
 * debts and failures. The codes come from the gateway or, for 岐原, from an SDK whose answers are
 * set through `window.phone`. The tests share one way to the code page, and change an answer just
 * before the step that should make the page ask again. Whether a code or a prompt then appears
 * tells if it did.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';
import { rideCodePicture } from '../gateway/rideCodes';

import { readCode, readPicture } from './support/readCode';
import { button, goTo, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const LANHE = '/ewm-card/lanhe-call/v1';
const THIRD = '/ewm-card/third-service/v1';

/** Bytes of every kind: a text in their place would read back longer. */
const payload = '0a41ff00c3a9807f';
const picture = rideCodePicture('L1');

const code = (page: Page) => page.getByRole('img', { name: '二维码' });
const dialog = (page: Page) => page.getByRole('dialog');
const screenName = (page: Page, name: string) => page.getByRole('heading', { name });

/** What the SDK of 岐原 answers from now on. */
async function sdkAnswers(page: Page, answers: Record<string, unknown>): Promise<void> {
  // One answer per operation. The value goes into the page as an argument, because the function
  // runs there and can not see the test's variables.
  for (const [operation, value] of Object.entries(answers)) {
    await page.evaluate(
      (given) => window.phone.answer('QiyuanMoudle', given.operation, given.value),
      { operation, value },
    );
  }
}

/** Opens the codes of a city as its riders do. */
async function openCode(page: Page, gateway: Gateway, city: string, sdk = {}): Promise<void> {
  // The city is set before the page loads, and the SDK's answers after it, since `window.phone`
  // belongs to the loaded page. Both have to be in place before the tap that fetches a code.
  gateway.riders.owner.defaultCity = city;
  await page.goto('/');
  await expect(button(page, '乘车码')).toBeVisible();
  await sdkAnswers(page, sdk);
  await button(page, '乘车码').click();
  await expect(page.getByRole('tab', { name: '公交', exact: true })).toBeVisible();
  await untilTapsCount(page);
}

test.beforeEach(({ preset }) => preset(session));

// 澜禾 delivers a finished picture, so its expected text is read from that picture; for the others
// the page draws the code from `payload`.
for (const [city, name, expected] of [
  ['2', '岐原', payload],
  ['3', '澜禾', readPicture(Buffer.from(picture, 'base64'))],
  ['4', '槐汀', payload],
  ['5', '榆岙', payload],
  ['6', '砚坞', payload],
] as const) {
  test(`${name} shows a code that a reader reads`, async ({ page, gateway }) => {
    // All sources are set for each city, and the page has to use the one that belongs to it.
    gateway.always(`${LANHE}/getQrCode`, { data: picture });
    gateway.always(`${THIRD}/getQrCode`, { data: { qrcode: payload } });
    await openCode(page, gateway, city, { getSelfOnlineQrCode: { onlineQrData: payload } });
    await expect(code(page)).toBeVisible();
    expect(await readCode(page)).toBe(expected);
    await button(page, name).click();
    // The checked entry may read 澜通行 in place of the city's name.
    await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName(
      new RegExp(`${name}|澜通行`),
    );
  });
}

test('a rider who has signed comes back to the code', async ({ page, gateway }) => {
  gateway.always(`${THIRD}/zfbSignQuery`, { data: { signStatus: 0 } });
  await openCode(page, gateway, '5');
  await goTo(page, '去授权签约');
  await expect(screenName(page, '支付管理')).toBeVisible();
  // Changed while the rider is on the payment page, so the code can appear only if the return
  // makes the page ask again.
  gateway.always(`${THIRD}/zfbSignQuery`, { data: { signStatus: 1 } });
  await page.keyboard.press('Escape');
  await expect(code(page)).toBeVisible();
});

test('岐原 looks again only after a signing', async ({ page, gateway }) => {
  await openCode(page, gateway, '2', { getPayChannel: { channelsInfo: [{ signType: '' }] } });
  await goTo(page, '去授权签约');
  await expect(screenName(page, '支付管理')).toBeVisible();
  // The SDK would now report the signing, but the page must not have looked: the prompt is still
  // there after the return.
  await sdkAnswers(page, { getPayChannel: { channelsInfo: [{ signType: '1' }] } });
  await button(page, '返回').click();
  await expect(button(page, '去授权签约')).toBeVisible();

  await goTo(page, '去授权签约');
  // This stored mark tells the page that a signing took place. With it the return does look again,
  // and the mark is set back to false so that it counts once.
  await page.evaluate(() => localStorage.setItem('QYSignWX', 'true'));
  await button(page, '返回').click();
  await expect(code(page)).toBeVisible();
  expect(await stored(page, 'QYSignWX')).toBe(false);
});

test('a debt can be paid, and bars neither another city nor the way back', async ({
  page,
  gateway,
}) => {
  // Needed for the minute that passes at once below.
  await page.clock.install();
  gateway.always(`${LANHE}/getQrCode`, { code: '8016', message: '欠费' });
  await openCode(page, gateway, '3');
  await button(page, '去补缴').click();
  await expect(page.getByRole('heading', { name: '乘车记录' })).toBeVisible();
  // While the rider is among the ride records, the code page underneath must not raise its dialog
  // about the debt again.
  await page.clock.runFor(60_000);
  await expect(dialog(page)).toHaveCount(0);

  await button(page, '返回').click();
  await button(page, '澜禾').click();
  await expect(page.getByRole('radio', { name: '澈港公交乘车码' })).toBeVisible();
  await page.keyboard.press('Escape');
  // The debt is still there, so refreshing brings the dialog back, and putting it off leads out to
  // the home page.
  await button(page, '刷新').click();
  await button(page, '再等等').click();
  await expect(button(page, '乘车码')).toBeVisible();
});

test('岐原 deducts an unpaid fare again', async ({ page, gateway }) => {
  await page.clock.install();
  // Here the SDK answers with a text where a code would be an object, and the page takes the text
  // as the reason.
  await openCode(page, gateway, '2', { getSelfOnlineQrCode: '乘车码行程存在未支付订单' });
  await button(page, '支付').click();
  await expect(dialog(page)).toContainText('补扣中。。。');
  // The fare counts as paid from here. The page asks again within the 3000 milliseconds that its
  // clock is moved on, and then closes the dialog.
  await sdkAnswers(page, { getSelfOnlineQrCode: { onlineQrData: payload } });
  await page.clock.runFor(3000);
  await expect(dialog(page)).toHaveCount(0);
  await expect(code(page)).toBeVisible();
});

test('a rider can try again when 岐原 fails', async ({ page, gateway }) => {
  // Only the next request is lost, so refreshing succeeds.
  gateway.next('/ewm-card/qiyuan-call/v1/getQiyuanToken', { dropped: true });
  await openCode(page, gateway, '2');
  await says(page, '网络开小差了，请稍后再试');
  await expect(page.getByText('获取二维码失败')).toBeVisible();
  await button(page, '刷新').click();
  await expect(code(page)).toBeVisible();
});

test('an account that is being closed gets no code', async ({ page, gateway }) => {
  // This state comes with the rider's details, and the page stops there even though the city is
  // otherwise set up as usual.
  gateway.always(`${LANHE}/getLanheUserInfo`, { data: { userState: 1 } });
  await openCode(page, gateway, '3');
  await says(page, '该用户已在澜通行app申请注销');
  await expect(page.getByText('获取二维码失败')).toBeVisible();
});
