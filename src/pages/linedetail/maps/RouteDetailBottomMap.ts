import { settings } from '@/app/settings/settings';
import type { MapMessage, MapPoint } from '@/maps/MapMessage';
import { mapPage } from '@/maps/mapPage';

import content from './tripMap/tripMap.html';

export interface TripSearch {
  start: MapPoint;
  end: MapPoint;
}

interface SegmentSearch extends MapMessage {
  action: 'segment_search';
  data: TripSearch;
}

export type TripMapCommand = SegmentSearch | { action: 'clear_map' };

/** Where the planner looks for trips. */
export type TripCities = typeof settings.tripCities;

/** The map of a trip between two stations, as the map platform plans it. It answers nothing. */
export const RouteDetailBottomMap = (): string =>
  mapPage({
    content,
    version: '2.0',
    plugins: ['AMap.Transfer'],
    options: settings.tripCities,
  });
