import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { PALE_RED } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

import type { GiftContent } from './gifts';

/** A row of a set's contents. An empty cell shows its heading, so a row of nothing is the head. */
export const GiftContentRow = ({ place, pType, desc }: GiftContent & { place?: number }) => (
  <View style={[styles.row, !place && styles.head]} accessible>
    <Text style={[styles.cell, styles.place]}>{place ?? '序号'}</Text>
    <Text style={[styles.cell, styles.kind]}>{pType || '品类'}</Text>
    <Text style={[styles.cell, styles.description]}>{desc || '介绍'}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  head: { backgroundColor: PALE_RED },
  cell: { paddingHorizontal: s(4), paddingVertical: s(8), fontSize: s(13) },
  place: { flex: 0.6, textAlign: 'center' },
  kind: { flex: 0.8, textAlign: 'center' },
  description: { flex: 2.2 },
});
