/*
 * Covers the catalogue of bus and metro lines, with its groups, search fields and favourites. The
 * `beforeEach` leaves each test on the 路线 tab; tests that arrange answers for the first load call
 * `page.goto` again afterwards, so that the app starts on them. Several tests hold back or drop an
 * answer to check that the marked tab and the list below it still belong together. Others send
 * records with null, numeric or empty values.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './support/test';

const session = {
  token: 't-1001-1',
  userId: 1001,
  userInfo: { id: 1001, loginName: '13800000001' },
  userOnceOpen: { time: '2025-01-01T08:00:00', agree: '1' },
} as const;

const LINE_DATA = '/nextbus/nextbus/v2';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const line = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * Retries until the tab is marked, so the promise it returns has to be awaited.
 */
const isOpen = (page: Page, name: string) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
/** Other tabs keep their texts, out of sight. */
const seen = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });
/** The line's own screen, or what still stands in its place. */
const opened = (page: Page, number: string, lineUuid: string) =>
  expect(seen(page, new RegExp(`^${number}路|"${lineUuid}"`)).first()).toBeVisible();
/** Waits until the app has dealt with the answer to the request that holds `fragment`. */
async function answerTo(page: Page, fragment: string): Promise<void> {
  // Call this function before the tap that sends the request and await it later, or the answer may
  // already have passed. Requests without a body do not match.
  const response = await page.waitForResponse(
    (one) => one.request().postData()?.includes(fragment) ?? false,
  );
  await response.finished();
  // The end of the answer does not tell when the app has drawn it, so this leaves a short time for
  // that.
  await page.waitForTimeout(100);
}

test.beforeEach(async ({ page, preset }) => {
  await preset(session);
  await page.goto('/');
  await tab(page, '路线').click();
});

test('a bus line is found by its group, or by its number', async ({ page }) => {
  await expect(line(page, /^8，换乘，澈港西站 - 澈港大学/)).toBeVisible();
  await tab(page, '快速公交').click();
  await expect(line(page, 'K1')).toBeVisible();

  const search = page.getByPlaceholder('搜索公交线路');
  await search.fill('103');
  // The group opened before has no line that fits 103 and drops out, so 1-99路 is opened in its
  // place.
  await isOpen(page, '1-99路');
  await expect(tab(page, '快速公交')).toBeHidden();
  await expect(line(page, '12，')).toBeHidden();
  await tab(page, '100-199路').click();
  await line(page, '103').click();
  await opened(page, '103', '103_0');

  // Closes the line's screen, to get back to the search field.
  await page.keyboard.press('Escape');
  await search.fill('x');
  await expect(line(page, '103')).toBeHidden();
  await search.clear();
  await isOpen(page, '1-99路');
  await expect(line(page, '12，')).toBeVisible();
});

test('the group tapped last stays open, however late the others come', async ({
  page,
  gateway,
}) => {
  await expect(line(page, '12，')).toBeVisible();
  // The answer for 快速公交 takes 800 ms, so the tap on the next group overtakes it. When it comes at
  // last, it must change neither the marked tab nor the lines.
  gateway.next(`${LINE_DATA}/getLineSideBar`, { delay: 800 });
  const late = answerTo(page, '快速公交');
  await tab(page, '快速公交').click();
  await tab(page, '100-199路').click();
  await expect(line(page, '103')).toBeVisible();
  await late;
  await isOpen(page, '100-199路');
  await expect(line(page, '103')).toBeVisible();
});

test('first and last trains belong to the metro line that is marked', async ({ page, gateway }) => {
  gateway.next(`${LINE_DATA}/getSubwayStationV2`, { delay: 1200 });
  const late = answerTo(page, '"subwayId":1');
  await tab(page, '地铁').click();
  const search = page.getByPlaceholder('搜索地铁线路');
  await expect(tab(page, '1号线')).toBeVisible();
  await search.fill('2');
  await expect(seen(page, '澈港大学')).toBeVisible();
  await late;
  await isOpen(page, '2号线');
  await expect(seen(page, '体育中心')).toBeHidden();

  await search.clear();
  await expect(seen(page, '体育中心')).toBeVisible();
  gateway.next(`${LINE_DATA}/getSubwayStationV2`, { dropped: true });
  await tab(page, '机场快线').click();
  await expect(page.getByRole('alert')).toContainText('网络开小差了，请稍后再试');
  await isOpen(page, '1号线');

  const names = seen(page, /^(市民广场|体育中心|澈港东站)$/);
  // An array checks the number and the order of the names, so the other direction has to show the
  // same three stations reversed.
  await expect(names).toHaveText(['市民广场', '体育中心', '澈港东站']);
  await page.getByRole('radio', { name: '往市民广场' }).click();
  await expect(names).toHaveText(['澈港东站', '体育中心', '市民广场']);
});

