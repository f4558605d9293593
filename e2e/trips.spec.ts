/*
 * Drives the trip planner, the station map and the place search in a browser. Each test starts
 * with the store preset to a rider's session, taps through the screens, and then checks what is
 * shown or which requests the gateway recorded. Tests that change the gateway's answers or hold
 * back a file do so before the step that triggers the request, since a later change would miss it.
 */
import type { Page } from '@playwright/test';

import type { Target } from '../src/app/navigation/routerHelper';

import { openScreen } from './support/openScreen';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const PLANS = '/nextbus/nextbus/v2/searchBusTransfer';

const here = { lat: 30, lng: 120 };
/**
 * The destination has a name but no coordinates, unlike the start.
 */
const toStation: Target = {
  name: 'GoBusStopListPage',
  params: { start: here, end: { name: '澈港东站' } },
};

/**
 * Matches plans by the start of their accessible name, such as `25分钟，步行`, so the count of matches
 * is the count of plans listed.
 */
const plans = (page: Page) => page.getByRole('button', { name: /^\d+分钟，步行/ });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** What can be tapped on the map of the screen on view. */
const onMap = (page: Page, name: string) =>
  page.frameLocator('iframe').last().getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

async function openPicker(page: Page): Promise<void> {
  await page.goto('/');
  await tab(page, '出行规划').click();
  await goTo(page, '您要去的位置');
}

test.beforeEach(({ preset }) => preset(session));

test('both ends are picked, and each strategy has its plans', async ({ page, gateway }) => {
  await openPicker(page);
  await page.getByRole('textbox', { name: '搜索目的地' }).fill('澈港东');
  // A double tap on a result must count as one. A second search would show up as an extra entry in
  // the list of requests checked below.
  await button(page, '澈港东站，澈港东站公交站旁').dblclick();
  await expect(plans(page).first()).toBeVisible();

  await goTo(page, '当前位置');
  await page.getByRole('textbox', { name: '更换出发位置' }).fill('图书馆');
  await button(page, '图书馆，图书馆公交站旁').click();
  await expect(button(page, '图书馆')).toBeVisible();
  // Waiting for the selected tab and its plans in each round keeps the requests in a known order.
  for (const name of ['少换乘', '少步行']) {
    await tab(page, name).click();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
    await expect(plans(page).first()).toBeVisible();
  }
  await button(page, '交换起点和终点').click();
  await expect(plans(page).first()).toBeVisible();

  const asked = gateway.requests
    .filter(({ path }) => path === PLANS)
    .map(({ data }) => data as Record<string, string>);
  // One entry for each step: the destination picked, the start changed, fewer changes (1), less
  // walking (2), and the ends swapped. The swap keeps method 2, as the chosen strategy outlives
  // it.
  expect(asked.map(({ type, method }) => [type, method])).toEqual([
    ['3', '0'],
    ['3', '0'],
    ['3', '1'],
    ['3', '2'],
    ['3', '2'],
  ]);
  // After the swap, the fifth request starts where the fourth one ended.
  expect(asked[4]!.startlon).toBe(asked[3]!.endlon);

  // A single step back reaches the home tab, so picking the two ends has left no screens in
  // between.
  await page.evaluate(() => window.phone.back());
  await expect(tab(page, '首页')).toBeVisible();
});

test('when a strategy gets no answer, the plans of the last one are back', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, toStation);
  // The first plans must have arrived before the drop is set up, or it could hit their request
  // instead of the one for the new strategy.
  await expect(plans(page).first()).toBeVisible();
  gateway.next(PLANS, { dropped: true });
  await tab(page, '少步行').click();
  await says(page, '网络开小差了');
  // The selection returns to the strategy whose plans are on view, so that tab and list agree.
  await expect(tab(page, '最快捷')).toHaveAttribute('aria-selected', 'true');
  await expect(plans(page).first()).toBeVisible();
});

test('a plan is drawn however late the map comes', async ({ page, gateway, served }) => {
  // The hold has to be in place before the screen opens, because the server looks it up when the
  // request comes in.
  const script = served.hold('/standin/map.js');
  await openScreen(page, gateway, toStation);
  await goTo(page, (await plans(page).last().getAttribute('aria-label'))!);
  await expect(page.getByText(/^\d站 \d+分钟$/).first()).toBeVisible();
  // One request for the script is being held, while the details of the plan are already readable.
  // Only then is it released, which proves that the drawing waits for the map.
  await expect.poll(script.waiting).toBe(1);
  script.release();
  const map = page.frameLocator('iframe');
  await expect(map.getByRole('img', { name: '起点' })).toBeVisible();
  await expect(map.getByRole('img', { name: '终点' })).toBeVisible();
  await expect(map.locator('path[stroke="#1b81a8"]').first()).toBeVisible();
});

