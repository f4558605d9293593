import type { Browser, Page } from '@playwright/test';

const CONSENT = { time: '2026-01-01T08:00:00', agree: '1' };

/** A phone's page with the given values in the app's store. The rider has agreed to start. */
export async function openApp(
  browser: Browser,
  address: string,
  store: Record<string, unknown> = {},
): Promise<Page> {
  const values = Object.entries({ userOnceOpen: CONSENT, ...store });
  const localStorage = values.map(([name, value]) => ({ name, value: JSON.stringify(value) }));
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 375, height: 667 },
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    permissions: ['geolocation'],
    geolocation: { latitude: 30, longitude: 120 },
    storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
  });
  // tsx wraps functions in this, also those that are sent to the page.
  await context.addInitScript('globalThis.__name = (work) => work');
  return context.newPage();
}

/** A slow phone: the processor at a fraction of its speed. */
export async function slowDown(page: Page, rate: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}
