import type { Page } from '@playwright/test';

import { sentTo } from './support/mall';
import { answerIn, sitOut } from './support/payApps';
import { button, goTo, says, session, stored } from './support/rider';
import { expect, test } from './support/test';

const code = (page: Page) => page.getByRole('img', { name: '二维码' });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const mainTabs = (page: Page) => expect(button(page, '支付管理')).toBeVisible();

async function openHub(page: Page, os: string): Promise<void> {
  await page.goto(`/?os=${os}`);
  await page.getByRole('tab', { name: '我的' }).click();
  await goTo(page, '支付管理');
}

/** Taps a sign page's button once the page has read its state. */
async function onSignPage(page: Page, row: string, action: '签约' | '解约'): Promise<void> {
  await goTo(page, row);
  await button(page, action).click();
}

test.beforeEach(async ({ preset, page }) => {
  await preset(session);
  await page.clock.install();
});

for (const os of ['android', 'ios'] as const) {
  test(`${os}: a rider without a channel gets from "去开通" to a code`, async ({
    page,
    preset,
    gateway,
  }) => {
    Object.assign(gateway.riders.byId(1002) ?? {}, {
      isAuthorised: true,
      identity: gateway.riders.owner.identity,
    });
    const userInfo = { id: 1002, loginName: '13800000002' };
    await preset({ ...session, token: 't-1002-1', userId: 1002, userInfo });
    await page.goto(`/?os=${os}`);
    await button(page, '乘车码').click();
    await expect(button(page, '去开通')).toBeVisible();
    await goTo(page, '去开通');

    await button(page, '抖音免密支付，签约').click();
    await answerIn(page, '抖音支付', '取消');
    await says(page, '签约失败');
    await goTo(page, '微信免密支付，签约');
    await answerIn(page, '微信支付', '签约成功');
    await sitOut(page, '签约中', 8000);
    await says(page, '开通成功');
    await expect(code(page)).toBeVisible();
    await expect(button(page, '微信免密支付')).toBeVisible();
    const brightness = await page.evaluate(
      () => window.phone.calls.findLast(({ module }) => module === 'BrightnessModule')?.args[0],
    );
    expect(brightness).toBe(0.9);
  });

  test(`${os}: a bus channel is cancelled and signed again`, async ({ page }) => {
    await openHub(page, os);
    await onSignPage(page, '支付宝免密支付，已签约', '解约');
    await says(page, '解约成功');
    await page.clock.fastForward(3000);
    await mainTabs(page);

    await goTo(page, '支付管理');
    await button(page, '支付宝免密支付，未签约').click();
    await answerIn(page, '支付宝', '签约成功');
    await sitOut(page, '签约中', 8000);
    await says(page, '签约成功');
    await goTo(page, '支付管理');
    await expect(button(page, '支付宝免密支付，已签约')).toBeVisible();
  });

  test(`${os}: the metro and the district card are cancelled and signed again`, async ({
    page,
  }) => {
    await openHub(page, os);
    await onSignPage(page, '地铁-支付宝，已签约', '解约');
    await mainTabs(page);
    await goTo(page, '支付管理');
    await onSignPage(page, '地铁-支付宝，未签约', '签约');
    await answerIn(page, '支付宝', '签约成功');
    await says(page, '签约完成');
    await expect(button(page, '解约')).toBeVisible();
    await button(page, '返回').click();

    await onSignPage(page, '支付宝，已签约', '解约');
    await expect(button(page, '签约')).toBeVisible();
    await button(page, '返回').click();
    await button(page, '支付宝，未签约').click();
    await answerIn(page, '支付宝', '签约成功');
    await expect(button(page, '支付宝，已签约')).toBeVisible();
  });

  test(`${os}: failures of the district SDK leave the way to cancel, and end "解约中"`, async ({
    page,
  }) => {
    await openHub(page, os);
    await expect(button(page, '支付宝，已签约')).toBeVisible();
    await page.evaluate(() => {
      for (const module of ['XiwanBusModule', 'XiwanBusManager'])
        for (const operation of ['getSignPayInfo', 'unSignPayChannel'])
          window.phone.answer(module, operation, new Error('尚有行程未支付'));
    });
    await onSignPage(page, '支付宝，已签约', '解约');
    await says(page, '尚有行程未支付');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(button(page, '解约')).toBeVisible();
  });

  test(`${os}: 岐原 is cancelled, and signed again from its code page`, async ({
    page,
    gateway,
  }) => {
    gateway.riders.owner.defaultCity = '2';
    await openHub(page, os);
    await onSignPage(page, '岐原行-微信，已签约', '解约');
    await expect(button(page, '岐原行-微信，未签约')).toBeVisible();
    await button(page, '返回').click();

    await goTo(page, '乘车码');
    await expect(button(page, '去授权签约')).toBeVisible();
    await goTo(page, '去授权签约');
    await onSignPage(page, '岐原行-微信，未签约', '签约');
    await answerIn(page, '微信支付', '签约成功');
    await sitOut(page, '签约中', 5000);
    await expect(button(page, '岐原行-微信，已签约')).toBeVisible();
    expect(await stored(page, 'QYSignWX')).toBe(true);
    await button(page, '返回').click();
    await expect(code(page)).toBeVisible();
  });

  test(`${os}: an Alipay city is cancelled, and signed again from its code page`, async ({
    page,
    gateway,
  }) => {
    const [city, title] = os === 'ios' ? ['5', '榆岙公交-支付宝'] : ['3', '澜通行-支付宝'];
    gateway.riders.owner.defaultCity = city;
    await openHub(page, os);
    await onSignPage(page, `${title}，已签约`, '解约');
    await mainTabs(page);

    await goTo(page, '乘车码');
    await expect(button(page, '去授权签约')).toBeVisible();
    await goTo(page, '去授权签约');
    await onSignPage(page, `${title}，未签约`, '签约');
    await answerIn(page, '支付宝', '签约成功');
    await sitOut(page, '签约中', 8000);
    await expect(button(page, `${title}，已签约`)).toBeVisible();
    await button(page, '返回').click();
    await expect(code(page)).toBeVisible();
  });
}

