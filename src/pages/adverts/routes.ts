import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface AdvertsRoutes {
  ScanCodeAD: undefined;
}

export const advertsRoutes: RouteTable<AdvertsRoutes> = {
  ScanCodeAD: notBuilt,
};
