import type { Mission } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { picturesOf } from '@/missions/groups';

import type { CampaignTheme } from '../../kit/looks/CampaignTheme';
import type { PictureSource } from '../../kit/looks/SquarePicture';
import { ALL_GONE, CLAIM, type Badge, type GroupPrizeRules } from '../../kit/missions/badges';
import { packagedPlace } from '../packagedPlace';
import { themes } from '../themes';

import {
  byDay,
  byPlaces,
  byPlacesKeepingSpecial,
  byPlacesUpToLit,
  byRideThenPlaces,
  neverByDay,
} from './decisions';
import type { StationRules } from './stationPlan';

/** One of the campaigns that these pages show. */
export interface StationCampaign extends StationRules {
  theme: CampaignTheme;
  scene: number;
  /** The group's settings have a line for below the title. */
  hasSubtitle?: boolean;
  pictureOf: (mission: Mission, isLit: boolean) => PictureSource | undefined;

  /** What is done in the mini program: the special place, every place, or prizes and draw as well. */
  jumps?: { for: 'special' | 'places' | 'everything'; question: string };
  /** The lottery that campaigns share, unless the chance has a page of its own. */
  lottery?: 'own';

  cells: { perRow: number; withSpecial?: boolean; noneLeft: Badge };
  groupPrize?: GroupPrizeRules;
  cards: {
    perRow: number;
    /** A tap on a lit place tells about it. */
    describesLit?: boolean;
    showsDays?: boolean;
    showsLines?: boolean;
  };
  rulesLink: string;
  showsDecision?: boolean;
  hasCodeBanner?: boolean;
  /** A picture prize shows itself in its dialog. */
  showsPicturePrize?: boolean;
}

const GREY_CLAIM: Badge = { label: '去领取', tone: 'grey' };
const GREY_DRAW: Badge = { label: '去抽奖', tone: 'grey' };
const DEFAULT_POINT = { latitude: 39.916668, longitude: 116.383331 };
const JOIN_THERE = '活动需要访问澈港公交微信小程序进行参与，是否跳转至微信小程序？';

const serversPicture = (mission: Mission, isLit: boolean) => picturesOf(mission)[isLit ? 1 : 0];

export const eightBridge: StationCampaign = {
  theme: themes.bridges,
  scene: imgs.eighthBridges.dbj,
  pictureOf: ({ missionId }, isLit) =>
    packagedPlace(imgs.eighthBridges, missionId, isLit) ?? imgs.eighthBridges.unlit_53,
  groupCode: 9,
  special: 53,
  invitations: { groupCode: 10, title: '澈洲好风景，打卡不要停' },
  decide: byRideThenPlaces,
  evidence: 'kept',
  cells: { perRow: 4, noneLeft: GREY_CLAIM },
  groupPrize: { picksUpUndrawn: true },
  cards: { perRow: 3, describesLit: true },
  rulesLink: '点击查看规则>',
};

export const begonia: StationCampaign = {
  theme: themes.begonia,
  scene: imgs.begonia.dbj,
  pictureOf: ({ missionId }, isLit) =>
    packagedPlace(imgs.begonia, missionId, isLit) ?? imgs.begonia.unlit_73,
  groupCode: 21,
  special: 73,
  invitations: { groupCode: 10, title: '澈上好风景，打卡不要停' },
  decide: byPlacesKeepingSpecial,
  evidence: 'kept',
  lottery: 'own',
  cells: { perRow: 4, noneLeft: GREY_CLAIM },
  groupPrize: { picksUpUndrawn: true, drawsByPrize: true },
  cards: { perRow: 3, describesLit: true },
  rulesLink: '点击查看规则>',
  showsDecision: true,
};

export const labour: StationCampaign = {
  theme: themes.labour,
  scene: imgs.labour.dbj,
  pictureOf: serversPicture,
  groupCode: 22,
  special: 79,
  decide: byPlaces,
  evidence: 'anew',
  jumps: {
    for: 'special',
    question: '阿帆需要在澈港公交微信小程序才能点亮，是否跳转至微信小程序?',
  },
  cells: { perRow: 3, withSpecial: true, noneLeft: GREY_CLAIM },
  cards: { perRow: 1, showsDays: true, showsLines: true },
  rulesLink: '查看规则 >',
};

export const clockIn520: StationCampaign = {
  theme: themes.clockIn520,
  scene: imgs.clockIn520.dbj,
  pictureOf: serversPicture,
  hasSubtitle: true,
  groupCode: 24,
  special: 86,
  decide: byPlacesUpToLit,
  evidence: 'anew',
  jumps: { for: 'everything', question: JOIN_THERE },
  cells: { perRow: 3, noneLeft: CLAIM },
  cards: { perRow: 1, showsLines: true },
  rulesLink: '查看规则 >',
};

export const dragonBoat: StationCampaign = {
  theme: themes.dragonBoat,
  scene: imgs.dragonBoat.dbj,
  hasSubtitle: true,
  pictureOf: serversPicture,
  groupCode: 26,
  special: 93,
  decide: byPlacesUpToLit,
  evidence: 'anew',
  defaultPoint: DEFAULT_POINT,
  jumps: { for: 'places', question: JOIN_THERE },
  cells: { perRow: 3, noneLeft: GREY_CLAIM },
  groupPrize: { noneLeft: GREY_DRAW },
  cards: { perRow: 1, showsLines: true },
  rulesLink: '查看规则 >',
  showsDecision: true,
};

export const razodeCar: StationCampaign = {
  theme: themes.razodeCar,
  scene: imgs.razodeCar.dbj,
  pictureOf: serversPicture,
  groupCode: 28,
  decide: byDay,
  evidence: 'none',
  defaultPoint: DEFAULT_POINT,
  lightsByRecord: true,
  cells: { perRow: 5, noneLeft: ALL_GONE },
  groupPrize: { noneLeft: GREY_DRAW },
  cards: { perRow: 2 },
  rulesLink: '查看规则 >',
  showsDecision: true,
  hasCodeBanner: true,
  showsPicturePrize: true,
};

export const clockRazode: StationCampaign = {
  theme: themes.clockRazode,
  scene: imgs.clockRazode.dbj,
  pictureOf: serversPicture,
  groupCode: 29,
  prizeGroup: 31,
  decide: neverByDay,
  evidence: 'none',
  defaultPoint: DEFAULT_POINT,
  lightsByRecord: true,
  cells: { perRow: 3, noneLeft: ALL_GONE },
  groupPrize: { noneLeft: GREY_DRAW },
  cards: { perRow: 2 },
  rulesLink: '查看规则 >',
  showsDecision: true,
  hasCodeBanner: true,
  showsPicturePrize: true,
};
