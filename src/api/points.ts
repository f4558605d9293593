/*
 * Declares the typed calls for the daily sign-in, the points balance with its log and rules, and
 * the recommended goods. Names ending in `WalletPage` go to the points centre's server, the others
 * to the gateway, which is the first of each `twin` pair.
 */
import type { MallGoods } from './mallRecords';
import { activityMarket, market, twin } from './market';
import type { Prize } from './missionRecords';
import type { Numeric } from './numeric';
import type { Page, PageRequest } from './page';

export interface PointsLogEntry {
  des: string;
  points: Numeric;
  modifyTime: string;
}

/** Without a day, when the whole round is signed: the server decides. */
type DayMission = { missionId?: Numeric };
/** Newest first; "YYYY-MM-DD HH:mm:ss". */
type SignRecord = { signTime: string };

export const [getSignAdd, getSignAddWalletPage] = twin<
  DayMission,
  { signRewards?: Prize[] | null }
>('/signAdd');
export const [getListsignstatus, getListsignstatusWalletPage] = twin<void, SignRecord[]>(
  '/listsignstatus',
);
export const [getmypoints, getmypointsWalletPage] = twin<void, { balance: number }>('/getmypoints');
/**
 * The page numbers sit one level down, under `page`, not at the top of the body.
 */
export const getListpointlog = market<{ page: PageRequest }, Page<PointsLogEntry>>('/listpointlog');
/** The rules as HTML. */
export const getQueryGjpointdesc = market<void, { description: string }>('/queryGjpointdesc');
export const recommendListWalletPage = activityMarket<void, MallGoods[]>('/recommendList');
