/*
 * Offers a draw for a single ride and a medal for five. The owner gets both at the start through
 * the same `completeMission` that records progress, and `medal` supplies one drawing for the prize
 * and for the two medal images.
 */
import { medallion, scene } from '../../../scripts/pictures/campaign';
import { icon } from '../../../scripts/pictures/picture';
import { theme } from '../../../src/pages/campaigns/green/theme';
import { completeMission } from '../../missions/engine';
import type { GroupData } from '../../missions/GroupData';
import { giftPrize, lotteryChance, picturePrize } from '../../missions/prizeKinds';
import { RUNNING, type Campaign } from '../Campaign';
import { drawn } from '../drawn';

const [LOTTERY, MEDAL] = [231, 232];
/**
 * Sets the target, the texts about it and the number of rides that `start` reports, so these stay
 * in step when it changes.
 */
const RIDES = 5;

/**
 * A function and not a finished picture, because the prize and the remote table both expect
 * something to call.
 */
const medal = () => medallion('leaf', theme);

const group: GroupData = {
  groupCode: 61,
  groupName: theme.title,
  days: RUNNING,
  missions: [
    {
      missionId: LOTTERY,
      missionName: '乘车抽好礼',
      codeDicJs: { titleDesc: '活动期间扫码乘车1次，即可获得抽奖机会' },
      reachDesc:
        '<p>1. 周卡每人限购一份，购买后即刻生效。</p><p>2. 扫码乘车1次可抽奖一次，实物奖品凭二维码到公交服务中心领取。</p><p>3. 完成5次乘车支付可领取电子勋章。</p>',
      prizes: [lotteryChance(106_100, [giftPrize(106_101, '环保帆布袋')])],
    },
    {
      missionId: MEDAL,
      missionName: '绿色出行勋章',
      times: RIDES,
      codeDicJs: { titleDesc: `完成${RIDES}次乘车支付，点亮专属电子勋章`, fSize: RIDES },
      // Shows progress as text, and "0" before the first ride has made a record.
      customData: ([record]) => String(record?.reports ?? 0),
      prizes: [picturePrize(106_102, '绿色出行勋章', drawn('green-medal', medal))],
    },
  ],
  // The phone's owner has ridden often enough for both.
  start(visit) {
    if (visit.rider !== visit.riders.owner) return;
    completeMission(group, LOTTERY, visit);
    // One report counts one ride, so the medal takes as many reports as its `times` asks for; a
    // single fewer would leave it at 4 of 5.
    for (let ride = 0; ride < RIDES; ride++) completeMission(group, MEDAL, visit);
  },
};

export const green: Campaign = {
  route: 'GreePage',
  theme,
  emblem: 'leaf',
  groups: [group],
  remote: {
    'greePage/dbj.png': () => scene(theme),
    'greePage/horn_icon.png': () => icon('speakerphone', 18, theme.accent),
    'greePage/jiangpin_icon.png': () => medallion('gift', theme),
    'greePage/medal_small.png': medal,
    'greePage/medal_big.png': medal,
    'greePage/ara_icon.png': () => medallion('user', theme, false),
  },
};
