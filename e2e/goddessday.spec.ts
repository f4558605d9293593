/*
 * Follows a campaign that gives away skins for the ride screen and sells blind boxes. The tests go
 * from claiming a skin to wearing it, from entering a friend's code to the friend's extra
 * purchase, and from paying for a box to opening it. The last one makes calls fail and checks
 * which parts of the screen go with them. The right to buy links the tests: it is 1 at first, 2
 * after a friend has helped and 0 once used.
 */
import { sent, untilChecked } from './support/campaignSteps';
import { openScreen } from './support/openScreen';
import { answerIn } from './support/payApps';
import { button, field, goTo, says, session, stored } from './support/rider';
import { expect, test } from './support/test';

const CAMPAIGN = { name: 'ErliuGoddessDayPage' } as const;

test('from the vuv tab to the skins, one of which the rider then wears', async ({
  page,
  preset,
}) => {
  await preset(session);
  await page.goto('/');
  await page.getByRole('tab', { name: 'vuv' }).click();
  await goTo(page, '去参与');
  // A skin can be tapped before it is owned, but that only gives a message. Its label changes from
  // 未获取 to 7天 after the claim.
  await page.getByRole('radio', { name: '紫藤花语，未获取' }).click();
  await says(page, '皮肤未获取');
  await button(page, '去乘车').click();
  await says(page, '请先领取免费主题皮肤');

  await button(page, '立即领取').click();
  await button(page, '好的').click();
  await page.getByRole('radio', { name: '紫藤花语，7天' }).click();
  await button(page, '应用所选皮肤').click();
  await expect(button(page, '已应用当前皮肤')).toBeDisabled();
  // The choice is kept in storage, and its 5 is the same number that the ride screen's image path
  // must contain at the end.
  await expect.poll(() => stored(page, 'defaultSkin')).toMatchObject({ skinType: 5 });

  await goTo(page, '预览蜜桃晨光');
  await expect(button(page, '去乘车')).toBeHidden();
  await button(page, '返回').click();
  await goTo(page, '去乘车');
  await expect(page.locator('img[src*="/skins/5/page"]').last()).toBeAttached();
});

test("a friend's code is entered once, and counts for the friend", async ({
  page,
  gateway,
  preset,
}) => {
  const colleague = { id: 1003, loginName: '13800000003' };
  // The later keys replace those of the session, so token, id and profile all belong to the same
  // other user.
  await preset({ ...session, token: 't-1003-1', userId: 1003, userInfo: colleague });
  await openScreen(page, gateway, CAMPAIGN);
  await button(page, '立即领取').click();
  await page.getByRole('dialog', { name: '女神皮肤仅限女性用户领取' }).getByText('好的').click();

  await field(page, '请输入邀请码').fill(' A1B2 ');
  await button(page, '帮助助力').click();
  // The code was typed with a space on either side; the field ends up with the trimmed A1B2 and is
  // locked, so it can't be sent twice.
  await expect(button(page, '已助力')).toBeDisabled();
  await expect(field(page, '请输入邀请码')).toHaveValue('A1B2');
  await expect(field(page, '请输入邀请码')).not.toBeEditable();

  // Now the rider whom the code helped. The screen is opened anew to load the right to buy, which
  // has grown from 1 to 2.
  await preset(session);
  await openScreen(page, gateway, CAMPAIGN);
  await expect(button(page, '购买盲盒（2次）')).toBeVisible();
  await goTo(page, '已邀请4人');
  await expect(page.getByText('138****0003')).toBeVisible();
});

for (const os of ['android', 'ios']) {
  test(`a blind box is paid for and opened on ${os}`, async ({ page, gateway, preset }) => {
    await preset(session);
    await page.clock.install();
    await openScreen(page, gateway, CAMPAIGN, `/?os=${os}`);
    await goTo(page, '购买盲盒（1次）');
    await expect(page.getByText('￥3.8')).toBeVisible();
    await button(page, '立即支付').click();
    await answerIn(page, '支付宝', '支付成功');
    await untilChecked(page, () => sent(gateway, 'freshOrderPay'));
    await page.getByRole('dialog', { name: '支付成功' }).getByRole('button').click();
    await expect(page.getByText('299份')).toBeVisible();

    await button(page, '拆盲盒，出行盲盒').click();
    const opening = page.getByRole('dialog', { name: '正在拆盲盒' });
    await expect(opening).toBeVisible();
    // Back must not cut the opening short: the box is already being opened, and the prize still
    // appears after 2500 ms of page time.
    await page.evaluate('phone.back()');
    await page.clock.fastForward(2500);
    await page.getByRole('dialog', { name: '恭喜获得乘车券*3' }).getByText('好的').click();
    await expect(button(page, '去查看，乘车券*3')).toBeVisible();
    // The only purchase is used up. The button stays pressable at 0 and explains itself with a
    // message.
    await button(page, '购买盲盒（0次）').click();
    await says(page, '当前暂不能购买盲盒');
  });
}

test('what did not load says so, and a right is none until the server says it', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(session);
  gateway.always('/market/market/userGpMissionStatus', { code: '6006' });
  await openScreen(page, gateway, CAMPAIGN);
  await expect(page.getByText('加载失败')).toHaveCount(3);
  // Not even a count of 0 may be shown here, because the right to buy is unknown until the status
  // has loaded.
  await expect(page.getByText(/^购买盲盒/)).toHaveCount(0);
  gateway.always('/market/market/userGpMissionStatus', {});
  await button(page, '重新加载').first().click();
  await expect(button(page, '购买盲盒（1次）')).toBeVisible();
  await expect(page.getByText('加载失败')).toHaveCount(0);

  // Nor does a call that failed take away what doesn't need it.
  for (const path of ['auth/auth/skin/getUserSkinListForGirl', 'market/market/shareFriendList'])
    gateway.always(`/${path}`, { code: '6006' });
  await openScreen(page, gateway, CAMPAIGN);
  await expect(page.getByText('加载失败')).toHaveCount(2);
  for (const name of ['立即领取', '去乘车', '邀请助力'])
    await expect(button(page, name)).toBeVisible();
});
