/*
 * Declares the campaign screens in two halves: CampaignsRoutes gives the params of each name, and
 * campaignsRoutes ties each name to its component. The interface is also merged into the app's
 * Routes, so that navigation elsewhere knows these names and their params. A new screen needs its
 * import, its params and its entry in the table. The keys are the names that callers navigate by,
 * so renaming one means changing those calls too.
 */
import type { HonourCard, Mission, MissionGroup } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { CollectionHallDetailPage } from './collection/CollectionHallDetailPage';
import { CollectionHallPage } from './collection/CollectionHallPage';
import { ErliuYearActPage } from './fortune/ErliuYearActPage';
import { ErliuExchangeDetailsPage, ErliuRewardDetailsPage } from './fortune/logs/exchangeLogs';
import {
  ErliuFuCardDetailsPage,
  ErliuInvitationDetailsPage,
  ErliuLuckyDetailsPage,
} from './fortune/logs/gainLogs';
import { ErliuGoddessDayPage } from './goddessDay/ErliuGoddessDayPage';
import { ErliuGoddessInvitePage } from './goddessDay/ErliuGoddessInvitePage';
import type { BoxPurchase } from './goddessDay/goddessView';
import { ErliuGoddessConfirmPayPage } from './goddessDay/pay/ErliuGoddessConfirmPayPage';
import { GreePage } from './green/GreePage';
import { ActiveHistoryDetailPage } from './history/ActiveHistoryDetailPage';
import { ActiveHistoryPage } from './history/ActiveHistoryPage';
import { JanHalf } from './lightup/landmarks/JanHalf';
import { NewYearPage } from './lightup/landmarks/NewYearPage';
import {
  BegoniaPage,
  ClockIn520Page,
  ClockRazodePage,
  DragonBoatPage,
  EightBridge,
  LabourPage,
  RazodeCarPage,
} from './lightup/stations/stationPages';
import { MyCharmPage } from './seasonal/charm/MyCharmPage';
import { MyLeaderboardPage } from './seasonal/charm/MyLeaderboardPage';
import { WomenDayPage } from './seasonal/charm/WomenDayPage';
import { DidiCouponPage } from './seasonal/coupon/DidiCouponPage';
import { EggActivityPage } from './seasonal/egg/EggActivityPage';
import { AgriculturalFairPage } from './seasonal/fair/AgriculturalFairPage';
import { AgriculturalFairReceivePage } from './seasonal/fair/AgriculturalFairReceivePage';
import type { BoxPrize } from './seasonal/fair/openBox';
import { InvitationRecord } from './seasonal/museum/invitations/InvitationRecord';
import { MuseumPage } from './seasonal/museum/MuseumPage';
import { MusicDayPage } from './seasonal/musicDay/MusicDayPage';
import { MusicDayStartPage } from './seasonal/musicDay/MusicDayStartPage';
import { SwwQuestionnairePage } from './seasonal/questionnaire/SwwQuestionnairePage';
import { YearEndPointsPage } from './seasonal/yearEnd/YearEndPointsPage';
import { WarmWinterPage } from './warmWinter/WarmWinterPage';
import { EightBridgeWebView } from './web/EightBridgeWebView';
import { LabourWebViewPage } from './web/LabourWebViewPage';

/** An advert may open any of these screens without its params. */
export interface CampaignsRoutes {
  /**
   * An undefined entry means that the screen takes no params and has to find all its data itself.
   */
  NewYearPage: undefined;
  JanHalf: undefined;
  /**
   * This key and the six that lead to BegoniaPage, LabourPage, ClockIn520Page, DragonBoatPage,
   * RazodeCarPage and ClockRazodePage share one screen in stationPages and differ only in the
   * campaign bound there.
   */
  EightBridge: undefined;
  /**
   * Both fields come together or not at all. The undefined in the union forces the page to handle
   * being opened without them.
   */
  EightBridgeWebView: { urlLink: string; missionGroupCode: Numeric } | undefined;
  BegoniaPage: undefined;
  LabourPage: undefined;
  /**
   * The stations are typed unknown, so the page must narrow or cast each one before it reads a
   * field.
   */
  LabourWebViewPage: { areaStationsInfo: unknown[]; areaInfoModelInfo: Mission } | undefined;
  ActiveHistoryPage: undefined;
  /**
   * Carries the whole group, not a code to load it by, so without params the page has no item to
   * show from the route.
   */
  ActiveHistoryDetailPage: { item: MissionGroup } | undefined;
  ClockIn520Page: undefined;
  DragonBoatPage: undefined;
  RazodeCarPage: undefined;
  ClockRazodePage: undefined;
  CollectionHallPage: undefined;
  /**
   * Takes the card itself as its param, in the same way as ActiveHistoryDetailPage takes its
   * group.
   */
  CollectionHallDetailPage: { item: HonourCard } | undefined;
  EggActivityPage: undefined;
  WomenDayPage: undefined;
  /**
   * ChallengePanel opens this screen and MyLeaderboardPage by name alone, which works because
   * neither has params. Its union of route names must follow if either key changes.
   */
  MyCharmPage: undefined;
  MyLeaderboardPage: undefined;
  MusicDayStartPage: undefined;
  MusicDayPage: undefined;
  DidiCouponPage: undefined;
  MuseumPage: undefined;
  AgriculturalFairPage: undefined;
  /**
   * May be missing at two levels: the params as a whole, or only prizeData within them. A check
   * for params alone is not enough.
   */
  AgriculturalFairReceivePage: { prizeData?: BoxPrize } | undefined;
  YearEndPointsPage: undefined;
  InvitationRecord: undefined;
  SwwQuestionnairePage: undefined;
  GreePage: undefined;
  WarmWinterPage: undefined;
  ErliuYearActPage: undefined;
  /**
   * The detail pages from here to ErliuFuCardDetailsPage come from two modules, exchangeLogs and
   * gainLogs, and none is told by its params which log to show.
   */
  ErliuExchangeDetailsPage: undefined;
  ErliuRewardDetailsPage: undefined;
  ErliuInvitationDetailsPage: undefined;
  ErliuLuckyDetailsPage: undefined;
  ErliuFuCardDetailsPage: undefined;
  ErliuGoddessDayPage: undefined;
  ErliuGoddessInvitePage: undefined;
  /**
   * Partial makes each field optional even when params are given, so the page has to check every
   * value it needs for paying.
   */
  ErliuGoddessConfirmPayPage: Partial<BoxPurchase> | undefined;
}

