/*
 * Covers the screens where riders read and ask: messages, notices, common questions, release
 * notes, feedback, refunds and two kinds of assistant. Long texts are shown in a frame of their
 * own, so they are looked up through the frame and not on the page. What was sent is checked
 * against the gateway's record of requests. Refusals are queued for one request only, so pressing
 * the same control again shows that the page recovers.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { openScreen } from './support/openScreen';
import { button, field, goTo, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * A row's state is part of its accessible name, so a pattern such as /^未读/ counts the unread rows.
 */
const row = (page: Page, name: RegExp) => page.getByRole('button', { name });
const article = (page: Page) => page.frameLocator('iframe[title="正文"]');
/**
 * Gives the request bodies in the order they were sent. The slash makes the name match a whole
 * last path segment, not just the end of a longer one.
 */
const sent = (gateway: Gateway, name: string) =>
  gateway.requests.filter(({ path }) => path.endsWith(`/${name}`)).map(({ data }) => data);

async function open(page: Page, name: RegExp): Promise<void> {
  await untilTapsCount(page);
  await row(page, name).first().click();
}

async function openFromMine(page: Page, entry: string): Promise<void> {
  await page.goto('/');
  await tab(page, '我的').click();
  await goTo(page, entry);
}

test.beforeEach(({ preset }) => preset(session));

test('messages are read one by one and all at once', async ({ page, gateway }) => {
  await page.goto('/');
  await open(page, /^消息/);
  await expect(row(page, /^未读/)).toHaveCount(4);
  await open(page, /^未读，充值到账通知/);
  await expect(article(page).getByText('您充值的50.00元已到账')).toBeVisible();
  await button(page, '返回').click();
  await expect(row(page, /^未读/)).toHaveCount(3);

  // Taken before clearing, because earlier steps have asked for the count too. Clearing must make
  // the page ask again, or the unread mark elsewhere would keep its old number.
  const counted = sent(gateway, 'getMsgNoRead').length;
  await button(page, '清除未读').click();
  await expect(row(page, /^未读/)).toHaveCount(0);
  await expect.poll(() => sent(gateway, 'getMsgNoRead').length).toBeGreaterThan(counted);

  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  // Scrolling is repeated because further rows load only as the end comes near.
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(row(page, /2025年02月07日/)).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByText('没有更多了')).toBeVisible();
});

test('a notice has pictures of its own, on its card and under its text', async ({
  page,
  gateway,
}) => {
  gateway.next('/universal/user/v2/getOneNews', { data: { title: '线路调整', content: '' } });
  await openScreen(page, gateway, { name: 'NewsListPage' });
  await open(page, /^运营公告/);
  await goTo(page, '查看图片2');
  await expect(page.getByText('1/1')).toBeVisible();
  await button(page, '返回').click();

  // The s flag lets .* run across line breaks in the row's text, and \s accepts a break between 首班
  // and the time.
  await open(page, /^便民信息.*首班\s9:00/s);
  await expect(page.getByText('2024年12月20日 15:30:00')).toBeVisible();
  await expect(row(page, /^查看图片/)).toHaveCount(3);
});

test('a category that fails to load shows no other one’s questions', async ({ page, gateway }) => {
  await openFromMine(page, '常见问题');
  await goTo(page, '如何使用乘车码？');
  await expect(article(page).getByText('上车时对准扫码口')).toBeVisible();
  await button(page, '返回').click();

  gateway.next('/universal/user/v1/getQuestion', { code: '5', message: '系统繁忙' });
  await tab(page, '充值支付').click();
  await says(page, '系统繁忙');
  await expect(button(page, '如何使用乘车码？')).toBeHidden();
  // Pressing the tab that is already selected is the way to try again.
  await tab(page, '充值支付').click();
  await expect(button(page, '如何给钱包充值？')).toBeVisible();
  // One load of the first category, the refused one and its repeat. Each asks for page 1, so the
  // failure did not move the paging on.
  expect(sent(gateway, 'getQuestion')).toEqual(
    ['扫码乘车', '充值支付', '充值支付'].map((type) => ({ type, pageSize: 10, pageNum: 1 })),
  );
});

test('the release notes open as articles', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'UpdateRecordPage' });
  await open(page, /^1\.0\.0，重大版本/);
  await expect(article(page).getByRole('heading', { name: '查车' })).toBeVisible();
});

