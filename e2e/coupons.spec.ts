/*
 * These tests drive the app in a browser through coupons, adverts, activities, tickets and special
 * lines, against a gateway whose answers each test can script. A test queues an answer with
 * gateway.next or pins one with gateway.always before the tap or page load that needs it. It then
 * checks what the rider sees and, where that matters, what gateway.requests recorded. Buttons and
 * rows are found by their accessible names, so a count or state inside a name, such as 可领1张, is
 * checked by finding the row. Taps that follow a change of screen often wait for untilTapsCount
 * first.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';
import type { Target } from '../src/app/navigation/routerHelper';

import { openScreen } from './support/openScreen';
import { readCode, readPicture } from './support/readCode';
import { button, field, goTo, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const CODE = '/market/market/getCouponCode';
const MAIL_RUSH = '/market/market/appCouponMailRush';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const row = (page: Page, name: RegExp) => page.getByRole('button', { name });
/**
 * The picture yields hexadecimal text, which is turned back into bytes and then into characters:
 * 415433 becomes AT3.
 */
const codeText = async (page: Page) => Buffer.from(await readCode(page), 'hex').toString();
/**
 * Paths are matched by their ending, so '/lineInfo' does not pick up
 * '/ewm-ticket/premiumLine/lineInfoList'. The bodies keep the order of the log, which lets callers
 * take the latest with at(-1).
 */
const sent = (gateway: Gateway, end: string) =>
  gateway.requests.filter(({ path }) => path.endsWith(end)).map(({ data }) => data);

/**
 * Ends only when taps count again, so a caller may tap on the opened screen at once.
 */
async function openFromMine(page: Page, entry: string) {
  await page.goto('/');
  await tab(page, '我的').click();
  await goTo(page, entry);
  await untilTapsCount(page);
}

/**
 * Taps a coupon and closes the success box. Both clicks are strict: they fail if the name fits
 * several rows, or if the box has more than one button.
 */
async function grab(page: Page, name: RegExp) {
  await row(page, name).click();
  await page
    .getByRole('dialog', { name: /^领取成功/ })
    .getByRole('button')
    .click();
}

// Each test starts with the full session. A test that needs another rider calls preset again
// before it loads the page.
test.beforeEach(({ preset }) => preset(session));

test('a coupon is shown, redeemed, and found among the used ones', async ({ page, gateway }) => {
  // The clock has to be installed before the page loads, or the app's timers would run on real
  // time and fastForward below could not move them.
  await page.clock.install();
  await openFromMine(page, '优惠券');
  await row(page, /^南街书店 折扣券，8.5折，满50可用/)
    .first()
    .click();
  const first = await codeText(page);

  // The failure comes 1.5 seconds late, which leaves time to photograph the progress bar before
  // the error text replaces it.
  gateway.next(CODE, { code: '500', message: '系统繁忙', delay: 1500 });
  await button(page, '刷新').click();
  const waiting = page.getByRole('progressbar', { name: '加载中' });
  expect(readPicture(await waiting.screenshot())).toBe('');
  await expect(page.getByText('二维码失败')).toBeVisible();
  // The earlier code must not stay on screen beside the error, where a rider could still hold it
  // up to a reader.
  await expect(page.getByRole('img', { name: '二维码' })).toHaveCount(0);
  await button(page, '刷新').click();
  const code = await codeText(page);
  expect(code).not.toBe(first);

  // The scan goes straight to the gateway, so the page gets no event from it. Moving the clock
  // five seconds fires the timers that fall due in that span, and the page then has to find out by
  // itself.
  await page.request.post('/gateway/standin/scan', { data: { code } });
  await page.clock.fastForward(5000);
  await page.getByRole('dialog', { name: '此优惠券已使用' }).getByRole('button').click();
  // The list is fetched once on opening and once more after the box is closed. Waiting for the
  // second request here keeps it apart from those that the tabs below may cause.
  await expect.poll(() => sent(gateway, '/getPageUserCoupon')).toHaveLength(2);
  await tab(page, '已使用').click();
  await expect(row(page, /^南街书店.*已使用$/)).toBeDisabled();
  await expect(row(page, /去使用$/)).toHaveCount(0);

  // A load that got no answer must not be shown as an empty list, hence the check that 您还没有优惠券哦 is
  // absent.
  gateway.next('/market/market/getPageUserCoupon', { dropped: true });
  await tab(page, '全部').click();
  await says(page, '网络开小差了');
  await expect(page.getByText('您还没有优惠券哦')).toHaveCount(0);
  // The tab for all coupons sends an explicit null. A request that left the status out would fail
  // this match.
  expect(sent(gateway, '/getPageUserCoupon').at(-1)).toMatchObject({ couponStatus: null });
});

