/*
 * Checks the spoken announcements for a chosen station: one when the bus comes near, one when it
 * arrives, and again on its next round. The test replaces the vehicle answer, moves the page's
 * clock on so that the app asks again, and reads what the phone was told to speak.
 */
import type { Page } from '@playwright/test';

import { session } from './support/rider';
import { expect, test } from './support/test';

const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';
const ROUND_MS = 10_000;
const ROUND_TRIP_MS = 40 * 60_000;

const line = { lineUuid: '12_0', statSeq: 5, s2eNum: '12' };

/** The line's next bus, so many stops before the rider's station. */
const busAt = (stops: number, busSemeter: number) => ({
  data: {
    any: {
      lineUuid: line.lineUuid,
      busListBefore: [{ busGps: '0812', lineWstationN: line.statSeq - stops, busSemeter }],
    },
  },
});

const spoken = (page: Page) =>
  page.evaluate(() =>
    window.phone.calls.filter(({ operation }) => operation === 'speak').map(({ args }) => args[0]),
  );

test('a blind rider hears each bus come near, then arrive, and again on its next round', async ({
  page,
  gateway,
  preset,
}) => {
  await preset({
    ...session,
    voiceBroadcast: {
      stationNumber: 2,
      broadcastType: 1,
      shake: 1,
      voiceNum: 1,
      DIST: '300',
      speakspeed: '5',
    },
    voiceBroadcastSta: { stationName: '会展中心' },
    voiceBroadcastLineList: [line],
  });
  // Installed before the page loads, so that the app's timers run on this clock.
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();

  gateway.always(VEHICLES, busAt(2, 900));
  await page.evaluate(() =>
    window.phone.emit('Notifications', 'foregroundService', { data: { pullInTip: '语音播报' } }),
  );
  const [near, here] = ['12路公交车距会展中心还有2站', '12路即将到站，请准备上车'];
  await expect.poll(() => spoken(page)).toEqual([near]);

  gateway.always(VEHICLES, busAt(0, 250));
  await page.clock.runFor(ROUND_MS);
  await expect.poll(() => spoken(page)).toEqual([near, here]);
  // Two more rounds with the bus unchanged must add no speech.
  await page.clock.runFor(2 * ROUND_MS);
  expect(await spoken(page)).toHaveLength(2);

  // It has gone on, and comes round again.
  gateway.always(VEHICLES, { data: {} });
  // Jumps 40 minutes, firing due timers at most once, where `runFor` would play every round in
  // between.
  await page.clock.fastForward(ROUND_TRIP_MS);
  gateway.always(VEHICLES, busAt(0, 250));
  await page.clock.runFor(ROUND_MS);
  await expect.poll(() => spoken(page)).toEqual([near, here, here]);
});
