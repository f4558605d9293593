import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { openScreen } from './support/openScreen';
import { readCode } from './support/readCode';
import { button, goTo, says, staffSession } from './support/rider';
import { expect, test } from './support/test';

const DRIVER_CODE = '/oa/card/getAPPDriverQrcode';
const DRIVER_RECORDS = '/ewm-ticket/zd/getSingInDataAll';
const PLAN = '/nextbus/nextbus/v2/querySafetyLineTransfer';

/** Both a driver and a safety officer. */
const staff = {
  ...staffSession,
  driverUserInfo: { ifDriver: 1, driverName: '周安', accountStaffNo: 'D0007' },
} as const;

const code = (page: Page) => page.getByRole('img', { name: '二维码' });
const rows = (page: Page) => page.getByText('公司名称');
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const lastBody = (gateway: Gateway, path: string) =>
  gateway.requests.findLast((request) => request.path === path)?.data;
const brightness = (page: Page) =>
  page.evaluate(
    () => window.phone.calls.findLast(({ module }) => module === 'BrightnessModule')?.args[0],
  );

test.beforeEach(({ preset }) => preset(staff));

test('a driver signs in and out', async ({ page, gateway }) => {
  gateway.next(DRIVER_CODE, { data: { qrcode: '0a41ff80' } }, { data: { qrcode: '0a42ff80' } });
  await openScreen(page, gateway, { name: 'DriverCodePage' });
  await expect(code(page)).toBeVisible();
  expect(await readCode(page)).toBe('0a41ff80');
  expect(await brightness(page)).toBe(0.9);
  await expect(page.getByText('工号: D0007')).toBeVisible();
  await expect(page.getByText('刷码签到成功')).toBeVisible();

  await tab(page, '签退').click();
  await expect(page.getByText('刷码签退成功')).toBeVisible();
  expect(await readCode(page)).toBe('0a42ff80');
  expect(lastBody(gateway, DRIVER_CODE)).toEqual({ codeType: 2 });

  gateway.next(DRIVER_CODE, { code: '500', message: '暂时无法签退' });
  await button(page, '刷新').click();
  await says(page, '暂时无法签退');
  await expect(page.getByText('获取二维码失败')).toBeVisible();
  await button(page, '刷新').click();
  await expect(code(page)).toBeVisible();

  await button(page, '返回').click();
  expect(await brightness(page)).toBe(0.5);
});

test('a driver looks through the sign-ins', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'DriverCodePage' });
  await goTo(page, '签到记录');
  await expect(rows(page)).toHaveCount(10);
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('没有更多了')).toBeVisible({ timeout: 500 });
  }).toPass();
  expect(lastBody(gateway, DRIVER_RECORDS)).toEqual({ page: 3, pageSize: 10, userId: 1003 });

  await button(page, '筛选').click();
  await page.getByRole('radio', { name: '近3天' }).click();
  await page.getByRole('radio', { name: '被动签退' }).click();
  await button(page, '确认').click();
  await expect(rows(page)).toHaveCount(1);
  await expect(page.getByText('被动签退成功')).toBeVisible();

  await button(page, '筛选').click();
  await button(page, '重置').click();
  await expect(rows(page)).toHaveCount(10);
});

test('an officer picks the days to look at', async ({ page, gateway }) => {
  await page.clock.install({ time: new Date(2025, 4, 31, 12) });
  const records = '/ewm-ticket/safetyCard/getSafetyRightData';
  const safetyEmployVo = { ifSafety: 1, accountSafetyNo: 'S0007' };
  await openScreen(page, gateway, {
    name: 'SafetyOfficerCodeRecordPage',
    params: { safetyEmployVo },
  });
  await expect(rows(page).first()).toBeVisible();
  const [first, last] = [page.getByLabel('起始时间'), page.getByLabel('终止时间')];

  await button(page, '筛选').click();
  await expect(first).toHaveAttribute('min', '2025-04-30');
  await last.fill('2025-05-20');
  await first.fill('2025-05-10');
  await expect(last).toHaveValue('');
  await expect(last).toHaveAttribute('min', '2025-05-10');
  await last.fill('2025-05-12');
  await button(page, '关闭').click();
  await expect(first).toHaveCount(0);
  expect(lastBody(gateway, records)).toEqual({ page: 1, pageSize: 10, safetyId: 'S0007' });

  await button(page, '筛选').click();
  await button(page, '确认').click();
  await expect(page.getByText('暂无记录')).toBeVisible();
  expect(lastBody(gateway, records)).toMatchObject({
    starTime: '2025-05-10 00:00:00',
    endTime: '2025-05-12 23:59:59',
  });
});

test('an officer’s punch code renews itself', async ({ page, gateway }) => {
  await page.clock.install();
  await openScreen(page, gateway, { name: 'SafetyOfficerCodePage2' });
  await expect(code(page)).toBeVisible();
  await expect(page.getByText('今日已打卡')).toBeVisible();
  const shown = await readCode(page);
  expect(Buffer.from(shown, 'hex').toString('latin1')).toContain('A900008');
  await page.clock.runFor(3000);
  await expect.poll(() => readCode(page)).not.toBe(shown);
});

test('an officer follows the day’s route and signs in', async ({ page, gateway }) => {
  await page.clock.install();
  await openScreen(page, gateway, { name: 'SafetyOfficerCodePage' });
  await expect(page.getByText('离您最近')).toBeVisible();
  await expect(page.getByText('120米 (2分钟)')).toBeVisible();
  await expect(page.getByText('已签到')).toHaveCount(2);
  await expect(page.getByText('未签到')).toHaveCount(1);

  await button(page, '到这里').click();
  await button(page, '确认').click();
  const opened = await page.evaluate(
    () => window.phone.calls.findLast(({ operation }) => operation === 'openAddress')?.args[0],
  );
  expect(opened).toMatch(/^amapuri:.*&dname=市民广场&dev=0&t=2$/);

  await button(page, '去签到').click();
  await expect(code(page)).toBeVisible();
  await expect(page.getByText('签到成功')).toBeVisible();
  await button(page, '返回').last().click();
  expect(await brightness(page)).toBe(0.9);

  gateway.always(PLAN, { data: [] });
  await button(page, '刷新').click();
  await expect(page.getByText('离您最近')).toHaveCount(0);
  await page.clock.runFor(500);
  await button(page, '去签到').click();
  await says(page, '暂无计划');
});
