/*
 * Walks a rider's account through its life in the browser: the entries of its tab, passwords, a
 * new number, the profile, proof of identity, closure and a linked Apple account. Each test fills
 * storage with `preset` before the app opens, taps through the screens, then compares what the
 * page says with what storage still holds or what the gateway has in its riders and requests. Much
 * turns on when the traces of a session go, since the ways of ending one differ. An answer set
 * with `always` stands until replaced, one set with `next` serves a single request.
 */
import type { Page } from '@playwright/test';

import { openScreen } from './support/openScreen';
import { button, field, goTo, logIn, says, session, stored, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

/** Verified neither by name nor for ride codes. */
const newcomer = {
  ...session,
  token: 't-1002-1',
  userId: 1002,
  userInfo: { id: 1002, loginName: '13800000002' },
} as const;

/** What a session keeps beside its own record. */
const leftovers = {
  custoToken: 'c-1001',
  xiwanTkInfo: { token: 'x', xiwanUserId: '1' },
  defaultSkin: { skinType: 2, configType: 2 },
};

const loginPage = (page: Page) => page.getByText('下一站更精彩');
const dialog = (page: Page) => page.getByRole('dialog');

async function openMine(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
}

/**
 * Recorded phone calls whose names begin with `cle` and end with `Info`, repeats included. The
 * password test expects none when the session ends and two once another rider has logged in.
 */
const sdkLogouts = (page: Page) =>
  page.evaluate(() =>
    window.phone.calls.map(({ operation }) => operation).filter((name) => /^cle.*Info$/.test(name)),
  );

test.describe('the tab 我的', () => {
  test('signs the rider in once a day', async ({ page, gateway, preset }) => {
    await preset(session);
    gateway.always('/market/market/listsignstatus', { dropped: true });
    // Refused once only: the second tap further down gets the gateway's normal answer.
    gateway.next('/market/market/signAdd', { code: '5000', message: '活动太火爆' });
    await openMine(page);
    await expect(button(page, '138****0001，已登录  已实名')).toBeVisible();
    // Lets the requests of the opening tab run out first, so that the slice taken from `asked`
    // holds only what the tap causes: one sign-in, and no reload after its refusal.
    await page.waitForTimeout(1000);
    const asked = gateway.requests.length;
    await button(page, '签到').click();
    await says(page, '活动太火爆');
    await page.waitForTimeout(1000);
    expect(gateway.requests.slice(asked).map(({ path }) => path)).toEqual([
      '/market/market/signAdd',
    ]);

    gateway.always('/market/market/listsignstatus', {});
    await button(page, '签到').click();
    await expect(dialog(page)).toContainText('5积分');
    await button(page, '好的').click();
    await expect(button(page, '我的积分，125')).toBeVisible();
    await expect(page.getByRole('img', { name: '已签到' })).toBeVisible();
  });

  test('gets the rules of the points on the sheet itself, where the tab came without them', async ({
    page,
    gateway,
    preset,
  }) => {
    await preset(session);
    gateway.always('/market/market/getmypoints', { dropped: true });
    // Only one request for the rules fails, so the reload on the sheet gets through, while the
    // points themselves stay out of reach for the whole test.
    gateway.next('/market/market/queryGjpointdesc', { dropped: true });
    await openMine(page);
    await button(page, '规则').click();
    await expect(dialog(page)).toContainText('加载失败');
    await button(page, '重新加载').click();
    await expect(page.frameLocator('iframe[title="正文"]').getByText('积分规则')).toBeVisible();
  });

  test('opens each entry to those who may use it', async ({ page, gateway, preset }) => {
    await preset(newcomer);
    await openMine(page);
    await button(page, '乘车记录').click();
    await expect(dialog(page)).toContainText('您当前尚未进行实名认证');
    await button(page, '再想想').click();

    // Changes the server's record under a running app. The preset knew nothing of it and no login
    // follows, so the next refusal, about authorisation instead of identity, shows that the app
    // has asked again.
    gateway.riders.byId(1002)!.identity = { name: '林小港', idCard: '110101199202024321' };
    await goTo(page, '支付管理');
    await expect(dialog(page)).toContainText('您当前尚未授权app');
    await button(page, '再想想').click();
    gateway.riders.byId(1002)!.isAuthorised = true;
    await goTo(page, '支付管理');
    await expect(dialog(page)).toBeHidden();
    await expect(page.getByRole('tab', { name: '我的' })).toBeHidden();
  });

  test('asks whoever is not logged in to do so', async ({ page, preset }) => {
    // Storage says driver but has no token, and without a login the driver's button has to stay
    // hidden.
    await preset({ userOnceOpen: session.userOnceOpen, driverUserInfo: { ifDriver: 1 } });
    await openMine(page);
    await expect(loginPage(page)).toBeVisible();
    await button(page, '返回').click();
    await expect(button(page, '我要登录')).toBeVisible();
    await expect(button(page, '司机签到')).toBeHidden();
    await goTo(page, '优惠券');
    await says(page, '请登录');
    await expect(loginPage(page)).toBeVisible();
  });
});

test('a new password ends the session, and the next rider finds nothing', async ({
  page,
  gateway,
  preset,
}) => {
  await preset({ ...session, ...leftovers });
  await openScreen(page, gateway, { name: 'SettingPage' });
  await goTo(page, '修改登录密码');
  await field(page, '请输入手机号').fill('1380000000');
  await button(page, '发送验证码').click();
  await says(page, '请输入正确的手机号码');
  await field(page, '请输入手机号').fill('13800000001');
  await button(page, '发送验证码').click();
  await says(page, '验证码已发送');
  // A wrong code with no password yet: the form asks for the password first. Only with that filled
  // in is the code judged, and the old token outlives the refusal.
  await field(page, '请输入验证码').fill('000000');
  await button(page, '修改密码').click();
  await says(page, '请输入新的密码');
  await field(page, '设置6位数以上的密码').fill('xyz789');
  await button(page, '修改密码').click();
  await says(page, '验证码错误');
  expect(await stored(page, 'token')).toBe(session.token);

  await field(page, '请输入验证码').fill('123456');
  await button(page, '修改密码').click();
  await expect(loginPage(page)).toBeVisible();
  expect(gateway.riders.owner.password).toBe('xyz789');
  expect(await stored(page, 'userInfo')).toBeNull();
  // A change of password takes the rider's record but leaves this one and makes no `sdkLogouts`
  // calls. The clean-up waits for the next login, here by another rider, after which every key of
  // `leftovers` is gone.
  expect(await stored(page, 'xiwanTkInfo')).toEqual(leftovers.xiwanTkInfo);
  expect(await sdkLogouts(page)).toEqual([]);

  await button(page, '返回').click();
  await expect(button(page, '修改密码')).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByText('暂未绑定')).toBeVisible();
  await button(page, '返回').click();
  await untilTapsCount(page);
  await page.getByRole('tab', { name: '我的' }).click();
  await logIn(page, '13800000002', 'abc123');
  await says(page, '登录成功');
  for (const key of Object.keys(leftovers)) expect(await stored(page, key)).toBeNull();
  expect(await sdkLogouts(page)).toHaveLength(2);
});

