import { useCallback, useEffect, useRef } from 'react';

import { dataOr } from '@/api/endpoint';
import { getBusTransferLinePoint } from '@/api/lineData';
import { useExtra } from '@/components/loaded/useExtra';
import type { MapHandle } from '@/maps/AmapWebView';
import { pause } from '@/utils/pause';

import type { LocatedPlan } from '../records';

import type { PlanMapCommand } from './GoBusStopMap';
import { drawingOf, pointParam } from './planRoute';

/** The map opens on the city before it moves to the trip. */
const PAUSE_MS = 2000;

/** The plan with its rides' paths; without an answer the map stays as it is. */
async function loadDrawing(plan: LocatedPlan): Promise<PlanMapCommand | undefined> {
  const asked = pointParam(plan);
  if (!plan.transferResult?.length) return undefined;
  if (!asked) return drawingOf(plan, []);
  const answer = await dataOr(getBusTransferLinePoint({ pointParam: asked }), undefined);
  if (!answer) return undefined;
  await pause(PAUSE_MS);
  return drawingOf(plan, answer.linePointGpsVos ?? []);
}

/** Draws a plan on its map. `draw` is for a page that comes late, or anew. */
export function usePlanMap(plan: LocatedPlan) {
  const map = useRef<MapHandle<PlanMapCommand>>(null);
  const [drawing] = useExtra(
    useCallback(() => loadDrawing(plan), [plan]),
    undefined,
  );

  const draw = useCallback(() => {
    if (drawing) map.current?.postMessage(drawing);
  }, [drawing]);
  useEffect(draw, [draw]);

  return { map, draw };
}
