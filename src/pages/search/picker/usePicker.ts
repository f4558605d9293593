/*
 * Joins a map's answers to a place search. The name of a clicked marker becomes the search text at
 * once, while other answers go to the centre object. The search reads that object's point afresh
 * for each first page, so a moved map counts from the next search on.
 */
import { useLayoutEffect, useRef, useState } from 'react';

import type { MapHandle } from '@/maps/AmapWebView';
import { riderPosition } from '@/transit/position/riderPosition';
import { useCloseable } from '@/utils/useCloseable';

import { findMarkers } from '../stations/findMarkers';

import { SearchCentre } from './SearchCentre';
import {
  TravelPlanningMap,
  type PickerMapAnswer,
  type PickerMapCommand,
} from './TravelPlanningMap';
import { usePlaceSearch } from './usePlaceSearch';

const calls = { findMarkers, riderPosition };

/** A map and a search that go together: places are found around the map's pin. */
export function usePicker() {
  const map = useRef<MapHandle<PickerMapCommand>>(null);
  const [source] = useState(TravelPlanningMap);
  const [isLocated, setIsLocated] = useState(false);
  const centre = useCloseable(() => new SearchCentre(map, calls, () => setIsLocated(true)));
  const places = usePlaceSearch(() => centre.point);
  const { reload } = places.pages;

  // Before that there was no point to search around.
  useLayoutEffect(() => {
    // While the centre has no point, a first page ends without a request, so the flag turning true
    // has to load it again.
    if (isLocated) void reload();
  }, [isLocated, reload]);

  const hear = (answer: PickerMapAnswer) => {
    if (answer.action === 'clickMarker') places.search(answer.data.name);
    else centre.hear(answer);
  };
  return { map, source, hear, locate: centre.locate, isLocated, places };
}
