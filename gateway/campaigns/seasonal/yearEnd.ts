/*
 * Sells four commemorative tickets for points and adds a lottery for a rider who has collected
 * them all. It is plain data: the prices, the prizes and the group prize are all declared here,
 * with no hooks.
 */
import { medallion, scene } from '../../../scripts/pictures/campaign';
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import type { GroupData } from '../../missions/GroupData';
import { giftPrize, lotteryChance, picturePrize } from '../../missions/prizeKinds';
import { RUNNING, type Campaign } from '../Campaign';

import { emblemOf, rules } from './parts';

const theme = themes.yearEnd;

/**
 * Name, icon and price. The position gives both ids, so the winter ticket is mission 6404 with
 * prize 106403. Ten tickets would fit before the prize ids run into the lottery's 106410.
 */
const TICKETS = [
  ['春日纪念票', 'flower', 20],
  ['夏日纪念票', 'sun', 20],
  ['秋日纪念票', 'leaf', 30],
  ['冬日纪念票', 'snowflake', 30],
] as const;

/**
 * The price shown in `codeDicJs` and the `cost` charged are the same value. The group prize
 * follows the length of the list, so an added ticket is needed for the lottery too.
 */
const tickets: GroupData = {
  groupCode: 64,
  groupName: theme.title,
  days: RUNNING,
  settings: { actTime: '年终回馈 限时开启', actNote: '积分可抽奖、兑好礼、集纪念票' },
  groupRoleDesc: rules(
    '每张数字纪念票限兑一次，可在数字典藏馆查看。',
    '集齐全部纪念票可额外抽奖一次。',
  ),
  missions: TICKETS.map(([missionName, icon, points], at) => ({
    missionId: 6401 + at,
    missionName,
    codeDicJs: { points },
    cost: points,
    prizes: [picturePrize(106_400 + at, missionName, emblemOf(icon, theme))],
  })),
  groupPrize: {
    after: TICKETS.length,
    prizes: [lotteryChance(106_410, [giftPrize(106_411, '新年台历')])],
  },
};

export const yearEnd: Campaign = {
  route: 'YearEndPointsPage',
  theme,
  emblem: 'coins',
  groups: [tickets],
  remote: {
    'yearEndPoints/headerBg.png': () => scene(theme),
    'yearEndPoints/gift1.png': () => medallion('shopping-bag', theme),
    'yearEndPoints/gift2.png': () => medallion('confetti', theme),
  },
};
