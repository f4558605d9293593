/*
 * Maps the two retirement page names to their screens, wrapping each component in a function so
 * that it is read only when that function is called.
 */
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { RetAgeCalcPage } from './RetAgeCalcPage';
import { RetAgeCalcPageDetail } from './RetAgeCalcPageDetail';

export interface RetirementRoutes {
  RetAgeCalcPage: undefined;
  RetAgeCalcPageDetail: undefined;
}

/**
 * Merges both names into the app-wide route map; undefined means that they take no parameters.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends RetirementRoutes {}
}

export const retirementRoutes: RouteTable<RetirementRoutes> = {
  RetAgeCalcPage: screen(() => RetAgeCalcPage),
  RetAgeCalcPageDetail: screen(() => RetAgeCalcPageDetail),
};