test('coupons are grabbed from activities, with and without the form', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'ActivityListPage' });
  await goTo(page, '乘公交 领好券');
  await grab(page, /^图书馆文创.*可领1张/);
  await expect(row(page, /^图书馆文创.*可领0张/)).toBeDisabled();
  await button(page, '返回').click();

  await goTo(page, '早安澈港');
  await grab(page, /^早餐补给站/);
  await button(page, '返回').click();

  await goTo(page, '运动季 登记领券');
  await row(page, /^体育中心游泳馆/).click();
  await field(page, '请输入姓名').fill('小澈');
  // Going back closes the form with a name already typed. It is opened again below with only the
  // phone number filled in.
  await page.evaluate('phone.back()');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await row(page, /^体育中心游泳馆/).click();
  // This number has ten digits, one too few, so the form must refuse it. The list of requests
  // below shows that nothing was sent for it.
  await field(page, '请输入手机号').fill('1380000000');
  await button(page, '提交').click();
  await expect(page.getByText('请输入正确的手机号码')).toBeVisible();
  await field(page, '请输入手机号').fill('13800000001');
  await button(page, '提交').click();
  await page
    .getByRole('dialog', { name: /^领取成功/ })
    .getByRole('button')
    .click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Only the second and third grabs use this path. The name is empty although 小澈 was typed
  // earlier, which proves that the reopened form starts afresh. The form's values travel as one
  // JSON string in condition, not as an object.
  expect(sent(gateway, MAIL_RUSH)).toEqual([
    { advId: 3, issueAppId: 4 },
    { advId: 2, issueAppId: 3, condition: '{"name":"","phone":"13800000001"}' },
  ]);

  // The three coupons came from three different activities, and each must now be usable in the
  // rider's own list.
  await openScreen(page, gateway, { name: 'UserCouponsPage' });
  for (const name of [/^图书馆文创/, /^早餐补给站/, /^体育中心游泳馆/]) {
    await expect(row(page, name)).toBeEnabled();
  }
});

test('a coupon advert shows three, lists all, and learns of a grab there', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'CouponAdsPage', params: { advId: 4 } });
  await expect(row(page, /立即领取/)).toHaveCount(3);
  expect(sent(gateway, '/getAdvDetail')).toHaveLength(1);
  // The count is followed across two screens: 2 falls to 1 on the advert, 1 falls to 0 in the full
  // list, and the advert must show 0 after the return although the last grab was not made there.
  await grab(page, /^港湾超市.*可领2张/);
  await expect(row(page, /^港湾超市.*可领1张/)).toBeVisible();
  await goTo(page, '查看更多');
  await expect(row(page, /立即领取/)).toHaveCount(5);
  await grab(page, /^港湾超市/);
  await expect(row(page, /^港湾超市.*可领0张/)).toBeDisabled();
  await button(page, '返回').click();
  await expect(row(page, /立即领取/)).toHaveCount(3);
  await expect(row(page, /^港湾超市.*可领0张/)).toBeDisabled();
});

test('an advert’s banner waits for no coupon, and each tap on a coupon is sent', async ({
  page,
  gateway,
}) => {
  const detail = '/market/market/getAdvDetail';
  // Four seconds without details give the banner time to appear while there is still no coupon
  // row. If the screen waited for both, the two checks after navigation could not hold together.
  gateway.next(detail, { delay: 4000 });
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).waitFor();
  const advert = { id: 1, coverImgContent: '/images/CouponAdsPage.png' };
  gateway.always('/market/market/queryAdvertByLocation', {
    data: { contentType: 1, advertGroupVos: [{ ...advert, material: { advertName: '满减专区' } }] },
  });
  const target: Target = { name: 'CouponAdsPage', params: { advId: 4 } };
  // The router is called inside the running page, so the app is not loaded again. The target is
  // passed as an argument because the callback cannot see variables of the test.
  await page.evaluate((opened) => window.router.navigateForAPI(opened), target);
  await expect(button(page, '满减专区').filter({ visible: true })).toBeVisible();
  await expect(row(page, /^港湾超市/)).toHaveCount(0);

  await row(page, /^港湾超市/).waitFor();
  // From here on no reload of the details can succeed, so the counts on screen may be out of date.
  // Two grabs must still go through and the third must bring the limit message, which shows that
  // the screen does not block taps on its own count.
  gateway.always(detail, { dropped: true });
  await grab(page, /^港湾超市/);
  await grab(page, /^港湾超市/);
  await row(page, /^港湾超市/).click();
  await says(page, '已达领取上限');
});

