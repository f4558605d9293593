/*
 * Loads the app in a browser and checks what can come between the first paint and the main tabs:
 * consent, a version gate, changed agreements, an expired session, adverts, a newer bundle. Stored
 * values and gateway answers are mostly set before `page.goto`, because the start may ask for them
 * straight away. What the rider sees is then checked by role and text, and what the server was
 * asked by `gateway.requests`.
 */
import { createPrivateKey, hash, sign } from 'node:crypto';

import type { Page } from '@playwright/test';

import { hotUpdatePrivateKey } from '../gateway/developmentKeys.json';

import { says } from './support/rider';
import { expect, test } from './support/test';

/**
 * Consent without a token: enough to get past the first dialog as a guest. `loggedIn` builds on
 * it, and a test may spread that again to change one value.
 */
const agreed = { userOnceOpen: { time: '2026-01-01T08:00:00', agree: '1' } } as const;
const loggedIn = { ...agreed, token: 't-1001-1', userId: 1001 };

const dialog = (page: Page) => page.getByRole('dialog');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const homeTab = (page: Page) => page.getByRole('tab', { name: '首页' });

test.describe('the first start', () => {
  test('asks for consent, shows an agreement and starts after 同意', async ({ page, gateway }) => {
    await page.goto('/');
    await expect(dialog(page)).toContainText('服务协议和隐私协议');
    // Checked once the dialog is up, so an empty list means that the start got as far as the
    // question without calling the server.
    expect(gateway.requests).toEqual([]);

    await page.getByRole('link', { name: '《隐私协议》' }).click();
    await expect(page.getByRole('heading', { name: '隐私协议' })).toBeVisible();
    await button(page, '返回').click();
    await button(page, '同意').click();
    await expect(homeTab(page)).toBeVisible();

    await page.reload();
    // The tab is awaited first: on a page still blank after the reload, a count of no dialogs
    // would pass at once.
    await expect(homeTab(page)).toBeVisible();
    await expect(dialog(page)).toHaveCount(0);
  });

  test('ends after 暂不使用, and asks again the next time', async ({ page, gateway }) => {
    await page.goto('/');
    await button(page, '暂不使用').click();
    await expect(page.locator('#root')).toHaveCount(0);
    expect(gateway.requests).toEqual([]);

    await page.reload();
    await expect(dialog(page)).toContainText('服务协议和隐私协议');
  });
});

test('a version that is no longer accepted goes no further', async ({ page, gateway, preset }) => {
  await preset(agreed);
  gateway.always('/universal/user/v1/upgrade-version', { data: { apkAddress: '/images/app.apk' } });
  await page.goto('/');
  await expect(dialog(page)).toContainText('版本更新');
  await page.keyboard.press('Escape');
  // The same check again after Escape: the dialog must survive the key that closes the login in
  // another test.
  await expect(dialog(page)).toContainText('版本更新');
  await expect(homeTab(page)).toHaveCount(0);
});

test('changed agreements are confirmed once', async ({ page, gateway, preset }) => {
  await preset(loggedIn);
  // Type 1 is already agreed to, so only types 2 and 3 may be shown as links, and just these two
  // go back as `agreementType: [2, 3]`.
  gateway.next('/universal/user/agreementread/queryAgreementStatus', {
    data: [
      { type: 1, status: '1' },
      { type: 2, status: '0' },
      { type: 3, status: '0' },
    ],
  });
  await page.goto('/');
  await expect(page.getByRole('link')).toHaveText(['《隐私协议》', '《未成年隐私协议》']);
  await button(page, '同意').click();
  await expect(homeTab(page)).toBeVisible();
  const confirmed = gateway.requests.filter(({ path }) => path.endsWith('readAgreementConfirm'));
  // Comparing the whole list also fails on a second confirmation, not only on a wrong body.
  expect(confirmed.map(({ data }) => data)).toEqual([{ agreementType: [2, 3] }]);
});

test('an expired session leads to the login, with the main frame below', async ({
  page,
  preset,
}) => {
  // The token comes after the spread, or the valid one would win.
  await preset({ ...loggedIn, token: 'expired' });
  await page.goto('/');
  await expect(page.getByText('登录已过期，请重新登录')).toBeVisible();
  // Polled, since the message and the removal of the token need not happen in the same moment.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('token'))).toBeNull();
  await page.keyboard.press('Escape');
  await expect(homeTab(page)).toBeVisible();
});

