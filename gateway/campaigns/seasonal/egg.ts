/*
 * Runs three sign-in activities, one past, one current and one to come, placed by day offsets from
 * the visit. The engine's status passes through `restate`, which gives each entry the state,
 * counters and day records of this campaign. The daily sign-ins are not stored but worked out from
 * the entry each time. What a rider can change is the current activity, by the make-up that
 * `judge` lets through.
 */
import dayjs from 'dayjs';

import { scene } from '../../../scripts/pictures/campaign';
import { box, disc } from '../../../scripts/pictures/parts';
import { picture } from '../../../scripts/pictures/picture';
import type { DayRecord, UserMissionStatus } from '../../../src/api/missionRecords';
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { completeMission } from '../../missions/engine';
import type { GroupData, MissionData, PrizeData, Visit } from '../../missions/GroupData';
import { RUN } from '../../missions/Ledger';
import { serverTime } from '../../missions/period';
import { giftPrize, lotteryChance } from '../../missions/prizeKinds';
import { takePrizes } from '../../missions/prizes';
import { Refusal } from '../../refusal';
import { RUNNING, type Campaign } from '../Campaign';
import { drawn } from '../drawn';

import { emblemOf, rules } from './parts';

const theme = themes.egg;

const [PAST, CURRENT, COMING] = [3201, 3202, 3203];
/**
 * An unverified activity and a missed day share -1 without clashing, as the first is set on an
 * activity's entry and the second on a day record.
 */
const [TO_COME, TO_VERIFY, MISSED] = [-2, -1, -1];
const DAYS_NEEDED = 5;
/** Counted from today. */
const FIRST_DAYS = { [PAST]: -20, [CURRENT]: -4, [COMING]: 7 };
/**
 * An offset from today. The current activity's five days run from -4 to 0, so this is its third;
 * the days of the other two activities never reach it.
 */
const MISSED_DAY = -2;

const banner = drawn('egg-banner', () => scene(theme));
const ground = drawn('egg-ground', () =>
  picture(
    323,
    110,
    box(0, 0, 323, 110, 0, theme.pale),
    disc(10, 110, 50, theme.ground),
    disc(315, 0, 44, theme.ground),
  ),
);

/**
 * The period ends six days after the first day, so it is longer than the five days needed: the
 * current activity lasts from -4 to 2.
 */
const activity = (
  missionId: number,
  missionName: string,
  icon: string,
  prize: PrizeData,
): MissionData => ({
  ...{ missionId, missionName, prizes: [prize] },
  days: [FIRST_DAYS[missionId]!, FIRST_DAYS[missionId]! + 6],
  pictures: [banner, ground, emblemOf(icon, theme)],
  settings: { fSize: DAYS_NEEDED },
});

/** The rider has signed on each of the first days, but for one of the current activity. */
function daysOf({ missionId, missionGroupCode, userMissionId }: UserMissionStatus, now: number) {
  return Array.from({ length: DAYS_NEEDED }, (_, at): DayRecord => {
    const day = FIRST_DAYS[missionId]! + at;
    const finishTime = serverTime(dayjs(now).add(day, 'day').startOf('day'));
    // Once the make-up has completed the activity, its entry has a `userMissionId` and the gap
    // closes.
    const isMissed = day === MISSED_DAY && !userMissionId;
    // The made-up ids stay distinct within an activity and between activities: the current one
    // yields 32020 to 32024.
    const state = isMissed ? { runStatus: MISSED } : { userMissionId: missionId * 10 + at };
    return { missionId, missionGroupCode, finishTime, ...state };
  });
}

/**
 * The order of the checks matters: a rider without an identity sees every activity as awaiting
 * verification, even the one to come, and neither early return adds counters or day records.
 */
function restated(entry: UserMissionStatus, { rider, now }: Visit): UserMissionStatus {
  if (!rider.identity) return { ...entry, runStatus: TO_VERIFY };
  if (entry.missionId === COMING) return { ...entry, runStatus: TO_COME };
  const isWhole = !!entry.userMissionId;
  // Before the make-up the unbroken run is yesterday and today, 2 days, which equals
  // `-MISSED_DAY`, with one make-up left. Afterwards it is 5 with none left.
  const counts = { runningDay: isWhole ? DAYS_NEEDED : -MISSED_DAY, amendsSize: isWhole ? 0 : 1 };
  return {
    ...entry,
    runStatus: entry.runStatus === RUN.toPickUp ? RUN.taken : entry.runStatus,
    todayDoFlag: entry.missionId === CURRENT,
    customResp: JSON.stringify(counts),
    tskUserMissions: daysOf(entry, now),
  };
}

/** The one report that is left to a rider is the make-up, which completes the current activity. */
const signIns: GroupData = {
  groupCode: 32,
  groupName: theme.title,
  days: RUNNING,
  groupRoleDesc: rules(
    '使用敬老乘车码乘车，当天即完成签到。',
    '每期可补签一次，连续签到5天可参加抽奖。',
  ),
  missions: [
    activity(PAST, '第一期 鲜鸡蛋', 'egg', giftPrize(103_201, '鲜鸡蛋一盒')),
    activity(
      CURRENT,
      '第二期 五常大米',
      'wheat',
      lotteryChance(103_202, [giftPrize(103_212, '五常大米一袋')]),
    ),
    activity(
      COMING,
      '第三期 纯牛奶',
      'milk',
      lotteryChance(103_203, [giftPrize(103_213, '纯牛奶一箱')]),
    ),
  ],
  // The past activity's prizes are taken as soon as it is completed, so a verified rider finds it
  // finished.
  start(visit) {
    if (visit.rider.identity) takePrizes(completeMission(signIns, PAST, visit), visit);
  },
  judge({ mission }, { rider }) {
    if (!rider.identity || mission.missionId !== CURRENT) throw new Refusal('3120', '暂无补签次数');
  },
  restate: (status, visit) => ({
    ...status,
    userMissionStList: status.userMissionStList?.map((entry) => restated(entry, visit)),
  }),
};

export const egg: Campaign = { route: 'EggActivityPage', theme, emblem: 'egg', groups: [signIns] };
