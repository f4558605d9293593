/*
 * Plays a rider on the home tab in a browser, with a scripted gateway behind the app. A test first
 * presets what the app has stored, then tells the gateway how to answer a path, and only then
 * opens the page, because the first requests leave on load. After that it acts through accessible
 * names and checks either what is on the screen or how many requests the gateway has recorded.
 * Where refreshing by time matters, Playwright's page clock replaces waiting.
 */
import type { Locator, Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import type { StoreValues } from '../src/app/storeKeys';

import { goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

/**
 * Holds one flag of the session and no token, so entries that need an account lead to the login
 * page in the tests that preset it.
 */
const agreed = { userOnceOpen: session.userOnceOpen };
/** Has an account, but no verified identity. */
const newcomer = { ...agreed, token: 't-1002-1', userId: 1002 };

const STATIONS = '/nextbus/nextbus/v2/getNearLineByQuery';
const LINES = '/nextbus/nextbus/v2/getNearTransitionInfo';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';
const ADVERTS = '/market/market/queryAdvertByLocation';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const expectLogin = (page: Page) => expect(page.getByText('下一站更精彩')).toBeVisible();
/**
 * Counts from the start of the test, so a caller notes the number before an action and compares
 * with it afterwards.
 */
const count = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === path).length;

/** Line 12 has a vehicle so many stops before the square. */
const vehicle = (stops: number, busTime: number) => ({
  data: { any: { lineUuid: '12_1', busListBefore: [{ lineWstationN: 6 - stops, busTime }] } },
});

/** Collects the names of all buttons in which something changes from now on. */
const watchChanges = (page: Page) =>
  page.evaluate(() => {
    // A set, so a button that changes in several records is still listed once.
    const changed = new Set<string>();
    // The target of a characterData record is a text node, which has no `closest`, hence the step
    // to its parent.
    const note = ({ target }: MutationRecord) => {
      const element = target instanceof Element ? target : target.parentElement;
      // A change outside any labelled element is noted as 'the list', so drawing the list itself
      // anew would show up as an extra entry.
      changed.add(element?.closest('[aria-label]')?.getAttribute('aria-label') ?? 'the list');
    };
    new MutationObserver((records) => records.forEach(note)).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
      attributes: true,
    });
    // The function stays on `window` for a later `evaluate` to call. Only its name, a plain
    // string, is returned, as the result of `evaluate` is serialised on its way to the test.
    return Object.assign(window, { changed: () => [...changed] }).changed.name;
  });

test('the next buses around come by themselves, and only what changes is drawn anew', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(agreed);
  // The banner's pictures would turn by themselves.
  gateway.always(ADVERTS, { data: { advertGroupVos: [] } });
  // Two stops before station 6 puts the vehicle at station 4, and 180 seconds are shown as 3
  // minutes: '3分钟·2站'.
  gateway.always(VEHICLES, vehicle(2, 180));
  // Comes before `goto`, so that the timers the page sets while loading already run on this clock.
  await page.clock.install();
  await page.goto('/');
  await expect(button(page, /^市民广场，距我最近，120米/)).toBeVisible();
  await expect(page.getByText('3分钟·2站')).toBeVisible();
  await button(page, '查看附近站点').click();
  await expect(button(page, '回到顶部')).toBeVisible();
  // Lets a second of page time pass before the position is measured, so that movement after the
  // tap doesn't spoil the comparison.
  await page.clock.runFor(1000);
  const top = () => tab(page, '附近站点').evaluate((element) => element.getBoundingClientRect().y);
  const before = await top();

  // Starts after the first drawing and before the new answer, so that only the refresh is
  // recorded.
  await watchChanges(page);
  gateway.always(VEHICLES, vehicle(1, 60));
  await page.clock.runFor(30_000);
  await expect(page.getByText('1分钟·1站')).toBeVisible();
  expect(await top()).toBe(before);
  const changed = await page.evaluate(() =>
    (window as unknown as { changed(): string[] }).changed(),
  );
  // The observer reports after the change is made, so the label read is the new one. One entry
  // means that the other lines, the station cards and the list around them were left untouched.
  expect(changed).toEqual(['12路，开往 市民广场，1分钟·1站']);
});

test('a station shows more of its lines on request', async ({ page, preset }) => {
  await preset(agreed);
  await page.goto('/');
  // The full-width comma with 开往 occurs in the names of line buttons, which keeps station and
  // control buttons out of the count.
  const lines = button(page, /，开往 /);
  await expect(lines).toHaveCount(4);
  await button(page, '隐藏湖滨公园的线路').click();
  await expect(lines).toHaveCount(2);
  // Two lines come with each press: 2, 4, 6. The seventh is the last, so the third press adds one,
  // and the button then reads 收起 and goes back to 2.
  for (const [label, shown] of [
    ['查看更多', 4],
    ['查看更多', 6],
    ['查看更多', 7],
    ['收起', 2],
  ] as const) {
    await button(page, label).click();
    await expect(lines).toHaveCount(shown);
  }
});

