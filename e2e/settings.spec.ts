import { openScreen } from './support/openScreen';
import { button, says, session, stored } from './support/rider';
import { expect, test } from './support/test';

test.beforeEach(({ preset }) => preset(session));

test('a rider logs out, after thinking it over', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'SettingPage' });
  await expect(page.getByText('138****0001')).toBeVisible();
  await button(page, '退出登录').click();
  await button(page, '再想想').click();
  expect(await stored(page, 'token')).toBe(session.token);

  await button(page, '退出登录').click();
  await button(page, '退出').click();
  await expect(page.getByText('下一站更精彩')).toBeVisible();
  for (const key of ['token', 'userId', 'userInfo']) expect(await stored(page, key)).toBeNull();

  await button(page, '返回').click();
  await expect(page.getByText('暂未绑定')).toBeVisible();
  await expect(button(page, '退出登录')).toBeHidden();
  await expect(button(page, '注销账号')).toBeHidden();
});

test('the phone’s caches are measured and cleared', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'SettingPage' });
  await button(page, '一键清除缓存，1.75MB').click();
  await says(page, '清除缓存成功！');
  await expect(button(page, '一键清除缓存，0.00MB')).toBeVisible();
});

test('all texts grow once the larger size is confirmed', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'SettingPage' });
  const sizeOf = (text: string) =>
    page
      .getByText(text, { exact: true })
      .evaluate((node) => parseFloat(getComputedStyle(node).fontSize));
  const before = await sizeOf('检查更新');

  await button(page, '字体大小').click();
  const message = '拖动下面滑块，可以设置字体大小';
  expect(await sizeOf(message)).toBe(14);
  const { x = 0, y = 0, width = 0 } = (await page.getByRole('slider').boundingBox()) ?? {};
  await page.mouse.move(x + 14, y + 24);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.6, y + 24, { steps: 5 });
  expect(await sizeOf(message)).toBe(14);
  await page.mouse.up();
  expect(await sizeOf(message)).toBe(16);

  await button(page, '完成').click();
  await expect(page.getByText('检查更新', { exact: true })).toBeVisible();
  expect(await sizeOf('检查更新')).toBe(before + 2);
  expect(await stored(page, 'ADD_FONT_SISE')).toBe(2);
});

test('a skin is picked and applied', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'ThemeSkinPage' });
  await expect(button(page, '已应用当前主题')).toBeDisabled();
  await expect(page.getByRole('radio', { name: '樱花季，已过期' })).toBeDisabled();
  await page.getByRole('radio', { name: '江南春' }).click();
  await button(page, '应用所选主题').click();
  await says(page, '切换皮肤成功');
  await expect(button(page, '已应用当前主题')).toBeDisabled();
  await expect(page.getByRole('radio', { name: '江南春' })).toBeChecked();
  await expect.poll(() => stored(page, 'defaultSkin')).toMatchObject({ skinType: 2, sort: 0 });
});

test('adverts are closed only after a warning', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'PermissionManagementPage' });
  const advertSwitch = page.getByRole('switch', { name: '广告开关' });
  const sent = () =>
    gateway.requests
      .filter(({ path }) => path === '/market/market/closeUserAdvert')
      .map(({ data }) => data);

  await advertSwitch.click();
  await button(page, '关闭').click();
  await expect(advertSwitch).toBeChecked();
  expect(sent()).toEqual([]);

  await advertSwitch.click();
  await button(page, '确认关闭').click();
  await expect(advertSwitch).not.toBeChecked();
  expect(await stored(page, 'splashAdEnabled')).toBe(false);

  await advertSwitch.click();
  await expect(advertSwitch).toBeChecked();
  expect(sent()).toEqual([{ status: 1 }, { status: 0 }]);
});

test('a friend’s code is refused, then accepted', async ({ page, gateway }) => {
  delete gateway.riders.owner.invitedBy;
  await openScreen(page, gateway, { name: 'InvitationCodePage' });
  const code = page.getByLabel('填写好友邀请码');
  await code.fill('A1 B2');
  await button(page, '提交').click();
  await says(page, '请填写正确好友邀请码');
  await code.fill('A1B2');
  await button(page, '提交').click();
  await says(page, '不能填写自己的邀请码');
  await code.fill('R1002');
  await button(page, '提交').click();
  await says(page, '填写成功');
  await expect(code).toBeHidden();
  expect(gateway.riders.owner.invitedBy).toBe('R1002');
});

test('a new rider is asked for a friend’s code after the login', async ({
  page,
  gateway,
  preset,
}) => {
  delete gateway.riders.owner.invitedBy;
  await preset({ userOnceOpen: session.userOnceOpen, token: 'expired' });
  await page.goto('/');
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await page.getByLabel('请输入手机号').fill('13800000001');
  await page.getByLabel('请输入密码').fill('abc123');
  await page.getByLabel('请输入密码').press('Enter');

  const prompt = page.getByRole('dialog', { name: '填写好友邀请码' });
  await prompt.getByLabel('填写好友邀请码').fill('R9999');
  await button(page, '提交').click();
  await page.getByRole('dialog', { name: '邀请码不存在' }).getByText('好的').click();
  await button(page, '跳过').click();
  await expect(prompt).toBeHidden();
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});
