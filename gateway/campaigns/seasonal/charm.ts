/*
 * Defines a campaign of four groups: tasks that earn points, a ranking by those points, a timed
 * sale and an exchange of points for cards. The score is not kept as a number: `charmOf` adds it
 * up from the visitor's records in `tasks` whenever the ranking or the rider's own place is asked
 * for. The owner's first records come from the two `start` hooks, while the rivals are fixed in
 * code.
 */
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { completeMission, recordsIn } from '../../missions/engine';
import type { GroupData, MissionData, Visit } from '../../missions/GroupData';
import { giftPrize, picturePrize, pointsPrize, ticketPrize } from '../../missions/prizeKinds';
import { RUNNING, type Campaign } from '../Campaign';

import { emblemOf, rules } from './parts';

const theme = themes.charm;

const HOUR_MS = 3_600_000;

/**
 * Code, name, icon and points. A task's position gives its mission id, and `charmOf` turns the id
 * back into a position, so a change of order also changes what `DONE` means.
 */
const TASKS = [
  ['yxLightsA', '开启挑战', 'flag', 5],
  ['yxLightsB', '扫码乘车', 'bus', 10],
  ['appShareFriend', '邀请好友', 'users', 20],
  ['cfOrder', '参与公交众筹', 'heart-handshake', 2.5],
] as const;
const FIRST_TASK = 4001;

/** What the phone's owner has done on the last days, by the task's place in the list. */
const DONE = [1, 2, 1, 3, 2, 1];

const tasks: GroupData = {
  groupCode: 40,
  groupName: theme.title,
  days: RUNNING,
  settings: { title: '完成任务赢魅力值，冲榜拿好礼' },
  groupRoleDesc: rules(
    '开启挑战后，乘车、邀请好友、参与众筹均可获得魅力值。',
    '按魅力值排名发放榜单奖励。',
  ),
  missions: TASKS.map(([missionCode, missionName, icon, litP], at) => ({
    ...{ missionId: FIRST_TASK + at, missionCode, missionName },
    pictures: [emblemOf(icon, theme)],
    settings: { litP },
    repeat: at === 0 ? 'once' : 'free',
  })),
  // Spaces the completions 17 hours apart, oldest first: the first of the six lies 102 hours
  // before the visit and the last 17. `DONE` holds no 0, so the opening task is left for the
  // rider.
  start(visit) {
    if (visit.rider !== visit.riders.owner) return;
    DONE.forEach((task, at) => {
      const now = visit.now - (DONE.length - at) * 17 * HOUR_MS;
      completeMission(tasks, FIRST_TASK + task, { ...visit, now });
    });
  },
};

/**
 * Mission 4003 leads to `TASKS[2]` and adds 20. The owner's six starting completions come to 72.5.
 * The lookup relies on each record of this group carrying one of the four task ids.
 */
const charmOf = (visit: Visit) =>
  recordsIn(tasks, visit).reduce(
    (sum, { missionId = 0 }) => sum + TASKS[missionId - FIRST_TASK]![3],
    0,
  );

/**
 * Points fall from 110 to 23 in steps of 3. `score` depends on this descending order to find the
 * nearest rival ahead.
 */
const RIVALS = Array.from({ length: 30 }, (_, at) => ({
  userMissionId: 40_000 + at,
  userNumber: `139****${2468 + at * 137}`,
  litP: 110 - at * 3,
}));

/**
 * The visitor is appended last and the sort is stable, so on equal points the rival stays ahead,
 * as `score` counts it too.
 */
export function charmRanking(visit: Visit) {
  const { id, phone } = visit.rider;
  const own = { userMissionId: id, userNumber: `${phone.slice(0, 3)}****${phone.slice(-4)}` };
  return [...RIVALS, { ...own, litP: charmOf(visit) }].sort((one, other) => other.litP - one.litP);
}

/**
 * With 72.5 points, 13 rivals are level or ahead, so the place is 14 and the nearest of them has
 * 74. With nobody ahead the place is 1 and `beforeLitPoints` is undefined.
 */
function score(_: unknown, visit: Visit) {
  const litPoints = charmOf(visit);
  const ahead = RIVALS.filter(({ litP }) => litP >= litPoints);
  return { litPoints, rankingNo: ahead.length + 1, beforeLitPoints: ahead.at(-1)?.litP };
}

const ranking: GroupData = {
  groupCode: 41,
  groupName: '魅力排行榜',
  days: RUNNING,
  groupRoleDesc: rules('魅力值在任务完成后自动到账。', '魅力值相同时，先达到者排名靠前。'),
  missions: [
    {
      missionId: 4101,
      missionName: '第1–15名',
      prizes: [giftPrize(104_101, '鲜花礼盒')],
      customData: score,
    },
    { missionId: 4102, missionName: '第16–30名', prizes: [ticketPrize(104_102, '公交体验券')] },
    { missionId: 4103, missionName: '第31–100名', prizes: [pointsPrize(104_103, 50)] },
  ],
  // Place 14 lies in the first band, so the owner gets that band's mission here. The score itself
  // is not consulted.
  start(visit) {
    if (visit.rider === visit.riders.owner) completeMission(ranking, 4101, visit);
  },
};

const sale: GroupData = {
  groupCode: 42,
  groupName: '限时秒杀',
  days: RUNNING,
  settings: { title: '每场限量，售完即止' },
  missions: [
    {
      missionId: 4201,
      missionName: '澈港公交马克杯',
      days: [-1, 1],
      pictures: ['/images/things/cup.svg'],
      settings: { goodsId: 201, note: '正在秒杀，每人限购2件' },
    },
    {
      missionId: 4202,
      missionName: '双层巴士观光券',
      days: [2, 3],
      pictures: ['/images/things/ticket-3.svg'],
      settings: { goodsId: 106, note: '两天后开抢' },
    },
  ],
};

/**
 * The price charged and the price shown come from the same `points`. The description gives double
 * that as the full price, 100 for a card of 50, to agree with the half-price title of the group.
 */
const card = (
  missionId: number,
  missionName: string,
  icon: string,
  points: number,
): MissionData => ({
  ...{ missionId, missionName, cost: points },
  pictures: [emblemOf(icon, theme)],
  settings: { points, desc: `${points * 2}积分` },
  prizes: [picturePrize(100_000 + missionId, missionName, emblemOf(icon, theme))],
});

const exchange: GroupData = {
  groupCode: 43,
  groupName: '积分兑换',
  days: RUNNING,
  settings: { title: '女神节限定典藏卡，五折兑换' },
  missions: [card(4301, '玫瑰典藏卡', 'flower', 50), card(4302, '皇冠典藏卡', 'crown', 500)],
};

export const charm: Campaign = {
  route: 'WomenDayPage',
  theme,
  emblem: 'crown',
  groups: [tasks, ranking, sale, exchange],
};
