/*
 * Names the screens of the voice mode, first as a type with the params each one takes, then as a
 * table from those names to the pages. The table is typed by the interface, so the two have to be
 * changed together.
 */
import type { NearbyStation } from '@/api/lineRecords';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { BlindPersonHomeRoute } from './home/BlindPersonHomePage';
import type { VoiceLine } from './home/stations/VoiceLine';
import { BindPersonRouteDetailPage } from './line/BindPersonRouteDetailPage';
import type { VoiceLineRef } from './line/VoiceLineSession';
import { BindPersonSearchPage } from './search/BindPersonSearchPage';
import { VoiceSetPage } from './settings/VoiceSetPage';

export interface VoiceRoutes {
  BindPersonSearchPage: undefined;
  /** Without one, the first line of all. */
  BindPersonRouteDetailPage: VoiceLineRef | undefined;
  BlindPersonHomePage: undefined;
  /** The station that is being announced, and its lines as far as they are loaded. */
  VoiceSetPage: { station?: NearbyStation; stationLine?: VoiceLine[] } | undefined;
}

/**
 * Merges these screens into the shared Routes interface. Only an interface can be extended this
 * way; a type alias of that name would clash.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends VoiceRoutes {}
}

/**
 * Each arrow function reads its imported page when it is called, not while this table is being
 * built.
 */
export const voiceRoutes: RouteTable<VoiceRoutes> = {
  BindPersonSearchPage: screen(() => BindPersonSearchPage),
  BindPersonRouteDetailPage: screen(() => BindPersonRouteDetailPage),
  BlindPersonHomePage: screen(() => BlindPersonHomeRoute),
  VoiceSetPage: screen(() => VoiceSetPage),
};