test('a station shows its minutes, and its neighbours are a tap away', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'BusStopMapPage' });
  await onMap(page, '市民广场').click();
  await expect(heading(page, '市民广场')).toBeVisible();
  // Rows that are in the document but hidden are left out, so that the counts refer to the station
  // on view.
  const lines = page.getByRole('button', { name: /路，.*开往 .+，/ }).filter({ visible: true });
  await expect(lines).toHaveCount(7);

  // The next station's lines fail to load, yet its heading must appear, and the reload button must
  // bring its two lines.
  gateway.next('/nextbus/nextbus/v2/getNearTransitionInfo', { dropped: true });
  await onMap(page, '图书馆').click();
  await expect(heading(page, '图书馆')).toBeVisible();
  await button(page, '重新加载').click();
  await expect(lines).toHaveCount(2);
  await page.waitForTimeout(500);
  await lines.first().click();
  await expect(button(page, '换向')).toBeVisible();
});

test('a station’s lines stay as they came, the last one above the code', async ({
  page,
  gateway,
}) => {
  // The clock is installed before the app loads, so that the app's timers run on it and three
  // minutes can pass at once.
  await page.clock.install();
  const params = { stationZhpid: 'Z1', name: '市民广场', lat: 30, lng: 120 };
  await openScreen(page, gateway, { name: 'BusStopDetailPage', params });
  const lines = page.getByRole('button', { name: /路，.*开往 .+，/ });
  await expect(lines).toHaveCount(7);
  const minutes = () => lines.evaluateAll((all) => all.map((line) => line.ariaLabel));
  const before = await minutes();

  // From here on the server knows of no vehicles. A reload after the return would therefore change
  // the labels compared below.
  gateway.always('/nextbus/nextbus/v2/getLineInfoByIds', { data: {} });
  await page.evaluate(() => window.phone.background());
  await page.clock.runFor(180_000);
  await page.evaluate(() => window.phone.foreground());
  await goTo(page, before[0]!);
  await expect(button(page, '换向')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  expect(await minutes()).toEqual(before);

  await lines.last().scrollIntoViewIfNeeded();
  // The lower edge of the last line may touch the code but not run under it: a line at 500 with a
  // height of 60 needs the code at 560 or lower.
  const [line, code] = await Promise.all([
    lines.last().boundingBox(),
    button(page, '乘车码').last().boundingBox(),
  ]);
  expect(line!.y + line!.height).toBeLessThanOrEqual(code!.y);
});

test('places are searched around the point to which the map is dragged', async ({ page }) => {
  await openPicker(page);
  await expect(button(page, '市民广场，市民广场公交站旁')).toBeVisible();
  await onMap(page, '市民广场充值点').click();
  const box = page.getByRole('textbox', { name: '搜索目的地' });
  await expect(box).toHaveValue('市民广场充值点');

  // Listening starts before the drag, or a quick request could be missed. The map begins near
  // longitude 120, and dragging it to the right moves its centre west, to 119.9 and some further
  // digits.
  const search = page.waitForRequest((request) => request.url().includes('location=119.9'));
  // By its pin.
  await page.frameLocator('iframe').locator('img[src*=loc_bg]').hover();
  await page.mouse.down();
  // Eight steps give the map a series of moves to follow rather than one jump.
  await page.mouse.move(350, 162, { steps: 8 });
  await page.mouse.up();
  await box.fill('');
  await search;
});

test('the map is in reach beside the way back, and a new search begins at its top', async ({
  page,
}) => {
  await openPicker(page);
  const first = button(page, '市民广场，市民广场公交站旁');
  await expect(first).toBeInViewport();
  // The topmost element at this point is the map's frame, so nothing of the header covers it
  // there.
  expect(await page.evaluate(() => document.elementFromPoint(340, 25)?.tagName)).toBe('IFRAME');

  await first.hover();
  await page.mouse.wheel(0, 200);
  await expect(first).not.toBeInViewport();
  // A space is enough to change the text, and it leaves the same first place in the list, now
  // scrolled back into view.
  await page.getByRole('textbox', { name: '搜索目的地' }).fill(' ');
  await expect(first).toBeInViewport();
});

test('a plan without legs, or a leg without a name, is listed with the others', async ({
  page,
  gateway,
}) => {
  const nameless = { lineUuid: '12_0', lineName: null, startWalkNum: 50, walkTime: null };
  // The first plan has no legs at all, and the second has one leg without a line name or walking
  // time.
  const transferMethonVos = [{ transferResult: null }, { transferResult: [nameless] }];
  gateway.always(PLANS, { data: { transferMethonVos } });
  await openScreen(page, gateway, toStation);
  await expect(plans(page)).toHaveCount(2);
  await plans(page).last().click();
  // The walk of 50 metres comes from `startWalkNum` and is shown although `walkTime` is null.
  await expect(page.getByText('50米').last()).toBeVisible();
});
