/*
 * Reads Chromium's running total of task time before and after some work and returns the
 * difference, over one DevTools session.
 */
import type { CDPSession, Page } from '@playwright/test';

async function workDone(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  // The total comes in seconds: 0.25 becomes 250 ms.
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
}

/** Measures how many milliseconds the page's own thread works while something goes on. */
export async function threadTime(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async (work: () => Promise<unknown>): Promise<number> => {
    const before = await workDone(session);
    await work();
    return (await workDone(session)) - before;
  };
}
