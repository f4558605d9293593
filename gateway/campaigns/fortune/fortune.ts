/*
 * Runs a card-collecting campaign: tasks earn cards, and a full set of cards buys a chance in a
 * draw. The groups meet in shared state. `tasks` adds to the card account through `giveCard`, and
 * `cards` tests it with `holdsSet` before spending from it with `takeSet`. Fortune points take a
 * separate path: `fortuneLog` holds the gains as mission records, and `ranking` adds them up
 * through `fortuneOf`. The phone's owner starts with gains and a place in the ranking, so those
 * two groups have something to show.
 */
import dayjs from 'dayjs';

import { theme } from '../../../src/pages/campaigns/fortune/theme';
import { wonAnswers } from '../../missions/answers';
import { completeMission, recordsIn } from '../../missions/engine';
import type { GroupData, Visit } from '../../missions/GroupData';
import { RUN, type MissionRecord } from '../../missions/Ledger';
import { isToday } from '../../missions/period';
import { giftPrize, lotteryChance, pointsPrize, ticketPrize } from '../../missions/prizeKinds';
import { isChance } from '../../missions/prizes';
import { Refusal } from '../../refusal';
import { RUNNING, type Campaign } from '../Campaign';
import { earlierFriends } from '../friends';

import { giveCard, holdsSet, takeSet } from './cardAccount';
import { pictures } from './pictures';

const [RIDES, SIGN_IN, SHARE] = [255, 256, 257];
const [RIDE_GAIN, INVITE_GAIN] = [260, 261];
const [FIRST_PLACES, POSTER, EXCHANGE] = [262, 271, 272];

const FRIENDS = 2;
const DAYS_IN_ROUND = 7;
const DAY_MS = 86_400_000;

const base = { groupName: theme.title, days: RUNNING };
const isOwner = ({ rider, riders }: Visit) => rider === riders.owner;

const invitations: GroupData = {
  ...base,
  groupCode: 67,
  missions: [{ missionId: 254, missionName: '邀请新用户注册' }],
  friends: (visit) => earlierFriends(visit, FRIENDS),
};

/** Days in a row up to today, or up to yesterday while today is open, within the round. */
function signedDays(records: MissionRecord[], now: number): number {
  // Compares by day, not by hours passed: `ago` moves the moment of comparison back in whole days,
  // and several records on one day still count as one.
  const hasSigned = (ago: number) => records.some(({ time }) => isToday(time, now - ago * DAY_MS));
  const first = hasSigned(0) ? 0 : 1;
  let days = 0;
  while (hasSigned(first + days)) days++;
  // A full round reads as 7 on the day it is completed and as 0 from the next day until a new
  // sign-in. Seven days ending today give 7 % 7 = 0, so the fallback returns 7; seven ending
  // yesterday return 0; eight ending today return 1.
  return days % DAYS_IN_ROUND || (first === 0 ? DAYS_IN_ROUND : 0);
}

const tasks: GroupData = {
  ...base,
  groupCode: 68,
  missions: [
    { missionId: RIDES, customData: (_, visit) => `${isOwner(visit) ? 1 : 0}/2` },
    {
      missionId: SIGN_IN,
      repeat: 'daily',
      customData: (records, { now }) => `${signedDays(records, now)}/${DAYS_IN_ROUND}`,
    },
    { missionId: SHARE },
  ],
  onDone(record, visit) {
    record.runStatus = RUN.taken;
    giveCard(record.missionId === SIGN_IN ? '每日签到' : '分享活动', visit);
    const signIns = recordsIn(tasks, visit).filter(({ missionId }) => missionId === SIGN_IN);
    // The bonus of two further cards falls due when the run reaches 7, so the seventh sign-in in a
    // row brings three cards in all. Sharing stops here with its single card.
    if (record.missionId !== SIGN_IN || signedDays(signIns, visit.now) < DAYS_IN_ROUND) return;
    giveCard('连续签到7天', visit);
    giveCard('连续签到7天', visit);
  },
};

const gains = [
  { missionId: RIDE_GAIN, missionName: '使用乘车码乘坐公交车', settings: { litP: 50 } },
  { missionId: INVITE_GAIN, missionName: '邀请好友', settings: { litP: 100 } },
];

