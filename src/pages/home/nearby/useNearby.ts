import { useSyncExternalStore } from 'react';

import type { Nearby, NearbyState } from './Nearby';

/** A part of what is known of the stations around, drawn anew only when that part changes. */
export const useNearby = <Part>(nearby: Nearby, part: (state: NearbyState) => Part): Part =>
  useSyncExternalStore(nearby.subscribe, () => part(nearby.current()));
