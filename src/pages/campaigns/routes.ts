import type { HonourCard, Mission, MissionGroup } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { notBuilt, screen, type RouteTable } from '@/app/navigation/routeTable';

import { GreePage } from './green/GreePage';
import {
  BegoniaPage,
  ClockIn520Page,
  ClockRazodePage,
  DragonBoatPage,
  EightBridge,
  LabourPage,
  RazodeCarPage,
} from './lightup/stations/stationPages';
import { WarmWinterPage } from './warmWinter/WarmWinterPage';
import { EightBridgeWebView } from './web/EightBridgeWebView';
import { LabourWebViewPage } from './web/LabourWebViewPage';

/** An advert may open any of these screens without its params. */
export interface CampaignsRoutes {
  NewYearPage: undefined;
  JanHalf: undefined;
  EightBridge: undefined;
  EightBridgeWebView: { urlLink: string; missionGroupCode: Numeric } | undefined;
  BegoniaPage: undefined;
  LabourPage: undefined;
  LabourWebViewPage: { areaStationsInfo: unknown[]; areaInfoModelInfo: Mission } | undefined;
  ActiveHistoryPage: undefined;
  ActiveHistoryDetailPage: { item: MissionGroup } | undefined;
  ClockIn520Page: undefined;
  DragonBoatPage: undefined;
  RazodeCarPage: undefined;
  ClockRazodePage: undefined;
  CollectionHallPage: undefined;
  CollectionHallDetailPage: { item: HonourCard } | undefined;
  EggActivityPage: undefined;
  WomenDayPage: undefined;
  MyCharmPage: undefined;
  MyLeaderboardPage: undefined;
  MusicDayStartPage: undefined;
  MusicDayPage: undefined;
  DidiCouponPage: undefined;
  MuseumPage: undefined;
  AgriculturalFairPage: undefined;
  AgriculturalFairReceivePage: undefined;
  YearEndPointsPage: undefined;
  InvitationRecord: undefined;
  SwwQuestionnairePage: undefined;
  GreePage: undefined;
  WarmWinterPage: undefined;
  ErliuYearActPage: undefined;
  ErliuExchangeDetailsPage: undefined;
  ErliuRewardDetailsPage: undefined;
  ErliuInvitationDetailsPage: undefined;
  ErliuLuckyDetailsPage: undefined;
  ErliuFuCardDetailsPage: undefined;
  ErliuGoddessDayPage: undefined;
  ErliuGoddessInvitePage: undefined;
  ErliuGoddessConfirmPayPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends CampaignsRoutes {}
}

export const campaignsRoutes: RouteTable<CampaignsRoutes> = {
  NewYearPage: notBuilt,
  JanHalf: notBuilt,
  EightBridge: screen(() => EightBridge),
  EightBridgeWebView: screen(() => EightBridgeWebView),
  BegoniaPage: screen(() => BegoniaPage),
  LabourPage: screen(() => LabourPage),
  LabourWebViewPage: screen(() => LabourWebViewPage),
  ActiveHistoryPage: notBuilt,
  ActiveHistoryDetailPage: notBuilt,
  ClockIn520Page: screen(() => ClockIn520Page),
  DragonBoatPage: screen(() => DragonBoatPage),
  RazodeCarPage: screen(() => RazodeCarPage),
  ClockRazodePage: screen(() => ClockRazodePage),
  CollectionHallPage: notBuilt,
  CollectionHallDetailPage: notBuilt,
  EggActivityPage: notBuilt,
  WomenDayPage: notBuilt,
  MyCharmPage: notBuilt,
  MyLeaderboardPage: notBuilt,
  MusicDayStartPage: notBuilt,
  MusicDayPage: notBuilt,
  DidiCouponPage: notBuilt,
  MuseumPage: notBuilt,
  AgriculturalFairPage: notBuilt,
  AgriculturalFairReceivePage: notBuilt,
  YearEndPointsPage: notBuilt,
  InvitationRecord: notBuilt,
  SwwQuestionnairePage: notBuilt,
  GreePage: screen(() => GreePage),
  WarmWinterPage: screen(() => WarmWinterPage),
  ErliuYearActPage: notBuilt,
  ErliuExchangeDetailsPage: notBuilt,
  ErliuRewardDetailsPage: notBuilt,
  ErliuInvitationDetailsPage: notBuilt,
  ErliuLuckyDetailsPage: notBuilt,
  ErliuFuCardDetailsPage: notBuilt,
  ErliuGoddessDayPage: notBuilt,
  ErliuGoddessInvitePage: notBuilt,
  ErliuGoddessConfirmPayPage: notBuilt,
};
