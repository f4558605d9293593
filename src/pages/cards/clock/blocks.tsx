/*
 * Holds what both tabs of the clock panel are built from: titled cards, the rides text, a helper
 * that repeats rows, and the row styles they share.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** A white card of the panel, under a title with a red bar. */
export const Block = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={blocks.card}>
    <View style={blocks.row}>
      <View style={styles.bar} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

/** Leads nowhere yet, and so is no button. */
export const RidesLink = () => <Text style={styles.rides}>查看乘车记录</Text>;

/**
 * Calls `draw` with 0 up to count - 1; a count of 0 gives an empty list. `draw` must set the
 * number as the key of what it returns, or React warns about a list without keys.
 */
export const times = (count: number, draw: (key: number) => ReactNode) =>
  Array.from({ length: count }, (_, key) => draw(key));

/**
 * In a row, `name` takes the free width, so whatever follows it lines up at the right edge.
 */
export const blocks = StyleSheet.create({
  card: { gap: s(14), padding: s(15), borderRadius: s(12), backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  name: { flex: 1, fontSize: s(15) },
  grey: { fontSize: s(13), color: colors.faintText },
});

const styles = StyleSheet.create({
  bar: { width: s(3), height: s(16), borderRadius: s(2), backgroundColor: colors.primary },
  title: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
  rides: {
    paddingVertical: s(10),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(22),
    fontSize: s(15),
    textAlign: 'center',
    color: colors.primary,
  },
});
