import type { Page } from '@playwright/test';

import { goTo } from '../e2e/support/rider';
import type { Gateway } from '../gateway/createGateway';

import { median, type Figures } from './Figures';
import { slowDown } from './openApp';
import { logIn, tapToCode } from './ridecode';

const RUNS = 5;
const SLOWDOWN = 4;

/** The list is at rest after this. */
const SETTLING_MS = 1500;

/** On an app that has just started, where nothing of the code's screen has run yet. */
async function firstCode(page: Page, gateway: Gateway) {
  await slowDown(page, 1);
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await goTo(page, '优惠券');
  const coupon = page.getByRole('button', { name: '去使用' }).first();
  const label = (await coupon.getAttribute('aria-label')) ?? '';
  await page.waitForTimeout(SETTLING_MS);
  await slowDown(page, SLOWDOWN);
  gateway.requests.length = 0;
  return { ms: await tapToCode(page, label), requests: gateway.requests.length };
}

/** How long a cashier waits for a rider, on a phone at a quarter of this machine's speed. */
export async function measureCoupon(page: Page, gateway: Gateway): Promise<Figures> {
  await page.addInitScript(logIn);
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await firstCode(page, gateway));
  return {
    'tap on a coupon to its code, ms': median(runs.map(({ ms }) => ms)),
    'requests on the way, at most': Math.max(...runs.map(({ requests }) => requests)),
  };
}
