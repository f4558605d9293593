/*
 * Takes riders through the ways into the app: password, code, registration, the carrier's one-key
 * login, Alipay and Apple. Each test starts on the login page, where an expired session has ended.
 * Replies of the gateway are scripted per path, what the phone's modules say is set through
 * `window.phone`, and the state of the account through `gateway.riders`. A login that succeeds
 * ends in one shared check of the message, the home tab and the stored session.
 */
import type { Page } from '@playwright/test';

import { button, says, stored } from './support/rider';
import { expect, test } from './support/test';

/**
 * The number of an account that the gateway knows. The check after a login expects it as the
 * stored `loginName`.
 */
const PHONE = '13800000001';
const consent = { time: '2025-01-01T08:00:00', agree: '1' } as const;

/**
 * Both logging in and registering are refused until this box is ticked, so most flows begin with
 * it.
 */
const agree = (page: Page) => page.getByRole('checkbox', { name: '我已阅读并同意' }).click();

/**
 * The waiting checks come first because the stored values are read just once: read before the home
 * tab is there, they might still be missing.
 */
async function isInApp(page: Page): Promise<void> {
  await says(page, '登录成功');
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  expect(await stored(page, 'token')).toMatch(/^t-/);
  expect(await stored(page, 'userInfo')).toMatchObject({ loginName: PHONE });
}

/** Drags the piece into the hole, or so many pixels to the right of it. */
async function dragPiece(page: Page, beside = 0): Promise<void> {
  const puzzle = page.frameLocator('iframe[title="拼图"]');
  const slider = puzzle.getByRole('slider');
  await slider.press('ArrowRight');
  // After the key press the slider's text says how far to the right the hole lies, and the pattern
  // takes the digits from it. Without such a text the gap is NaN and the drag can not work.
  const gap = Number(/向右(\d+)/.exec((await slider.getAttribute('aria-valuetext')) ?? '')?.[1]);
  const handle = await puzzle.locator('#handle').boundingBox();
  // The box starts at the handle's corner, so 20 pixels are added each way to press inside it.
  const [x, y] = [(handle?.x ?? 0) + 20, (handle?.y ?? 0) + 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // The pointer strays a little up and down on its way, as a finger does.
  await page.mouse.move(x + gap / 2, y + 2, { steps: 5 });
  // The pointer travels 1.09 pixels for each pixel of the piece's way. With a gap of 100 and
  // `beside` at -30 it ends 70 × 1.09 = 76.3 pixels to the right of where it pressed.
  await page.mouse.move(x + (gap + beside) * 1.09, y - 3, { steps: 5 });
  await page.mouse.up();
}

/** The login page tries the one-key login by itself when it opens, and again with its tab. */
const triedOneKey = (page: Page) =>
  page.waitForFunction(() => window.phone.calls.some(({ module }) => module === 'SimCard'));

test.beforeEach(async ({ page, preset }, { title }) => {
  // An expired session ends on the login page.
  await preset({ userOnceOpen: consent, token: 'expired' });
  // The title of a test picks its platform: one with iPhone in it runs as iOS, so renaming it
  // changes what is tested.
  await page.goto(title.includes('iPhone') ? '/?os=ios' : '/');
  await expect(page.getByText('下一站更精彩')).toBeVisible();
});

test('a rider logs in with a password', async ({ page, gateway }) => {
  // Ten digits, one short of a full number. The page refuses it before it looks at the consent or
  // asks the gateway about the password.
  await page.getByLabel('请输入手机号').fill('1380000000');
  await page.getByLabel('请输入密码').fill('wrong');
  await button(page, '登录').click();
  await says(page, '请输入正确的手机号码');
  await page.getByLabel('请输入手机号').fill(PHONE);
  await page.getByLabel('请输入手机号').press('Enter');
  // Enter in the number's field moves on to the password, while Enter in the password's field logs
  // in, as used below.
  await expect(page.getByLabel('请输入密码')).toBeFocused();
  await button(page, '登录').click();
  await says(page, '请先选择同意');
  await agree(page);
  await button(page, '登录').click();
  await says(page, '账号或密码错误');

  await page.getByLabel('请输入密码').fill('abc123');
  await page.getByLabel('请输入密码').press('Enter');
  await isInApp(page);
  // A login also reports the model of the phone.
  expect(gateway.requests.map(({ path }) => path)).toContain('/universal/user/v1/savePhoneModel');
});

test('a rider logs in with a code, which takes solving the puzzle', async ({ page, gateway }) => {
  // A function, so that it counts afresh each time: nothing before the puzzle is solved, one
  // after.
  const codes = () => gateway.requests.filter(({ path }) => path === '/auth/auth/getCode').length;
  // Browsers leave the keys of boxes and links to the app.
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).press(' ');
  await page.getByRole('link', { name: '验证码登录' }).press('Enter');
  await page.getByLabel('请输入手机号').fill(PHONE);
  await button(page, '发送验证码').click();
  // Lets go 30 pixels short of the hole.
  await dragPiece(page, -30);
  // The count that follows means something only once the puzzle has judged the attempt.
  await expect(page.frameLocator('iframe').locator('#bar')).toHaveAttribute(
    'data-state',
    'failure',
  );
  expect(codes()).toBe(0);
  // The slider has to be usable again before the second drag starts.
  await expect(page.frameLocator('iframe').getByRole('slider')).toBeEnabled();
  await dragPiece(page);
  await says(page, '验证码已发送');
  // Names match in part, so the seconds that count down in front of the s do not matter.
  await expect(page.getByRole('button', { name: 's 重新发送' })).toBeDisabled();
  expect(codes()).toBe(1);

  await page.getByLabel('请输入验证码').fill('000000');
  await button(page, '登录').click();
  await says(page, '验证码错误');
  await page.getByLabel('请输入验证码').fill('123456');
  // The code is accepted, but the one request for the rider's details is lost. The token is stored
  // already, and a second tap finishes the login.
  gateway.next('/auth/auth/user/getUser', { dropped: true });
  await button(page, '登录').click();
  await says(page, '网络开小差了，请稍后再试');
  expect(await stored(page, 'token')).toMatch(/^t-/);
  await button(page, '登录').click();
  await isInApp(page);
});

