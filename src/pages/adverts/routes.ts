/*
 * Makes the scan result page known to navigation, by its parameter type and by its screen.
 */
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { ScanCodeAD } from './ScanCodeAD';

export interface AdvertsRoutes {
  ScanCodeAD: undefined;
}

/**
 * Merges the name into the shared `Routes`.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends AdvertsRoutes {}
}

export const advertsRoutes: RouteTable<AdvertsRoutes> = {
  ScanCodeAD: screen(() => ScanCodeAD),
};
