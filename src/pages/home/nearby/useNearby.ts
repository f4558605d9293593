import { useEffect, useSyncExternalStore } from 'react';

import { useEvent } from '@/app/useEvent';
import { useCloseable } from '@/utils/useCloseable';

import { Nearby, type NearbyState } from './Nearby';
import { nearbyCalls } from './nearbyCalls';

/** The stations around the rider for as long as the page is there. */
export function useNearbyStations(): Nearby {
  const nearby = useCloseable(() => new Nearby(nearbyCalls));

  useEvent('upDateTimeOut', () => void nearby.locate());
  useEvent('refreshBusTimerHandle_start', () => nearby.startRefreshing());
  useEvent('refreshBusTimerHandle_stop', () => nearby.stopRefreshing());
  useEffect(() => void nearby.locate(), [nearby]);

  return nearby;
}

/** A part of what is known of the stations around, drawn anew only when that part changes. */
export const useNearby = <Part>(nearby: Nearby, part: (state: NearbyState) => Part): Part =>
  useSyncExternalStore(nearby.subscribe, () => part(nearby.current()));