test('a forgotten password is replaced, with consent', async ({ page, gateway, preset }) => {
  await preset({ userOnceOpen: session.userOnceOpen });
  await openMine(page);
  await goTo(page, '忘记密码?', 'link');
  // The fields are empty too, yet the message is about consent: that is checked first.
  await button(page, '重置密码').click();
  await says(page, '请先选择同意');
  await page.getByRole('checkbox').click();
  await field(page, '请输入手机号').fill('13800000001');
  await field(page, '请输入验证码').fill('123456');
  await field(page, '设置6位数以上的密码').fill('xyz789');
  await button(page, '重置密码').click();
  await expect(button(page, '登录')).toBeVisible();
  expect(gateway.riders.owner.password).toBe('xyz789');
});

test('the account moves to another phone number', async ({ page, gateway, preset }) => {
  await preset({ ...session, ...leftovers });
  await openScreen(page, gateway, { name: 'ModifyPhonePage' });
  await field(page, '请输入新手机号').fill('13800000002');
  await field(page, '请输入验证码').fill('123456');
  await field(page, '设置6位数以上的密码').fill('abc123');
  await button(page, '修改手机号').click();
  await says(page, '该手机号已注册');

  // Only the number is typed anew; the code and the password have to survive the refusal in the
  // form.
  await field(page, '请输入新手机号').fill('13800000008');
  await button(page, '修改手机号').click();
  await expect(loginPage(page)).toBeVisible();
  // Unlike after a new password, the leftovers go at once here, before anybody logs in again.
  for (const key of ['token', 'userId', 'userInfo', ...Object.keys(leftovers)])
    expect(await stored(page, key)).toBeNull();
  await logIn(page, '13800000008', 'abc123');
  await says(page, '登录成功');
});

