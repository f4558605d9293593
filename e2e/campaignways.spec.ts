/*
 * Follows the ways that lead into the campaign pages: the collection hall, a web page, the
 * assistant, and the banners of the home and points tabs. Expected titles come from the gateway's
 * own campaign data by way of `titleOf`, so they follow that data when it changes.
 * `isOpenThenBack` leaves each page again, which lets one test walk through several campaigns in a
 * row.
 */
import type { Page } from '@playwright/test';

import { campaigns } from '../gateway/campaigns/campaigns';

import { openScreen } from './support/openScreen';
import { button, field, goTo, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * The route must be one that `campaigns` holds; for another, `find` gives undefined and reading
 * `theme` throws.
 */
const titleOf = (name: string) => campaigns.find(({ route }) => route === name)!.theme.title;

/**
 * Waits until the heading has gone after the phone's back, so the next tap does not fall on a page
 * that is still closing.
 */
async function isOpenThenBack(page: Page, title: string): Promise<void> {
  await expect(heading(page, title)).toBeVisible();
  await page.evaluate('phone.back()');
  await expect(heading(page, title)).toBeHidden();
}

test.beforeEach(({ preset }) => preset(session));

test('the hall opens from the profile and from a web page, and its cards lead on', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await goTo(page, '数字典藏馆');
  for (const title of [titleOf('NewYearPage'), titleOf('JanHalf')]) {
    await goTo(page, `参与活动，${title}纪念卡`);
    // Accepts the button with or without the leading 去, as long as something follows 点亮.
    await expect(page.getByRole('button', { name: /^去?点亮./ }).first()).toBeVisible();
    await isOpenThenBack(page, title);
  }
  await isOpenThenBack(page, '数字典藏馆');

  await page.getByRole('tab', { name: '首页' }).click();
  await goTo(page, '定制公交');
  await untilTapsCount(page);
  await page.frameLocator('iframe').last().getByRole('button', { name: '典藏馆' }).click();
  await expect(button(page, '查看奖励，清凉一夏纪念卡')).toBeVisible();
});

test('the assistant leads to the hall', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'AiAgent' });
  await field(page, '有什么需要问我的吗~').fill('数字典藏馆');
  await button(page, '发送').click();
  await goTo(page, '去查看，数字典藏馆');
  await expect(button(page, '查看奖励，清凉一夏纪念卡')).toBeVisible();
});

test('the banners of the home tab and the points tab open their campaigns', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel(titleOf('RazodeCarPage')).click();
  await isOpenThenBack(page, titleOf('RazodeCarPage'));

  await page.getByRole('tab', { name: 'vuv' }).click();
  for (const route of [
    'NewYearPage',
    'JanHalf',
    'GreePage',
    'WarmWinterPage',
    'ErliuYearActPage',
  ]) {
    await goTo(page, titleOf(route));
    await isOpenThenBack(page, titleOf(route));
  }
});

test('the points tab shares its picture, and looks back on past campaigns', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'vuv' }).click();
  await button(page, '分享').click();
  await button(page, '微信朋友圈').click();
  // Polls, because the share call is recorded some time after the tap; until then the expression
  // gives undefined.
  await expect
    .poll(() => page.evaluate("phone.calls.find((call) => call.operation === 'shareImage')?.args"))
    .toMatchObject([{ imageUrl: expect.stringContaining('/images/') }]);

  await goTo(page, '历史活动，查看记录');
  await untilTapsCount(page);
  await page.getByRole('button', { name: /^中秋赏月行，/ }).click();
  await expect(page.getByRole('img', { name: '中秋赏月行', exact: true })).toBeVisible();
});

test('what a rider has won stays on view though another group of the page is gone', async ({
  page,
  gateway,
}) => {
  // Each entry holds a page, the mission group that is gone, and a text of that page which must
  // stay.
  for (const [name, gone, kept] of [
    ['EightBridge', 9, '邀请好友'],
    ['NewYearPage', 7, '打卡1处'],
    ['WomenDayPage', 40, '玫瑰典藏卡'],
    ['MuseumPage', 59, '去合成'],
  ] as const) {
    // Answers with null data for the one group and lets requests for the others go on to the
    // gateway.
    await page.route('**/getMissionGroup', (route) =>
      route.request().postDataJSON().data.groupCode === gone
        ? route.fulfill({ json: { code: '9000', data: null } })
        : route.continue(),
    );
    await openScreen(page, gateway, { name });
    await expect(page.getByText(kept, { exact: true }).first()).toBeVisible();
    // Taken off before the next page, or this round's group would stay gone there as well.
    await page.unroute('**/getMissionGroup');
  }
});
