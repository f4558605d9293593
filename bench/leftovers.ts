import type { Page } from '@playwright/test';

import type { Figures } from './Figures';

const VISITS = 200;

/** What the page holds, after it was given the time to let go of what it can. */
export async function held(page: Page): Promise<Record<string, number>> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  await session.send('Performance.enable');
  const { metrics } = await session.send('Performance.getMetrics');
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}

/** Opens a screen as a push message does, and closes it with the back key. */
async function visit(page: Page): Promise<void> {
  const push = { type: 'payload', payload: JSON.stringify({ gtType: 2, state: 1, token: 'x' }) };
  await page.evaluate((message) => {
    window.phone.emit('app', 'receiveRemoteNotification', message);
  }, push);
  await page.clock.runFor(600);
  await page.evaluate(() => window.phone.back());
  await page.clock.runFor(600);
}

/** What stays behind of a screen that was opened and closed again and again. */
export async function measureLeftovers(page: Page): Promise<Figures> {
  await page.clock.install();
  await page.goto('/');
  await page.clock.runFor(3000);
  await page.getByRole('tab', { name: '首页' }).waitFor();
  await visit(page);
  const before = await held(page);
  for (let count = 0; count < VISITS; count++) await visit(page);
  const after = await held(page);
  const grown = (name: string) => (after[name] ?? 0) - (before[name] ?? 0);
  return {
    [`listeners left by ${VISITS} visits`]: grown('JSEventListeners'),
    [`elements left by ${VISITS} visits`]: grown('Nodes'),
    [`memory left by ${VISITS} visits, kB`]: grown('JSHeapUsedSize') / 1000,
  };
}
