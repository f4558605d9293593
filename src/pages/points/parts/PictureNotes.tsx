/*
 * Draws two optional notes over a picture: a veil across the whole of it when the goods are sold
 * out, and a one-line band of sales text along its bottom edge. Both can show at once, with the
 * band above the veil because it is drawn later.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Exactly none: a stock that is missing says nothing. */
export const isSoldOut = (stock: { residue?: number | null } | null | undefined): boolean =>
  stock?.residue === 0;

interface Props {
  soldOut: boolean;
  /**
   * Null or an empty string draws no band.
   */
  salesDesc?: string | null;
}

/** What lies over a picture of goods. Taps go through it. */
export const PictureNotes = ({ soldOut, salesDesc }: Props) => (
  <>
    {soldOut && (
      <View style={[StyleSheet.absoluteFill, styles.veil]}>
        <Text style={styles.soldOut}>已兑完</Text>
      </View>
    )}
    {!!salesDesc && (
      <Text style={styles.band} numberOfLines={1}>
        {salesDesc}
      </Text>
    )}
  </>
);

/**
 * Both notes are positioned absolutely, so they take no room of their own and get their bounds
 * from the parent that holds the picture.
 */
const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.deepDim,
    pointerEvents: 'none',
  },
  soldOut: { fontSize: s(18), fontWeight: 'bold', color: colors.surface },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: s(10),
    paddingVertical: s(3),
    fontSize: s(12),
    color: colors.surface,
    backgroundColor: colors.deepDim,
    pointerEvents: 'none',
  },
});
