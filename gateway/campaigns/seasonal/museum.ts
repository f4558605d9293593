/*
 * Defines two campaigns that share the museum's theme: a treasure dig and a record of invitations.
 * Digging leaves records in `pieces`; `syntheses` counts them in `catchUp` and completes a card's
 * mission once enough pieces are there. `judge` limits the digs of a day, and `restate` marks the
 * pieces whose card has been collected.
 */
import { blend, medallion, scene } from '../../../scripts/pictures/campaign';
import { box } from '../../../scripts/pictures/parts';
import { icon, picture } from '../../../scripts/pictures/picture';
import { city } from '../../../scripts/pictures/scenery';
import type { UserMissionStatus } from '../../../src/api/missionRecords';
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { completeMission, recordsIn } from '../../missions/engine';
import type { GroupData, PrizeData, Visit } from '../../missions/GroupData';
import { PRIZE, RUN } from '../../missions/Ledger';
import { isToday } from '../../missions/period';
import { giftPrize, lotteryChance, picturePrize, pointsPrize } from '../../missions/prizeKinds';
import { Refusal } from '../../refusal';
import { wholeAddress } from '../../wholeAddress';
import { RUNNING, type Campaign } from '../Campaign';
import { earlierFriends } from '../friends';

import { emblemOf, rules } from './parts';

const theme = themes.museum;

/** `runStatus` of a piece whose picture is in the collection hall. */
const ON_SHOW = 5;

/**
 * The position of a relic decides its mission id and also, through `prizeOf`, its kind of prize,
 * so reordering changes both.
 */
const RELICS = {
  青铜剑: 'sword',
  玉璧: 'disc',
  青瓷壶: 'teapot',
  编钟: 'bell',
  金冠: 'crown',
  古钱币: 'coin-yuan',
  竹简: 'book-2',
  司南: 'compass',
};

/**
 * Kinds rotate by position: points, gift, card, then points again. Of the eight relics the third
 * and sixth therefore give cards, the second, fifth and eighth gifts, and the rest points. The
 * prize ids run from 105900 to 105907, below those of the group's lottery.
 */
function prizeOf(at: number, name: string, picture: string): PrizeData {
  const id = 105_900 + at;
  const kinds = [
    pointsPrize(id, 10),
    giftPrize(id, `${name}冰箱贴`),
    picturePrize(id, `${name}典藏卡`, picture),
  ];
  return kinds[at % kinds.length]!;
}

/**
 * Riding is not looked up: the phone's owner counts as having ridden, and no other rider does.
 */
const hasRidden = ({ rider, riders }: Visit) => rider === riders.owner;

/**
 * Goes by the first prize of the entry. Points and gifts keep their status even when taken, and so
 * does a card that has not been taken yet.
 */
function onShow(entry: UserMissionStatus): UserMissionStatus {
  const isCard = entry.prizeVoList?.[0]?.prizeType === PRIZE.picture;
  return isCard && entry.runStatus === RUN.taken ? { ...entry, runStatus: ON_SHOW } : entry;
}

const pieces: GroupData = {
  groupCode: 59,
  groupName: theme.title,
  days: RUNNING,
  settings: { xys: '120_30', about: 500 },
  groupRoleDesc: rules(
    '每天可挖宝一次；乘车后或身在博物馆，不限次数。',
    '集齐5件、8件拼图可合成典藏卡，8件还可抽奖。',
  ),
  missions: Object.entries(RELICS).map(([missionName, shape], at) => ({
    missionId: 5901 + at,
    missionName,
    pictures: [emblemOf(shape, theme)],
    reachDesc: `<p>${missionName}出土于澈港古城遗址，现藏于澈港博物馆二层展厅。</p>`,
    prizes: [prizeOf(at, missionName, emblemOf(shape, theme))],
  })),
  groupPrize: {
    after: 8,
    prizes: [lotteryChance(105_910, [giftPrize(105_911, '博物馆文创礼盒')])],
  },
  customData: (_, visit) => ({ busTrade: hasRidden(visit) }),
  judge({ finishLocation, records }, visit) {
    // The value `0_` proves nothing by itself and counts just for a rider who has ridden. Another
    // non-empty location is proof enough, while an empty or absent one is not.
    const isProven = finishLocation === '0_' ? hasRidden(visit) : !!finishLocation;
    // The first dig of a day passes without proof; a further one on the same day is refused unless
    // it is proven.
    if (!isProven && records.some(({ time }) => isToday(time, visit.now))) {
      throw new Refusal('3121', '今日挖宝次数已用完');
    }
  },
  restate: (status) => ({ ...status, userMissionStList: status.userMissionStList?.map(onShow) }),
};

const SYNTHESES = [
  { missionId: 6001, fSize: 5, name: '古城典藏卡', shape: 'building-castle' },
  { missionId: 6002, fSize: 8, name: '镇馆之宝典藏卡', shape: 'building-bank' },
];

const syntheses: GroupData = {
  groupCode: 60,
  groupName: '文物合成',
  days: RUNNING,
  missions: SYNTHESES.map(({ missionId, fSize, name, shape }) => ({
    missionId,
    codeDicJs: { fSize },
    pictures: [wholeAddress(`/pages/video/synthesis-${fSize}`)],
    prizes: [picturePrize(100_000 + missionId, name, emblemOf(shape, theme))],
  })),
  // Five pieces complete the first card's mission, and eight complete both. Nothing notes that a
  // threshold was passed before, so `completeMission` is called again on each later catch-up.
  catchUp(visit) {
    // Records without a mission id do not stand for a piece and must not count towards a card.
    const dug = recordsIn(pieces, visit).filter(({ missionId }) => missionId).length;
    for (const { missionId, fSize } of SYNTHESES) {
      if (dug >= fSize) completeMission(syntheses, missionId, visit);
    }
  },
};

export const museum: Campaign = {
  route: 'MuseumPage',
  theme,
  emblem: 'building-bank',
  groups: [pieces, syntheses],
  remote: {
    'museum/search.png': () => icon('search', 16, theme.accent),
    'museumTwo/top_bg.png': () => scene(theme),
    'museumTwo/item.png': () => medallion('lock', theme, false),
    'museumTwo/puzzle_icon.png': () => medallion('question-mark', theme, false),
  },
};

const tint = (part: number) => blend(theme.ground, theme.sky, part);

/**
 * The spread makes a new theme object, so the new title does not reach the dig campaign.
 */
export const museumInvitations: Campaign = {
  route: 'InvitationRecord',
  theme: { ...theme, title: '寻宝邀请记录' },
  groups: [
    {
      groupCode: 54,
      groupName: '邀请好友',
      days: RUNNING,
      missions: [{ missionId: 206, codeDicJs: { misFinishSize: 3, prName: '3连包纸巾' } }],
      friends: (visit) => earlierFriends(visit, 5),
    },
  ],
  remote: {
    'museum/ir-bg.png': () =>
      picture(
        375,
        667,
        box(0, 0, 375, 667, 0, theme.ground),
        city({ x: 0, y: 667, width: 375 }, tint(0.08), tint(0.16), tint(0.26)),
      ),
  },
};
