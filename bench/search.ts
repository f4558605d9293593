import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { median, type Figures } from './Figures';
import { slowDown } from './openApp';

const COUNT = 500;
const SLOWDOWN = 4;
const ROUNDS = 7;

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

/** From a letter to the picture that shows it, each time after `waitForResults`. */
async function letterTime(page: Page, waitForResults: () => Promise<unknown>): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.getByRole('textbox').fill('1');
    await waitForResults();
    await page.evaluate(() => void (window.keyTimes = []));
    await page.keyboard.press('2');
    await page.waitForTimeout(300);
    times.push(await page.evaluate(() => Math.max(0, ...window.keyTimes)));
  }
  return median(times);
}

/** From the tap on the home tab's search bar to the rider's past results, of which there are many. */
async function openingTime(page: Page): Promise<number> {
  const history = found.map(([name, statusId]) => ({
    searchType: '2',
    searchVal: '',
    name,
    statusId,
  }));
  await page.evaluate((text) => localStorage.setItem('SE_HIST', text), JSON.stringify(history));
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // A tap right after the last one would be taken for its repetition.
    await page.waitForTimeout(600);
    const begin = Date.now();
    await page.getByRole('button', { name: '搜索公交线路' }).click();
    await page.getByRole('heading', { name: '搜索历史' }).waitFor();
    times.push(Date.now() - begin);
    if (round < ROUNDS - 1) await page.evaluate(() => window.phone.back());
  }
  return median(times);
}

/** How long a rider waits for a typed letter while the screen is full of results. */
export async function measureSearch(page: Page, gateway: Gateway): Promise<Figures> {
  gateway.always('/nextbus/nextbus/v2/searchLineAndStatInfo', {
    data: { lineStatInfo: Object.fromEntries(found) },
  });
  await page.addInitScript(watchKeys);
  await page.goto('/');
  await page.getByRole('tab', { name: '首页' }).waitFor();
  await slowDown(page, SLOWDOWN);
  const opening = await openingTime(page);

  const more = page.getByRole('button', { name: '查看更多线路' });
  const line = page.getByRole('button', { name: /^10路/ });
  const allDrawn = async () => {
    await line.waitFor();
    await page.waitForTimeout(1500);
  };
  const overFirst = await letterTime(page, () => more.waitFor());
  await page.getByRole('textbox').fill('1');
  await more.click();
  await line.waitFor();
  return {
    [`search opened with ${COUNT} past results, ms`]: opening,
    'letter over the first results, ms': overFirst,
    [`letter while ${COUNT} lines are drawn, ms`]: await letterTime(page, () => line.waitFor()),
    [`letter over ${COUNT} lines, ms`]: await letterTime(page, allDrawn),
  };
}
