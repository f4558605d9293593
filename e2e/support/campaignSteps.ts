import type { Page } from '@playwright/test';

import type { Gateway } from '../../gateway/createGateway';

import { readCode } from './readCode';
import { goTo } from './rider';
import { expect } from './test';

/** Opens the lottery page with a button, draws, and comes back. */
export async function drawLottery(page: Page, opener: string, prize: string): Promise<void> {
  await goTo(page, opener);
  const lottery = page.frameLocator('iframe[src*="/pages/lottery"]');
  await lottery.getByRole('button', { name: '立即抽奖' }).click();
  await expect(lottery.getByText(`恭喜获得${prize}`)).toBeVisible();
  await lottery.getByRole('link', { name: '返回活动' }).click();
}

/** The pick-up code on view can be scanned. */
export const scansAsGift = (page: Page) =>
  expect.poll(async () => Buffer.from(await readCode(page), 'hex').toString()).toMatch(/^CGLP\d+$/);

/** The bodies of the calls so far whose path ends so. */
export const sent = (gateway: Gateway, name: string) =>
  gateway.requests.filter(({ path }) => path.endsWith(`/${name}`)).map(({ data }) => data);

/** Lets the page's clock run on, until the server has been asked so often about a payment. */
export const untilChecked = (page: Page, asked: () => unknown[], times = 1) =>
  expect(async () => {
    await page.clock.fastForward(2000);
    expect(asked()).toHaveLength(times);
  }).toPass({ intervals: [50] });

/** Keeps back every answer of a path. Returns what lets them go. */
export function holdAnswers(gateway: Gateway, path: string): () => void {
  let release = () => {};
  gateway.always(path, { until: new Promise<void>((resolve) => (release = resolve)) });
  return release;
}

export const holdStatuses = (gateway: Gateway) =>
  holdAnswers(gateway, '/market/market/userGpMissionStatus');
