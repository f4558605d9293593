import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface RetirementRoutes {
  RetAgeCalcPage: undefined;
  RetAgeCalcPageDetail: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends RetirementRoutes {}
}

export const retirementRoutes: RouteTable<RetirementRoutes> = {
  RetAgeCalcPage: notBuilt,
  RetAgeCalcPageDetail: notBuilt,
};