test('pulled down, the list asks for the stations again', async ({ page, gateway, preset }) => {
  await preset(agreed);
  await page.goto('/');
  await expect(page.getByText('距我最近')).toBeVisible();
  const asked = count(gateway, STATIONS);
  await page.mouse.move(180, 300);
  await page.mouse.down();
  // Moves in five steps, so the page gets a series of move events as from a finger, not one jump
  // of 180 pixels.
  await page.mouse.move(180, 480, { steps: 5 });
  await page.mouse.up();
  // Exactly one more: a pull that asked twice would fail here.
  await expect.poll(() => count(gateway, STATIONS)).toBe(asked + 1);
  await expect(tab(page, '附近站点')).toBeVisible();
});

test('without a network the rider is told so, and sees each new try', async ({
  page,
  context,
  gateway,
  preset,
}) => {
  await preset(agreed);
  await page.clock.install();
  gateway.always(VEHICLES, vehicle(2, 180));
  await page.goto('/');
  const failures = page.getByText('加载失败');
  const arrival = page.getByText('3分钟·2站');
  await expect(arrival).toBeVisible();
  for (const path of [LINES, VEHICLES]) gateway.always(path, { dropped: true });
  // `fastForward` jumps and fires a due timer at most once, where `runFor` would play every
  // refresh in between.
  await page.clock.fastForward(150_000);
  // One for each open card.
  await expect(failures).toHaveCount(2);
  // Arrival times that can no longer be refreshed have to go, while the line itself stays on the
  // card, as the next check shows.
  await expect(arrival).toHaveCount(0);
  await expect(button(page, /^12路，开往 /).first()).toBeVisible();
  gateway.always(LINES, {});
  gateway.always(VEHICLES, vehicle(2, 180));
  // Reloads the first card only. The second keeps its failure, so the count drops from 2 to 1.
  await button(page, '重新加载').first().click();
  await expect(arrival).toBeVisible();
  await expect(failures).toHaveCount(1);

  // Now the station request itself fails. The new position and the return to the foreground make
  // the app ask again, and a single failure takes the place of the whole list.
  gateway.always(STATIONS, { code: '5000', message: '维护中' });
  await context.setGeolocation({ latitude: 30.3, longitude: 120 });
  await page.evaluate(() => {
    window.phone.background();
    window.phone.foreground();
  });
  await expect(page.getByText('距我最近')).toHaveCount(0);
  await expect(failures).toHaveCount(1);
  await context.setGeolocation({ latitude: 30, longitude: 120 });
  // The delay keeps the request open long enough to see the loading text, and to leave the tab and
  // come back while it may still be running.
  gateway.always(STATIONS, { delay: 2000 });
  await button(page, '重新加载').click();
  const loading = page.getByText('正在加载..');
  await expect(loading).toBeVisible();
  await expect(button(page, '重新加载')).toHaveCount(0);
  await tab(page, '出行规划').click();
  await expect(loading).toHaveCount(0);
  await tab(page, '附近站点').click();
  await expect(page.getByText('距我最近')).toBeVisible();
});

test('a tab that needs a login leaves the home tab as it is, and alive', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(agreed);
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByText('距我最近')).toBeVisible();
  // Names match by substring unless `exact` is set, so '路线' alone could also find a tab such as
  // '收藏路线'.
  await page.getByRole('tab', { name: '路线', exact: true }).click();
  await expectLogin(page);
  await page.keyboard.press('Escape');
  await expect(tab(page, '首页')).toHaveAttribute('aria-selected', 'true');
  const asked = count(gateway, VEHICLES);
  // Runs just past 30 seconds, the span in which the first test sees new arrivals, to prove that
  // the refresh survived the detour to the login page.
  await page.clock.runFor(31_000);
  await expect.poll(() => count(gateway, VEHICLES)).toBeGreaterThan(asked);
});

