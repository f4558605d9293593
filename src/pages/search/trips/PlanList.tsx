/*
 * Shows the found plans as cards that can be pressed, or whatever `ResultArea` puts in their place
 * while a search runs, fails or finds nothing. The list keeps no results itself: they come from
 * the `PlanSearch` view, which the screen spreads into the props.
 */
import { FlatList, StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { ResultArea } from '@/components/ResultArea';
import { colors } from '@/components/theme';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { s } from '@/utils/scaleSize';

import type { LocatedPlan } from '../records';

import type { PlansView } from './PlanSearch';
import { spokenPlan } from './planSteps';
import { PlanSummary } from './PlanSummary';

/**
 * Picking from `PlansView` keeps these props in step with the view that the screen spreads in.
 */
interface Props extends Pick<PlansView, 'isSearching' | 'routes' | 'onRetry'> {
  /**
   * The index is the plan's place in the list, counted from 0. The screen passes it on to the
   * plan's own page.
   */
  onOpen: (plan: LocatedPlan, index: number) => void;
}

/** The plans that answer the rider's question; while it is open, none of an older one. */
export function PlanList({ isSearching, routes, onRetry, onOpen }: Props) {
  // Asked for once here and handed to the cards, so the rows need not call the hook themselves.
  const hasDiscount = useDiscounts();
  return (
    <ResultArea
      isSearching={isSearching}
      results={routes}
      onRetry={onRetry}
      searching="加载中"
      none={{ title: '暂无记录' }}
      unit="个方案"
    >
      {(plans) => (
        <FlatList
          data={plans}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <Button
              label={spokenPlan(item)}
              onPress={() => onOpen(item, index)}
              style={styles.card}
            >
              <PlanSummary plan={item} hasDiscount={hasDiscount} />
            </Button>
          )}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      )}
    </ResultArea>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: s(10), padding: s(12) },
  card: { padding: s(14), borderRadius: s(10), backgroundColor: colors.surface },
});
