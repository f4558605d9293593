/*
 * Checks what the app does for web pages shown in an iframe, and what it refuses. Pages served by
 * the test server stand in for the real ones and keep the messages that the app posts to them. A
 * test taps buttons inside the frame, answers any pay app outside it, then compares those messages
 * with the calls recorded on window.phone. The same page under another origin is the stranger,
 * which should hear nothing.
 */
import type { Frame, Page } from '@playwright/test';

import { openScreen } from './support/openScreen';
import { button, goTo, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const site = (page: Page) => page.frameLocator('iframe[src*="/pages/"]');
const tap = (page: Page, name: string) =>
  site(page).getByRole('button', { name, exact: true }).click();
/**
 * The locator above goes by the iframe's src attribute, while this goes by the address that the
 * frame has now, and takes the last match. It needs a page to be open already.
 */
const frameOf = (page: Page) => page.frames().findLast((frame) => frame.url().includes('/pages/'))!;
/** What the app has posted to the stand-in page. */
const heard = (frame: Frame) =>
  frame.evaluate(() => (window as unknown as { heard: unknown[] }).heard);
const follow = (page: Page, address: string) =>
  page.evaluate((link) => window.phone.emit('WebView', 'link', link), address);
/**
 * Gives the first argument of each recorded call with that name, in the order of the calls. An
 * empty list means that the app never made the call.
 */
const calls = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      window.phone.calls.filter(({ operation }) => operation === wanted).map(({ args }) => args[0]),
    name,
  );
const atHome = (page: Page) => expect(button(page, '消息')).toBeVisible();

/** The same server under another name is another origin. */
const strangerAt = (baseURL = '') =>
  `${baseURL.replace('localhost', '127.0.0.1')}/pages/custombus/`;

/**
 * The greeting holds the rider's number, so once it shows, the page has received the user's
 * details and heard() can be read without a race.
 */
async function openFromHome(page: Page, entry: string, os = 'android'): Promise<void> {
  await page.goto(`/?os=${os}`);
  await goTo(page, entry);
  await expect(site(page).getByText('您好，13800000001')).toBeVisible();
}

test.beforeEach(({ preset }) => preset({ ...session, custoToken: 'c-old' }));

for (const os of ['android', 'ios']) {
  test(`on ${os} a listed page knows the rider, and pays with both vendors`, async ({ page }) => {
    await openFromHome(page, '定制公交', os);
    // The array must have exactly this one message, though the objects in it may carry more fields
    // than are named here.
    expect(await heard(frameOf(page))).toMatchObject([
      {
        action: 'get_user_info',
        data: { userId: 1001, phone: '13800000001', apptoken: session.token },
      },
    ]);
    expect(await calls(page, 'clearCache')).toHaveLength(os === 'android' ? 1 : 0);

    await tap(page, '微信支付');
    await button(page, '支付成功').click();
    await expect(site(page).getByText('订单已支付')).toBeVisible();
    await tap(page, '支付宝支付');
    await button(page, '取消').click();
    await expect(site(page).getByText('订单未支付')).toBeVisible();
    await tap(page, '支付宝支付');
    await button(page, '支付成功').click();
    await expect(site(page).getByText('订单已支付')).toBeVisible();
    // One message with the user's details and one for each of the three payments, the cancelled
    // one included.
    expect(await heard(frameOf(page))).toHaveLength(4);

    await tap(page, '分享海报');
    await tap(page, '保存海报');
    await says(page, '保存成功，请到图库中查看');
    expect(await calls(page, 'shareImage')).toMatchObject([{ scene: 0 }]);
  });
}

test('a listed page opens other apps and a boarding code, and ends the session', async ({
  page,
}) => {
  await openFromHome(page, '定制公交');
  await tap(page, '打开小程序');
  await button(page, '同意').click();
  // Polled, since the call is made some time after the tap on 同意.
  await expect.poll(() => calls(page, 'jumpToMiniProgram')).toEqual(['gh_000000000002']);

  // The phone refuses to save the picture, which the app must explain with its dialog about
  // permissions instead of a report of success.
  await page.evaluate(() => window.phone.answer('Album', 'save', new Error('refused')));
  await tap(page, '保存海报');
  await expect(page.getByRole('dialog', { name: /^没有读写权限/ })).toBeVisible();
  await button(page, '确定').click();

  await page.evaluate(() => window.phone.answer('App', 'openAddress', new Error('missing')));
  await tap(page, '地图导航');
  await says(page, '未找到高德app');

  await tap(page, '乘车须知');
  await expect(site(page).getByText('/pages/rules')).toBeVisible();
  // Here the back key steps back within the web page's own history, and the rider stays in the web
  // view.
  await page.evaluate(() => window.phone.back());
  await expect(site(page).getByText('您好，13800000001')).toBeVisible();

  await tap(page, '保存凭证');
  // The page's token replaces the c-old that was preset.
  await expect.poll(() => stored(page, 'custoToken')).toBe('c-1001');
  await untilTapsCount(page);
  await tap(page, '查看乘车码');
  await expect(page.getByText('东站快线').first()).toBeVisible();
  await page.evaluate(() => window.phone.back());

  await tap(page, '重新登录');
  await says(page, '登录过期');
  await expect(button(page, '登录')).toBeVisible();
  // Ending the session has to clear both tokens, the app's own and the one that the page saved.
  expect([await stored(page, 'token'), await stored(page, 'custoToken')]).toEqual([null, null]);
});

