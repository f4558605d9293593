/*
 * Draws a single centred line of small text on a tinted band; the wording comes wholly from the
 * caller.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Says which rides a list holds. */
export const TipBand = ({ text }: { text: string }) => <Text style={styles.band}>{text}</Text>;

const styles = StyleSheet.create({
  band: {
    paddingVertical: s(6),
    fontSize: s(12),
    textAlign: 'center',
    color: colors.primary,
    backgroundColor: '#FBE9EA',
  },
});
