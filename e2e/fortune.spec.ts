/*
 * Plays a card-collecting campaign through as a signed-in rider, as a guest, and after the
 * campaign has ended. Status reloads are held back at chosen moments, to show that the page acts
 * on what the rider just did without waiting for the server. The first test is one long chain: the
 * sign-in completes the set, the set buys a draw, the draw gives a prize, and the detail lists
 * then show rows for these steps. The later tests each start afresh and check sharing, refusals
 * and failed loads.
 */
import type { Page } from '@playwright/test';

import { drawLottery, holdStatuses, scansAsGift, sent } from './support/campaignSteps';
import { openScreen } from './support/openScreen';
import { button, goTo, says, session, untilTapsCount } from './support/rider';
import { expect, test } from './support/test';

const CAMPAIGN = { name: 'ErliuYearActPage' } as const;

/**
 * Hidden copies of a text are left out, which the exact counts below depend on.
 */
const onView = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

test('a sign-in completes the set: poster, exchange, draw and the logs', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(session);
  await openScreen(page, gateway, CAMPAIGN);
  await expect(button(page, '立即合成')).toBeDisabled();
  await button(page, '立即签到').click();
  await says(page, '签到成功');
  await button(page, '澈河福，1张').click();
  await button(page, '关闭').click();
  // The poster is on view before a slow reload knows of it.
  const release = holdStatuses(gateway);
  await button(page, '立即合成').click();
  await button(page, '好的').click();
  await button(page, '查看海报').click();
  release();
  await button(page, '关闭').click();

  await button(page, '兑换抽奖机会').click();
  // Held a second time, so that the invitation sheet has to open while the exchange is still
  // unknown to the reloaded status. Release comes before the checks that need the new numbers.
  const releaseAgain = holdStatuses(gateway);
  await button(page, '确认兑换').click();
  await says(page, '兑换成功');
  // However slow the reload, what needs none works at once.
  await button(page, '立即邀请，得福卡').click();
  await expect(button(page, '微信好友')).toBeVisible();
  await page.evaluate('phone.back()');
  releaseAgain();
  // The exchange spends the set for one draw: 澈河福 goes from 1 to 0, and with the set broken there
  // is nothing more to exchange.
  await expect(onView(page, '您当前有1次抽奖机会')).toBeVisible();
  await expect(button(page, '澈河福，0张')).toBeVisible();
  await expect(button(page, '兑换抽奖机会')).toBeDisabled();
  await drawLottery(page, '去抽奖', '新春福袋');
  await expect(button(page, '去抽奖')).toBeDisabled();

  await goTo(page, '奖励明细');
  await button(page, '去领取，新春福袋').click();
  await scansAsGift(page);
  await button(page, '好的').click();
  await button(page, '返回').click();

  // Each entry is the button, a text and the number of rows with it. The one exchange above
  // appears as a single 已兑换 row and as five rows of -1.
  for (const [opener, text, rows] of [
    ['兑换明细', '已兑换', 1],
    ['"福"字获取明细', '-1', 5],
    ['邀请明细', '已注册', 3],
  ] as const) {
    await untilTapsCount(page);
    await button(page, opener).first().click();
    await expect(onView(page, text)).toHaveCount(rows);
    await button(page, '返回').click();
  }
  await goTo(page, '福气值明细，当前350');
  await expect(onView(page, '+50')).toHaveCount(3);
  await page.getByRole('tab', { name: '邀请好友' }).click();
  // Both tabs list gains, so the +50 rows must have left the view before the +100 rows are
  // counted.
  await expect(onView(page, '+50')).toHaveCount(0);
  await expect(onView(page, '+100')).toHaveCount(2);
});

