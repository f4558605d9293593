/*
 * Draws a row of tabs from a list of names and reports which one was pressed. It keeps no state:
 * the underline moves only when the parent passes another active index.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /**
   * Each label is also its tab's React key, so no two may be equal.
   */
  labels: string[];
  /**
   * Counts from 0, as does the index given to onChange.
   */
  active: number;
  onChange?: (index: number) => void;
}

/** The forms of a screen by name; the one on view is underlined. */
export const FormTabs = ({ labels, active, onChange }: Props) => (
  <View style={styles.tabs} role="tablist">
    {labels.map((label, index) => (
      <Button
        key={label}
        label={label}
        role="tab"
        selected={index === active}
        onPress={() => onChange?.(index)}
        style={[styles.tab, index === active && styles.activeTab]}
        textStyle={[styles.label, index === active && styles.activeLabel]}
      />
    ))}
  </View>
);

/**
 * Each tab has a border, transparent unless active, so the labels don't shift when the choice
 * changes.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: s(28), marginBottom: s(20) },
  tab: {
    minHeight: s(44),
    justifyContent: 'center',
    borderBottomWidth: s(3),
    borderColor: 'transparent',
  },
  activeTab: { borderColor: colors.primary },
  label: { fontSize: s(17), color: colors.secondaryText },
  activeLabel: { fontWeight: 'bold', color: colors.text },
});
