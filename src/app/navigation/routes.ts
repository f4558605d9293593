/*
 * Joins the route tables of all features into the single table from which the navigator builds its
 * screens. A name that is absent here is also unknown to `routerHelper.knows`, which asks the
 * navigator for its names.
 */
import { accountRoutes } from '@/pages/account/routes';
import { advertsRoutes } from '@/pages/adverts/routes';
import { aibusRoutes } from '@/pages/aibus/routes';
import { campaignsRoutes } from '@/pages/campaigns/routes';
import { cardsRoutes } from '@/pages/cards/routes';
import { charterRoutes } from '@/pages/charter/routes';
import { contentRoutes } from '@/pages/content/routes';
import { couponsRoutes } from '@/pages/coupons/routes';
import { homeRoutes } from '@/pages/home/routes';
import { linedetailRoutes } from '@/pages/linedetail/routes';
import { payRoutes } from '@/pages/pay/routes';
import { pointsRoutes } from '@/pages/points/routes';
import { recordsRoutes } from '@/pages/records/routes';
import { retirementRoutes } from '@/pages/retirement/routes';
import { ridecodeRoutes } from '@/pages/ridecode/routes';
import { searchRoutes } from '@/pages/search/routes';
import { staffmallRoutes } from '@/pages/staffmall/routes';
import { voiceRoutes } from '@/pages/voice/routes';

import type { Routes, RouteTable } from './routeTable';

/**
 * The type demands an entry for each name in `Routes`, so a feature that declares a route there
 * but is not spread here fails the type check. Names must be unique across features: of two equal
 * ones, the later spread wins.
 */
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
