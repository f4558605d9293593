/*
 * Lets the rider pick a search strategy from a row of equal tabs. A tab's position in the list is
 * the number handed to `onChoose`, so reordering the names changes what is asked: pressing `少换乘`
 * passes 1. The tabs keep no state; the caller has to pass the choice back as `active`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** What riders care for most, in the order in which the service counts them. */
const strategies = ['最快捷', '少换乘', '少步行'];

interface Props {
  active: number;
  onChoose: (strategy: number) => void | Promise<void>;
}

/** What the best way is. */
export const StrategyTabs = ({ active, onChoose }: Props) => (
  <View style={styles.bar} role="tablist">
    {strategies.map((name, strategy) => {
      // An `active` outside 0 to 2 leaves every tab unselected.
      const isActive = strategy === active;
      return (
        <Button
          key={name}
          role="tab"
          label={name}
          selected={isActive}
          onPress={() => void onChoose(strategy)}
          style={styles.tab}
        >
          <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
          <View style={[styles.line, isActive && styles.activeLine]} />
        </Button>
      );
    })}
  </View>
);

/**
 * The line under a name keeps its height without a colour, so names do not shift when the choice
 * changes.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.surface },
  tab: { flex: 1, minHeight: s(48), alignItems: 'center', justifyContent: 'center', gap: s(4) },
  name: { fontSize: s(15), color: colors.secondaryText },
  activeName: { fontWeight: 'bold', color: colors.text },
  line: { width: s(24), height: s(3), borderRadius: s(2) },
  activeLine: { backgroundColor: colors.primary },
});