test('a company’s coupon waits for no other, and only the server’s yes counts', async ({
  page,
  gateway,
}) => {
  // This promise never settles, so one of the coupons stays unanswered for the whole test and the
  // other must be shown without it.
  gateway.next('/market/market/getIssueApp', { until: new Promise(() => {}) });
  await openScreen(page, gateway, { name: 'CouponsActivityPage2' });
  // Long before the other one is given up.
  await expect(page.getByText('8.5折')).toBeVisible({ timeout: 8000 });
  const take = button(page, '立即领取，旅游包车');
  gateway.next('/market/market/getCouponRush', { code: '6006' });
  // The wait is set up before the tap. Set up afterwards, it could miss a quick answer and hang.
  const answered = page.waitForResponse(/getCouponRush/);
  await take.click();
  // An alert that is missing proves something only once the refusal has fully arrived and the
  // screen takes taps again.
  await (await answered).finished();
  await untilTapsCount(page);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await take.click();
  await says(page, '领取成功');
  // The limit is met on the tap after the one real success, so the answer 6006 did not use up the
  // coupon.
  await take.click();
  await says(page, '已达领取上限');
});

// Each entry names a screen, the request that is made to fail, and a row that appears once that
// request succeeds. The const assertion keeps the names as literals, and each entry becomes a test
// of its own.
for (const [name, path, shown] of [
  ['ActivtuType1Page', '/market/market/queryAppActivityDto', /^图书馆文创/],
  ['CouponsActivityPage2', '/market/market/getIssueApp', /^立即领取，汽车保养/],
  ['SpecialLinePage', '/ewm-ticket/premiumLine/lineInfoList', /^12路专线/],
  ['DoubleBusPage', '/ewm-ticket/dayTicket/queryUserIsBuyTicketOrder', /^购买畅行包/],
] as const) {
  test(`${name} tells a failed load from nothing, and shows what a second try brings`, async ({
    page,
    gateway,
  }) => {
    gateway.always(path, { dropped: true });
    await openScreen(page, gateway, { name, params: { advId: 1 } } as Target);
    await expect(page.getByText('加载失败')).toBeVisible();
    await expect(button(page, '查看畅行包')).toHaveCount(0);
    // Pinning an answer without overrides replaces the pinned failure, so the retry gets the
    // gateway's ordinary data.
    gateway.always(path, {});
    await button(page, '重新加载').click();
    await expect(row(page, shown)).toBeVisible();
  });
}

test('a pass that was bought is at hand though its missions can’t be loaded', async ({
  page,
  gateway,
}) => {
  // The purchase and the missions come from separate requests. With only the second one failing,
  // the error text and the button to the pass must be on screen together.
  gateway.always('/ewm-ticket/dayTicket/queryUserIsBuyTicketOrder', {
    data: { buyTicketOrderState: '0' },
  });
  gateway.always('/market/market/getMissionGroup', { dropped: true });
  await openScreen(page, gateway, { name: 'DoubleBusPage' });
  await expect(page.getByText('加载失败')).toBeVisible();
  await goTo(page, '查看畅行包');
  await expect(page.getByText('您还没有电子客票哦')).toBeVisible();
});

test('the points centre counts coupons and tickets, and its banner leads to the activities', async ({
  page,
}) => {
  await page.goto('/');
  await tab(page, 'vuv').click();
  for (const [count, title] of [
    [/^优惠券，22张/, '优惠券'],
    [/^电子客票，4张/, '电子客票'],
  ] as const) {
    // This runs on every round because the previous round has just come back from another screen.
    await untilTapsCount(page);
    await row(page, count).click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await button(page, '返回').click();
  }
  await untilTapsCount(page);
  // The event is dispatched directly, without the visibility, stability and overlap checks that a
  // normal click waits for.
  await page.locator('[aria-label="沿线好店"]').first().dispatchEvent('click');
  await expect(row(page, /^港湾超市/)).toBeVisible();
});

