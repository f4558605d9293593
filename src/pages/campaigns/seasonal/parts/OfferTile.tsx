import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { SquarePicture, type PictureSource } from '../../kit/looks/SquarePicture';
import { useTheme } from '../../kit/looks/Themed';

import { texts } from '../../kit/looks/texts';

interface Props {
  picture?: PictureSource;
  name?: string | null;
  /** In place of the campaign's tint. */
  ground?: string;
  /** In its corner, above the picture. */
  tag?: { text: string; colour: string };
  /** Its price and its button. */
  children?: ReactNode;
}

/** One thing on offer, as a cell of a `Grid`. */
export function OfferTile({ picture, name, ground, tag, children }: Props) {
  const { pale } = useTheme();
  return (
    <View style={[styles.tile, { backgroundColor: ground ?? pale }]}>
      {tag && <Text style={[styles.tag, { backgroundColor: tag.colour }]}>{tag.text}</Text>}
      <SquarePicture picture={picture} size={s(88)} />
      <Text style={[texts.strong, texts.centred, styles.name]}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, alignItems: 'center', gap: s(8), padding: s(12), borderRadius: s(12) },
  tag: {
    alignSelf: 'flex-start',
    margin: -s(12),
    marginBottom: -s(4),
    paddingHorizontal: s(7),
    paddingVertical: s(2),
    borderTopLeftRadius: s(12),
    borderBottomRightRadius: s(10),
    overflow: 'hidden',
    fontSize: s(10),
    color: colors.surface,
  },
  /** The buttons of a row stand on one line. */
  name: { flexGrow: 1 },
});
