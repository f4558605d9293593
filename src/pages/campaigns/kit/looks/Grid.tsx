import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

const GAP = s(8);

/** Its children in equal columns. A short last row stands in the middle. */
export const Grid = ({ perRow, children }: { perRow: number; children: ReactNode }) => (
  <View style={styles.grid}>
    {Children.map(children, (child) => (
      // A hair less than its share, or rounding pushes a row's last one into the next.
      <View style={[styles.cell, { width: `${99.9 / perRow}%` }]}>{child}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', margin: -GAP / 2 },
  cell: { padding: GAP / 2 },
});
