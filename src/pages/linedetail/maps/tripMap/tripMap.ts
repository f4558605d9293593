/*
 * Searches for a trip by public transport and draws the first plan of the answer. The planner
 * answers later through a callback, so each search takes a number and draws only while that number
 * is still the newest.
 */
import { openMap } from '@/maps/page/openMap';
import type { PageSettings } from '@/maps/page/pageSettings';
import { toPosition } from '@/maps/page/toPosition';

import type { TripCities, TripMapCommand } from '../RouteDetailBottomMap';

import { drawPlan } from './drawPlan';

openMap<TripMapCommand>({ zoom: 16 }, (map) => {
  const { LngLat, Transfer, TransferPolicy } = window.AMap!;
  const { from, to } = (window.pageSettings as PageSettings<TripCities>).options;
  const policy = TransferPolicy.LEAST_TIME;
  const planner = new Transfer({ city: from, cityd: to, nightflag: true, policy });
  /** Of several searches only the last one is drawn. */
  let newest = 0;

  const clear = () => {
    map.clearMap();
    // Raising the number here means that clear_map also silences a search still under way.
    return ++newest;
  };

  return {
    clear_map: clear,
    segment_search: ({ data: trip }) => {
      const mine = clear();
      const [start, end] = [trip.start, trip.end].map(
        ({ lng, lat }) => new LngLat(...toPosition(lng, lat)),
      );
      planner.search(start!, end!, (_, result) => {
        // An error may come as a text, and plans may be empty; both leave the cleared map as it
        // is.
        const segments = typeof result === 'object' && result.plans?.[0]?.segments;
        if (mine === newest && segments) drawPlan(map, segments, trip);
      });
    },
  };
});
