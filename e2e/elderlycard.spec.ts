/*
 * These tests take riders through the senior card: applying, filming the face, viewing and editing
 * the card, and the inspection when it is due. Each picks its rider with preset before opening a
 * screen, since the state of the card depends on who is logged in. The camera is played by
 * window.phone.answer, and recording time passes on a clock installed before each test. film leads
 * to the form, and submit sends it and checks that the form has closed.
 */
import type { Page } from '@playwright/test';

import { openScreen } from './support/openScreen';
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const APPLY = '/ewm-ticket/oldman/openCardAndBuy';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const code = (page: Page) => page.getByRole('img', { name: '二维码' });
const stackOf = (page: Page) => page.evaluate(() => window.router.stack());
/**
 * The last digit of the phone number comes from the id: 1002 gives 13800000002. Ids from 1000 to
 * 1009 keep the number at eleven digits.
 */
const sessionOf = (id: number) => ({
  ...session,
  token: `t-${id}-1`,
  userId: id,
  userInfo: { id, loginName: `1380000000${id - 1000}` },
});

/**
 * Needs the installed clock: runFor fires the timers of 4.1 seconds in turn without really
 * waiting. The help link must be disabled while recording, so that nobody leaves halfway.
 */
async function film(page: Page): Promise<void> {
  await expect(page.locator('img[src^="data:image/jpeg"]')).toBeAttached();
  await button(page, '开始录制').click();
  await expect(page.getByRole('link', { name: '如何录制' })).toBeDisabled();
  await page.clock.runFor(4100);
}

/**
 * The verdict may be a success or a final refusal; either way the form must be gone once the box
 * is closed.
 */
async function submit(page: Page, verdict: string): Promise<void> {
  await button(page, '提交').click();
  await expect(page.getByRole('dialog', { name: verdict })).toBeVisible();
  await button(page, '我知道了').click();
  await expect(heading(page, '信息校验')).toHaveCount(0);
}

async function passInspection(page: Page): Promise<void> {
  await expect(input(page, '姓名')).toHaveValue('周安');
  await button(page, '下一步').click();
  await film(page);
  await submit(page, '年检成功');
}

test.beforeEach(({ page }) => page.clock.install());

test('a rider applies, sees the card, changes its number and rides', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(session);
  await openScreen(page, gateway, { name: 'ElderlyProtocolPage' });
  await button(page, '同意协议并下一步').click();
  await says(page, '请阅读并同意《隐私协议》');
  await page.getByText('同时授权获取').click();
  await button(page, '同意协议并下一步').click();
  await expect(input(page, '姓名')).toHaveValue('陈小澈');
  await expect(input(page, '身份证号')).not.toBeEditable();
  await button(page, '下一步').click();

  await goTo(page, '如何录制', 'link');
  const video = page.frameLocator('iframe[title="如何录制"]').locator('video');
  await expect(video).toHaveJSProperty('paused', false);
  await button(page, '返回').last().click();
  await film(page);
  await submit(page, '验证成功');
  // The steps of the application must be off the stack, so that going back cannot reopen a form
  // already sent.
  expect(await stackOf(page)).toEqual(['MainTabPage']);

  await page.evaluate(() => window.router.navigateForAPI('ElderlyCardDetailPage'));
  await expect(page.getByText('110***********1234')).toBeVisible();
  await expect(page.getByRole('img', { name: '人脸照片', exact: true })).toBeVisible();
  await goTo(page, '编辑');
  await expect(button(page, '提交')).toBeDisabled();
  await input(page, '请输入敬老卡号').fill('660012');
  await button(page, '提交').click();
  await expect(heading(page, '老年码详情')).toBeVisible();
  await expect(page.getByText('660012')).toBeVisible();
  await goTo(page, '去乘车');
  await expect(button(page, '敬老票')).toBeVisible();
  await expect(code(page)).toBeVisible();
});

test('a refused camera, a failed capture, a new photo and a refused upload all leave a way on', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(sessionOf(1002));
  await openScreen(page, gateway, { name: 'ElderlyCardConfirmPage' });
  await input(page, '姓名').fill('王秀');
  await button(page, '下一步').click();
  await says(page, '请输入正确身份证号');
  await input(page, '身份证号').fill('110101550102123');
  // A refused permission must lead to a box that explains it, not to a recording.
  await page.evaluate(() => window.phone.answer('FaceCamera', 'requestPermission', false));
  await button(page, '下一步').click();
  await page.getByRole('dialog', { name: '相机权限没打开' }).getByRole('button').click();

  await page.evaluate(() => {
    window.phone.answer('FaceCamera', 'requestPermission', true);
    // The permission is now granted but the capture throws, so the recording runs its full time
    // and then asks for another try.
    window.phone.answer('FaceCamera', 'takePicture', new Error('busy'));
  });
  await button(page, '开始录制').click();
  await film(page);
  await says(page, '录制失败，请重试');
  await page.evaluate(() => window.phone.answer('FaceCamera', 'takePicture', 'data:image/png,1'));
  await film(page);

  // The name is changed before the photo is retaken, and it must survive the trip to the camera
  // and back.
  await input(page, '姓名').fill('王秀英');
  await page.getByRole('link', { name: '重新拍照' }).click();
  await film(page);
  await expect(input(page, '姓名')).toHaveValue('王秀英');

  // The answers are used in order. The first upload is lost and leaves the form open for another
  // tap; the second is refused for age and ends the application.
  gateway.next(APPLY, { dropped: true }, { code: '1557', message: '未满申领年龄' });
  await button(page, '提交').click();
  await says(page, '网络开小差了');
  await submit(page, '验证失败，未满申领年龄');
  expect(await stackOf(page)).toEqual(['MainTabPage']);
});

test('a card that is due is inspected from its detail', async ({ page, gateway, preset }) => {
  await preset(sessionOf(1003));
  await openScreen(page, gateway, { name: 'ElderlyCardDetailPage' });
  await goTo(page, '老年卡年检');
  await passInspection(page);
  await expect(button(page, '去乘车')).toBeVisible();
  await goTo(page, '历史记录');
  // An array makes this check both number and order: exactly two records, the inspection above the
  // application.
  await expect(page.getByText(/^(年检|申请)记录$/)).toHaveText(['年检记录', '申请记录']);
});

test('a card that is due is inspected from the ticket wallet', async ({
  page,
  gateway,
  preset,
}) => {
  const wallet = { name: 'RideCodePage', params: { tabActiveIndex: 3 } } as const;
  await preset(sessionOf(1003));
  await openScreen(page, gateway, wallet);
  await button(page, '去年检').click();
  await passInspection(page);
  // The wallet is opened again with the same target, and the tab that asked for an inspection must
  // now show a code.
  await page.evaluate((target) => window.router.navigateForAPI(target), wallet);
  await expect(code(page)).toBeVisible();
});
