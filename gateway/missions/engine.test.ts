/*
 * Plays missions through the market service's handlers, with the clock and the riders in the
 * test's hands. Two groups made of data alone are added to the engine's list, one running and one
 * past, so the rules are tested apart from any campaign. Each test calls `servers` for its own
 * riders, payments and uploads, and moves time by changing `world.now`.
 */
import type { UserGroupStatus } from '../../src/api/missionRecords';
import { Payments } from '../Payments';
import { Riders } from '../Riders';
import type { Fields } from '../service';
import { market } from '../services/market';
import { Uploads } from '../Uploads';

import { groups } from './groups';
import { giftPrize, lotteryChance, pointsPrize } from './prizeKinds';
import { handOver } from './prizes';

const DAY_MS = 86_400_000;

// The list is shared and changed in place, once, before the tests run; `findGroup` searches this
// same array. Group 900 runs from yesterday to tomorrow, while 901 ended two days ago.
groups.push(
  {
    groupCode: 900,
    days: [-1, 1],
    missions: [
      { missionId: 9001, times: 2, repeat: 'daily', prizes: [pointsPrize(9001, 7)] },
      { missionId: 9002, missionName: '换福袋', cost: 100, prizes: [giftPrize(9002, '福袋', 1)] },
    ],
    groupPrize: { after: 2, prizes: [lotteryChance(9003, [pointsPrize(9004, 1)])] },
  },
  { groupCode: 901, days: [-9, -2], missions: [{ missionId: 9011 }] },
);

function servers() {
  const world = {
    riders: new Riders(),
    payments: new Payments(),
    uploads: new Uploads(),
    now: Date.now(),
  };
  // `world` is spread anew for each request, so a changed `world.now` holds from the next call on.
  const ask = <Data>(path: string, data: Fields = {}, rider = world.riders.owner) =>
    market[`/market/${path}`]!({ ...world, rider, headers: {}, data }) as Data;
  const status = (rider = world.riders.owner) =>
    ask<UserGroupStatus>('userGpMissionStatus', { missionGroupCode: 900 }, rider);
  const states = (rider?: typeof world.riders.owner) =>
    status(rider).userMissionStList?.map(({ runStatus }) => runStatus);
  return { world, ask, status, states };
}

const daily = { missionGroupCode: 900, missionId: 9001 };
const exchange = { missionGroupCode: 900, missionId: 9002 };

it('plays a group that is only data through to its lottery', () => {
  const { world, ask, status, states } = servers();
  ask('userDoMission', daily);
  expect(status().userMissionStList?.[0]?.customData).toBe('{"overSize":1,"fSize":2}');
  // One report of the two needed leaves the record open, so there is nothing to take yet.
  expect(() => ask('userTakePrize', daily)).toThrow('任务尚未完成');
  ask('userDoMission', daily);
  expect(() => ask('userDoMission', daily)).toThrow('今日任务已完成');
  ask('userTakePrize', daily);
  expect(() => ask('userTakePrize', daily)).toThrow('奖品已领取');

  const { userMissionId } = ask<Fields>('userDoMission', exchange);
  ask('takePrizeByUserMisId', { missionId: 9002, userMissionId });
  // The daily prize is taken (3), while the gift still waits to be picked up (2).
  expect(states()).toEqual([3, 2]);
  const code = ask<Fields>('getOfflineTakeCode', { takeRelType: 900, takeRelId: userMissionId });
  // The same code hands the gift over once; the second try gives false.
  expect([1, 2].map(() => handOver(code.takeRelTypeName, world.riders))).toEqual([true, false]);

  // Two different missions are done, which meets `after: 2`, so the group's own prize is there: a
  // lottery chance whose single draw is one point.
  ask('takeRafflePrize', { userPrizeId: status().prizeVoList?.[0]?.userPrizeId });
  expect(status().runStatus).toBe(3);
  const { records } = ask<{ records: Fields[] }>('listpointlog');
  expect(records.map(({ points }) => points)).toEqual([1, -100, 7, 120]);
  // 120 to begin with, 7 from the daily mission, 100 spent on the gift and 1 drawn: 28.
  expect(world.riders.owner.points).toBe(28);

  world.now += DAY_MS;
  // The daily mission is open again on the next day; the one that can be done once keeps its
  // state, now 3 because the gift was handed over.
  expect(states()).toEqual([0, 3]);
});

it('refuses what is out of time, out of points or out of stock', () => {
  const { world, ask, states } = servers();
  const other = world.riders.byPhone('13800000002')!;
  expect(() => ask('userDoMission', { missionGroupCode: 901, missionId: 9011 })).toThrow(
    '活动时间',
  );
  expect(() => ask('userDoMission', exchange, other)).toThrow('积分不足');
  expect(states(other)).toEqual([0, 0]);

  other.points = 100;
  // Both riders can complete the exchange although the stock is 1: a copy counts against it when
  // taken, not when won.
  for (const rider of [world.riders.owner, other]) ask('userDoMission', exchange, rider);
  ask('userTakePrize', exchange);
  expect(() => ask('userTakePrize', exchange, other)).toThrow('奖品已发完');
  expect(states(other)).toEqual([0, 4]);
});

it('begins the sign-in anew after seven days', () => {
  const { world, ask } = servers();
  // Each entry shows how many days are signed before and after that day's sign-in.
  const signed = Array.from({ length: 8 }, () => {
    world.now += DAY_MS;
    const before = ask<unknown[]>('listsignstatus').length;
    ask('signAdd', { missionId: '1' });
    return `${before}→${ask<unknown[]>('listsignstatus').length}`;
  });
  // On the eighth day the list is empty before the sign-in, so a new round begins at one.
  expect(signed.slice(5)).toEqual(['5→6', '6→7', '0→1']);
  // The opening 120, a full round of 5+5+10+10+15+15+30 = 90, and 5 for the first day of the next.
  expect(world.riders.owner.points).toBe(120 + 90 + 5);
});