test('a text typed for the buses narrows down the metro lines too', async ({ page }) => {
  await page.getByPlaceholder('搜索公交线路').fill('2');
  await tab(page, '地铁').click();
  await isOpen(page, '2号线');
  await expect(tab(page, '1号线')).toBeHidden();
});

// Makes one test for each list of favourites, the one in the 路线 tab and the one on the home tab.
for (const [mainTab, list] of [
  ['路线', '收藏'],
  ['首页', '收藏路线'],
] as const) {
  test(`a favourite opens its line from ${list}`, async ({ page }) => {
    await tab(page, mainTab).click();
    await tab(page, list).click();
    await line(page, '12').click();
    await opened(page, '12', '12_0');
  });
}

test('a record without a name takes no screen down', async ({ page, gateway }) => {
  // Each of the three answers holds a name that is null or left out: the nearby station, the metro
  // line, and the first stop of the bus line. The stop after it, 东站, must still be listed.
  const station = { stationZhpid: 'Z1', stationName: null, gCJ02Lat: 30, gCJ02Lng: 120 };
  gateway.always(`${LINE_DATA}/getNearLineByQuery`, { data: { stations: [station] } });
  const metros = [{ id: 1, name: null, subway_line_name: null }];
  gateway.always(`${LINE_DATA}/getSubwayLineList`, { data: metros });
  const statList = [{ statSeq: 1 }, { statSeq: 2, statName: '东站' }];
  gateway.always(`${LINE_DATA}/getLineSiteInfoByLineId`, { data: { lineUuid: '12_0', statList } });
  await page.goto('/');
  await line(page, /^12路，开往/)
    .first()
    .click();
  await expect(line(page, /^东站$/)).toBeVisible();
  await page.keyboard.press('Escape');
  await tab(page, '路线').click();
  await tab(page, '地铁').click();
  await expect(seen(page, '体育中心')).toBeVisible();
});

test('lists that could not be loaded say so, and load again', async ({ page, gateway }) => {
  const lists = [
    `${LINE_DATA}/getNearLineByQuery`,
    `${LINE_DATA}/getSideBar`,
    '/universal/user/v2/getCollection',
  ];
  // Every request to these paths fails until `comesAfter` gives the path its usual answer back.
  lists.forEach((path) => gateway.always(path, { dropped: true }));
  await page.goto('/');
  const reload = line(page, '重新加载').filter({ visible: true });
  // Waits for the reload button before mending the path, which proves that the failure was shown.
  // Only then can the tap bring the list.
  const comesAfter = async (path: string, text: string | RegExp) => {
    await expect(reload).toBeVisible();
    gateway.always(path, {});
    await reload.click();
    await expect(line(page, text).first()).toBeVisible();
  };
  // The order follows the tabs: the nearby stations first, then the favourites, then the line
  // groups.
  await comesAfter(lists[0]!, /^市民广场，距我最近/);
  await tab(page, '收藏路线').click();
  await comesAfter(lists[2]!, '12');
  await tab(page, '路线').click();
  await comesAfter(lists[1]!, '12，');
});

test('numbers in the place of texts, and empty texts in that of lists, break nothing', async ({
  page,
  gateway,
}) => {
  // The first line has a number where a text is usual, and the second has neither number nor name.
  // 808 must still be shown. The answers below give an empty text where a list is expected.
  const children = [{ lineUuid: '8_0', s2eNum: 808, s2eName: '东站-西站' }, { lineUuid: '9_0' }];
  gateway.always('/nextbus/nextbus/v2/getSideBar', { data: [{ lineNum: 8, children }] });
  gateway.always('/nextbus/nextbus/v2/getLineOutage', { data: '' });
  gateway.always('/nextbus/nextbus/v1/getLineDiscount', { data: '' });
  gateway.always('/universal/user/v2/getCollection', { data: '' });
  await page.goto('/');
  await page.getByRole('tab', { name: '收藏路线' }).click();
  await expect(page.getByText('您还没有收藏过路线')).toBeVisible();
  await page.getByRole('tab', { name: '路线', exact: true }).click();
  await expect(page.getByText('808')).toBeVisible();
});
