import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface RetirementRoutes {
  RetAgeCalcPage: undefined;
  RetAgeCalcPageDetail: undefined;
}

export const retirementRoutes: RouteTable<RetirementRoutes> = {
  RetAgeCalcPage: notBuilt,
  RetAgeCalcPageDetail: notBuilt,
};
