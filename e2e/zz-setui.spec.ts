/*
 * Opens screens, prints what axe finds wrong with their accessibility, and saves pictures for a
 * person to look at. The findings do not fail a test; a missing element or a failed expectation
 * does. Besides the listed routes it covers the invitation prompt after a login, and the zooming
 * of a picture with two fingers.
 */
import { readFileSync } from 'node:fs';
import { openScreen } from './support/openScreen';
import { expect, test } from './support/test';

const session = {
  token: 't-1001-1',
  userId: 1001,
  userInfo: { id: 1001, loginName: '13800000001' },
  userOnceOpen: { time: '2025-01-01T08:00:00', agree: '1' as const },
};
const shots = '/tmp/setui/shots';
const routes = [
'ThemeSkinPage'
] as const;
/**
 * The path is relative, so the tests have to be started from the folder that holds node_modules.
 */
const axe = readFileSync('node_modules/axe-core/axe.min.js', 'utf8');
type W = { axe: { run(): Promise<{ violations: { id: string; nodes: { html: string; failureSummary: string }[] }[] }> } };
/**
 * Evaluating the source text defines axe on the page's window, which the second call then runs.
 * For each violation it prints the rule's id and its elements, with the markup cut to 150
 * characters and the summary to 200 so that the log stays readable.
 */
const check = async (page: import('@playwright/test').Page, name: string) => {
  await page.evaluate(axe);
  const found = await page.evaluate(async () => (await (window as unknown as W).axe.run()).violations.map((v) => `${v.id}: ${v.nodes.map((n) => n.html.slice(0, 150) + ' | ' + n.failureSummary.replace(/\s+/g, ' ').slice(0, 200)).join('\n   ')}`));
  console.log(`== ${name}\n${found.join('\n')}`);
};

for (const name of routes) {
  test(`${name}`, async ({ page, gateway, preset }) => {
    await preset({ ...session });
    // Attached before the screen opens, so that errors thrown while it loads are logged as well.
    page.on('pageerror', (e) => console.log(name, 'ERR', e.message));
    await openScreen(page, gateway, { name } as never);
    await page.waitForTimeout(1000);
    await check(page, name);
    if (name === 'AboutUsPage') await page.screenshot({ path: `${shots}/about.png` });
    if (name === 'ThemeSkinPage') await page.screenshot({ path: `${shots}/skins.png` });
    if (name === 'PermissionManagementPage') {
      await page.getByRole('switch').click();
      await page.waitForTimeout(700);
      await page.screenshot({ path: `${shots}/advert.png` });
      await check(page, 'advert dialog');
    }
  });
}
test('prompt', async ({ page, gateway, preset }) => {
  // Without an inviter the rider is asked for an invitation code after the login.
  delete gateway.riders.owner.invitedBy;
  await preset({ userOnceOpen: session.userOnceOpen, token: 'expired' });
  await page.goto('/');
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await page.getByLabel('请输入手机号').fill('13800000001');
  await page.getByLabel('请输入密码').fill('abc123');
  await page.getByLabel('请输入密码').press('Enter');
  await page.getByRole('dialog', { name: '填写好友邀请码' }).waitFor();
  await page.waitForTimeout(3000);
  await page.screenshot({ path: `${shots}/prompt.png` });
  await check(page, 'prompt');
});
test.describe('zoom', () => {
  // Playwright's touchscreen.tap throws in a context without touch.
  test.use({ hasTouch: true });
  test('zoom', async ({ page, gateway, preset }) => {
    await preset({ ...session });
    await openScreen(page, gateway, { name: 'BusinessLicenseDetailPage' });
    await page.getByRole('button', { name: '营业执照' }).click();
    await page.waitForTimeout(400);
    const cdp = await page.context().newCDPSession(page);
    // The touchscreen has no gesture with two fingers, so the events go through the browser's
    // debugging protocol. A point's place in the list is its id, so the fingers must keep their
    // order from one event to the next. With touchEnd the list is empty, as both are lifted.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: [number, number][]) =>
      cdp.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });
    await touch('touchStart', [180, 300]);
    await touch('touchStart', [180, 300], [200, 340]);
    // The fingers move apart evenly around (190, 320): their distance grows from 20 by 40 to 60 by
    // 120, then to 100 by 200, five times the start.
    await touch('touchMove', [160, 260], [220, 380]);
    await touch('touchMove', [140, 220], [240, 420]);
    await touch('touchEnd');
    await page.waitForTimeout(200);
    await page.screenshot({ path: `${shots}/zoom.png` });
    // The pinch must not be taken for the tap that closes the picture, which follows next.
    await expect(page.getByRole('dialog', { name: '营业执照' })).toBeVisible();
    await page.touchscreen.tap(200, 300);
    await expect(page.getByRole('dialog', { name: '营业执照' })).toBeHidden();
    await page.getByRole('button', { name: '营业执照' }).click();
    await page.getByRole('dialog', { name: '营业执照' }).waitFor();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('button', { name: '营业执照' })).toBeHidden();
    await expect(page.getByRole('dialog', { name: '营业执照' })).toBeHidden();
  });
});
