/*
 * Plays the seasonal campaigns from start to end: buying, exchanging points, drawing lots,
 * collecting prizes and answering a questionnaire. The tests steer the gateway by changing its
 * next answer, by fixing an answer for good, or by holding answers back until they are released.
 * They then judge by the page, by the requests that were sent and by the points the rider has
 * left. A logged-in session is preset before each test, and the tests that need a guest or another
 * rider preset again before opening a page.
 */
import type { Page } from '@playwright/test';

import { holdAnswers } from './support/campaignSteps';
import { onView, scanAtCounter, sentTo, shows } from './support/mall';
import { openScreen } from './support/openScreen';
import { answerIn } from './support/payApps';
import { button, goTo, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

/**
 * `gateway` takes the full path, while `sentTo` takes the bare operation name.
 */
const market = (operation: string) => `/market/market/${operation}`;

const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });
const video = (page: Page) => page.frameLocator('iframe[title="视频"]');

/** Presses a button of the stand-in page on view, waits for its answer, and leaves the page. */
async function pressOnPage(page: Page, title: string, press: string, answer: string) {
  const frame = page.frameLocator(`iframe[title="${title}"]`);
  await frame.getByRole('button', { name: press }).click();
  await expect(frame.getByRole('status')).toContainText(answer);
  await frame.getByRole('link', { name: '返回活动' }).click();
}

/**
 * Only the start of the answer is checked, so the prize named after it may be anything.
 */
const drawLottery = (page: Page) => pressOnPage(page, '抽奖', '立即抽奖', '恭喜获得');

test.beforeEach(({ preset }) => preset(session));

// The loop makes one test for each system. The system goes into the address for the page and into
// the title, since titles within a file must differ.
for (const os of ['android', 'ios']) {
  test(`the blind box is ordered, paid later, opened and handed over (${os})`, async ({
    page,
    gateway,
  }) => {
    await openScreen(page, gateway, { name: 'AgriculturalFairPage' }, `/?os=${os}`);
    await button(page, '立即抢购').click();
    await button(page, '确认支付').click();
    // Cancelling the payment leaves the order open. Everything up to the payment below works on
    // that same order.
    await answerIn(page, '支付宝', '取消');
    await says(page, '等待支付');

    // Taps count once the page has reloaded. The sheet waits, so that no further tap closes it.
    const release = holdAnswers(gateway, market('getOrder'));
    // The request in the log, not a change on the page, tells that a tap has counted. Only then is
    // the held answer released and the sheet allowed to open.
    await expect(async () => {
      await button(page, '继续支付').click();
      expect(sentTo(gateway, 'getOrder')).not.toEqual([]);
    }).toPass();
    release();
    const sheet = dialog(page, '农交会惊喜盲盒');
    await expect(sheet).toContainText('¥ 0.1');
    await sheet.getByRole('button', { name: '继续支付' }).click();
    await answerIn(page, '支付宝', '支付成功');
    await expect(page.getByRole('alert')).toContainText('支付成功', { timeout: 10_000 });
    // Paying later must not build a second order.
    expect(sentTo(gateway, 'orderBuild')).toHaveLength(1);

    await expect(async () => {
      // Gone once the prize is opening, however slowly.
      const opener = page.getByRole('button', { name: /发货中|我的奖品/ });
      // `isVisible` answers at once without waiting, so a try without the button goes straight on
      // to look for the prize. The short limit on the click matters when the button vanishes in
      // between: the try fails quickly and the next one begins.
      if (await opener.isVisible()) await opener.click({ timeout: 1000 });
      await expect(onView(page, '未核销')).toBeVisible({ timeout: 1000 });
    }).toPass({ intervals: [0] });
    await scanAtCounter(page);
    await goTo(page, '点击预约农交会门票');
    await expect(page.locator('iframe[src$="/pages/fair/booking"]')).toBeVisible();
    await button(page, '返回主页').click();
    await shows(page, '未核销');
    await button(page, '返回').click();
    await goTo(page, '我的奖品');
    await shows(page, '奖品已核销');
    // The opener may have been pressed more than once above, but the prize is taken a single time.
    expect(sentTo(gateway, 'takeRafflePrize')).toHaveLength(1);
  });
}