test('sharing, inviting and the ranking prize', async ({ page, gateway, preset }) => {
  await preset(session);
  await openScreen(page, gateway, CAMPAIGN);
  await button(page, '立即分享').click();
  await expect(button(page, '微信好友')).toBeVisible();
  await expect(button(page, '关闭')).toHaveCount(0);
  // The sheet has no 关闭 button, so back is the way out. The task counts as done although no friend
  // was picked, and it is sent once.
  await page.evaluate('phone.back()');
  await expect(onView(page, '任务已完成')).toBeVisible();
  expect(sent(gateway, 'userGpDoMission')).toEqual([{ missionGroupCode: 68, missionId: 257 }]);

  await button(page, '立即邀请，得福卡').click();
  await button(page, '微信好友').click();
  await expect
    .poll(() =>
      page.evaluate("phone.calls.find((call) => call.operation === 'shareWebpage')?.args"),
    )
    .toMatchObject([
      { webpageUrl: '/pages/invitation?code=A1B2', description: '下载澈港公交APP，更多好礼等你拿' },
    ]);

  await button(page, '查看奖励').click();
  await button(page, '去领取').click();
  await says(page, '领取成功');
  // A try that fails can leave the reward open, so the next one closes it before pressing 查看奖励
  // again. The short timeout keeps one try from using up the whole wait.
  await expect(async () => {
    if (await button(page, '去领取').isVisible()) await page.evaluate('phone.back()');
    await button(page, '查看奖励').click();
    await button(page, '去领取').click();
    await expect(page.getByRole('img', { name: '二维码' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await scansAsGift(page);
});

test('after its last day the campaign sends nothing', async ({ page, gateway, preset }) => {
  await preset(session);
  // The dates are JSON inside a string, as the page expects them. The server's nowTime is the
  // first second after endDay, the earliest moment at which the campaign is over.
  const customObj = '{"stDay":"2026-02-05","endDay":"2026-02-11"}';
  gateway.always('/market/market/getMissionGroup', {
    data: { customObj, nowTime: '2026-02-12 00:00:00', missionList: [{ missionName: '第1名' }] },
  });
  await openScreen(page, gateway, CAMPAIGN);
  await expect(onView(page, '第1名')).toBeVisible();
  for (const name of ['立即签到', '立即分享', '立即邀请，得福卡', '使用乘车码，得福卡']) {
    await button(page, name).click();
    await says(page, '活动已结束，感谢您的参与');
  }
  expect([...sent(gateway, 'userGpDoMission'), ...sent(gateway, 'shareFriendCode')]).toEqual([]);
});

test('a guest who will not log in gets out', async ({ page, gateway, preset }) => {
  // Nothing of the login is stored, so the campaign opens on the login screen. Declining must end
  // on the home tab and not bring the login up again.
  await preset({ userOnceOpen: session.userOnceOpen });
  await openScreen(page, gateway, CAMPAIGN);
  await expect(button(page, '登录')).toBeVisible();
  await page.evaluate('phone.back()');
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

test('what did not load says so, and is asked for again', async ({ page, gateway, preset }) => {
  await preset(session);
  gateway.always('/market/market/userGpMissionStatus', { code: '6006' });
  await openScreen(page, gateway, CAMPAIGN);
  // Four sections depend on this one status. An unknown number of draws must not read as none,
  // while the cards and the share button, which come from elsewhere, stay usable.
  await expect(onView(page, '加载失败')).toHaveCount(4);
  await expect(onView(page, '您当前暂无抽奖机会')).toHaveCount(0);
  await expect(button(page, '意巷福，1张')).toBeVisible();
  await expect(button(page, '立即分享')).toBeVisible();
  gateway.always('/market/market/userGpMissionStatus', {});
  // One press is enough for all four sections, since they share the call.
  await button(page, '重新加载').first().click();
  await expect(onView(page, '您当前暂无抽奖机会')).toBeVisible();
  await expect(onView(page, '加载失败')).toHaveCount(0);

  gateway.always('/market/market/getUserCashGp', { code: '6006' });
  await openScreen(page, gateway, CAMPAIGN);
  await expect(onView(page, '您当前暂无抽奖机会')).toBeVisible();
  await expect(onView(page, '加载失败')).toHaveCount(1);

  gateway.always('/market/market/userOneMisStList', { code: '6006' });
  await goTo(page, '奖励明细');
  await expect(onView(page, '加载失败')).toBeVisible();
  await expect(onView(page, '暂无奖励记录')).toHaveCount(0);
});
