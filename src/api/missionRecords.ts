import type { Numeric } from './numeric';

/** A prize: on offer, or won by the rider. */
export interface Prize {
  prizeId?: Numeric;
  /** The rider's own copy, once won. */
  userPrizeId?: Numeric;
  /**
   * 0 points, 1 ticket or coupon, 2 gift to be picked up, 3 lottery chance, 4 picture, 5 web page,
   * 6 consent; -1 nothing.
   */
  prizeType: Numeric;
  prizeName?: string;
  imgUrl?: string;
  /** Web page of a lottery or of the prize. */
  viewUrl?: string;
  /** 0 or 1 not collected yet, 2 collected, 4 none left. */
  takeStatus?: Numeric;
  /** What its pick-up code is asked by. */
  takeRelType?: Numeric;
  takeRelId?: Numeric;
  /** HTML. */
  prizeNotes?: string;
  prizeRoleDesc?: string;
  /** JSON text. */
  customData?: string;
}

/** One task of a group. */
export interface Mission {
  missionId: number;
  /** The kind of task. */
  missionCode?: string;
  missionName?: string;
  missionGroupCode: Numeric;
  /** JSON texts: a list of picture addresses, and the settings. */
  imgUrl?: string;
  customObj?: string;
  /** More settings, each campaign's own. */
  codeDicJs?: Record<string, unknown>;
  /** HTML. */
  reachDesc?: string;
  cycleStartTime?: string;
  cycleEndTime?: string;
  missionPrizes?: Prize[];
  ordered?: boolean;
}

/** One campaign, sign-in or set of tasks. */
export interface MissionGroup {
  groupCode: Numeric;
  groupName?: string;
  /** The rules as HTML, and the label of the link that opens them. */
  groupRoleDesc?: string;
  groupPrizeDesc?: string;
  /** JSON texts: a list of picture addresses, and the page's settings. */
  imgUrl?: string;
  customObj?: string;
  actStartTime?: string;
  actEndTime?: string;
  /** The server's clock at the answer. */
  nowTime?: string;
  missionList?: Mission[];
  groupPrizes?: Prize[];
  /** The rider's entry on the list of a group that is open to staff only. */
  white?: { operator?: string; phone?: string; companyOne?: string; companyTwo?: string };
}

/** How far the rider is with one mission. */
export interface UserMissionStatus {
  missionId: number;
  missionGroupCode: Numeric;
  /** Missing until the rider did the mission once. */
  userMissionId?: Numeric;
  /** 0 not done, 1 prize to take, 2 gift to pick up, 3 taken, 4 none left; campaigns add their own. */
  runStatus: Numeric;
  todayDoFlag?: boolean;
  finishTime?: string;
  /** The evidence that it was done with. */
  finishLocation?: string;
  /** Each campaign's own, often JSON text. */
  customData?: string;
  prizeVoList?: Prize[];
}

/** How far the rider is with a group. */
export interface UserGroupStatus {
  missionGroupCode?: Numeric;
  runStatus?: Numeric;
  prizeVoList?: Prize[];
  customData?: string;
  /** JSON text. */
  customResp?: string;
  userMissionStList?: UserMissionStatus[];
}

/** What the rider has just won. */
export interface TakenPrizes {
  prizeVoList?: Prize[];
  missionGroupCode?: Numeric;
  userMissionId?: Numeric;
}

/** The code for which a gift is handed over. */
export interface OfflineTakeCode {
  prizeId?: Numeric;
  prizeName?: string;
  /** HTML. */
  prizeNotes?: string;
  /** Drawn as a QR code. */
  takeRelTypeName: string;
  /** 0 valid, 2 collected, 4 none left. */
  takeStatus?: Numeric;
  /** The last moment to collect. */
  findTime?: string;
  issueTotalCount?: number;
  allTakeOverCount?: number;
}

/** The rider's rides, as evidence: texts whose second part, after a comma, is the time. */
export interface RideSummary {
  consDetail?: string | string[];
  consDetailAll?: string;
  /** Rides that were paid in the WeChat mini program. */
  consDetailWx?: string | string[];
  consDetailWxAll?: string;
}

/** A card of the collection hall. */
export interface HonourCard {
  /** "1" when the rider has it. */
  hasCard?: Numeric;
  name: string;
  cardNo?: string;
  /** How it is earned. */
  acquire?: string;
  insertTime?: string;
  /** JSON text: the campaign's route and last day. */
  content?: string;
  /** Pictures of a card that the rider has, and of one that is missing. */
  groundImg?: string;
  converImg?: string;
  dfGroundImg?: string;
  dfConvertImg?: string;
  /** For the view in three dimensions. */
  groundThdImg?: string;
  cardImg?: string;
}