test('an order and an exchange whose answers are lost are found again, and made once', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'AgriculturalFairPage' });
  await expect(button(page, '立即抢购')).toBeVisible();
  // The order is made, but its answer does not reach the page, which can only report a network
  // error.
  gateway.next(market('orderBuild'), { lost: true });
  // The page's next load is too early to know of the order.
  gateway.next(market('pageOrder'), {}, { data: { records: [] } });
  await button(page, '立即抢购').click();
  await button(page, '确认支付').click();
  await says(page, '网络开小差了');
  await button(page, '立即抢购').click();
  await button(page, '确认支付').click();
  await answerIn(page, '支付宝', '支付成功');
  await says(page, '支付成功');
  // The second purchase found the order of the first and paid for it, so nothing new was built.
  expect(sentTo(gateway, 'orderBuild')).toHaveLength(1);

  await openScreen(page, gateway, { name: 'WomenDayPage' });
  gateway.next(market('userDoMission'), { lost: true });
  await button(page, '兑换玫瑰典藏卡').click();
  await says(page, '网络开小差了');
  await button(page, '兑换玫瑰典藏卡').click();
  await button(page, '好的').click();
  await expect(button(page, '去查看玫瑰典藏卡')).toBeVisible();
  // The charm challenge below also ends at 70 after one plain exchange. The lost try and its
  // repetition therefore cost no more than a single one.
  expect(gateway.riders.owner.points).toBe(70);
});

test('year-end tickets are paid once each, also when a take fails, and open the extra draw', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'YearEndPointsPage' });
  // Strikes the first ticket of the loop, the one for spring: its points are paid, but the ticket
  // is not handed over.
  gateway.next(market('takePrizeByUserMisId'), { code: '5000', message: '系统繁忙' });
  // Goes through the text one character at a time, so 春 gives the button 去兑换春日纪念票.
  for (const season of '春夏秋冬') {
    await button(page, `去兑换${season}日纪念票`).click();
    await button(page, '确认').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  // Four tickets were paid for and three received. The fourth now has a button to take it, and
  // taking it costs no more points.
  await shows(page, '3/4张');
  await button(page, '去领取春日纪念票').click();
  await shows(page, '4/4张');
  expect(gateway.riders.owner.points).toBe(20);

  await goTo(page, '额外抽奖');
  await drawLottery(page);
  await button(page, '领取奖品').click();
  await scanAtCounter(page);
  await button(page, '好的').click();
  await goTo(page, '去抽奖');
  // Compares only the end of the address, so the host does not matter.
  await expect(page.locator('iframe[src$="?missionId=3300&groupCode=33"]')).toBeVisible();
});

test('relics are dug, their prizes taken, and the pieces joined to a video', async ({
  page,
  gateway,
}) => {
  // Triples the time limit, since one of the videos is played through to its end.
  test.slow();
  await openScreen(page, gateway, { name: 'MuseumPage' });
  await expect(button(page, '去合成5件文物拼图')).toBeDisabled();
  // The take waits for the statuses from after the dig.
  gateway.next(market('userGpMissionStatus'), { delay: 800 });
  await button(page, '挖宝，第2块拼图').click();
  await button(page, '立即领取').click();
  await expect(dialog(page, '领取成功')).toContainText('玉璧冰箱贴');
  await button(page, '关闭').click();
  // A tap that opens nothing is given up after a second and tried again.
  await expect(async () => {
    await button(page, '去领取玉璧').click({ timeout: 1000 });
    await expect(dialog(page, '领取二维码')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await scanAtCounter(page);
  await button(page, '好的').click();

  // Piece 2 was dug above, so these seven complete the eight. That is enough for both the
  // five-piece and the eight-piece video.
  for (const place of [1, 3, 4, 5, 6, 7, 8]) {
    await button(page, `挖宝，第${place}块拼图`).click();
    await button(page, '关闭').click();
  }
  // Looks at the first dig only, and leaves its other fields open.
  expect(sentTo(gateway, 'userDoMission')[0]).toMatchObject({ finishLocation: '0_' });
  await button(page, '去合成8件文物拼图').click();
  const player = video(page).locator('video');
  await expect(player).toHaveJSProperty('muted', false);
  // It can't be paused: the way out shows only at its end.
  await player.evaluate((element: HTMLVideoElement) => element.pause());
  // The locator has no name and accepts just one match, so the way out is also the only button
  // there. The long limit leaves room for the video to run.
  await expect(video(page).getByRole('button')).toBeVisible({ timeout: 20_000 });
  expect(await player.evaluate((element: HTMLVideoElement) => element.ended)).toBe(true);
  await video(page).getByRole('button', { name: '返回' }).click();

  await goTo(page, '去抽奖');
  await drawLottery(page);
  await shows(page, '已抽奖');
  await expect(button(page, '去领取')).toBeVisible();
  await button(page, '司南').click();
  await button(page, '关闭').click();

  // Set only now, after the other video has played. The page must still offer a way back when its
  // video is missing, and the card is given all the same.
  gateway.always('/pages/video/synthesis-5', { status: 404, text: '' });
  await button(page, '去合成5件文物拼图').click();
  await expect(video(page).getByRole('status')).toHaveText('视频加载失败');
  await video(page).getByRole('button', { name: '返回' }).click();
  await expect(button(page, '去查看古城典藏卡')).toBeVisible();
});

test('the invitation record lists the friends', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'InvitationRecord' });
  await expect(page.getByText('邀请成功')).toHaveCount(5);
  // The whole list is compared, so a second request for the same friends would fail here.
  expect(sentTo(gateway, 'shareFriendList')).toEqual([{ missionGroupCode: 54, missionId: 206 }]);
});