test('the profile is kept once the server has it', async ({ page, gateway, preset }) => {
  await preset(session);
  await openMine(page);
  await goTo(page, '138****0001，已登录  已实名');
  await expect(field(page, '昵称')).toHaveValue('小澈');
  await field(page, '昵称').fill('');
  await button(page, '保存').click();
  await says(page, '请正确填写');

  await field(page, '昵称').fill('大澈');
  // The refusal must not cost the rider the typed name: it is still in the field after the detour
  // to the identity form and back.
  gateway.next('/auth/auth/user/updateUser', { code: '6006', message: '昵称含有敏感词' });
  await button(page, '保存').click();
  await says(page, '昵称含有敏感词');
  await goTo(page, '编辑');
  await button(page, '返回').click();
  await expect(field(page, '昵称')).toHaveValue('大澈');
  await button(page, '保存').click();
  await says(page, '修改成功');
  await expect(page.getByRole('tab', { name: '我的' })).toBeVisible();
  // The refused update went out before the accepted one, so the search runs from the end. The
  // stored copy is polled below because it may be written after the screen has changed.
  const sent = gateway.requests.findLast(({ path }) => path.endsWith('/updateUser'));
  expect(sent?.data).toMatchObject({ id: 1001, nickName: '大澈', defaultCity: '1', isTrue: '1' });
  await expect.poll(() => stored(page, 'userInfo')).toMatchObject({ nickName: '大澈' });
});

test('a rider proves who they are, corrects it and takes it back', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(newcomer);
  // The gateway's own record, not a copy, so the checks below read from it whatever the app has
  // submitted by then.
  const rider = gateway.riders.byId(1002)!;
  await openMine(page);
  await button(page, '智能助手').click();
  await goTo(page, '手动认证');
  await field(page, '请输入您的姓名').fill('林小港');
  // Sixteen digits fail on the form. The fifteen characters tried next are not digits at all, yet
  // they get past that check and meet the other refusal, so here it is the length that decides.
  // Fifteen and eighteen pass, the lengths of old and new identity numbers.
  await field(page, '请输入您的身份证号').fill('1101011992020243');
  await button(page, '提交认证').click();
  await expect(dialog(page)).toContainText('请输入正确身份证号');
  await button(page, '知道了').click();
  await field(page, '请输入您的身份证号').fill('一二三四五六七八九十一二三四五');
  await button(page, '提交认证').click();
  await expect(dialog(page)).toContainText('实名信息不匹配');
  await button(page, '知道了').click();
  await field(page, '请输入您的身份证号').fill('110101199202024321');
  await button(page, '提交认证').click();
  await says(page, '认证成功');
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  expect(rider.identity).toEqual({ name: '林小港', idCard: '110101199202024321' });

  await page.getByRole('tab', { name: '我的' }).click();
  await goTo(page, '138****0002，已登录  已实名');
  await expect(page.getByText('110***********4321')).toBeVisible();
  await goTo(page, '编辑');
  await field(page, '请输入您的姓名').fill('林大港');
  await field(page, '请输入您的身份证号').fill('110101920202432');
  await button(page, '提交认证').click();
  // Fifteen digits show under the same mask as eighteen did: the first three, a fixed row of
  // stars, the last four.
  await expect(page.getByText('110***********2432')).toBeVisible();
  expect(rider.identity).toEqual({ name: '林大港', idCard: '110101920202432' });

  await button(page, '删除').click();
  await button(page, '确定').click();
  await says(page, '删除成功');
  await expect(page.getByText('实名信息')).toBeHidden();
});

