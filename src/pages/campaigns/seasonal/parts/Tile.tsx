import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { SquarePicture, type PictureSource } from '../../kit/looks/SquarePicture';
import { useTheme } from '../../kit/looks/Themed';

import { texts } from '../../kit/looks/texts';

interface Props {
  picture?: PictureSource;
  name?: string | null;
  /** In place of the campaign's tint. */
  ground?: string;
  /** Its price and its button. */
  children?: ReactNode;
}

/** One thing on offer, as a cell of a `Grid`. */
export function Tile({ picture, name, ground, children }: Props) {
  const { pale } = useTheme();
  return (
    <View style={[styles.tile, { backgroundColor: ground ?? pale }]}>
      <SquarePicture picture={picture} size={s(88)} />
      <Text style={[texts.strong, texts.centred, styles.name]}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, alignItems: 'center', gap: s(8), padding: s(12), borderRadius: s(12) },
  /** The buttons of a row stand on one line. */
  name: { flexGrow: 1 },
});
