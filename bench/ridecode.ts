import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { median, type Figures } from './Figures';
import { slowDown } from './openApp';

const RUNS = 5;
const SLOWDOWN = 4;

/** The main page is at rest again after this. */
const SETTLING_MS = 2000;

/** All that the code waits for: the rider's verification, the pay channel, the code. */
const NEEDED = [
  '/auth/auth/user/getUser',
  '/ewm-card/user-account/v1/get-pay-channel',
  '/ewm-card/user-account/v1/get-qrcode',
];

export function logIn(): void {
  const rider = { id: 1001, loginName: '13800000001', isAuthApp: 1 };
  const session = { token: 't-1001-1', userId: 1001, userInfo: rider };
  for (const [key, value] of Object.entries(session)) {
    localStorage.setItem(key, JSON.stringify(value));
  }
}

/** Taps a button, the middle of the tab bar by default, and waits until the code has been painted. */
export const tapToCode = (page: Page, button = '乘车码'): Promise<number> =>
  page.evaluate(
    (label) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        const lookForCode = (_: MutationRecord[], observer: MutationObserver) => {
          // A dummy under a veil is no code.
          const code = '[aria-label="二维码"]:not([aria-hidden="true"] *) path';
          if (!document.querySelector(code)) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        };
        new MutationObserver(lookForCode).observe(document, { childList: true, subtree: true });
        document.querySelector<HTMLElement>(`[aria-label="${label}"]`)?.click();
      }),
    button,
  );

/** On an app that has just started, where nothing of the code's screen has run yet; then once more. */
async function twoCodes(page: Page): Promise<{ first: number; next: number }> {
  await slowDown(page, 1);
  await page.goto('/');
  await page.getByRole('button', { name: '乘车码' }).waitFor();
  await page.waitForLoadState('networkidle');
  await slowDown(page, SLOWDOWN);
  const first = await tapToCode(page);
  await page.getByRole('button', { name: '返回' }).click();
  await page.waitForTimeout(SETTLING_MS);
  return { first, next: await tapToCode(page) };
}

async function measure(page: Page, gateway: string): Promise<Figures> {
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await twoCodes(page));
  return {
    [`first tap to bus code, ${gateway}, ms`]: median(runs.map(({ first }) => first)),
    [`next tap to bus code, ${gateway}, ms`]: median(runs.map(({ next }) => next)),
  };
}

/** How long a queue waits for a rider, on a phone at a quarter of this machine's speed. */
export async function measureRideCode(page: Page, gateway: Gateway): Promise<Figures> {
  await page.addInitScript(logIn);
  const atOnce = await measure(page, 'at once');
  for (const path of NEEDED) gateway.always(path, { delay: 1000 });
  return { ...atOnce, ...(await measure(page, 'answers of 1 s')) };
}
