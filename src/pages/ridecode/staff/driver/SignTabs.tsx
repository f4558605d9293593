/*
 * Draws the two tabs as a row of equal widths and reports a press to the owner through `onSelect`.
 * It holds no state: the highlight follows `selected`, so it moves only when the owner passes a
 * new value.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { TabType } from './driverCode';

/**
 * `as const` keeps each type as the literal 1 or 2, which lets `onSelect` take it as a `TabType`;
 * plain numbers would not compile.
 */
const tabs = [
  { type: 1, label: '签到' },
  { type: 2, label: '签退' },
] as const;

interface Props {
  selected: TabType;
  onSelect: (type: TabType) => void;
}

/** They lie over the page's ground, which shows the chosen one as part of the page. */
export const SignTabs = ({ selected, onSelect }: Props) => (
  <View style={styles.tabs} role="tablist">
    {tabs.map(({ type, label }) => {
      // Only colours depend on this. The underline keeps its size on both tabs, so a change moves
      // no label.
      const isSelected = type === selected;
      return (
        <Button
          key={type}
          role="tab"
          label={label}
          selected={isSelected}
          onPress={() => onSelect(type)}
          style={styles.tab}
        >
          <Text style={[styles.label, isSelected && styles.selected]}>{label}</Text>
          <View style={[styles.underline, isSelected && styles.shown]} />
        </Button>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { alignSelf: 'stretch', flexDirection: 'row' },
  tab: { flex: 1, height: s(48), alignItems: 'center', justifyContent: 'center', gap: s(2) },
  label: { fontSize: s(16), fontWeight: 'bold', color: '#000000' },
  selected: { color: colors.surface },
  underline: { width: s(24), height: s(3), borderRadius: s(2) },
  shown: { backgroundColor: colors.surface },
});
