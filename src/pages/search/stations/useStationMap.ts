/*
 * Ties a `StationMap` to the life of a screen and gives `StationMapView` what it needs to show it.
 */
import { useRef, useState } from 'react';

import type { MapHandle } from '@/maps/AmapWebView';
import { lastPosition, riderPosition } from '@/transit/position/riderPosition';
import { useCloseable } from '@/utils/useCloseable';

import { findMarkers } from './findMarkers';
import { HomeMap, type HomeMapCommand } from './HomeMap';
import { StationMap, type LocatingPauses, type MaybePoint } from './StationMap';

const calls = { findMarkers, lastPosition, riderPosition };

/** A screen's map of stations, which begins at a `place`. */
export function useStationMap(place: MaybePoint, pauses: LocatingPauses) {
  const map = useRef<MapHandle<HomeMapCommand>>(null);
  // `HomeMap` is passed, not called: React runs it once for the first render, so the page source
  // stays the same afterwards.
  const [source] = useState(HomeMap);
  const stations = useCloseable(() => new StationMap(map, calls, pauses));

  // Opening waits for the page to load, because commands are posted to it through `map`. A page
  // that loads again begins at `place` again.
  const onLoad = () => void stations.open(place);
  return { map, source, onLoad, stations };
}
