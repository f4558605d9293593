/*
 * Tests the search for lines and stops, then the list of notices and the scanner. The search tests
 * preset a rider or a guest, enter through `openSearch`, and cover the history, the favourites and
 * answers that come late. Besides the page itself, several tests read the gateway's log of
 * requests, which shows what was asked, how often and in which order.
 */
import type { Page } from '@playwright/test';

import type { Target } from '../src/app/navigation/routerHelper';

import { openScreen } from './support/openScreen';
import { logIn, session, stored } from './support/rider';
import { expect, test } from './support/test';

/**
 * Without a token or user id the page starts as a guest, which the login test depends on.
 */
const agreed = { userOnceOpen: session.userOnceOpen };

const SEARCH = '/nextbus/nextbus/v2/searchLineAndStatInfo';

const box = (page: Page) => page.getByRole('textbox', { name: '搜索公交线路、车站、地点' });
/**
 * `exact` keeps 收藏 from matching 已收藏 as well. It has no effect on a regular expression.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const back = (page: Page) => page.evaluate(() => window.phone.back());

/** Opens a result and comes back. Taps closer together than this open one screen. */
async function visit(page: Page, name: RegExp): Promise<void> {
  await page.waitForTimeout(500);
  await button(page, name).click();
  // The box must be covered before going back, or the step back would leave the search itself.
  await expect(box(page)).toBeHidden();
  await back(page);
}

async function openSearch(page: Page): Promise<void> {
  await page.goto('/');
  await button(page, '搜索公交线路、车站、地点').click();
  await expect(box(page)).toBeFocused();
}

test('what a rider picked is there the next time, until it is taken away', async ({
  page,
  preset,
}) => {
  await preset(session);
  await openSearch(page);
  await expect(page.getByText('您可以搜索')).toBeVisible();

  await box(page).fill('市民');
  await expect(page.locator('[aria-live]')).toHaveText('找到4条结果');
  await visit(page, /^市民中心/);
  await visit(page, /^市民广场，12路/);
  await box(page).fill('12');
  await visit(page, /^12路，市民广场 - /);

  await button(page, '清除').click();
  await expect(box(page)).toBeFocused();
  await expect(heading(page, '搜索历史')).toBeVisible();
  await button(page, '编辑').click();
  await button(page, '删除12路').click();
  // Three results were visited, so deleting one leaves two. Cancelling the clearing below must
  // keep both.
  await expect(button(page, /^删除/)).toHaveCount(2);
  await button(page, '清空').click();
  await button(page, '取消').click();
  await expect(button(page, /^删除/)).toHaveCount(2);
  await button(page, '清空').click();
  await button(page, '确认').click();
  await expect(page.getByText('您可以搜索')).toBeVisible();
});

test('a favourite that needs a login leads back to the search', async ({ page, preset }) => {
  await preset(agreed);
  await openSearch(page);
  await box(page).fill('12');
  await button(page, '收藏').first().click();

  await logIn(page, '13800000001', 'abc123');

  // The guest's tap is completed after the login: the text is back, and both directions are marked
  // without another tap.
  await expect(box(page)).toHaveValue('12');
  await expect(button(page, '已收藏')).toHaveCount(2);
  expect(await stored(page, 'noLoginSE')).toBeNull();
});

test('both directions are one favourite, however quick the taps', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(session);
  await openSearch(page);
  await box(page).fill('103');
  // The delay keeps the first request open while the second click of the double click arrives.
  gateway.always('/universal/user/v2/setCollection', { delay: 300 });
  await button(page, '收藏').last().dblclick();
  await expect(button(page, '已收藏')).toHaveCount(2);
  await button(page, '已收藏').first().click();
  await expect(button(page, '收藏')).toHaveCount(2);
  // Added through the last row and removed through the first, yet both requests carry `103_1`.
  // Exactly two entries also mean that the second click sent nothing.
  const changes = gateway.requests.filter(({ path }) => /(set|del)Collection$/.test(path));
  expect(changes.map(({ data }) => data)).toEqual([
    { city: '澈港', objKind: '2', objId: '103_1', objName: '103' },
    { objId: '103_1' },
  ]);
});

test('late answers never stand under a newer text', async ({ page, gateway, preset }) => {
  await preset(agreed);
  await openSearch(page);
  // Only the search for `8` is slow. `8xyz` is answered first, and the pause lets the old answer
  // arrive, which must not replace 当前暂无结果.
  gateway.next(SEARCH, { delay: 1500 });
  await box(page).fill('8');
  await expect(page.getByText('查找中...')).toBeVisible();
  // Typing adds to the text in the box, whereas `fill` would replace it.
  await page.keyboard.type('xyz');
  await expect(box(page)).toHaveValue('8xyz');
  await expect(page.getByText('当前暂无结果')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(page.getByText('当前暂无结果')).toBeVisible();

  gateway.next(SEARCH, { delay: 1000 });
  await box(page).fill('8');
  await expect(page.getByText('查找中...')).toBeVisible();
  // Counted while the answer is still out. The pause of 1500 outlasts the delay of 1000, so a
  // repeated or further search after leaving would show in the log.
  const asked = gateway.requests.filter(({ path }) => path === SEARCH).length;
  await back(page);
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  await page.waitForTimeout(1500);
  expect(gateway.requests.filter(({ path }) => path === SEARCH)).toHaveLength(asked);
});

test('the notices come page by page, and a failed page comes after all', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(agreed);
  const NOTICES = '/universal/lineSiteAdjust/v1/getUserMsg';
  gateway.next(NOTICES, { dropped: true });
  await openScreen(page, gateway, { name: 'RouteAdjustPage' });
  await button(page, '重新加载').click();
  await expect(button(page, /^12路临时改道/)).toBeVisible();

  // One turn of the wheel may not reach the end, as more pages load on the way. It is repeated
  // until the closing line shows.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('没有更多了')).toBeVisible({ timeout: 500 });
  }).toPass();
  const pages = gateway.requests.filter(({ path }) => path === NOTICES);
  // Page 1 stands twice, once for the dropped request and once for the reload. Pages 2 and 3 are
  // asked for once each.
  expect(pages.map(({ data }) => data)).toEqual(
    [1, 1, 2, 3].map((number) => ({ pageSize: 10, page: number })),
  );

  await button(page, /站点迁移/)
    .last()
    .click();
  await expect(heading(page, '站点迁移')).toBeVisible();
});

test('the scanner reads one code and closes', async ({ page, gateway, preset }) => {
  await preset(agreed);
  // Adverts open screens without their params.
  await openScreen(page, gateway, { name: 'ScanPage' } as Target);
  await expect(page.getByText('无法使用相机')).toBeVisible();
  // All three codes are emitted in one go, leaving no pause between them in which the test could
  // wait for the screen to close.
  await page.evaluate(() => {
    for (const text of ['A1', 'A1', 'A1']) window.phone.emit('camera', 'code', text);
  });
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});