test.describe('without the permission to locate', () => {
  test.use({ permissions: [] });

  test('the stations of the last position show, until the rider allows it', async ({
    page,
    context,
    gateway,
    preset,
  }) => {
    // Slightly north of the browser's own position, near enough to 科技园 for that to be the first
    // station. The station at the top therefore tells which position was used.
    const myCoords = { latitude: 30.0089, longitude: 120.0012 } as StoreValues['myCoords'];
    await preset({ ...agreed, myCoords });
    await page.goto('/');
    await expect(button(page, /^科技园，距我最近/)).toBeVisible();
    await button(page, '去开启').click();
    const prompt = page.getByRole('dialog', { name: /^开启定位权限/ });
    // The permission has to be there before the prompt's button is pressed, since that press makes
    // the app locate.
    await context.grantPermissions(['geolocation']);
    await prompt.getByRole('button', { name: '去开启' }).click();
    await expect(button(page, /^市民广场，距我最近/)).toBeVisible();
    await expect(page.getByText('不是附近车站?')).toHaveCount(0);
    // One request for the stored position and one for the real one.
    expect(count(gateway, STATIONS)).toBe(2);
  });
});

test('each entry has its gate', async ({ page, preset }) => {
  await preset(agreed);
  await page.goto('/');
  await button(page, '特价包车').click();
  await says(page, '敬请期待');
  for (const entry of ['失物招领', '畅游澈港']) {
    await goTo(page, entry);
    await expectLogin(page);
    await page.keyboard.press('Escape');
  }
});

test('an entry for verified riders helps the others to it', async ({ page, preset }) => {
  await preset(newcomer);
  await page.goto('/');
  // The same entry leads a rider without a token to the login page. This one has a token, so the
  // next gate, the identity check, is reached.
  await button(page, '失物招领').click();
  await expect(page.getByRole('dialog')).toContainText('您当前尚未进行实名认证');
});

test('the voice mode has a home tab of its own', async ({ page, preset }) => {
  await preset(agreed);
  await page.goto('/');
  await button(page, '语音站牌').click();
  await expect(page.getByRole('tab')).toHaveText(['附近站点', '收藏路线', '首页', '我的']);
});

test('a search that had to wait for a login goes on', async ({ page, preset }) => {
  // Here the rider is logged in and a search text is still stored, which is enough for the search
  // to open by itself with '12' filled in.
  await preset({ ...session, noLoginSE: '12' });
  await page.goto('/');
  await expect(page.getByRole('textbox')).toHaveValue('12');
  await page.keyboard.press('Escape');
  await expect(tab(page, '附近站点')).toBeVisible();
});

test('the back key leaves the app at the second press', async ({ page, preset }) => {
  await preset(agreed);
  await page.goto('/');
  await expect(tab(page, '附近站点')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await says(page, '再按一次返回键退出应用');
  // Both presses happen in one `evaluate`, so no delay between test and browser can come between
  // them and make the second count as a first.
  await page.evaluate(() => {
    window.phone.back();
    window.phone.back();
  });
  await expect(page.locator('#root')).toHaveCount(0);
});

test('the tab bar leaves the page above it its taps', async ({ page, preset }) => {
  await preset(agreed);
  await page.goto('/');
  const feedback = button(page, '反馈');
  const { width, height } = (await feedback.boundingBox())!;
  // Four pixels above the lower edge, where a bar lying over the page would catch the tap.
  // Playwright refuses a click that another element would receive.
  await feedback.click({ position: { x: width / 2, y: height - 4 } });
  await expectLogin(page);
});

test('the way to the stations stands in one place, whatever adverts there are', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(agreed);
  gateway.always(ADVERTS, { data: { advertGroupVos: [] } });
  await page.goto('/');
  const top = async (locator: Locator) => (await locator.boundingBox())!.y;
  const [way, tabs] = [button(page, '查看附近站点'), tab(page, '附近站点')];
  await expect(page.getByText('距我最近')).toBeAttached();
  const [place, above] = [await top(way), await top(tabs)];
  gateway.always(ADVERTS, {});
  await page.reload();
  // Waits until the banner has pushed the tabs down by more than 50 pixels. Without it the next
  // line could compare before the adverts have arrived.
  await expect.poll(() => top(tabs)).toBeGreaterThan(above + 50);
  expect(await top(way)).toBe(place);
});

test('a short list stands where it was left', async ({ page, gateway, preset }) => {
  await preset(session);
  gateway.always(STATIONS, { data: { stations: [] } });
  await page.goto('/');
  await expect(page.getByText('暂无附近站点')).toBeVisible();
  await button(page, '查看附近站点').click();
  await expect(button(page, '回到顶部')).toBeVisible();
  const place = async () => Math.round((await tab(page, '附近站点').boundingBox())!.y);
  const left = await place();
  await tab(page, '路线').last().click();
  await expect(page.getByRole('heading', { name: '路线' })).toBeVisible();
  // Gives the other tab time to finish drawing, so the way back starts from a settled page.
  await page.evaluate(() => new Promise((drawn) => requestIdleCallback(drawn)));
  await tab(page, '首页').click();
  // Allows a difference of up to 2 pixels, as both positions are rounded.
  await expect.poll(async () => Math.abs((await place()) - left)).toBeLessThan(3);
});