test('a rider closes the account, and takes that back', async ({ page, gateway, preset }) => {
  await preset({ ...session, ...leftovers });
  await openMine(page);
  await goTo(page, '设置');
  await goTo(page, '注销账号');
  await button(page, '我已知晓并同意，下一步').click();
  await field(page, '应和您的登录手机号一致').fill('13800000002');
  await button(page, '申请注销').click();
  await expect(dialog(page)).toContainText('您填写的手机号与您的账号信息不符');
  await button(page, '知道了').click();
  await field(page, '应和您的登录手机号一致').fill('13800000001');
  await button(page, '申请注销').click();
  await button(page, '确定').click();
  await expect(dialog(page)).toContainText('注销申请已提交');
  await button(page, '知道了').click();
  await expect(button(page, '我要登录')).toBeVisible();
  for (const key of ['token', 'userId', 'userInfo', ...Object.keys(leftovers)])
    expect(await stored(page, key)).toBeNull();

  await goTo(page, '我要登录');
  await logIn(page, '13800000001', 'abc123');
  await expect(page.getByText('您当前的账号正在注销中')).toBeVisible();
  await button(page, '暂不登录').click();
  // Declining leads back to the login form, so the same rider has to log in a second time to reach
  // the notice and its other button.
  await logIn(page, '13800000001', 'abc123');
  await button(page, '取消注销').click();
  await expect(loginPage(page)).toBeVisible();
  expect(gateway.riders.owner.cancelledAt).toBeUndefined();
  // Taking the closure back does not count as a login: no token is stored, and it takes one more
  // login to get in.
  expect(await stored(page, 'token')).toBeNull();
  await logIn(page, '13800000001', 'abc123');
  await says(page, '登录成功');
});

test('whoever leaves an account that is being closed is logged out', async ({
  page,
  gateway,
  preset,
}) => {
  gateway.riders.owner.cancelledAt = '2025-01-01 08:00:00';
  await preset({ ...session, ...leftovers });
  await page.goto('/');
  await expect(page.getByText('2025年01月01日')).toBeVisible();
  await button(page, '暂不登录').click();
  await expect(loginPage(page)).toBeVisible();
  expect(await stored(page, 'token')).toBeNull();
  expect(await stored(page, 'xiwanTkInfo')).toEqual(leftovers.xiwanTkInfo);

  // Escape goes one step back. From the login page it returns to the notice, and from there it
  // lands on the login page again instead of slipping into the app. Leaving this way also removes
  // `xiwanTkInfo`, which the button had kept.
  await page.keyboard.press('Escape');
  await expect(page.getByText('2025年01月01日')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(loginPage(page)).toBeVisible();
  expect(await stored(page, 'xiwanTkInfo')).toBeNull();
  await page.keyboard.press('Escape');
  await expect(button(page, '我要登录')).toBeVisible();
});

test('an Apple account gets a phone number', async ({ page, gateway, preset }) => {
  await preset({ userOnceOpen: session.userOnceOpen });
  await page.goto('/?os=ios');
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('checkbox').click();
  await button(page, '通过Apple登录').click();
  await button(page, '继续').click();
  await goTo(page, '去绑定');
  await field(page, '请输入手机号').fill('13800000001');
  await button(page, '确认关联').click();
  await says(page, '请输入验证码');
  await field(page, '请输入验证码').fill('123456');
  await button(page, '确认关联').click();
  await expect(dialog(page)).toContainText('已关联，请重新登录');
  await button(page, '确定').click();
  // Linking writes the Apple user into the existing rider's record but logs nobody in. The second
  // login with Apple then goes through without asking for a number.
  expect(gateway.riders.owner.appleUser).toBeTruthy();
  await button(page, '通过Apple登录').click();
  await button(page, '继续').click();
  await says(page, '登录成功');
});
