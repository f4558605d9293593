import type { Page } from '@playwright/test';

import type { Gateway } from '../../gateway/createGateway';

import { readCode } from './readCode';
import { button, field, goTo, untilTapsCount } from './rider';
import { expect } from './test';

/** A text of the screen on view: those below keep theirs. */
export const onView = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

export const shows = (page: Page, text: string | RegExp) =>
  expect(onView(page, text)).toBeVisible();

/** The bodies that an operation has been sent, on whichever server. */
export const sentTo = (gateway: Gateway, operation: string) =>
  gateway.requests.filter(({ path }) => path.endsWith(`/${operation}`)).map(({ data }) => data);

/** Opens the first tile or row whose name begins so. */
export async function openNamed(page: Page, name: string): Promise<void> {
  await untilTapsCount(page);
  await page
    .getByRole('button', { name: new RegExp(`^${name}`) })
    .first()
    .click();
}

/** Reads the pick-up code on view from its picture, as the counter does, and hands the goods over. */
export async function scanAtCounter(page: Page): Promise<void> {
  await expect.poll(() => readCode(page)).not.toBe('');
  const code = Buffer.from(await readCode(page), 'hex').toString();
  const answer = await page.request.post('/gateway/standin/scan', { data: { code } });
  expect(await answer.json()).toEqual({ code: '9000' });
}

/** From an address card through the form and back: the new address is the default, and chosen. */
export async function addAddress(page: Page, receiver: string): Promise<void> {
  await page.getByRole('button', { name: /^收货地址/ }).click();
  await goTo(page, '添加地址');
  await field(page, '收货人').fill(receiver);
  await field(page, '手机号').fill('13900000009');
  await page.getByRole('button', { name: /^所在地区/ }).click();
  await page.getByLabel('省份').selectOption('北京市');
  await button(page, '确定').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await field(page, '详细地址').fill('梧桐街9号');
  await page.getByRole('switch').click();
  await button(page, '保存').click();
  await shows(page, '创建成功');
  await button(page, '确定').click();
  await expect(page.getByRole('button', { name: `收货地址，${receiver}` })).toBeVisible();
}
