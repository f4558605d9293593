/*
 * Draws the grey rows that a station's card shows while its lines are awaited. Their number and
 * height come from the constants of the real card, so a change there carries over to here, and
 * screen readers pass over them.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { ROW_HEIGHT } from './LineRow';
import { FIRST_LINES } from './StationEntry';

/** Grey bars where a card's first rows will stand, as high as the rows themselves. */
export const RowPlaceholders = () => (
  <View aria-hidden>
    {Array.from({ length: FIRST_LINES }, (_, row) => (
      <View key={row} style={styles.row}>
        <View style={styles.side}>
          <View style={[styles.bar, styles.name]} />
          <View style={[styles.bar, styles.direction]} />
        </View>
        <View style={[styles.bar, styles.arrival]} />
      </View>
    ))}
  </View>
);

/**
 * Only `ROW_HEIGHT` ties these rows to the real ones; the widths of the bars can change without
 * moving what stands below.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  side: { gap: s(8) },
  bar: { height: s(14), borderRadius: s(4), backgroundColor: colors.line },
  name: { width: s(64) },
  direction: { width: s(120) },
  arrival: { width: s(88), marginRight: s(24) },
});
