import type { Page } from '@playwright/test';

import { askAs } from '../gateway/askAs';
import type { Gateway } from '../gateway/createGateway';
import { reserveNextBus } from '../gateway/driverless/reserveNextBus';

import { median, type Figures } from './Figures';
import { slowDown } from './openApp';
import { logIn, tapToCode } from './ridecode';

const RUNS = 5;
const SLOWDOWN = 4;

/** Until taps count again, and the map has what it wants. */
const SETTLING_MS = 1000;

/** How long the driverless bus waits for a rider's code, on an app that has just started. */
export async function measureAiBus(page: Page, gateway: Gateway): Promise<Figures> {
  await reserveNextBus(askAs(gateway, 't-1001-1'));
  await page.addInitScript(logIn);
  const times = [];
  const requests = [];
  for (let run = 0; run < RUNS; run++) {
    await slowDown(page, 1);
    await page.goto('/');
    for (const name of ['智驾专线', '进入', '待乘车']) {
      await page.getByRole('button', { name }).click();
      await page.waitForTimeout(SETTLING_MS);
    }
    await slowDown(page, SLOWDOWN);
    const before = gateway.requests.length;
    times.push(await tapToCode(page, '刷码上车'));
    requests.push(gateway.requests.length - before);
  }
  return { 'tap to boarding code, ms': median(times), 'requests on the way': median(requests) };
}
