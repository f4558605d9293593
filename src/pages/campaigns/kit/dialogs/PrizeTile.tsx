/*
 * Puts one icon on a padded, rounded tile whose ground is the theme's `pale` and whose rim is its
 * `glow`, so the tile changes colours with the campaign around it.
 */
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { SquarePicture } from '../looks/SquarePicture';
import { useTheme } from '../looks/Themed';

/** A prize's icon as the dialogs show it. */
export function PrizeTile({ icon }: { icon: number }) {
  const { pale, glow } = useTheme();
  return (
    <View style={[styles.tile, { backgroundColor: pale, borderColor: glow }]}>
      <SquarePicture picture={icon} size={s(52)} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { padding: s(14), borderWidth: s(2), borderRadius: s(22) },
});