test('someone new registers, and logs in then', async ({ page }) => {
  await page.getByRole('tab', { name: '注册' }).click();
  // The refusals come one by one, in this order: consent, code, password.
  await button(page, '完成注册').click();
  await says(page, '请先选择同意');
  await agree(page);
  // Another number than `PHONE`, which has an account already.
  await page.getByLabel('请输入手机号').fill('13800000009');
  await button(page, '完成注册').click();
  await says(page, '请输入验证码');
  await page.getByLabel('请输入验证码').fill('123456');
  // Six letters are long enough but lack a digit, so this tests the rule on the mix and not the
  // one on length.
  await page.getByLabel('设置6位数以上的密码').fill('abcdef');
  await button(page, '完成注册').click();
  await says(page, '密码至少包含字母和数字');
  await page.getByLabel('设置6位数以上的密码').fill('abc456');
  await button(page, '完成注册').click();
  await says(page, '注册成功');
  // Registering does not log anyone in; the page turns to the login tab.
  await expect(page.getByRole('tab', { name: '登录' })).toHaveAttribute('aria-selected', 'true');
});

test('whoever has an account only has to authorise the app', async ({ page, gateway }) => {
  // This answer makes the page offer the authorisation in place of a new account.
  gateway.next('/auth/auth/checkUserCanLogin', { data: false });
  await agree(page);
  await page.getByRole('tab', { name: '注册' }).click();
  await page.getByLabel('请输入手机号').fill(PHONE);
  await button(page, '完成注册').click();
  await expect(page.getByText('您已注册“澈港公交集团”账户，直接授权即可登录')).toBeVisible();
  await button(page, '授权').click();
  await expect(page.getByRole('tab', { name: '登录' })).toHaveAttribute('aria-selected', 'true');
  // The authorisation has to be the last request so far, so a login that followed by itself would
  // fail here.
  expect(gateway.requests.at(-1)).toMatchObject({
    path: '/auth/auth/user/addUserLoginSystem',
    data: { id: 1001, systemId: '100002' },
  });
});

