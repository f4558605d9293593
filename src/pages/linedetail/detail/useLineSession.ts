/*
 * Makes the session of a line's screen, starts it, and ties it to app events and the back key. It
 * returns the session with the refs that the screen must attach to its maps and strip.
 */
import { useEffect, useRef } from 'react';

import { buryingPoint } from '@/app/buryingPoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useBackKey } from '@/app/useBackKey';
import { useEvent } from '@/app/useEvent';
import type { MapHandle } from '@/maps/AmapWebView';
import { useCloseable } from '@/utils/useCloseable';

import type { BusMapCommand } from '../maps/BusMap';
import type { TripMapCommand } from '../maps/RouteDetailBottomMap';
import type { LineRef } from '../routes';
import { LineSession } from '../session/LineSession';
import type { StripHandle } from '../strip/StationStrip';

/** The line on view, for as long as its screen is there. */
export function useLineSession(ref: Partial<LineRef>) {
  const lineMap = useRef<MapHandle<BusMapCommand>>(null);
  const tripMap = useRef<MapHandle<TripMapCommand>>(null);
  const strip = useRef<StripHandle>(null);
  // The session gets the ref objects, not their contents: `current` is null until the views have
  // mounted.
  const session = useCloseable(() => new LineSession(ref, { lineMap, tripMap, strip }));

  useEffect(() => {
    void session.init();
    void buryingPoint('线路详情页', 1);
  }, [session]);
  // Runs the same `init` as the mount does, on the same session, so `init` must bear being called
  // again.
  useEvent('upDateTimeOut', () => void session.init());
  // Every way back tells this, also that from a screen above.
  useEvent('gobackMap', () => void session.scrollToFocus());
  useBackKey(routerHelper.goBack);

  return { session, lineMap, tripMap, strip };
}