for (const [name, path] of [
  ['CouponAdsPage', '/market/market/getAdvDetail'],
  ['DoubleBusPage', '/market/market/userGpMissionStatus'],
] as const) {
  test(`a rider who will not log in again gets out of ${name}`, async ({ page, gateway }) => {
    // The code 1003 brings up the login form. It is pinned, so a repeated request would get it
    // again and could trap the rider in a loop.
    gateway.always(path, { code: '1003' });
    await page.goto('/');
    await tab(page, '我的').waitFor();
    const target = { name, params: { advId: 4 } } as Target;
    await page.evaluate((opened) => window.router.navigateForAPI(opened), target);
    await expect(field(page, '请输入手机号')).toBeVisible();
    await page.evaluate('phone.back()');
    await untilTapsCount(page);
    // Leaving the login must not send the request again; the one that led to it stays the only
    // one.
    expect(sent(gateway, path)).toHaveLength(1);
    await button(page, '返回').click();
    await expect(tab(page, '我的')).toBeVisible();
  });
}

test('a ticket leads to its own boarding code', async ({ page, gateway }) => {
  await openFromMine(page, '电子客票');
  await expect(page.getByText('剩余无限次，已核销3次')).toBeVisible();
  await tab(page, '已过期').click();
  await expect(page.getByText('剩余6次未核销')).toBeVisible();
  await tab(page, '使用中').click();
  await goTo(page, '去使用，校园月票');
  await expect(button(page, '校园月票')).toBeVisible();
  // The chosen ticket shows up twice: its id T3 is part of the code as AT3, and the gateway holds
  // T3 as the rider's default.
  expect(await codeText(page)).toContain('AT3');
  expect(gateway.riders.owner.defaultTicket).toBe('T3');
});

test.describe('special lines', () => {
  const line12 = (page: Page) => row(page, /^12路专线，限时活动/);

  // Starts from the home address, so the app loads anew with whatever preset was given last.
  async function openLines(page: Page) {
    await page.goto('/');
    await goTo(page, '24路专线');
    await untilTapsCount(page);
  }

  test('are closed to strangers and to riders without a real name', async ({
    page,
    gateway,
    preset,
  }) => {
    // Without a token or user the app sees a stranger, though not one who opens it for the first
    // time.
    await preset({ userOnceOpen: session.userOnceOpen });
    await openLines(page);
    await expect(page.getByText('未登录用户')).toBeVisible();
    await line12(page).click();
    await expect(field(page, '请输入密码')).toBeVisible();

    // Removing the identity on the gateway leaves a rider who is logged in but has no verified
    // name. It must happen before the lines are opened again.
    delete gateway.riders.owner.identity;
    await preset(session);
    await openLines(page);
    await expect(page.getByText('138****0001')).toBeVisible();
    await line12(page).click();
    await button(page, '再想想').click();
    // Neither the stranger's tap nor the declined one may have asked for the line's details.
    expect(sent(gateway, '/lineInfo')).toEqual([]);

    await button(page, '立即实名').click();
    await button(page, '支付宝快速认证').click();
    await button(page, '同意授权').click();
    await says(page, '实名认证成功');
    await expect(button(page, '已实名')).toBeDisabled();
  });

  test('show both ways, and are ridden on the free coupon', async ({ page, gateway }) => {
    await openLines(page);
    await row(page, /^24路专线，新线路/).click();
    await expect(button(page, '明日再领')).toBeDisabled();
    await button(page, '切换方向').click();
    await says(page, '暂无下行线路');
    await button(page, '返回').click();

    await untilTapsCount(page);
    await line12(page).click();
    const map = page.frameLocator('iframe[title="地图"]');
    await expect(map.getByText('文化宫')).toBeAttached();
    await button(page, '切换方向').click();
    await expect(page.getByText('07:30-19:30')).toBeVisible();
    // The other direction is a line id of its own, so switching has to ask for the points of 12_1.
    expect(sent(gateway, '/getLinePointInfoByLineId').at(-1)).toMatchObject({ lineUuid: '12_1' });

    // Riding is refused until the coupon is taken. After that the same coupon cannot be taken
    // twice, and the way to the boarding code opens.
    await button(page, '领券后乘车').click();
    await says(page, '请先领取免费乘车券');
    await button(page, '去领取').click();
    await expect(button(page, '用完再领')).toBeDisabled();
    await goTo(page, '立即乘车');
    await goTo(page, '去使用，12路专线乘车券');
    await expect(button(page, '12路专线乘车券')).toBeVisible();
    expect(await codeText(page)).toContain('AT11');
  });
});
