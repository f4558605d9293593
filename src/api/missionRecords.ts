import type { Numeric } from './numeric';

/** A prize: on offer, or won by the rider. */
export interface Prize {
  prizeId?: Numeric | null;
  /** The rider's own copy, once won. */
  userPrizeId?: Numeric | null;
  /**
   * 0 points, 1 ticket or coupon, 2 gift to be picked up, 3 lottery chance, 4 picture, 5 web page,
   * 6 consent; -1 nothing.
   */
  prizeType: Numeric;
  prizeName?: string | null;
  imgUrl?: string | null;
  /** Web page of a lottery or of the prize. */
  viewUrl?: string | null;
  /** 0 or 1 not collected yet, 2 collected, 4 none left. */
  takeStatus?: Numeric | null;
  /** What its pick-up code is asked by. */
  takeRelType?: Numeric | null;
  takeRelId?: Numeric | null;
  /** HTML. */
  prizeNotes?: string | null;
  prizeRoleDesc?: string | null;
  /** JSON text. */
  customData?: string | null;
  /** What a lottery chance can win. */
  raffleDetail?: Prize[] | null;
}

/** One task of a group. */
export interface Mission {
  missionId: number;
  /** The kind of task. */
  missionCode?: string | null;
  missionName?: string | null;
  missionGroupCode: Numeric;
  /** JSON texts: a list of picture addresses, and the settings. */
  imgUrl?: string | null;
  customObj?: string | null;
  /** More settings, each campaign's own. */
  codeDicJs?: Record<string, unknown> | null;
  /** HTML. */
  reachDesc?: string | null;
  cycleStartTime?: string | null;
  cycleEndTime?: string | null;
  missionPrizes?: Prize[] | null;
  ordered?: boolean | null;
}

/** One campaign, sign-in or set of tasks. */
export interface MissionGroup {
  groupCode: Numeric;
  groupName?: string | null;
  /** The rules as HTML, and the label of the link that opens them. */
  groupRoleDesc?: string | null;
  groupPrizeDesc?: string | null;
  /** JSON texts: a list of picture addresses, and the page's settings. */
  imgUrl?: string | null;
  customObj?: string | null;
  actStartTime?: string | null;
  actEndTime?: string | null;
  /** The server's clock at the answer. */
  nowTime?: string | null;
  missionList?: Mission[] | null;
  groupPrizes?: Prize[] | null;
  /** The rider's entry on the list of a group that is open to staff only. */
  white?: {
    operator?: string | null;
    phone?: string | null;
    companyOne?: string | null;
    companyTwo?: string | null;
  } | null;
}

/** How far the rider is with one mission. */
export interface UserMissionStatus {
  missionId: number;
  missionGroupCode: Numeric;
  /** Missing until the rider did the mission once. */
  userMissionId?: Numeric | null;
  /** 0 not done, 1 prize to take, 2 gift to pick up, 3 taken, 4 none left; campaigns add their own. */
  runStatus: Numeric;
  todayDoFlag?: boolean | null;
  finishTime?: string | null;
  /** The evidence that it was done with. */
  finishLocation?: string | null;
  /** Each campaign's own, often JSON text. */
  customData?: string | null;
  /** JSON text. */
  customResp?: string | null;
  prizeVoList?: Prize[] | null;
  /** Of a mission that is signed day by day. */
  tskUserMissions?: DayRecord[] | null;
}

/** One day of such a mission. Sent back whole, it makes up a day that was missed. */
export interface DayRecord {
  missionGroupCode: Numeric;
  missionId: Numeric;
  finishTime: string;
  /** Once the day is signed. */
  userMissionId?: Numeric | null;
  /** -1 while it can be made up. */
  runStatus?: Numeric | null;
}

/** How far the rider is with a group. */
export interface UserGroupStatus {
  missionGroupCode?: Numeric | null;
  runStatus?: Numeric | null;
  prizeVoList?: Prize[] | null;
  customData?: string | null;
  /** JSON text. */
  customResp?: string | null;
  userMissionStList?: UserMissionStatus[] | null;
}

/** What the rider has just won. */
export interface TakenPrizes {
  prizeVoList?: Prize[] | null;
  missionGroupCode?: Numeric | null;
  userMissionId?: Numeric | null;
}

/** The code for which a gift is handed over. */
export interface OfflineTakeCode {
  prizeId?: Numeric | null;
  prizeName?: string | null;
  /** HTML. */
  prizeNotes?: string | null;
  /** Drawn as a QR code. */
  takeRelTypeName: string;
  /** 0 valid, 2 collected, 4 none left. */
  takeStatus?: Numeric | null;
  /** The last moment to collect. */
  findTime?: string | null;
  issueTotalCount?: number | null;
  allTakeOverCount?: number | null;
}

/** The rider's rides, as evidence: texts whose second part, after a comma, is the time. */
export interface RideSummary {
  consDetail?: string | string[] | null;
  consDetailAll?: string | null;
  /** Rides that were paid in the WeChat mini program. */
  consDetailWx?: string | string[] | null;
  consDetailWxAll?: string | null;
}

/** A card of the collection hall. */
export interface HonourCard {
  /** "1" when the rider has it. */
  hasCard?: Numeric | null;
  name: string;
  cardNo?: string | null;
  /** How it is earned. */
  acquire?: string | null;
  insertTime?: string | null;
  /** JSON text: the campaign's route and last day. */
  content?: string | null;
  /** Pictures of a card that the rider has, and of one that is missing. */
  groundImg?: string | null;
  converImg?: string | null;
  dfGroundImg?: string | null;
  dfConvertImg?: string | null;
  /** For the view in three dimensions. */
  groundThdImg?: string | null;
  cardImg?: string | null;
}