test('an account that is being cancelled can do nothing else', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(loggedIn);
  gateway.always('/auth/auth/user/getApplyCancellation', {
    data: { result: '1', createTime: '2026-01-01 08:00:00' },
  });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: /注销账户|LoginOutPage/ })).toBeVisible();
  await expect(homeTab(page)).toHaveCount(0);

  // Whoever presses again and again to get out is warned before the app closes.
  await page.evaluate(async () => {
    // The first press leaves the cancellation screen, the second has to land on the main page.
    // Both run in one `evaluate`, so that no round trip to the test comes between them.
    window.phone.back();
    // Each turn gives way to the page's own timers and rendering; a loop without the `await` would
    // block the very navigation it waits for.
    while (window.router.stack()[0] !== 'MainTabPage') await new Promise((go) => setTimeout(go));
    window.phone.back();
  });
  await says(page, '再按一次返回键退出应用');
  await expect(homeTab(page)).toBeVisible();
});

test('without any network the main frame still opens', async ({ page, gateway, preset }) => {
  await preset(loggedIn);
  for (const path of [
    '/universal/user/v1/upgrade-version',
    '/universal/user/agreementread/queryAgreementStatus',
    '/market/market/queryAdvertByLocation',
    '/auth/auth/user/getUser',
  ]) {
    gateway.always(path, { dropped: true });
  }
  await page.goto('/');
  await expect(homeTab(page)).toBeVisible();
});

const ADVERTS = '/market/market/queryAdvertByLocation';

test('a splash advert stands before the main frame, and another over it', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(agreed);
  const custom = JSON.stringify({ iOS: 'i1', Android: 'a1' });
  const splash = { contentType: 2, advertGroupVos: [{ id: 1, material: { custom } }] };
  const popup = { contentType: 1, showTime: 2, advertGroupVos: [{ id: 2 }] };
  // The order of use matters: the splash answers the first request, the popup those after it.
  gateway.next(ADVERTS, { data: splash });
  gateway.always(ADVERTS, { data: popup });
  await page.goto('/');
  await button(page, '跳过').click();
  // Seen before its absence is checked, as the next line would also pass before the popup had
  // opened. Nobody closes it: with `showTime: 2` it has to go by itself.
  await expect(page.getByText('秒后关闭')).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);
  await expect(homeTab(page)).toBeVisible();
});

/** The bytes of an Ed25519 key come after this in its DER form. */
const KEY_HEAD = '302e020100300506032b657004220420';

function signatureOf(update: Buffer): string {
  const der = Buffer.from(KEY_HEAD + hotUpdatePrivateKey, 'hex');
  const key = createPrivateKey({ key: der, format: 'der', type: 'pkcs8' });
  // Ed25519 takes no digest name, hence `null`. What is signed is the SHA-256 digest as raw bytes,
  // not the update itself, so a check has to hash the update first.
  return sign(null, hash('sha256', update, 'buffer'), key).toString('hex');
}

test('newer code is fetched behind the main frame, and the app starts anew on it', async ({
  page,
  gateway,
}) => {
  const size = 1000;
  // The signature covers 1000 zero bytes, so it fits only a download of that length and content.
  const update = { update: true, size, delay: 400, signature: signatureOf(Buffer.alloc(size)) };
  await page.goto('/');
  // `window.phone` exists only once the page has loaded, yet the answer has to be there before the
  // start goes on. The consent dialog, still unanswered, leaves that gap.
  await page.evaluate((found) => window.phone.answer('HotUpdateModule', 'check', found), update);
  // Listening begins before the tap, so a quick restart can't slip by unseen.
  const restart = page.waitForEvent('load');
  await button(page, '同意').click();
  await restart;
  await expect(homeTab(page)).toBeVisible();
  // The first of the two starts had no time for a splash advert.
  const asked = gateway.requests.map(({ data }) => JSON.stringify(data));
  // Compared as JSON text, so only a body with this one key and a string value counts. Two starts
  // that both asked would give 2.
  expect(asked.filter((data) => data === '{"locationId":"66"}')).toHaveLength(1);
});

test('a tab that is tapped before the pages are drawn stays chosen', async ({ page, preset }) => {
  await preset(loggedIn);
  await page.addInitScript(() => {
    const tapAtOnce = (_: unknown, observer: MutationObserver) => {
      const tab = document.querySelector<HTMLElement>('[role=tab][aria-label=我的]');
      // Disconnected before the click, or the changes that the click causes could set off further
      // taps.
      if (tab) observer.disconnect();
      tab?.click();
    };
    new MutationObserver(tapAtOnce).observe(document, { childList: true, subtree: true });
  });
  await page.goto('/');
  await expect(page.getByRole('tab', { name: '我的' })).toHaveAttribute('aria-selected', 'true');
  // The check above passes as soon as the tab is chosen once. The pause lets pages that are drawn
  // later take the choice back, if they would.
  await page.waitForTimeout(1000);
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'false');
});