test('feedback with photos survives a change of tab, and is seen again', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'FeatureSuggestPage' });
  await expect(page.locator('iframe[title="智能助理"]')).toHaveAttribute(
    'src',
    /&phone=13800000001&nickName=Hi$/,
  );
  await tab(page, '意见反馈').click();
  // The checks run in order: first the type, then the text. Each is met only after its message was
  // seen.
  await button(page, '提交建议').click();
  await says(page, '请选择反馈类型');
  await page.getByRole('radio', { name: '乘车问题' }).click();
  await button(page, '提交建议').click();
  await says(page, '请输入宝贵建议');
  await field(page, '请输入您的宝贵建议').fill('车厢里太热了');

  for (const [index, source] of ['拍照', '相册选择'].entries()) {
    await button(page, '添加图片').click();
    await button(page, source).click();
    // Waiting for each picture keeps the two uploads in order, which the joined file names in
    // filesUrl depend on.
    await expect(button(page, `查看图片${index + 1}`)).toBeVisible();
  }
  // The other tab is opened and left again before sending, so text, type and pictures must outlive
  // the change.
  await tab(page, '智能助理').click();
  await tab(page, '意见反馈').click();
  gateway.next('/universal/user/v1/submitAdvice', { code: '5', message: '系统繁忙' });
  await button(page, '提交建议').click();
  await says(page, '系统繁忙');
  await button(page, '提交建议').click();
  await says(page, '提交成功');
  const advice = {
    advice: '车厢里太热了',
    phone: '13800000001',
    filesUrl: '1-IMG_1.png,2-IMG_2.png',
    feedBackId: 2,
  };
  // The refused attempt and the repeat carry the same data, so a refusal clears nothing. The phone
  // number was filled in from the session, as the test never typed it.
  expect(sent(gateway, 'submitAdvice')).toEqual([advice, advice]);

  // The number is masked to its first three and last two digits: 13800000001 becomes 138******01.
  await expect(row(page, /138\*{6}01，已反馈/)).toHaveCount(2);
  await open(page, /已反馈/);
  await expect(page.getByText('反馈意见: 车厢里太热了')).toBeVisible();
  await expect(page.getByText('暂无回复')).toBeVisible();
  await expect(row(page, /^查看图片/)).toHaveCount(2);
  await button(page, '返回').click();
  await open(page, /^2025-01-06/);
  await expect(article(page).getByText('感谢您的建议')).toBeVisible();
  await button(page, '返回').click();
  // The list of replies may hold a null; it must be passed over and the reply after it still
  // shown.
  const data = [null, { content: '<p>已答复</p>' }];
  gateway.next('/universal/user/v1/getUserAdviceDetail', { data });
  await open(page, /^2025-01-06/);
  await expect(article(page).getByText('已答复')).toBeVisible();
  await button(page, '返回').click();
  await tab(page, '意见反馈').click();
  // Only the advice is emptied after it was accepted; the contact stays for the next one.
  await expect(field(page, '请输入您的宝贵建议')).toHaveValue('');
  await expect(field(page, '联系人')).toHaveValue('13800000001');
});

test('a refund begins after the notice is accepted, where the server allows one', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'FeatureSuggestPage' });
  await tab(page, '退款申请').click();
  await expect(button(page, '下一步')).toBeDisabled();
  await expect(page.getByRole('radio', { name: '定制公交' })).toBeDisabled();
  await goTo(page, '《澈港公交APP乘车记录退款须知》', 'link');
  await expect(article(page).getByText('可以申请退款')).toBeVisible();
  await button(page, '返回').click();

  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  await page.getByRole('radio', { name: '实体卡' }).click();
  // The server decides when 下一步 is pressed. This single refusal keeps the rider on the form, and
  // the second press goes through.
  gateway.next('/ewm-card/appRecord/refund/judgeApplyCount', { code: '5', message: '次数已用完' });
  await goTo(page, '下一步');
  await says(page, '次数已用完');
  await button(page, '下一步').click();
  await expect(tab(page, '退款申请')).toBeHidden();
  await expect(page.getByText('重复扣款').first()).toBeVisible();
});

test('the bot answers with follow-ups, and the hotlines can be called', async ({ page }) => {
  await openFromMine(page, '智能助理');
  await button(page, '如何使用乘车码？').click();
  await button(page, '没有网络能扫码吗？').click();
  await expect(page.getByText('乘车码需要联网刷新').first()).toBeInViewport();
  // The answer also goes into a live region, so that a screen reader speaks it as it arrives.
  await expect(page.locator('[aria-live]').getByText('乘车码需要联网刷新')).toBeAttached();
  await button(page, '换一换').click();
  await expect(button(page, '如何开通免密支付？')).toBeVisible();

  await button(page, '电话客服').click();
  await button(page, '立即呼出，00000003').click();
  // The call reaches the phone some time after the tap, so its record is waited for.
  await page.waitForFunction(() =>
    window.phone.calls.some(({ args }) => args[0] === 'tel:00000003'),
  );
  await page.evaluate(() => window.phone.back());
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the assistant answers in words and with cards, and says when it is offline', async ({
  page,
  context,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'AiAgent' });
  const input = field(page, '有什么需要问我的吗~');
  const ask = async (question: string) => {
    await input.fill(question);
    await button(page, '发送').click();
  };

  // A promise runs its executor at once, so the placeholder is replaced by the real resolver on
  // the next line, and calling answer() later lets the request go.
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  // Only the first question is held; the later ones go straight through.
  await page.route('**/app_chat/chat', (route) => held.then(() => route.continue()), { times: 1 });
  await ask('票价多少');
  await expect(page.getByText('小澄屹正在努力思考中')).toBeVisible();
  // Typed while the answer is pending. Its arrival must not empty the field, which by then holds
  // the next question.
  await input.fill('还在输入');
  answer();
  await expect(page.getByRole('link', { name: '乘车指南' })).toBeVisible();
  await expect(input).toHaveValue('还在输入');

  await context.setOffline(true);
  await ask('在吗');
  await expect(page.getByText('网络连接失败，请检查网络设置').first()).toBeInViewport();
  await context.setOffline(false);

  await ask('12路车到哪了');
  await goTo(page, '去查看，12路');
  await expect(page.getByRole('heading', { name: '12路' })).toBeVisible();
  await page.evaluate(() => window.phone.back());

  await ask('签到');
  await button(page, '去签到，签到').click();
  // Hidden tabs count as well, so a second main screen opened on top of the first would be
  // noticed. The missing input shows that the assistant was closed.
  await expect(page.getByRole('tab', { name: '首页', includeHidden: true })).toHaveCount(1);
  await expect(input).toHaveCount(0);
});
