import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { ScanCodeAD } from './ScanCodeAD';

export interface AdvertsRoutes {
  ScanCodeAD: undefined;
}

export const advertsRoutes: RouteTable<AdvertsRoutes> = {
  ScanCodeAD: screen(() => ScanCodeAD),
};