/**
 * Merges with the Routes interface of the routeTable module. This works as an augmentation only
 * because the file has imports and so is a module itself, and the path must name the module that
 * declares Routes.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends CampaignsRoutes {}
}

/**
 * Typed by CampaignsRoutes, so that names and components are checked against the interface above.
 * Each component is wrapped in a function and is read when that function runs, not while the table
 * is built; this matters if a page's imports lead back to this module. The pages are still
 * imported statically at the top, so the functions do not delay loading them.
 */
export const campaignsRoutes: RouteTable<CampaignsRoutes> = {
  NewYearPage: screen(() => NewYearPage),
  JanHalf: screen(() => JanHalf),
  EightBridge: screen(() => EightBridge),
  EightBridgeWebView: screen(() => EightBridgeWebView),
  BegoniaPage: screen(() => BegoniaPage),
  LabourPage: screen(() => LabourPage),
  LabourWebViewPage: screen(() => LabourWebViewPage),
  ActiveHistoryPage: screen(() => ActiveHistoryPage),
  ActiveHistoryDetailPage: screen(() => ActiveHistoryDetailPage),
  ClockIn520Page: screen(() => ClockIn520Page),
  DragonBoatPage: screen(() => DragonBoatPage),
  RazodeCarPage: screen(() => RazodeCarPage),
  ClockRazodePage: screen(() => ClockRazodePage),
  CollectionHallPage: screen(() => CollectionHallPage),
  CollectionHallDetailPage: screen(() => CollectionHallDetailPage),
  EggActivityPage: screen(() => EggActivityPage),
  WomenDayPage: screen(() => WomenDayPage),
  MyCharmPage: screen(() => MyCharmPage),
  MyLeaderboardPage: screen(() => MyLeaderboardPage),
  MusicDayStartPage: screen(() => MusicDayStartPage),
  MusicDayPage: screen(() => MusicDayPage),
  DidiCouponPage: screen(() => DidiCouponPage),
  MuseumPage: screen(() => MuseumPage),
  AgriculturalFairPage: screen(() => AgriculturalFairPage),
  AgriculturalFairReceivePage: screen(() => AgriculturalFairReceivePage),
  YearEndPointsPage: screen(() => YearEndPointsPage),
  InvitationRecord: screen(() => InvitationRecord),
  SwwQuestionnairePage: screen(() => SwwQuestionnairePage),
  GreePage: screen(() => GreePage),
  WarmWinterPage: screen(() => WarmWinterPage),
  ErliuYearActPage: screen(() => ErliuYearActPage),
  ErliuExchangeDetailsPage: screen(() => ErliuExchangeDetailsPage),
  ErliuRewardDetailsPage: screen(() => ErliuRewardDetailsPage),
  ErliuInvitationDetailsPage: screen(() => ErliuInvitationDetailsPage),
  ErliuLuckyDetailsPage: screen(() => ErliuLuckyDetailsPage),
  ErliuFuCardDetailsPage: screen(() => ErliuFuCardDetailsPage),
  ErliuGoddessDayPage: screen(() => ErliuGoddessDayPage),
  ErliuGoddessInvitePage: screen(() => ErliuGoddessInvitePage),
  ErliuGoddessConfirmPayPage: screen(() => ErliuGoddessConfirmPayPage),
};
