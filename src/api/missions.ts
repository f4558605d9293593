/*
 * Declares the typed calls on mission groups, missions and the prizes they bring, by giving
 * `market` or `twin` a path with its body and answer types. Ids lead from call to call: a group's
 * answer lists its missions, a mission is reported as done under its own id and its group's code,
 * and a prize's `userPrizeId`, or its `takeRelType` with `takeRelId`, then asks for its details,
 * its draw or its pick-up code. Names ending in `WalletPage` go to the points centre's server, the
 * others to the gateway.
 */
import type { Receiver } from './mallRecords';
import { market, twin } from './market';
import type {
  HonourCard,
  MissionGroup,
  OfflineTakeCode,
  Prize,
  RideSummary,
  TakenPrizes,
  UserGroupStatus,
  UserMissionStatus,
} from './missionRecords';
import type { Numeric } from './numeric';

type Group = { missionGroupCode: Numeric };
type MissionKey = Group & { missionId: Numeric };

// Groups

export const getMissionGroup = market<{ groupCode: Numeric }, MissionGroup>('/getMissionGroup');
/** No data for a rider who is not on the group's list. */
export const getMissionGroupByWhite = market<Group, MissionGroup>('/getMissionGroupByWhite');
/** Data of any kind for a rider who is on the group's list. */
export const QueryUserWhiteDto = market<Group>('/QueryUserWhiteDto');
/**
 * `twin` returns the gateway's call first and the points centre's second. Both have the same type,
 * so swapping the two names still compiles and sends each call to the other server. The body type
 * admits nothing but 1.
 */
export const [misHomeShowList, misHomeShowListWalletPage] = twin<1, MissionGroup[]>(
  '/misHomeShowList',
);
export const [getUserGpMissionStatus, getUserGpMissionStatusWalletPage] = twin<
  Group,
  UserGroupStatus
>('/userGpMissionStatus');
export const hisMissionGps = market<void, MissionGroup[]>('/hisMissionGps');

// Missions

/** `finishLocation` is the evidence, in the campaign's own form. */
type DoneMission = MissionKey & { finishLocation?: unknown };

export const [getUserDoMission, getUserDoMissionWalletPage] = twin<DoneMission, TakenPrizes>(
  '/userDoMission',
);
/** The mission's new state, or just whether it is done. */
export const userGpDoMission = market<MissionKey, UserMissionStatus | boolean>('/userGpDoMission');
/**
 * The same function under a second name, so both go to `/userGpDoMission`. `getUserDoMission` is a
 * different call, to `/userDoMission`, and answers with prizes.
 */
export const getUserGpDoMission = userGpDoMission;
export const userOneMisStList = market<MissionKey, UserMissionStatus[]>('/userOneMisStList');

// Prizes

type WonPrize = { userPrizeId: Numeric };
/**
 * `userMissionId` is required here, but a status lacks it until the mission was done once, so the
 * record must exist first.
 */
type TakeByRecord = {
  missionId: Numeric;
  userMissionId: Numeric;
  missionGroupCode?: Numeric;
  takePrizeId?: Numeric;
};
/**
 * An intersection, so the ids and the address fields lie side by side in one flat body.
 */
type Parcel = MissionKey & Receiver & { userMissionId: Numeric };

export const [getUserTakePrize, getUserTakePrizeWalletPage] = twin<MissionKey, TakenPrizes>(
  '/userTakePrize',
);
export const [takePrizeByUserMisId, takePrizeByUserMisIdWalletPage] = twin<
  TakeByRecord,
  TakenPrizes
>('/takePrizeByUserMisId');
export const getOfflineTakeCode = market<
  { takeRelType: Numeric; takeRelId: Numeric },
  OfflineTakeCode
>('/getOfflineTakeCode');
export const getOfflineTakeCodeById = market<WonPrize, OfflineTakeCode>('/getOfflineTakeCodeById');
export const getShowPrizeVo = market<{ prizeId: Numeric }, Prize>('/getShowPrizeVo');
export const userPrizeQuery = market<WonPrize, Prize>('/userPrizeQuery');
export const userPrizeTrueDetail = market<WonPrize, Prize>('/userPrizeTrueDetail');
/** Draws a lottery chance. */
export const takeRafflePrize = market<WonPrize, Prize>('/takeRafflePrize');
export const buildUserMisTr = market<Parcel>('/buildUserMisTr');

// What single campaigns need

/** `customData`: JSON text with `title` and `litP`, the score gained. */
type ScoreEntry = Pick<
  UserMissionStatus,
  'missionId' | 'userMissionId' | 'finishTime' | 'customData'
>;
type Rank = { userMissionId: Numeric; userNumber: string; litP: Numeric };
type CardGroup = { gpCode: string };
/**
 * `balance` may come as text: "7" + 1 would give "71", so turn it into a number before reckoning
 * with it.
 */
type CardCount = { missionGpCode: string; balance: Numeric };
type CardChange = {
  missionGpCode: string;
  des: string;
  createTime: string;
  points: Numeric;
  userMissionId: Numeric;
};

/** `statname` holds `size` station names, joined by commas. */
interface StationsOfArea {
  lon: string;
  lat: string;
  statname: string;
  lineSize: number;
  size: number;
  ctype: 'gcj02';
}

export const userMisLightsLog = market<Group, ScoreEntry[]>('/userMisLightsLog');
export const findRankingList = market<Group, Rank[]>('/findRankingList');
export const queryHonourCard = market<void, HonourCard[]>('/queryHonourCard');
export const queryConsumerDetail = market<{ data: '' }, RideSummary>('/queryConsumerDetail');
export const getNearStation = market<StationsOfArea, { stations?: unknown[] | null }>(
  '/getNearStation',
);
export const getUserCashGp = market<CardGroup, CardCount[]>('/getUserCashGp');
export const getUserMisCashLogs = market<CardGroup, CardChange[]>('/getUserMisCashLogs');
