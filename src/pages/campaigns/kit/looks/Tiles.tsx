/*
 * Wraps its children in equal tiles that share one row, all tinted with the `pale` colour of the
 * nearest theme.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { useTheme } from './Themed';

/** Its children side by side, each on a tinted tile, all of one size. */
export function Tiles({ children }: { children: ReactNode }) {
  const { pale } = useTheme();
  // `Children.map` also calls back for a null or false entry among several children, so that one
  // leaves an empty tinted tile.
  return (
    <View style={styles.row}>
      {Children.map(children, (child) => (
        <View style={[styles.tile, { backgroundColor: pale }]}>{child}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: s(8) },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: s(6),
    paddingHorizontal: s(1),
    paddingVertical: s(12),
    borderRadius: s(12),
  },
});
