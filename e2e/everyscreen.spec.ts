import type { Page } from '@playwright/test';

import { ANY_PATH, type ScriptedAnswer } from '../gateway/Script';
import type { RouteName, Target } from '../src/app/navigation/routerHelper';

import { barriersOn } from './support/barriersOn';
import { button, session } from './support/rider';
import { routeNames } from './support/routeNames';
import { sampleOf } from './support/samples/sampleOf';
import { expect, test } from './support/test';

const badServers: Record<string, ScriptedAnswer> = {
  'answers null': { data: null },
  refuses: { code: '9001', message: '系统繁忙' },
  'is gone': { dropped: true },
  'answers with a page': { text: '<html><body>请先登录 Wi-Fi</body></html>' },
};

/** What turns, and the bar of a web page; not the bars that show how far a rider has come. */
const SPINNER = '[role=progressbar]:is(:has(circle), [aria-label=加载中])';

const nothing = (page: Page) => page.getByText(/^(暂无记录|加载失败)$/).filter({ visible: true });

const none = (page: Page) => page.getByText(/^暂无/).filter({ visible: true });

const stackOf = (page: Page) => page.evaluate(() => window.router.stack());

/** Time for a screen's first questions, and for those that their answers lead to. */
const ANSWERS_MS = 400;

async function untilAnswered(page: Page): Promise<void> {
  await page.waitForTimeout(ANSWERS_MS);
  await expect(page.locator(SPINNER).filter({ visible: true })).toHaveCount(0);
  await expect(page.getByText('页面出错了')).toHaveCount(0);
}

async function open(page: Page, target: Target): Promise<void> {
  await page.evaluate((to) => window.router.navigateForAPI(to), target);
  await untilAnswered(page);
}

/** The back key closes what lies over the screen, then the screen. One sheet wants its mark. */
async function leave(page: Page): Promise<void> {
  if ((await stackOf(page)).includes('NursingCardClockPage')) await button(page, '关闭').click();
  await expect(async () => {
    // Asked and pressed in one: a screen may close by itself in between.
    await page.evaluate(() => window.router.stack().length > 1 && window.phone.back());
    expect(await stackOf(page)).toEqual(['MainTabPage']);
  }).toPass({ intervals: [50], timeout: 10_000 });
}

/** Declines the login, and says whether it came back. */
async function loginReturns(page: Page): Promise<boolean> {
  await page.evaluate(() => window.phone.back());
  await page.waitForTimeout(ANSWERS_MS);
  return (await stackOf(page)).includes('LoginPage');
}

test('the tabs that are no routes have no barriers either', async ({ page, preset }) => {
  await preset(session);
  await page.goto('/');
  for (const name of ['路线', 'vuv', '我的']) {
    await page.getByRole('tab', { name, exact: true }).click();
    await untilAnswered(page);
    await expect.poll(() => barriersOn(page)).toEqual([]);
  }
});

for (const name of routeNames) {
  test(`${name} opens with and without params, by ear and on bad servers`, async ({
    page,
    gateway,
    served,
    preset,
  }) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    const { stored, target } = await sampleOf(name, gateway, served.address);
    await preset(stored);
    await page.goto('/');
    await page.getByRole('tab', { name: '我的' }).waitFor();

    // An advert may open any screen by its name alone.
    for (const opening of target.params ? [{ name } as Target, target] : [target]) {
      await open(page, opening);
      await expect.poll(() => barriersOn(page)).toEqual([]);
      // Nothing is tried on an empty page: then the route needs a sample.
      if (opening === target) await expect(nothing(page)).toHaveCount(0);
      await leave(page);
    }

    for (const [does, answer] of Object.entries(badServers)) {
      await test.step(`the server ${does}`, async () => {
        gateway.always(ANY_PATH, answer);
        await open(page, target);
        // Somebody else's page says nothing of what the rider has.
        if (answer.text) await expect(none(page)).toHaveCount(0);
        await leave(page);
      });
    }
    await test.step('the session has ended, and the rider will not log in', async () => {
      gateway.always(ANY_PATH, { code: '1003' });
      await open(page, target);
      if ((await stackOf(page)).slice(1).join() !== `${name},LoginPage`) return;
      // A map that loads late asks once more. The return itself must not, or it would never end.
      if (await loginReturns(page)) expect(await loginReturns(page)).toBe(false);
    });
    expect(errors).toEqual([]);
  });
}

/** Drawn around nothing, these would tell of a fare that was paid, a refund filed, a trip of no time. */
const ofOneRecord: RouteName[] = [
  'ConsumptionDetailsPage',
  'ConsumptionDetailsPageCusto',
  'ConsumptionDetailsPageDT',
  'RefundProgressPage',
  'GoBusStopPage',
  'BigImageShowPage',
];

test('a screen without its record says that there is none', async ({ page, preset }) => {
  await preset(session);
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).waitFor();
  for (const name of ofOneRecord) {
    await open(page, { name } as Target);
    await expect(page.getByText('暂无记录'), name).toBeVisible();
    await leave(page);
  }
});
