import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { LoadingView } from '@/components/LoadingView';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { LocatedPlan } from '../records';
import { useDiscounts } from '../useDiscounts';

import type { PlansView } from './PlanSearch';
import { spokenPlan } from './planSteps';
import { PlanSummary } from './PlanSummary';

interface Props extends Pick<PlansView, 'isSearching' | 'routes'> {
  onOpen: (plan: LocatedPlan, index: number) => void;
}

/** The plans that answer the rider's question; while it is open, none of an older one. */
export function PlanList({ isSearching, routes, onOpen }: Props) {
  const { bottom } = useSafeAreaInsets();
  const hasDiscount = useDiscounts();
  if (isSearching)
    return (
      <View aria-live="polite" style={styles.list}>
        <LoadingView title="加载中" />
      </View>
    );
  if (!routes) return null;
  return (
    <FlatList
      data={routes}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <Button label={spokenPlan(item)} onPress={() => onOpen(item, index)} style={styles.card}>
          <PlanSummary plan={item} hasDiscount={hasDiscount} />
        </Button>
      )}
      ListEmptyComponent={EmptyView}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + s(12) }]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, gap: s(10), padding: s(12) },
  card: { padding: s(14), borderRadius: s(10), backgroundColor: colors.surface },
});
