import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface HomeRoutes {
  FirstFFFBg: undefined;
  MainTabPage: undefined;
  HomePage: undefined;
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  FirstFFFBg: notBuilt,
  MainTabPage: notBuilt,
  HomePage: notBuilt,
};