test('a city from the chooser is told to the server, and lasts until the next return', async ({
  page,
  gateway,
}) => {
  await openHub(page, 'android');
  await button(page, '澈港，选择城市').click();
  await page.getByRole('radio', { name: '砚坞' }).click();
  await goTo(page, '砚坞公交-支付宝，已签约');
  await expect(heading(page, '砚坞公交-支付宝')).toBeVisible();
  expect(gateway.riders.owner.defaultCity).toBe('6');
  await expect(button(page, '解约')).toBeVisible();
  const asked = sentTo(gateway, 'zfbSignQuery').length;
  await button(page, '返回').click();
  await expect(button(page, '支付宝免密支付，已签约')).toBeVisible();
  expect(sentTo(gateway, 'zfbSignQuery')).toHaveLength(asked);
});

test('a rider whose state can’t be read can sign all the same', async ({ page, gateway }) => {
  gateway.riders.owner.defaultCity = '3';
  gateway.always('/ewm-card/lanhe-call/v1/zfbSignQuery', { dropped: true });
  await openHub(page, 'android');
  await goTo(page, '澜通行-支付宝，加载失败');
  await expect(button(page, '重新加载')).toBeVisible();
  const asked = sentTo(gateway, 'zfbSignQuery').length;
  await page.evaluate(() => (window.phone.background(), window.phone.foreground()));
  await button(page, '签约').click();
  await answerIn(page, '支付宝', '签约成功');
  expect(sentTo(gateway, 'zfbSignQuery')).toHaveLength(asked);
  await sitOut(page, '签约中', 8000);
  await says(page, '签约成功');
});
