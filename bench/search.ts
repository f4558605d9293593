import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import type { Figures } from './Figures';
import { slowDown } from './openApp';

const COUNT = 500;
const SLOWDOWN = 4;

declare global {
  interface Window {
    /** Milliseconds from each key press to the picture that shows it. */
    keyTimes: number[];
  }
}

/** Serves for both kinds of answers: lines as JSON texts, and the names of stations with their ids. */
const found = Array.from({ length: COUNT }, (_, at) => {
  const line = { lineUuid: `${at}_0`, s2eNum: `1${at}`, s2eName: `市民广场${at}-澈港东站` };
  return [`1号桥${at}`, JSON.stringify(line)];
});

function watchKeys(): void {
  window.keyTimes = [];
  // Whatever is quicker than one picture is not told.
  const options = { type: 'event', durationThreshold: 16 } as PerformanceObserverInit;
  new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) {
      if (name === 'keydown') window.keyTimes.push(duration);
    }
  }).observe(options);
}

/** The slowest of some quick key presses. */
async function slowestKey(page: Page, keys: string): Promise<number> {
  await page.evaluate(() => void (window.keyTimes = []));
  await page.getByRole('textbox').pressSequentially(keys, { delay: 60 });
  await page.waitForTimeout(200);
  return page.evaluate(() => Math.max(0, ...window.keyTimes));
}

/** How long a rider waits for a typed letter while the screen is full of results. */
export async function measureSearch(page: Page, gateway: Gateway): Promise<Figures> {
  gateway.always('/nextbus/nextbus/v2/searchLineAndStatInfo', {
    data: { lineStatInfo: Object.fromEntries(found) },
  });
  await page.addInitScript(watchKeys);
  await page.goto('/');
  await page.getByRole('button', { name: '搜索公交线路' }).click();
  await slowDown(page, SLOWDOWN);

  const more = page.getByRole('button', { name: '查看更多线路' });
  await page.getByRole('textbox').fill('1');
  await more.waitFor();
  const overFirst = await slowestKey(page, '234');

  await more.click();
  const line = page.getByRole('button', { name: /^10路/ });
  await line.waitFor();
  const whileDrawn = await slowestKey(page, '5');
  await line.waitFor();
  await page.waitForTimeout(3000);
  const overAll = await slowestKey(page, '678');
  return {
    'letter over the first results, ms': overFirst,
    [`letter while ${COUNT} lines are drawn, ms`]: whileDrawn,
    [`letter over ${COUNT} lines, ms`]: overAll,
  };
}
