import type { Page } from '@playwright/test';

/** Milliseconds from each shown frame to the next while something goes on. */
export async function framesDuring(page: Page, work: () => Promise<void>): Promise<number[]> {
  const times = await page.evaluateHandle(() => {
    const shown: number[] = [];
    const note = (now: number) => {
      shown.push(now);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    return shown;
  });
  await work();
  const shown = await times.jsonValue();
  return shown.slice(1).map((time, index) => time - shown[index]!);
}

/** Milliseconds that the page's thread worked while something went on, however busy the machine was. */
export async function workDuring(page: Page, work: () => Promise<void>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const worked = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  };
  const before = await worked();
  await work();
  return (await worked()) - before;
}

export const longest = (frames: number[]): number => Math.max(...frames);

export const rate = (frames: number[]): number =>
  (1000 * frames.length) / frames.reduce((sum, time) => sum + time, 0);
