import type { Locator, Page } from '@playwright/test';

import { session } from '../e2e/support/rider';

import type { Figures } from './Figures';

const VISITS = 50;

/** What the page holds, after it was given the time to let go of what it can. */
export async function held(page: Page): Promise<Record<string, number>> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('Performance.enable');
  const { metrics } = await devTools.send('Performance.getMetrics');
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}

/** Longer than the app takes a tap for the repetition of the last. */
const PAUSE_MS = 600;

interface Visit {
  entry: Locator;
  /** There once the screen has loaded. */
  sight: Locator;
}

const visitsOf = (page: Page): Record<string, Visit> => ({
  'a line with its map': {
    entry: page.getByRole('button', { name: /^12路，开往 澈港东站/ }).first(),
    sight: page.frameLocator('iframe').first().getByText('市民广场'),
  },
  'the ride code': {
    entry: page.getByRole('button', { name: '乘车码' }),
    sight: page.getByRole('img', { name: '二维码' }),
  },
});

async function visit(page: Page, { entry, sight }: Visit, times: number): Promise<void> {
  for (let count = 0; count < times; count++) {
    await entry.click();
    await sight.waitFor();
    await page.evaluate(() => window.phone.back());
    await page.waitForTimeout(PAUSE_MS);
  }
  // The stand-in phone's own record of calls is not the app's.
  await page.evaluate(() => void window.phone.calls.splice(0));
}

/** What stays behind of screens that were opened and closed again and again. */
export async function measureLeftovers(page: Page): Promise<Figures> {
  await page.addInitScript((values) => {
    for (const [key, value] of values) localStorage.setItem(key, JSON.stringify(value));
  }, Object.entries(session));
  await page.goto('/');
  const figures: Figures = {};
  for (const [name, screen] of Object.entries(visitsOf(page))) {
    // The home tab settles meanwhile, and what is loaded once for all visits is there.
    await visit(page, screen, 5);
    const before = await held(page);
    await visit(page, screen, VISITS);
    const after = await held(page);
    const grown = (metric: string) => (after[metric] ?? 0) - (before[metric] ?? 0);
    figures[`${VISITS} × ${name}: listeners`] = grown('JSEventListeners');
    figures[`${VISITS} × ${name}: elements`] = grown('Nodes');
    figures[`${VISITS} × ${name}: memory, kB`] = grown('JSHeapUsedSize') / 1000;
  }
  return figures;
}
