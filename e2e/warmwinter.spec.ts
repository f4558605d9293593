/*
 * Plays the winter campaign through twice, once at the check-in point and once away from it. The
 * steps build on one another: check in, take the reward or put it off, then draw. Buttons are
 * found by names that join an action and its subject, so a changed name shows that the state has
 * moved on.
 */
import { drawLottery, scansAsGift, sent } from './support/campaignSteps';
import { openScreen } from './support/openScreen';
import { button, goTo, session } from './support/rider';
import { expect, test } from './support/test';

test.beforeEach(({ preset }) => preset(session));

test('at the point every check-in can be made, each with its reward', async ({ page, gateway }) => {
  await openScreen(page, gateway, { name: 'WarmWinterPage' });
  await button(page, '打卡，暖心早班车').click();
  await button(page, '立即领取').click();
  await page.getByRole('dialog', { name: '恭喜获得30积分' }).getByText('好的').click();
  expect(sent(gateway, 'userDoMission')).toEqual([
    { missionGroupCode: 66, missionId: 241, finishLocation: '1_30_120' },
  ]);
  await button(page, '查看寄语，暖心早班车').click();
  await button(page, '我知道了').click();

  // Closing the reward leaves it unclaimed, to be fetched afterwards through its own entry, 奖励2.
  await button(page, '打卡，一杯热姜茶').click();
  await button(page, '关闭').click();
  await button(page, '去领取，奖励2').click();
  await button(page, '好的').click();
  for (const name of ['围炉话冬至', '初雪落澈港', '灯火待归人']) {
    await button(page, `打卡，${name}`).click();
    await button(page, '关闭').click();
  }
  // Two check-ins above and three in the loop make 5.
  await expect(page.getByText('5/5')).toBeVisible();

  await drawLottery(page, '去抽奖，抽羊绒围巾', '羊绒围巾');
  await drawLottery(page, '去抽奖，奖励4', '暖手宝');
  await button(page, '查看奖励，奖励4').click();
  await scansAsGift(page);
  await button(page, '好的').click();
  await goTo(page, '查看奖励，雪人纪念卡');
  await expect(page.getByRole('heading', { name: '数字典藏馆' })).toBeVisible();
  await expect(
    page.getByText('雪人纪念卡', { exact: true }).filter({ visible: true }),
  ).toBeVisible();
});

test('far away one check-in a day gives its lucky bag', async ({ page, context, gateway }) => {
  // Latitude 30.1 is about 11 km from the 30 in the finishLocation above. Here the mission is sent
  // without a finishLocation.
  await context.setGeolocation({ latitude: 30.1, longitude: 120 });
  await openScreen(page, gateway, { name: 'WarmWinterPage' });
  await button(page, '打卡，围炉话冬至').click();
  await button(page, '立即领取').click();
  await scansAsGift(page);
  await expect(page.getByText('还剩100个福袋')).toBeVisible();
  await button(page, '好的').click();
  // The pattern covers the check-in buttons of the other missions too, so one check-in has used up
  // the day.
  await expect(page.getByRole('button', { name: /^打卡，/ })).toHaveCount(0);
  expect(sent(gateway, 'userDoMission')).toEqual([{ missionGroupCode: 66, missionId: 243 }]);
});
