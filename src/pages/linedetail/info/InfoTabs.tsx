/*
 * Draws a row of tabs and marks the selected one with bold text and a short bar; it keeps no
 * state, so a tap shows nothing until the parent passes a new `selected`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /**
   * The titles serve as React keys and must differ from one another.
   */
  titles: string[];
  /**
   * Counts from 0; a number outside the list marks no tab.
   */
  selected: number;
  onSelect: (index: number) => void;
}

export const InfoTabs = ({ titles, selected, onSelect }: Props) => (
  <View role="tablist" style={styles.bar}>
    {titles.map((title, index) => (
      <Button
        key={title}
        role="tab"
        label={title}
        selected={index === selected}
        onPress={() => onSelect(index)}
        style={styles.tab}
      >
        <Text style={[styles.title, index === selected && styles.selected]}>{title}</Text>
        {index === selected && <View style={styles.line} />}
      </Button>
    ))}
  </View>
);

/**
 * `line` is positioned absolutely and takes no room, so a title does not move when its tab gets
 * the mark.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: s(12) },
  tab: { minWidth: s(72), minHeight: s(48), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: s(16), color: colors.secondaryText },
  selected: { fontWeight: 'bold', color: '#363232' },
  line: {
    position: 'absolute',
    bottom: s(6),
    width: s(24),
    height: s(3),
    borderRadius: s(2),
    backgroundColor: colors.primary,
  },
});
