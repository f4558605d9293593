import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface CardsRoutes {
  MyFamilyPage: undefined;
  MyQrCodePage: undefined;
  AddFamilyMemberPage: undefined;
  ElderlyCardPage: undefined;
  ElderlyProtocolPage: undefined;
  ElderlyCardInfoPage: undefined;
  ElderlyCardDetailPage: undefined;
  ElderlyCardHistoryPage: undefined;
  /** "2" for the yearly inspection of a card, else a new one is applied for. */
  ElderlyCardConfirmPage: { type?: '2' } | undefined;
  ElderlyCardNumPage: undefined;
  HowRecordPage: undefined;
  NursingModePage: undefined;
  NursingCardDetailPage: undefined;
  NursingRideRecordPage: undefined;
  NursingRideDetailPage: undefined;
  NursingRechargePage: undefined;
  NursingGuidePage: undefined;
  NursingCardSourcePage: undefined;
  NursingCardClockPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends CardsRoutes {}
}

export const cardsRoutes: RouteTable<CardsRoutes> = {
  MyFamilyPage: notBuilt,
  MyQrCodePage: notBuilt,
  AddFamilyMemberPage: notBuilt,
  ElderlyCardPage: notBuilt,
  ElderlyProtocolPage: notBuilt,
  ElderlyCardInfoPage: notBuilt,
  ElderlyCardDetailPage: notBuilt,
  ElderlyCardHistoryPage: notBuilt,
  ElderlyCardConfirmPage: notBuilt,
  ElderlyCardNumPage: notBuilt,
  HowRecordPage: notBuilt,
  NursingModePage: notBuilt,
  NursingCardDetailPage: notBuilt,
  NursingRideRecordPage: notBuilt,
  NursingRideDetailPage: notBuilt,
  NursingRechargePage: notBuilt,
  NursingGuidePage: notBuilt,
  NursingCardSourcePage: notBuilt,
  NursingCardClockPage: notBuilt,
};
