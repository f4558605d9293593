/*
 * Drives the refund screens of the app in a browser, against a gateway whose answers the tests can
 * set. Each test enters through `begin`, which opens the screen, chooses the kind of ride and
 * gives consent. From there a ride is either chosen from the list or described by hand, the form
 * is filled and submitted, and the record list shows the outcome. The session is preset before
 * each test, so the name on the form is already there.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { openScreen } from './support/openScreen';
import { button, goTo, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const input = (page: Page, label: string) => page.getByLabel(label, { exact: true });
/**
 * A string matches part of the name, so `已拒绝` or a price is enough to find a trip. Several radios
 * may match, and `.first()` keeps a click from failing on that.
 */
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).first();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const back = (page: Page) => button(page, '返回').click();
const inReview = (page: Page) => page.getByRole('link', { name: '查看申请记录，审核中' });

async function begin(page: Page, gateway: Gateway, kind: string): Promise<void> {
  await openScreen(page, gateway, { name: 'FeatureSuggestPage' });
  await tab(page, '退款申请').click();
  await radio(page, kind).click();
  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  await button(page, '下一步').click();
}

async function pick(page: Page, label: string, choice: string): Promise<void> {
  await button(page, label).click();
  await button(page, choice).click();
}

async function describeRide(page: Page): Promise<void> {
  await pick(page, '线路类型', '阶梯计费');
  await input(page, '乘车线路').fill('106路');
  await input(page, '乘车日期').fill('2025-03-02');
  await input(page, '乘车时间').fill('18:30');
  // The fields take ISO values, but the form shows them in its own way: `2025-03-02` has to appear
  // as 2025年03月02日.
  await expect(page.getByText('2025年03月02日')).toBeVisible();
  await input(page, '退款金额').fill('16');
  await input(page, '支付宝账号').fill('chen@example.com');
}

/** What every form asks for. */
async function fillIn(page: Page, photo: string): Promise<void> {
  // The name is expected and never typed. Waiting for it also holds back the typing until the form
  // has its data.
  await expect(input(page, '申请人姓名')).toHaveValue('陈小澈');
  await input(page, '上车地点').fill('市民广场');
  await input(page, '下车地点').fill('澈港东站');
  await radio(page, '多扣车费').click();
  await pick(page, `点击上传${photo}`, '相册选择');
  await expect(button(page, `已上传${photo}，点击更换`).locator('img')).toBeAttached();
}

async function fileAndList(page: Page): Promise<void> {
  await button(page, '提交退款申请').click();
  await expect(page.getByText('退款申请已提交')).toBeVisible();
  await page.getByRole('link', { name: '查看退款记录' }).click();
}

test.beforeEach(({ preset }) => preset(session));

test('a trip’s refund is filed, locks the trip, and frees it when withdrawn', async ({
  page,
  gateway,
}) => {
  await begin(page, gateway, '普通公交');
  await expect(radio(page, '已拒绝')).toBeDisabled();
  await button(page, '确认选择').click();
  await says(page, '请先选择订单');
  // A locator is looked up anew at each use, so this one still finds the trip after the list has
  // been left and opened again.
  const trip = radio(page, /1\.8元/);
  await trip.click();
  await goTo(page, '确认选择');
  await fillIn(page, '订单截图');
  // 200 is more than the 1.8 paid. The form puts the amount back to 1.8, which is why the second
  // submit passes without typing.
  await input(page, '退款金额').fill('200');
  await button(page, '提交退款申请').click();
  await says(page, '退款金额不能大于支付金额');
  await expect(input(page, '退款金额')).toHaveValue('1.8');
  await untilTapsCount(page);
  await button(page, '提交退款申请').click();
  await page.getByRole('button', { name: /复制$/ }).click();
  await says(page, '复制成功');

  await button(page, '完成').click();
  await expect(trip).toBeDisabled();
  // The locked trip must not stay selected either, so confirming asks for a choice again.
  await button(page, '确认选择').click();
  await says(page, '请先选择订单');

  await back(page);
  await goTo(page, '退款记录');
  await untilTapsCount(page);
  await inReview(page).click();
  await expect(page.getByRole('img', { name: '退款进度，第2步，共3步，处理中' })).toBeVisible();
  // Only the next withdrawal is refused. The second press gets the ordinary answer and goes
  // through.
  gateway.next('/ewm-card/appRecord/refund/applyRefundCancle', { code: '5', message: '稍后再试' });
  await button(page, '撤销申请').click();
  await says(page, '稍后再试');
  await button(page, '撤销申请').click();
  await expect(page.getByRole('link', { name: '查看申请记录，撤销退款' })).toBeVisible();

  await back(page);
  await goTo(page, '下一步');
  await expect(trip).toBeEnabled();
});

test('a slow answer opens no form for a trip that is no longer chosen', async ({
  page,
  gateway,
}) => {
  await begin(page, gateway, '普通公交');
  const trips = page.getByRole('radio', { name: /上车/ });
  await trips.first().click();
  let answer = () => {};
  // The promise runs its callback at once, so `answer` is already the resolver when the route is
  // set. The request then waits until the test calls it.
  const held = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/judgeApplyCount', (route) => held.then(() => route.continue()));
  await goTo(page, '确认选择');
  await trips.nth(1).click();
  // Listening starts before the answer is let go, or the response could pass unseen.
  const answered = page.waitForResponse('**/judgeApplyCount');
  answer();
  await answered;
  await untilTapsCount(page);
  // The late answer belonged to the first trip. The second being checked and on view shows that no
  // form took the list's place.
  await expect(trips.nth(1)).toBeChecked();
});

test('a ride that the list does not show is described', async ({ page, gateway }) => {
  await begin(page, gateway, '普通公交');
  await goTo(page, '没找到订单？', 'link');
  await describeRide(page);
  await pick(page, '使用APP', '汐城通app');
  await fillIn(page, '第三方扣费截图');
  await fileAndList(page);
  await expect(inReview(page)).toBeVisible();
  await tab(page, '已拒绝').click();
  await expect(page.getByRole('link', { name: '查看申请记录' })).toHaveAccessibleName(/已拒绝/);
  await back(page);
  await expect(button(page, '确认选择')).toBeVisible();
});

test('a ride by physical card is described, with the card’s number', async ({ page, gateway }) => {
  await begin(page, gateway, '实体卡');
  // Only the digits are kept: `3000-88a 01` becomes 30008801, which the record shows at the end.
  // The number also has to survive the visit to the picture.
  await input(page, '卡号').fill('3000-88a 01');
  await goTo(page, '查看示意图', 'link');
  await expect(page.getByRole('img', { name: '卡号示意图2' })).toBeVisible();
  await back(page);
  await describeRide(page);
  await fillIn(page, '实体卡照片');
  await fileAndList(page);
  await tab(page, '实体卡').click();
  await expect(inReview(page)).toBeVisible();
  await expect(page.getByText('30008801', { exact: true })).toBeVisible();
});
