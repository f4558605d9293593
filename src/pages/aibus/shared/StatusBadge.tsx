import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { tints } from './look';

interface Props {
  text: string;
  isBlue: boolean;
  /** In a row, instead of a card's corner. */
  inline?: boolean;
  /** The ground of one that is not blue. */
  grey?: string;
}

/** The state of a reservation or a passenger. */
export const StatusBadge = ({ text, isBlue, inline, grey = tints.paleGrey }: Props) => (
  <Text
    style={[
      styles.badge,
      inline ? styles.inline : styles.corner,
      isBlue ? styles.blue : { backgroundColor: grey },
    ]}
  >
    {text}
  </Text>
);

/** The state of a line, in the corner of its card. */
export const OperatingBadge = ({ text, isBlue }: Pick<Props, 'text' | 'isBlue'>) => (
  <Text style={[styles.badge, styles.corner, isBlue ? styles.operating : styles.planned]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: s(10),
    paddingVertical: s(4),
    overflow: 'hidden',
    fontSize: s(12),
    color: tints.grey,
  },
  corner: { position: 'absolute', top: 0, right: 0, borderBottomLeftRadius: s(12) },
  inline: { borderRadius: s(6) },
  blue: { color: tints.blue, backgroundColor: tints.paleBlue },
  operating: { color: tints.deepBlue, backgroundColor: tints.paleBlue },
  planned: { color: colors.text, backgroundColor: tints.paleGrey },
});
