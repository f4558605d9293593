import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { EmptyPage } from '@/components/EmptyPage';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import { AmapWebView } from '@/maps/AmapWebView';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { s } from '@/utils/scaleSize';

import type { SearchRoutes } from '../routes';

import { nameOf } from './endpoint';
import { GoBusStopMap } from './GoBusStopMap';
import { LegList } from './LegList';
import { PlanSummary } from './PlanSummary';
import { usePlanMap } from './usePlanMap';

const noPlan = {};

/** One way to make a trip: on the map, and step by step. */
export function GoBusStopPage({
  route: { params = {} },
}: ScreenProps<Partial<SearchRoutes['GoBusStopPage']> | undefined>) {
  const { route: plan = noPlan, end } = params;
  const [page] = useState(GoBusStopMap);
  const { map, draw } = usePlanMap(plan);
  const hasDiscount = useDiscounts();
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
