import { useEffect } from 'react';

import { useEvent } from '@/app/useEvent';
import { useCloseable } from '@/utils/useCloseable';

import { Nearby } from './Nearby';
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