const fortuneLog: GroupData = {
  ...base,
  groupCode: 69,
  missions: gains.map((gain) => ({ ...gain, repeat: 'free' })),
  start(visit) {
    if (!isOwner(visit)) return;
    const { rider, riders, now } = visit;
    // The five gains lie a day apart, oldest first, from four days and an hour ago up to an hour
    // ago. They add up to 3 × 50 + 2 × 100 = 350 points.
    [RIDE_GAIN, RIDE_GAIN, INVITE_GAIN, INVITE_GAIN, RIDE_GAIN].forEach((id, at) =>
      completeMission(fortuneLog, id, { rider, riders, now: now - (4 - at) * DAY_MS - 3_600_000 }),
    );
  },
};

/**
 * The `!` holds as long as the missions of `fortuneLog` are made from `gains`; a record with
 * another id would make this throw. Without records the sum is 0.
 */
const fortuneOf = (visit: Visit) =>
  recordsIn(fortuneLog, visit).reduce(
    (sum, record) => sum + gains.find((gain) => gain.missionId === record.missionId)!.settings.litP,
    0,
  );

const ranking: GroupData = {
  ...base,
  groupCode: 70,
  groupRoleDesc:
    '<p>1. 乘车、签到、分享和邀请好友均可获得福卡。</p><p>2. 集齐五福可合成海报，每套福卡可兑换1次抽奖机会。</p><p>3. 福气值排名靠前的乘客可领取排行奖励。</p>',
  settingsAt: (now) => ({
    stDay: dayjs(now).add(RUNNING[0], 'day').format('YYYY-MM-DD'),
    endDay: dayjs(now).add(RUNNING[1], 'day').format('YYYY-MM-DD'),
  }),
  missions: [
    {
      missionId: FIRST_PLACES,
      missionName: '第1-10名',
      prizes: [giftPrize(107_000, '新春大礼包', 10)],
      // The owner's rank of 8 has to stay within 1 to 10, because `start` completes the mission
      // for exactly those places.
      customData: (_, visit) => ({
        litPoints: fortuneOf(visit),
        rankingNo: isOwner(visit) ? 8 : 0,
      }),
    },
    { missionId: 263, missionName: '第11-50名', prizes: [ticketPrize(107_001, '公交周卡')] },
    { missionId: 264, missionName: '第51-200名', prizes: [pointsPrize(107_002, 200)] },
  ],
  start: (visit) => void (isOwner(visit) && completeMission(ranking, FIRST_PLACES, visit)),
};

const undrawn = (records: MissionRecord[]) => records.filter(({ won }) => won.some(isChance));

const cards: GroupData = {
  ...base,
  groupCode: 71,
  missions: [
    { missionId: POSTER, missionName: '合成海报' },
    {
      missionId: EXCHANGE,
      missionName: '兑换抽奖机会',
      repeat: 'free',
      prizes: [lotteryChance(107_100, [giftPrize(107_101, '新春福袋'), pointsPrize(107_102, 88)])],
      customData: (records) => String(undrawn(records).length),
      // While a chance is left, the entry is that chance's.
      entry(records) {
        // With no chance left, `next` is undefined and so is the result, which leaves the entry
        // without an override.
        const [next] = undrawn(records);
        return next && { userMissionId: next.userMissionId, prizeVoList: wonAnswers(next) };
      },
    },
  ],
  // Applies to the poster and the exchange alike, so both need a full set at the time of the
  // report.
  judge(_, visit) {
    if (!holdsSet(visit)) throw new Refusal('3120', '五福尚未集齐');
  },
  // Making the poster leaves the cards in the account; exchanging uses up a set. A rider with one
  // set can therefore make the poster first and still exchange, but not the other way round.
  onDone(record, visit) {
    if (record.missionId === POSTER) record.runStatus = RUN.taken;
    else takeSet(visit);
  },
};

export const fortune: Campaign = {
  route: 'ErliuYearActPage',
  theme,
  emblem: 'confetti',
  groups: [invitations, tasks, fortuneLog, ranking, cards],
  remote: pictures,
};
