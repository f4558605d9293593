/*
 * Shows one plan as a drawing on a map, a summary card and a list of legs. The plan comes with the
 * route, while the paths of its rides are fetched separately, so the summary and legs don't wait
 * for them. The drawing and the map page become ready in either order, and `usePlanMap` sends the
 * drawing on both occasions.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dataOr } from '@/api/answers';
import { getBusTransferLinePoint } from '@/api/lineData';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { EmptyPage } from '@/components/EmptyPage';
import { useExtra } from '@/components/loaded/useExtra';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import { AmapWebView, type MapHandle } from '@/maps/AmapWebView';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { pause } from '@/utils/pause';
import { s } from '@/utils/scaleSize';

import type { LocatedPlan } from '../records';
import type { SearchRoutes } from '../routes';

import { nameOf } from './endpoint';
import { GoBusStopMap, type PlanMapCommand } from './GoBusStopMap';
import { LegList } from './LegList';
import { drawingOf, pointParam } from './planRoute';
import { PlanSummary } from './PlanSummary';

/**
 * A single shared object, for two reasons: it can be told from a real plan by identity, and it
 * stays equal between renders, so it does not make `usePlanMap` load anew each time.
 */
const noPlan = {};

/** One way to make a trip: on the map, and step by step. */
export function GoBusStopPage({
  route: { params = {} },
}: ScreenProps<Partial<SearchRoutes['GoBusStopPage']> | undefined>) {
  const { route: plan = noPlan, end } = params;
  const [page] = useState(GoBusStopMap);
  const { map, draw } = usePlanMap(plan);
  const hasDiscount = useDiscounts();
  // This check has to follow the hooks above, since React needs them called in the same order on
  // each render. Without a plan, `loadDrawing` ends before it asks for anything.
  if (plan === noPlan) return <EmptyPage />;
  return (
    <View style={styles.page}>
      <MyHeader leftIconType="circle" style={styles.header} />
      <View style={styles.map}>
        <AmapWebView ref={map} source={page} onLoad={draw} />
      </View>
      <View style={styles.card}>
        <PlanSummary plan={plan} hasDiscount={hasDiscount} />
      </View>
      <LegList plan={plan} destination={nameOf(end)} />
      <RideCodeButton atCorner />
    </View>
  );
}

/** The map opens on the city before it moves to the trip. */
const PAUSE_MS = 2000;

/** The plan with its rides' paths; without an answer the map stays as it is. */
async function loadDrawing(plan: LocatedPlan): Promise<PlanMapCommand | undefined> {
  const asked = pointParam(plan);
  if (!plan.transferResult?.length) return undefined;
  // With no ride to ask about, the plan is drawn with an empty list of paths, without a request
  // and without the pause.
  if (!asked) return drawingOf(plan, []);
  const answer = await dataOr(getBusTransferLinePoint({ pointParam: asked }), undefined);
  if (!answer) return undefined;
  // The pause begins after the answer has come, so an answer that takes 1 second is drawn about 3
  // seconds after the request.
  await pause(PAUSE_MS);
  return drawingOf(plan, answer.linePointGpsVos ?? []);
}

/** Draws a plan on its map. `draw` is for a page that comes late, or anew. */
function usePlanMap(plan: LocatedPlan) {
  const map = useRef<MapHandle<PlanMapCommand>>(null);
  // `useCallback` keeps the loader the same until the plan changes, so `useExtra` is not handed a
  // new one on each render. Until a drawing is there the value is undefined.
  const [drawing] = useExtra(
    useCallback(() => loadDrawing(plan), [plan]),
    undefined,
  );

  // If the page loads first, `onLoad` finds no drawing and the effect below sends it later. If the
  // drawing comes first, `onLoad` sends it once the page is there. The same drawing may be posted
  // twice.
  const draw = useCallback(() => {
    if (drawing) map.current?.postMessage(drawing);
  }, [drawing]);
  useEffect(draw, [draw]);

  return { map, draw };
}

/**
 * The header floats over the map. The card's negative margin pulls it 50 units up, so it starts at
 * 380 - 50 = 330 and covers the map's lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  map: { height: s(380) },
  card: {
    marginTop: s(-50),
    marginHorizontal: s(12),
    padding: s(14),
    borderRadius: s(10),
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
});
