import type { Page } from '@playwright/test';

import { expect } from './test';

type Vendor = '支付宝' | '微信支付' | '抖音支付';

/** The stand-in for a pay app's page. */
export const payApp = (page: Page, vendor: Vendor) =>
  page.getByRole('dialog', { name: new RegExp(`^${vendor}，`) });

export const answerIn = (page: Page, vendor: Vendor, outcome: '支付成功' | '签约成功' | '取消') =>
  payApp(page, vendor).getByRole('button', { name: outcome }).click();

/** Skips the wait behind a progress box; the page's clock must be installed. */
export async function sitOut(page: Page, progress: string, ms: number): Promise<void> {
  await expect(page.getByRole('dialog', { name: progress, exact: true })).toBeVisible();
  await page.clock.fastForward(ms);
}
