import type { Mission } from '@/api/missionRecords';

import type { CampaignTheme } from '../../kit/looks/CampaignTheme';
import type { PictureSource } from '../../kit/looks/SquarePicture';
import type { Badge, GroupPrizeRules } from '../../kit/missions/badges';
import type { Point } from '../../kit/places';

import type { Decide } from './decisions';

/** How a campaign comes to its decision. */
export interface Rules {
  groupCode: number;
  /** The mission that has a rule of its own. */
  special?: number;
  /** The second group: invitations with their title for sharing, or the prizes. */
  invitations?: { groupCode: number; title: string };
  prizeGroup?: number;

  decide: Decide;
  /**
   * "kept": a decision holds until the next fix. "anew": each load is decided afresh, and nothing is
   * open if its fix or its rides fail. "none": neither position nor rides are asked for.
   */
  evidence: 'kept' | 'anew' | 'none';
  /** Stands in for the rider's position until there is one; then a failed fix stops nothing. */
  defaultPoint?: Point;
  /** See `mayLight`. */
  lightsByRecord?: boolean;
}

/** One of the campaigns that `StationsScreen` runs. */
export interface StationCampaign extends Rules {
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
