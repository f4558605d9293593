/*
 * Draws one row of tabs from a list and reports presses by name. It holds no state: the caller
 * passes `selected` and has to change it in `onSelect`, or the marked tab stays as it was. Icon,
 * label and badge come from the tab's own entry.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * A badge of 0 counts as none: it is neither drawn nor spoken. With 3, a screen reader gets the
 * label followed by "，3".
 */
export interface CodeTab<Name extends string = string> {
  name: Name;
  label: string;
  icon: ImageSourcePropType;
  /** How much waits behind the tab. */
  badge?: number;
}

/**
 * `Name` ties `selected` and `onSelect` to the names in `tabs`. Names also serve as React keys, so
 * they must be unique within the list.
 */
export interface CodeTabsProps<Name extends string> {
  tabs: CodeTab<Name>[];
  selected: Name;
  /**
   * Without it the tabs still show, and a press does nothing.
   */
  onSelect?: (name: Name) => void;
}

/** The kinds of ride code, above the one on view. */
export const CodeTabs = <Name extends string>(props: CodeTabsProps<Name>) => (
  <View style={styles.bar} role="tablist">
    {props.tabs.map(({ name, label, icon, badge }) => (
      <Button
        key={name}
        role="tab"
        label={badge ? `${label}，${badge}` : label}
        selected={name === props.selected}
        onPress={() => props.onSelect?.(name)}
        style={styles.tab}
      >
        <Image source={icon} style={styles.icon} />
        <Text style={styles.label}>{label}</Text>
        {!!badge && <Text style={styles.badge}>{badge}</Text>}
        <View style={[styles.underline, name === props.selected && styles.selected]} />
      </Button>
    ))}
  </View>
);

/**
 * The underline keeps its height on unselected tabs and only lacks a colour, so selecting moves
 * nothing.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: s(4) },
  tab: { flex: 1, maxWidth: s(120), minHeight: s(56), alignItems: 'center', gap: s(4) },
  icon: { width: s(24), height: s(24) },
  badge: {
    position: 'absolute',
    top: s(-6),
    left: '50%',
    marginLeft: s(8),
    minWidth: s(16),
    paddingHorizontal: s(4),
    borderRadius: s(8),
    overflow: 'hidden',
    fontSize: s(10),
    lineHeight: s(16),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.primary,
    backgroundColor: colors.surface,
  },
  label: { fontSize: s(13), color: colors.surface },
  underline: { width: s(20), height: s(3), borderRadius: s(2) },
  selected: { backgroundColor: colors.surface },
});