test('the carrier knows the phone number', async ({ page, gateway }) => {
  // The number is given only after the first try has begun, so it is the return to the login tab
  // that finds it.
  await triedOneKey(page);
  await page.evaluate((phone) => window.phone.answer('SimCard', 'number', phone), PHONE);
  await page.getByRole('tab', { name: '注册' }).click();
  await page.getByRole('tab', { name: '登录' }).click();
  await expect(page.getByText('138****0001')).toBeVisible();
  await button(page, '一键登录').click();
  await says(page, '请先同意协议');
  await page.getByRole('checkbox', { name: '并授权获取本机号码' }).click();
  // The two failures are treated differently: a refused authentication stops the login and shows
  // the carrier's message, while a lost market login does not keep the rider out.
  gateway.next('/auth/moblieLogin/appMoblieLogin', { code: '2008', message: '号码认证失败' });
  await button(page, '一键登录').click();
  await says(page, '号码认证失败');
  gateway.next('/market/market/bUserLogin', { dropped: true });
  await button(page, '一键登录').click();
  await isInApp(page);
});

test('a phone without a SIM card says why it can not', async ({ page }) => {
  await triedOneKey(page);
  // The module fails with JSON as the text of its error, and the page has to show the `msg` inside
  // it.
  await page.evaluate(() =>
    window.phone.answer(
      'OneKeyLoginModule',
      'checkEnvAvailable',
      new Error('{"msg":"未检测到SIM卡"}'),
    ),
  );
  await button(page, '快速登录').click();
  await expect(page.getByText('未检测到SIM卡')).toBeVisible();
  // Choosing the manual way first explains why the quick one is closed; the password form follows
  // after 确定.
  await button(page, '手动登录').click();
  await expect(page.getByText('无法使用手机号码快捷登录功能')).toBeVisible();
  await button(page, '确定').click();
  await expect(button(page, '登录')).toBeVisible();
});

test('a rider logs in through Alipay', async ({ page }) => {
  await agree(page);
  await button(page, '支付宝登录').click();
  // Declining must leave the page ready for another try.
  await button(page, '取消').click();
  await button(page, '支付宝登录').click();
  await button(page, '同意授权').click();
  await isInApp(page);
});

test('an iPhone logs in through Apple once a phone number is linked', async ({ page, gateway }) => {
  await agree(page);
  await button(page, '通过Apple登录').click();
  await button(page, '继续').click();
  await expect(page.getByText('为了您的信息安全，请您绑定手机号')).toBeVisible();
  await button(page, '取消').click();
  // Without a linked number there is no session, even though Apple has confirmed the user.
  expect(await stored(page, 'token')).toBeNull();

  // Links the Apple user to the owner's account, so that the same two taps now lead into the app.
  gateway.riders.owner.appleUser = '000001.standin.0001';
  await button(page, '通过Apple登录').click();
  await button(page, '继续').click();
  await isInApp(page);
});

test('an account that is being cancelled opens nothing but its own page', async ({
  page,
  gateway,
}) => {
  // Has to be set before the login, whose outcome depends on it. The password is right, and still
  // the rider must not get in.
  gateway.riders.owner.cancelledAt = '2025-01-01 08:00:00';
  await agree(page);
  await page.getByLabel('请输入手机号').fill(PHONE);
  await page.getByLabel('请输入密码').fill('abc123');
  await button(page, '登录').click();
  await expect(page.getByText('您当前的账号正在注销中')).toBeVisible();
  await expect(page.getByText('登录成功')).toBeHidden();
});
