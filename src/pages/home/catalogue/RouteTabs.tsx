/*
 * Draws three tabs and reports the one pressed, while the parent holds the active one. The texts
 * themselves are the values: key, label and the argument of `onChange` are the same string.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * `as const` keeps the literal texts; without it `RouteTab` would widen to `string`, and a
 * misspelt tab would compile.
 */
const tabs = ['公交', '地铁', '收藏'] as const;
export type RouteTab = (typeof tabs)[number];

interface Props {
  active: RouteTab;
  onChange: (tab: RouteTab) => void;
}

export const RouteTabs = ({ active, onChange }: Props) => (
  <View style={styles.tabs} role="tablist">
    {tabs.map((tab) => (
      <Button
        key={tab}
        label={tab}
        role="tab"
        selected={tab === active}
        onPress={() => onChange(tab)}
        style={styles.tab}
      >
        <Text style={[styles.label, tab === active && styles.activeLabel]}>{tab}</Text>
        <View style={[styles.bar, tab === active && styles.activeBar]} />
      </Button>
    ))}
  </View>
);

/**
 * The bar keeps its height without a colour on inactive tabs, so the labels do not move when the
 * selection does.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: s(48), alignItems: 'center', justifyContent: 'center', gap: s(4) },
  label: { fontSize: s(16), color: colors.secondaryText },
  activeLabel: { fontWeight: 'bold', color: colors.text },
  bar: { width: s(24), height: s(3), borderRadius: s(2) },
  activeBar: { backgroundColor: colors.primary },
});
