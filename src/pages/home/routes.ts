/*
 * Registers the home screens: their parameter types are merged into the shared `Routes`, and the
 * table pairs each name with its component.
 */
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { MainTabPage } from './frame/MainTabPage';
import { HomePage } from './HomePage';
import { FirstFFFBg } from './frame/FirstFFFBg';

export interface HomeRoutes {
  FirstFFFBg: undefined;
  /** `index`: the tab to show first. */
  MainTabPage: { index?: number } | undefined;
  HomePage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends HomeRoutes {}
}

/**
 * Each component stands in a function, so it is read when asked for, not while this module loads.
 */
export const homeRoutes: RouteTable<HomeRoutes> = {
  FirstFFFBg: screen(() => FirstFFFBg, { toEdge: true }),
  MainTabPage: screen(() => MainTabPage, { toEdge: true }),
  HomePage: screen(() => HomePage),
};