test('the charm challenge is started, its prizes taken and its ranking read', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'WomenDayPage' });
  await expect(button(page, '去乘车')).toBeDisabled();
  await button(page, '开启挑战').click();
  await says(page, '您已开启活动挑战！');
  // Starting the challenge does not open everything: this exchange and the ticket stay closed,
  // while the ranking can already be read.
  await expect(button(page, '兑换皇冠典藏卡')).toBeDisabled();
  await expect(button(page, '去购买双层巴士观光券')).toBeDisabled();
  await expect(button(page, '我的排名12')).toBeEnabled();

  await button(page, '兑换玫瑰典藏卡').click();
  await button(page, '好的').click();
  await expect(button(page, '去查看玫瑰典藏卡')).toBeVisible();
  expect(gateway.riders.owner.points).toBe(70);
  await button(page, '去领取').click();
  await scanAtCounter(page);
  await button(page, '好的').click();

  await goTo(page, '我的排名12');
  await shows(page, '距离上一排名还需要2.5魅力值');
  await button(page, '返回').click();
  await goTo(page, '我的魅力值77.5');
  await shows(page, '+2.5');
  await button(page, '返回').click();
  await goTo(page, '去购买澈港公交马克杯');
  // Polls, as the request may be logged a little after the tap that opens the goods.
  await expect.poll(() => sentTo(gateway, 'goodsAllShow')).toEqual([{ goodsId: 201 }]);
});

test('a guest who won’t log in gets back from the charm campaign', async ({
  page,
  gateway,
  preset,
}) => {
  // Replaces the session preset before each test, so that the campaign meets a guest and asks for
  // a login.
  await preset({ userOnceOpen: session.userOnceOpen });
  await openScreen(page, gateway, { name: 'WomenDayPage' });
  await expect(button(page, '登录')).toBeVisible();
  // One step back has to reach the home page. Returning to the campaign would only bring up the
  // login again.
  await page.evaluate(() => window.phone.back());
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

test('a missed day is made up for the lottery, and an earlier activity shows its gift', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'EggActivityPage' });
  await shows(page, '40%');
  await page.getByRole('button', { name: /，补签$/ }).click();
  await dialog(page, /剩余 1 次补签/)
    .getByRole('button', { name: '确定' })
    .click();
  await goTo(page, '去抽奖');
  // The time depends on the day the test runs, so only its type is checked. One entry in the list
  // means that the day was made up once.
  expect(sentTo(gateway, 'userDoMission')).toEqual([
    { missionGroupCode: 32, missionId: 3202, runStatus: -1, finishTime: expect.any(String) },
  ]);
  await drawLottery(page);
  await shows(page, '五常大米一袋');

  await button(page, '历史活动').click();
  await button(page, '第一期 鲜鸡蛋，已完成').click();
  await shows(page, '鲜鸡蛋一盒');
  await button(page, '去查看').click();
  await scanAtCounter(page);
  await button(page, '好的').click();
  // After a look at an earlier activity, the current one shows its own prize again.
  await shows(page, '五常大米一袋');
});

test('the music day’s intro leads to its ticket and its draw', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'MusicDayStartPage' });
  await button(page, '点击为音乐广播庆生').click();
  await shows(page, '一路有歌相伴');
  for (const name of ['主播的祝福', '音乐巴士出发']) {
    await button(page, '下一页').click();
    await shows(page, name);
    // A position above zero shows that the video is really running and not merely loaded. The
    // frame is looked up again at each poll, so both slides can use the same lines.
    const played = () =>
      video(page)
        .locator('video')
        .evaluate((one: HTMLVideoElement) => one.currentTime);
    await expect.poll(played).toBeGreaterThan(0);
  }
  await button(page, '下一页').click();
  await expect(button(page, '领取数字纪念票')).toBeVisible();
  // With the statuses held back, the message has to come from the take itself. The button changes
  // to 已领取 once they are released.
  const release = holdAnswers(gateway, market('userGpMissionStatus'));
  await button(page, '领取数字纪念票').click();
  await says(page, '领取成功');
  release();
  await expect(button(page, '已领取')).toBeVisible();
  await goTo(page, '去抽奖');
  await drawLottery(page);
  await expect(button(page, '去查看')).toBeVisible();
  await button(page, '返回').click();
  // Back leads to the home page and not through the slides of the intro again.
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

