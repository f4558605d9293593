/*
 * Defines a campaign of five check-ins, each with its own prizes, and a closing lottery for
 * completing them all. The missions are built from the `checkIns` table, whose length also sets
 * when the closing lottery is due. `judge` holds a rider without a location to one check-in a day.
 */
import { medallion, scene } from '../../../scripts/pictures/campaign';
import { theme } from '../../../src/pages/campaigns/warmWinter/theme';
import type { GroupData, PrizeData } from '../../missions/GroupData';
import { isToday } from '../../missions/period';
import {
  giftPrize,
  lotteryChance,
  picturePrize,
  pointsPrize,
  ticketPrize,
} from '../../missions/prizeKinds';
import { Refusal } from '../../refusal';
import { placePictures } from '../artwork';
import { RUNNING, type Campaign } from '../Campaign';
import { drawn } from '../drawn';

/**
 * The drawing is named after the prize id, so each keepsake needs its own id. The accent colour
 * takes the place of the sky, which sets the cards apart from the campaign's other pictures.
 */
const keepsake = (prizeId: number, prizeName: string, icon: string): PrizeData =>
  picturePrize(
    prizeId,
    prizeName,
    drawn(`winter-${prizeId}`, () => medallion(icon, { ...theme, sky: theme.accent })),
  );

/**
 * Uses two ids, the given one for the chance and the next for the gift. That is why 106604 is left
 * free in `checkIns` and the keepsakes begin at 106605. The name comes after the spread in order
 * to replace the one from `lotteryChance`.
 */
const lottery = (prizeId: number, gift: string): PrizeData => ({
  ...lotteryChance(prizeId, [giftPrize(prizeId + 1, gift)]),
  prizeName: `抽${gift}`,
});

const checkIns: [name: string, icon: string, words: string, prizes: PrizeData[]][] = [
  ['暖心早班车', 'sunrise', '天还没亮，车灯已经为你亮起。', [pointsPrize(106_600, 30)]],
  ['一杯热姜茶', 'coffee', '等车的时候，先暖一暖手。', [ticketPrize(106_601, '公交体验券')]],
  ['围炉话冬至', 'flame', '再冷的夜，也有一班车送你回家。', [giftPrize(106_602, '暖冬福袋')]],
  ['初雪落澈港', 'snowflake', '第一场雪，想和你在窗边一起看。', [lottery(106_603, '暖手宝')]],
  [
    '灯火待归人',
    'home-heart',
    '终点站的灯，一直为你留着。',
    [
      keepsake(106_605, '雪人纪念卡', 'snowman'),
      keepsake(106_606, '暖炉纪念卡', 'campfire'),
      keepsake(106_607, '冬夜纪念卡', 'moon-stars'),
    ],
  ],
];

const group: GroupData = {
  groupCode: 66,
  groupName: theme.title,
  groupRoleDesc:
    '<p>1. 在打卡点500米内可连续打卡；不在打卡点时，每天可打卡一次。</p><p>2. 每次打卡解锁一份奖励，完成全部打卡可参与终极抽奖。</p><p>3. 福袋等实物奖品凭二维码到公交服务中心领取。</p>',
  days: RUNNING,
  settings: { xys: '120_30', about: 500 },
  missions: checkIns.map(([missionName, icon, words, prizes], at) => ({
    missionId: 241 + at,
    missionName,
    pictures: placePictures(`winter-place-${at}`, icon, theme),
    reachDesc: `<p style="text-align: center">${words}</p>`,
    prizes,
  })),
  groupPrize: { after: checkIns.length, prizes: [lottery(106_690, '羊绒围巾')] },
  // A report with a location passes however many came before it on the same day. Without one, the
  // day's first check-in passes and a further one is refused, even if the earlier one was made
  // with a location.
  judge({ finishLocation, records }, { now }) {
    if (!finishLocation && records.some(({ time }) => isToday(time, now))) {
      throw new Refusal('3115', '今日打卡次数已用完');
    }
  },
};

export const warmWinter: Campaign = {
  route: 'WarmWinterPage',
  theme,
  emblem: 'snowflake',
  groups: [group],
  remote: { 'warmWinter/dbj.png': () => scene(theme) },
};
