/*
 * Shows a line's first and last stop as two rows, each with a coloured disc, and words the same
 * pair as a sentence for speech. Both forms fill gaps from the same placeholders, so what is seen
 * and heard agrees.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { look, tints } from './look';
import { placeholders } from './placeholders';

/**
 * Null, undefined and an empty string all count as missing.
 */
export interface EndStops {
  start?: string | null;
  end?: string | null;
}

export const spokenEnds = ({ start, end }: EndStops): string =>
  `从${start || placeholders.start}到${end || placeholders.end}`;

/** Where a line begins and ends, one above the other. */
export const EndRows = ({ start, end, grey }: EndStops & { grey?: boolean }) => (
  <View style={styles.rows}>
    <End
      sign="始"
      name={start || placeholders.start}
      tint={grey ? colors.faintText : tints.deepBlue}
    />
    <End sign="终" name={end || placeholders.end} tint={grey ? colors.faintText : tints.orange} />
  </View>
);

/**
 * `accessible` joins the sign and the name into one element for screen readers.
 */
const End = ({ sign, name, tint }: { sign: string; name: string; tint: string }) => (
  <View style={look.row} accessible>
    <View style={[styles.disc, { backgroundColor: tint }]}>
      <Text style={styles.sign}>{sign}</Text>
    </View>
    <Text style={styles.name}>{name}</Text>
  </View>
);

/**
 * The disc's radius of 12 is just over half its side of 23, which makes it a full circle.
 */
const styles = StyleSheet.create({
  rows: { flexShrink: 1, gap: s(6) },
  /** Round in large letters, too. */
  disc: {
    width: s(23),
    height: s(23),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(12),
  },
  sign: { fontSize: s(11), color: colors.surface },
  name: { flexShrink: 1, fontSize: s(15) },
});
