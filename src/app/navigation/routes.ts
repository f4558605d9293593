import { accountRoutes, type AccountRoutes } from '@/pages/account/routes';
import { advertsRoutes, type AdvertsRoutes } from '@/pages/adverts/routes';
import { aibusRoutes, type AibusRoutes } from '@/pages/aibus/routes';
import { campaignsRoutes, type CampaignsRoutes } from '@/pages/campaigns/routes';
import { cardsRoutes, type CardsRoutes } from '@/pages/cards/routes';
import { charterRoutes, type CharterRoutes } from '@/pages/charter/routes';
import { contentRoutes, type ContentRoutes } from '@/pages/content/routes';
import { couponsRoutes, type CouponsRoutes } from '@/pages/coupons/routes';
import { homeRoutes, type HomeRoutes } from '@/pages/home/routes';
import { linedetailRoutes, type LinedetailRoutes } from '@/pages/linedetail/routes';
import { payRoutes, type PayRoutes } from '@/pages/pay/routes';
import { pointsRoutes, type PointsRoutes } from '@/pages/points/routes';
import { recordsRoutes, type RecordsRoutes } from '@/pages/records/routes';
import { retirementRoutes, type RetirementRoutes } from '@/pages/retirement/routes';
import { ridecodeRoutes, type RidecodeRoutes } from '@/pages/ridecode/routes';
import { searchRoutes, type SearchRoutes } from '@/pages/search/routes';
import { staffmallRoutes, type StaffmallRoutes } from '@/pages/staffmall/routes';
import { voiceRoutes, type VoiceRoutes } from '@/pages/voice/routes';

import type { RouteTable } from './routeTable';

/** Every screen's name with its params. */
export interface Routes
  extends
    AccountRoutes,
    AdvertsRoutes,
    AibusRoutes,
    CampaignsRoutes,
    CardsRoutes,
    CharterRoutes,
    ContentRoutes,
    CouponsRoutes,
    HomeRoutes,
    LinedetailRoutes,
    PayRoutes,
    PointsRoutes,
    RecordsRoutes,
    RetirementRoutes,
    RidecodeRoutes,
    SearchRoutes,
    StaffmallRoutes,
    VoiceRoutes {}

export const routes: RouteTable<Routes> = {
  ...accountRoutes,
  ...advertsRoutes,
  ...aibusRoutes,
  ...campaignsRoutes,
  ...cardsRoutes,
  ...charterRoutes,
  ...contentRoutes,
  ...couponsRoutes,
  ...homeRoutes,
  ...linedetailRoutes,
  ...payRoutes,
  ...pointsRoutes,
  ...recordsRoutes,
  ...retirementRoutes,
  ...ridecodeRoutes,
  ...searchRoutes,
  ...staffmallRoutes,
  ...voiceRoutes,
};
