/*
 * Sets a reminder for the station to board at and the stop to get off at, then moves the page's
 * clock to let the bus come. The gateway plays the bus: busAt gives its place, and a dropped
 * answer stands for a lost network. The clock is installed before the screen opens, as the checks
 * depend on its timers.
 */
import type { Page } from '@playwright/test';

import { openScreen } from './support/openScreen';
import { button, session, stored } from './support/rider';
import { expect, test } from './support/test';

const VEHICLES = '/nextbus/nextbus/v2/getLineInfoById';
const CHECK_MS = 20_000;

/** The line's next bus has come to this station. */
const busAt = (lineWstationN: number) => ({
  data: { busListBefore: [{ busGps: '0812', lineWstationN, busSemeter: 900, busTime: 120 }] },
});

const notices = (page: Page) => page.getByRole('complementary', { name: '手机通知' });

test('a reminder tells of the bus, then of the stop to get off at, but never without a network', async ({
  page,
  gateway,
  preset,
}) => {
  await preset({ ...session, firstnotifee: '1' });
  await page.clock.install();
  gateway.always(VEHICLES, { data: {} });
  const params = { lineUuid: '12_0', cur_station_name: '文化宫' };
  await openScreen(page, gateway, { name: 'RouteDetailPage', params });

  const choose = async (stops: string) => {
    await button(page, '提醒').last().click();
    await page.getByRole('radio', { name: stops }).click();
  };
  await button(page, '提醒').click();
  await choose('1站');
  await button(page, '5 会展中心').click();
  await choose('1站');
  await button(page, '设置提醒').click();
  await expect(notices(page)).toContainText('已为您预约到文化宫和会展中心的提醒，请时刻关注');

  const arrival = page.getByRole('dialog', { name: /^温馨提示/ });
  // The second value is 4 because the stop to get off at is number 5 and the reminder was set to 1
  // stop ahead: 5 - 4 = 1.
  for (const reached of [1, 4]) {
    gateway.always(VEHICLES, { dropped: true });
    // Ten minutes are 600 s, room for 30 checks of 20 s that all go unanswered and must not raise
    // a reminder.
    await page.clock.runFor(10 * 60_000);
    await expect(arrival).toHaveCount(0);
    gateway.always(VEHICLES, busAt(reached));
    await page.clock.runFor(CHECK_MS);
    await expect(arrival).toContainText('距您1站');
    await button(page, '关闭').click();
  }
  await expect(notices(page)).toContainText('您预约的0812班车据您还有1站 ,请您做好上车准备');
  await expect(notices(page)).not.toContainText('已为您预约到');
  expect(await stored(page, 'setWarning')).toBe('');
});
