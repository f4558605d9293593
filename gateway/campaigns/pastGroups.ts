/*
 * Builds the groups of campaigns that have ended, each with a banner and a closing poster but no
 * missions. Their themes borrow the colours of lightup campaigns and replace the title and motif.
 */
import type { CampaignTheme } from '../../src/pages/campaigns/kit/looks/CampaignTheme';
import { themes } from '../../src/pages/campaigns/lightup/themes';
import type { GroupData } from '../missions/GroupData';

import { banner, poster } from './artwork';
import { drawn } from './drawn';

export const pastThemes = {
  autumn: { ...themes.janHalf, title: '中秋赏月行', motif: 'filled/moon' },
  summer: { ...themes.bridges, title: '清凉一夏', motif: 'filled/sun' },
};

const POSTER_HEIGHT = 667;
const REVIEW = [
  '活动已圆满结束',
  '12,860 位乘客参与打卡',
  '送出好礼 3,200 份',
  '感谢您选择绿色出行',
];

/**
 * The group code in the picture names keeps the drawings of the two campaigns apart. `hImgH` is
 * twice the height the poster is drawn at, 1334 for 667.
 */
const ended = (groupCode: number, theme: CampaignTheme, days: [number, number]): GroupData => ({
  groupCode,
  groupName: theme.title,
  days,
  pictures: [
    drawn(`past-${groupCode}-banner`, () => banner(theme)),
    drawn(`past-${groupCode}-poster`, () => poster(theme, POSTER_HEIGHT, REVIEW)),
  ],
  settings: { hImgH: POSTER_HEIGHT * 2 },
  missions: [],
});

/** Campaigns that are over. */
export const pastGroups = [
  ended(4, pastThemes.autumn, [-75, -60]),
  ended(3, pastThemes.summer, [-150, -120]),
];
