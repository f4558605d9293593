import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface VoiceRoutes {
  BindPersonSearchPage: undefined;
  BindPersonRouteDetailPage: undefined;
  BlindPersonHomePage: undefined;
  VoiceSetPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends VoiceRoutes {}
}

export const voiceRoutes: RouteTable<VoiceRoutes> = {
  BindPersonSearchPage: notBuilt,
  BindPersonRouteDetailPage: notBuilt,
  BlindPersonHomePage: notBuilt,
  VoiceSetPage: notBuilt,
};
