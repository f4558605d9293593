/*
 * Defines a campaign with two groups: an introduction made of two drawn slides and two video
 * pages, and a prize group with a commemorative ticket and a lottery. Both are plain data without
 * hooks such as `judge` or `restate`, so no rule of the campaign's own stands between a report and
 * its prize.
 */
import { box } from '../../../scripts/pictures/parts';
import { label, mark, picture } from '../../../scripts/pictures/picture';
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { prizeAnswer } from '../../missions/answers';
import type { GroupData } from '../../missions/GroupData';
import {
  giftPrize,
  lotteryChance,
  picturePrize,
  pointsPrize,
  ticketPrize,
} from '../../missions/prizeKinds';
import { wholeAddress } from '../../wholeAddress';
import { RUNNING, type Campaign } from '../Campaign';
import { drawn } from '../drawn';

import { emblemOf, rules } from './parts';

const theme = themes.musicDay;

/**
 * The drawing's name comes from the icon alone, not from the text, so each slide needs an icon of
 * its own.
 */
const slide = (icon: string, text: string) =>
  drawn(`music-${icon}`, () =>
    picture(
      320,
      180,
      box(0, 0, 320, 180, 0, theme.sky),
      mark(icon, 160, 70, { size: 72, colour: theme.glow, line: 4 }),
      label(text, 160, 146, { size: 20 }),
    ),
  );

const intro: GroupData = {
  groupCode: 46,
  groupName: theme.title,
  days: RUNNING,
  missions: [
    {
      missionId: 4601,
      missionName: '一路有歌相伴',
      pictures: [slide('radio', '清晨的第一班车'), slide('headphones', '回家路上的那首歌')],
    },
    { missionId: 4602, missionName: '主播的祝福', pictures: [wholeAddress('/pages/video/hosts')] },
    { missionId: 4603, missionName: '音乐巴士出发', pictures: [wholeAddress('/pages/video/bus')] },
  ],
};

/**
 * The mission and its prize use this one address, so the ticket on the page looks the same as the
 * one collected.
 */
const ticket = emblemOf('vinyl', theme);
/**
 * The lottery and its `raffleDetail` are both built from this list, so the prizes shown stay the
 * same as those handed to the draw. The ids follow on from the lottery's own, 104710.
 */
const draws = [
  giftPrize(104_711, '蓝牙音箱'),
  ticketPrize(104_712, '公交体验券'),
  pointsPrize(104_713, 20),
];

const prizes: GroupData = {
  groupCode: 47,
  groupName: theme.title,
  days: RUNNING,
  settings: {
    tital: '澈港音乐广播每天陪伴乘客上下班，今年迎来开播三十周年。',
    desc: '为音乐广播送上祝福，即可领取数字纪念票，并参与一次抽奖。',
  },
  groupRoleDesc: rules(
    '每个账号可领取一张纪念票、抽奖一次。',
    '实物奖品凭二维码到公交服务中心领取。',
  ),
  missions: [
    {
      missionId: 4701,
      missionName: '数字纪念票',
      pictures: [ticket],
      prizes: [picturePrize(104_700, '音乐广播纪念票', ticket)],
    },
    {
      missionId: 4702,
      missionName: '生日抽奖',
      prizes: [{ ...lotteryChance(104_710, draws), raffleDetail: draws.map(prizeAnswer) }],
    },
  ],
};

export const musicDay: Campaign = {
  route: 'MusicDayStartPage',
  theme,
  emblem: 'music',
  groups: [intro, prizes],
};
