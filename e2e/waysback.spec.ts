/*
 * Checks where the rider lands on going back, by the back key or by an iPhone's swipe, when
 * dialogs, the login or a changed account are in the way. The key goes through window.phone and so
 * through the app's handlers, while the swipe is made by popping the navigator directly. The tests
 * build up a stack of screens and overlays, then take it down step by step and look at what is
 * left on top.
 */
import type { Page } from '@playwright/test';

import { openScreen } from './support/openScreen';
import { button, field, goTo, logIn, session } from './support/rider';
import { expect, test } from './support/test';

const AGREEMENTS = '/universal/user/agreementread/queryAgreementStatus';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const pressBack = (page: Page) => page.evaluate(() => window.phone.back());

/** An iPhone's swipe closes the top screen in the navigator, past all of the app's own handlers. */
const swipeBack = (page: Page, title: string) =>
  heading(page, title).evaluate((element) => {
    interface Fiber {
      return: Fiber;
      memoizedProps?: { navigation?: { pop?: () => void } };
    }
    // React keeps its node on the DOM element under a key with a random ending, so the key is
    // found by its beginning.
    const [, drawn] = Object.entries(element).find(([key]) => key.startsWith('__reactFiber'))!;
    let fiber = drawn as Fiber;
    // Climbs from the heading to the nearest component that was given a navigation with pop, which
    // belongs to the screen being closed. If there were none, the climb would run off the root and
    // the test would fail with an error.
    while (!fiber.memoizedProps?.navigation?.pop) fiber = fiber.return;
    fiber.memoizedProps.navigation.pop();
  });

test.beforeEach(({ preset }) => preset(session));

test('changed agreements are asked for again after a swipe, over any screen', async ({
  page,
  gateway,
}) => {
  const gate = page.getByRole('dialog', { name: '服务协议和隐私协议' });
  // The server reports an unread agreement, and coming back to the foreground makes the app ask.
  // Reading the agreement hides the dialog, and the swipe must bring it back. The answer is
  // emptied before 同意, so that the dialog stays away until the next round sets it again.
  const readAndSwipe = async () => {
    gateway.always(AGREEMENTS, { data: [{ type: 2, status: '0' }] });
    await page.evaluate(() => {
      window.phone.background();
      window.phone.foreground();
    });
    await page.getByRole('link', { name: '《隐私协议》' }).click();
    await expect(gate).toBeHidden();
    await swipeBack(page, '隐私协议');
    await expect(gate).toBeVisible();
    gateway.always(AGREEMENTS, { data: [] });
    await button(page, '同意').click();
  };
  await page.goto('/?os=ios');
  await page.getByRole('tab', { name: '我的' }).click();
  await readAndSwipe();
  await goTo(page, '设置');
  await expect(heading(page, '设置')).toBeVisible();
  await readAndSwipe();
});

test('the back key leads from a new password to a tab that knows nothing of the rider', async ({
  page,
  gateway,
  preset,
}) => {
  gateway.riders.owner.isStaff = true;
  await preset({ ...session, driverUserInfo: { ifDriver: 1 } });
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(button(page, '司机签到').last()).toBeVisible();
  await goTo(page, '设置');
  await goTo(page, '修改登录密码');
  await field(page, '请输入手机号').fill('13800000001');
  await field(page, '请输入验证码').fill('123456');
  await field(page, '设置6位数以上的密码').fill('xyz789');
  await button(page, '修改密码').click();
  // These are the screens from the top down: the login, the password form, the settings. Each is
  // seen before the key closes it, so a skipped or doubled screen fails the test.
  for (const text of ['下一站更精彩', '修改密码', '暂未绑定']) {
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await pressBack(page);
  }
  await expect(page.getByText('我要登录')).toBeVisible();
  await expect(button(page, '司机签到')).toBeHidden();

  // The home tab keeps its entry, but the last driver's card stays shut.
  await page.getByRole('tab', { name: '首页' }).click();
  await goTo(page, '司机签到');
  await expect(page.getByText('下一站更精彩')).toBeVisible();
  await expect(page.getByText('工号')).toHaveCount(0);
  await pressBack(page);
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

test('the back key is for an overlay first, even over a newer screen', async ({
  page,
  gateway,
  preset,
}) => {
  delete gateway.riders.owner.invitedBy;
  await preset({ userOnceOpen: session.userOnceOpen });
  await openScreen(page, gateway, { name: 'LoginPage' });
  // The prompt opens while this is awaited, and the main frame after it.
  gateway.always('/auth/auth/user/getApplyCancellation', { delay: 1000 });
  await logIn(page, '13800000001', 'abc123');
  const prompt = page.getByRole('dialog', { name: '填写好友邀请码' });
  await expect(prompt).toBeVisible();
  // With the login's text gone, the newer screen has already taken its place. The key pressed now
  // must still reach the prompt.
  await expect(page.getByText('下一站更精彩')).toHaveCount(0);
  await pressBack(page);
  await expect(prompt).toBeHidden();
});

test("a screen's dialog waits under the login, and comes back with what was typed", async ({
  page,
  gateway,
}) => {
  const form = page.getByRole('dialog', { name: '填写表单' });
  await openScreen(page, gateway, { name: 'ActivtuSendMail', params: { advId: 2 } });
  await page.getByRole('button', { name: /^体育中心游泳馆/ }).click();
  await field(page, '请输入姓名').fill('小澈');

  // As any call does that learns of the session's end.
  await page.evaluate("router.navigateForAPI('LoginPage')");
  await expect(field(page, '请输入密码')).toBeVisible();
  await expect(form).toBeHidden();
  // Puts the focus into the login, so that finding it on the form later proves that the form was
  // given it back.
  await field(page, '请输入密码').click();

  await pressBack(page);
  await expect(form).toBeFocused();
  await expect(field(page, '请输入姓名')).toHaveValue('小澈');
  // The second press closes the form alone; the list that it was opened from stays.
  await pressBack(page);
  await expect(form).toBeHidden();
  await expect(page.getByRole('button', { name: /^体育中心游泳馆/ })).toBeVisible();
});
