/*
 * Starts the real development server and visits it as a new rider, to show that the app compiles,
 * embeds its map and puzzle frames, and logs in without a console warning. The listener is
 * attached before the first load, so messages from the whole visit are collected and judged near
 * the end. The last step asks for the bundle as a frame with a null origin would, and expects a
 * refusal.
 */
import { test as base, expect } from '@playwright/test';

import { button, field, logIn, says, untilTapsCount } from './support/rider';
import { startDevServer } from './support/startDevServer';

/** The development server compiles the whole app for its first visitor. */
const COMPILING_MS = 480_000;

const test = base.extend({
  // Code after provide runs when the test is over, so the server lives exactly as long as its
  // user.
  baseURL: async ({ browserName: _ }, provide) => {
    const { address, stop } = await startDevServer();
    await provide(address);
    stop();
  },
});

test('npm start shows maps and the puzzle, and warns of nothing', async ({ page, request }) => {
  // The limit is 480 seconds for compiling plus 120 for the rest, ten minutes in all.
  test.setTimeout(COMPILING_MS + 120_000);
  const warnings: string[] = [];
  page.on('console', (message) => {
    if (['warning', 'error'].includes(message.type())) warnings.push(message.text());
  });
  await expect(() => request.get('/status')).toPass({ timeout: 120_000 });
  await page.goto('/', { timeout: COMPILING_MS });
  page.setDefaultTimeout(60_000);
  await button(page, '同意').click();

  const line = page.getByRole('button', { name: /^12路，开往 澈港东站/ }).first();
  await line.click();
  await page.getByRole('tab', { name: '注册' }).click();
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await field(page, '请输入手机号').fill('13900000009');
  await button(page, '发送验证码').click();
  const slider = page.frameLocator('iframe[title="拼图"]').getByRole('slider');
  // Key presses are repeated until the slider reports a distance, since early ones may come before
  // the puzzle is ready.
  await expect(async () => {
    await slider.press('ArrowRight');
    await expect(slider).toHaveAttribute('aria-valuetext', /向右\d+/, { timeout: 1000 });
  }).toPass();

  await page.reload();
  await line.click();
  await logIn(page, '13800000001', 'abc123');
  await says(page, '登录成功');
  await untilTapsCount(page);
  await line.click();
  await expect(page.frameLocator('iframe').first().getByText('澈港医院')).toBeVisible();
  expect(warnings).toEqual([]);

  // The development server prints its refusal as "Invalid URL".
  const source = await request.get('/index.ts.bundle', { headers: { Origin: 'null' } });
  expect(source.ok(), 'a frame without an origin gets no source code').toBe(false);
});
