import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface CampaignsRoutes {
  NewYearPage: undefined;
  JanHalf: undefined;
  EightBridge: undefined;
  EightBridgeWebView: undefined;
  BegoniaPage: undefined;
  LabourPage: undefined;
  LabourWebViewPage: undefined;
  ActiveHistoryPage: undefined;
  ActiveHistoryDetailPage: undefined;
  ClockIn520Page: undefined;
  DragonBoatPage: undefined;
  RazodeCarPage: undefined;
  ClockRazodePage: undefined;
  CollectionHallPage: undefined;
  CollectionHallDetailPage: undefined;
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
  EightBridge: notBuilt,
  EightBridgeWebView: notBuilt,
  BegoniaPage: notBuilt,
  LabourPage: notBuilt,
  LabourWebViewPage: notBuilt,
  ActiveHistoryPage: notBuilt,
  ActiveHistoryDetailPage: notBuilt,
  ClockIn520Page: notBuilt,
  DragonBoatPage: notBuilt,
  RazodeCarPage: notBuilt,
  ClockRazodePage: notBuilt,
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
  GreePage: notBuilt,
  WarmWinterPage: notBuilt,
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