test('a partner’s coupon opens even when its click can’t be recorded', async ({
  page,
  gateway,
}) => {
  await openScreen(page, gateway, { name: 'DidiCouponPage' });
  // Only the first record is cut off. Its request can still be awaited and read, because it was
  // sent before it failed.
  await page.route('**/addUserBehavior', (route) => route.abort(), { times: 1 });
  // Both waits begin before the tap, since the request and the new tab may come at once. They are
  // awaited only afterwards.
  const [record, tab] = [
    page.waitForRequest('**/addUserBehavior'),
    page.context().waitForEvent('page'),
  ];
  await button(page, '立即领取骑行周卡').click();
  expect((await record).postDataJSON()).toMatchObject({ data: { type: 2, name: '营销-骑行周卡' } });
  await expect(await tab).toHaveURL(/\/pages\/partner\/bike$/);
});

test('nobody has to wait for a coupon’s click, or for the prize in a box', async ({
  page,
  gateway,
}) => {
  const order = { orderId: 1, orderState: 90, orderTrans: { transRelNo: '1' } };
  // With this order in every answer, the fair offers 我的奖品 from the start and nothing has to be
  // bought first.
  gateway.always(market('pageOrder'), { data: { records: [order] } });
  // Each row names a page, the button to press and the call whose answer is held. `as const` keeps
  // the names as literals, so that they fit the type of the screen.
  for (const [name, opener, call] of [
    ['AgriculturalFairPage', '我的奖品', market('userPrizeQuery')],
    ['DidiCouponPage', '立即领取骑行周卡', '/aba/v2/addUserBehavior'],
  ] as const) {
    await openScreen(page, gateway, { name });
    const release = holdAnswers(gateway, call);
    await button(page, opener).click();
    await untilTapsCount(page);
    // The answer is still out at this point, so leaving must not depend on it. It is released only
    // once the home page shows.
    await button(page, '返回').click({ timeout: 5000 });
    await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
    release();
  }
});

test.describe('the questionnaire', () => {
  async function push(page: Page) {
    // The app has to be up before the message is emitted.
    await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
    await untilTapsCount(page);
    // The payload is itself JSON text, so `gtType` sits inside a string and not in the message
    // object.
    const message = { type: 'payload', payload: '{"gtType":4}' };
    await page.evaluate(
      (one) => window.phone.emit('app', 'receiveRemoteNotification', one),
      message,
    );
  }

  async function handInAndReturn(page: Page) {
    await pressOnPage(page, '问卷调查', '提交问卷', '提交成功');
    await shows(page, '感谢您参与问卷调研!');
    await button(page, '返回').click();
    // The stand-in's review takes three seconds.
    await page.waitForTimeout(2500);
    // The pause covers 2.5 of the 3 seconds, and `push` waits on its own before it emits. This
    // second message brings up the result of the review.
    await push(page);
  }

  test('starts by itself, can be resumed, and gives its prizes one by one', async ({
    page,
    gateway,
  }) => {
    await page.goto('/');
    await push(page);
    await expect(page.locator('iframe[title="问卷调查"]')).toBeVisible();
    // Leaving a running questionnaire asks for confirmation first, and that dialog also offers the
    // way back into it.
    await page.evaluate(() => window.phone.back());
    await untilTapsCount(page);
    await dialog(page, /确认操作/)
      .getByRole('button', { name: '查看问卷' })
      .click();
    await handInAndReturn(page);

    await shows(page, '138****0001');
    await button(page, '同意授权').click();
    await shows(page, '已授权');
    await button(page, '立即领取').click();
    await button(page, '好的').click();
    await shows(page, '已领取');
    expect(gateway.riders.owner.points).toBe(220);
    // Two messages and an interruption still make a single start.
    expect(sentTo(gateway, 'userGpDoMission')).toHaveLength(1);
  });

  test('is chosen by a listed rider, and may be rejected', async ({ page, preset }) => {
    // Replaces the session preset before each test. Token and user id must name the same rider.
    await preset({ ...session, token: 't-1003-1', userId: 1003 });
    await page.goto('/');
    await push(page);
    await untilTapsCount(page);
    // This rider gets a choice of questionnaires, where the rider above was taken straight into
    // one.
    await page.getByRole('button', { name: /^管理岗位问卷/ }).click();
    await button(page, '确定').click();
    await handInAndReturn(page);
    await shows(page, '很遗憾!');
  });

  test('leaves the login page open when its start ends the session', async ({ page, gateway }) => {
    // Here `1003` is the code of an answer, not the rider of the previous test. The message below
    // triggers the call that receives it.
    gateway.next(market('userGpDoMission'), { code: '1003', message: '请重新登录' });
    await page.goto('/');
    await push(page);
    await says(page, '请重新登录');
    await untilTapsCount(page);
    // Looked at after a wait, so a login page that opens and is closed again by the failed start
    // would be noticed.
    await expect(button(page, '登录')).toBeVisible();
  });
});
