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

export const longest = (frames: number[]): number => Math.max(...frames);

export const rate = (frames: number[]): number =>
  (1000 * frames.length) / frames.reduce((sum, time) => sum + time, 0);

const SCROLL_STEP = 60;

/** Scrolls what lies in the middle of the screen, at a thumb's pace. */
export async function scrollDown(page: Page, distance: number): Promise<void> {
  await page.mouse.move(187, 400);
  for (let done = 0; done < distance; done += SCROLL_STEP) await page.mouse.wheel(0, SCROLL_STEP);
}
