import type { Page } from '@playwright/test';

import { expect } from './test';

/** A phone on which the gateway's first rider is logged in. */
export const session = {
  token: 't-1001-1',
  userId: 1001,
  userInfo: { id: 1001, loginName: '13800000001' },
  userOnceOpen: { time: '2025-01-01T08:00:00', agree: '1' },
} as const;

/** The same for a member of the staff, who is a driver and a safety officer. */
export const staffSession = {
  ...session,
  token: 't-1003-1',
  userId: 1003,
  userInfo: { id: 1003, loginName: '13800000003' },
} as const;

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Right after a screen has opened, the app ignores taps that would open another one. */
export const untilTapsCount = (page: Page) => page.waitForTimeout(550);

/** Taps what opens a screen. */
export async function goTo(page: Page, name: string, role: 'button' | 'link' = 'button') {
  const opener = page.getByRole(role, { name, exact: true });
  // Its screen may open late, behind a gate: the wait begins once it is there.
  await opener.first().waitFor();
  await untilTapsCount(page);
  await opener.click();
}

/** A field of the screen on view: those below keep theirs. */
export const field = (page: Page, label: string) =>
  page.getByLabel(label).filter({ visible: true });

export const says = (page: Page, text: string) =>
  expect(page.getByRole('alert')).toContainText(text);

/** Asks for a list again. */
export async function pullDown(page: Page): Promise<void> {
  await page.mouse.move(180, 430);
  await page.mouse.down();
  await page.mouse.move(180, 630, { steps: 5 });
  await page.mouse.up();
}

/** What the app keeps under a key. */
export const stored = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null') as unknown, key);

export async function logIn(page: Page, phone: string, password: string): Promise<void> {
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await field(page, '请输入手机号').fill(phone);
  await field(page, '请输入密码').fill(password);
  await button(page, '登录').click();
}