test('a link for a new window opens in the app, where back leads to the page', async ({ page }) => {
  await openFromHome(page, '定制公交');
  await tap(page, '票价说明');
  await expect(site(page).getByText('/pages/fares')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await site(page).getByRole('link', { name: '运营公告' }).click();
  await expect(site(page).getByText('/pages/notice')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await expect(site(page).getByText('您好，13800000001')).toBeVisible();
});

test('a stranger gets nothing, and can only go back', async ({ page, gateway, baseURL }) => {
  await openScreen(page, gateway, { name: 'WebViewPage', params: { uri: strangerAt(baseURL) } });
  for (const name of ['保存凭证', '重新登录', '保存海报', '微信支付']) await tap(page, name);
  expect(await heard(frameOf(page))).toEqual([]);
  // Going home is the one request of a stranger that is granted. It is tapped after the other
  // four, so they have had their turn before the checks below look for their traces.
  await tap(page, '回到首页');
  await atHome(page);
  expect(await stored(page, 'token')).toBe(session.token);
  expect([await calls(page, 'save'), await calls(page, 'onPay')]).toEqual([[], []]);
});

test('a stranger reached by a link hears neither the greeting nor an open payment', async ({
  page,
  baseURL,
}) => {
  await openFromHome(page, '定制公交');
  // The payment is begun by the listed page and left open, so that its result falls due when the
  // stranger is already in the frame.
  await tap(page, '微信支付');
  await expect(button(page, '支付成功')).toBeVisible();
  await follow(page, strangerAt(baseURL));
  await expect(site(page).getByText('游客')).toBeVisible();
  // Waiting begins together with the tap, so the response cannot slip by. Once it is there the
  // payment is settled, and an empty heard() means that the result was withheld.
  await Promise.all([page.waitForResponse('**/standin/paid'), button(page, '支付成功').click()]);
  await tap(page, '重新登录');
  expect(await heard(frameOf(page))).toEqual([]);

  await page.evaluate(() => window.phone.back());
  // The rider's number is back in the greeting, so the stranger's 重新登录 did not end the session.
  await expect(site(page).getByText('您好，13800000001')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await atHome(page);
});

test('an address that is not the web’s is not loaded, and leaves a way back', async ({
  page,
  gateway,
}) => {
  // A javascript: address would run as code instead of loading a page.
  await openScreen(page, gateway, { name: 'WebViewPage', params: { uri: 'javascript:alert(1)' } });
  await expect(page.getByText('无法打开链接')).toBeVisible();
  await button(page, '返回主页').click();
  await atHome(page);
});

test('the mall on an iPhone rewrites Alipay’s link, and reopens after WeChat', async ({
  page,
  baseURL,
}) => {
  await openFromHome(page, '公交市集', 'ios');
  // The mall gets a flat object without an action, and with success and points as strings. The
  // comparison is exact, so a changed type fails too.
  expect(await heard(frameOf(page))).toEqual([
    {
      success: 'true',
      mobile: '13800000001',
      nickname: '',
      avatar: '',
      points: '999',
      userId: 1001,
    },
  ]);
  await tap(page, '微信收银台');
  await tap(page, '支付宝收银台');
  // Both cashiers were tapped, yet one address is opened: Alipay's, with the app's own scheme in
  // front so that the payment can lead back here.
  expect(await calls(page, 'openAddress')).toEqual([
    'chegangxingpay://platformapi/startapp?from=alipays',
  ]);

  // The inner address is encoded so that it stays a single parameter. When the phone reports
  // WeChat's return, the app opens that orig_url, /pages/paid.
  await follow(
    page,
    `${baseURL}/pages/pay?orig_url=${encodeURIComponent(`${baseURL}/pages/paid`)}`,
  );
  await expect(site(page).getByText('/pages/pay', { exact: true })).toBeVisible();
  await frameOf(page).waitForLoadState();
  await page.evaluate(() => window.phone.emit('ShopNotifyManager', 'getwxpaycallback'));
  await expect(site(page).getByText('/pages/paid')).toBeVisible();
  await button(page, '返回主页').click();
  await atHome(page);
});

test('the shop pays through the app, and shares nothing', async ({ page, gateway, baseURL }) => {
  await openScreen(page, gateway, {
    name: 'WebViewPageShop',
    params: { uri: `${baseURL}/pages/shop` },
  });
  await expect(page.getByRole('heading', { name: '澈港公交商城' })).toBeVisible();
  await tap(page, '分享海报');
  await tap(page, '微信支付');
  await button(page, '支付成功').click();
  // The shop has action names of its own, getUserInfo and pay_result. Two messages in the list and
  // no shareImage call show that the tap on 分享海报 was passed over.
  await expect
    .poll(() => heard(frameOf(page)))
    .toEqual([
      { action: 'getUserInfo', data: { mobile: '13800000001', userId: 1001, type: 1 } },
      { action: 'pay_result', data: { errCode: 0 } },
    ]);
  expect(await calls(page, 'shareImage')).toEqual([]);
});

test('the picture viewer opens at the tapped picture', async ({ page, gateway }) => {
  const imgs = [1, 2, 3, 4, 5].map((number) => ({ url: `/images/p${number}.png` }));
  // The index counts from 0, so 2 is the third picture, shown as 3/5. At least 90% of it has to be
  // in view, which a half-finished slide would not meet.
  await openScreen(page, gateway, { name: 'BigImageShowPage', params: { imgs, defaultIndex: 2 } });
  await expect(page.getByRole('img', { name: '图片3' })).toBeInViewport({ ratio: 0.9 });
  await expect(page.getByText('3/5')).toBeVisible();
});
