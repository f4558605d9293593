/*
 * Measures how soon the first of 999 rides shows after the answer has arrived, and how smoothly
 * the list then scrolls. Each round opens the list from the same tab, and the median of five is
 * reported. The last round leaves the list open for the scrolling.
 */
import type { Page } from '@playwright/test';

import { button, session, untilTapsCount } from '../e2e/support/rider';
import type { Gateway } from '../gateway/createGateway';

import { median, type Figures } from './Figures';
import { framesDuring, longest, rate, scrollDown } from './frames';
import { slowDown } from './openApp';

const ROWS = 999;
const SLOWDOWN = 4;
const ROUNDS = 5;

const rides = Array.from({ length: ROWS }, (_, id) => ({
  id,
  recordType: 1,
  lneName: `${id}路`,
  ridingTime: '2026-01-01 08:00:00',
  orderNo: `N${id}`,
  isPay: 1,
  paId: 2,
  isForEvaluate: 1 + (id % 2),
}));

/** In the page: from the end of the next answer to the picture that shows its first row. */
const timeToFirstRow = () =>
  new Promise<number>((resolve) => {
    // Stays NaN until the answer is seen, so a row without one gives no believable time. Entries
    // of earlier rounds are not reported to a new observer.
    let answered = NaN;
    new PerformanceObserver((list) => {
      const answer = list.getEntries().find(({ name }) => name.endsWith('/getTrades'));
      if (answer) answered = (answer as PerformanceResourceTiming).responseEnd;
    }).observe({ type: 'resource' });
    const look = () => {
      const isDrawn = document.querySelector('[aria-label^="0路上车"]');
      // Once the row is found, one more frame is awaited, so that the picture with the row has had
      // its turn.
      requestAnimationFrame(isDrawn ? () => resolve(performance.now() - answered) : look);
    };
    look();
  });

/** A commuter's rides, which all come in one answer. */
export async function measureRecords(page: Page, gateway: Gateway): Promise<Figures> {
  gateway.always('/ewm-card/user-account/v1/getTrades', { data: { list: rides, total: ROWS } });
  await page.addInitScript((values) => {
    for (const [key, value] of values) localStorage.setItem(key, JSON.stringify(value));
  }, Object.entries(session));
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await slowDown(page, SLOWDOWN);

  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    if (round > 0) await button(page, '返回').click();
    await untilTapsCount(page);
    // Both must run at once: the watching has to begin before the tap, and it cannot end without
    // it.
    const [time] = await Promise.all([
      page.evaluate(timeToFirstRow),
      button(page, '乘车记录').click(),
    ]);
    times.push(time);
  }
  const frames = await framesDuring(page, () => scrollDown(page, 12_000));
  return {
    [`first of ${ROWS} rides after the answer, ms`]: median(times),
    'scrolling them: longest frame, ms': longest(frames),
    'scrolling them: frames a second': rate(frames),
  };
}
