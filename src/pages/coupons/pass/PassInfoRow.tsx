/*
 * Draws one row of a pass's terms: a coloured bar, a bold text and, where there is one, a value at
 * the right.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * An empty rightText is left out just like a missing one.
 */
interface Props {
  leftText: string;
  rightText?: string;
}

/** One term of a purchase, or the heading of what follows. */
export const PassInfoRow = ({ leftText, rightText }: Props) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.left}>{leftText}</Text>
    {!!rightText && <Text style={styles.right}>{rightText}</Text>}
  </View>
);

/**
 * The left text takes all the free width, which pushes the value to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  bar: { width: s(3), height: s(13), borderRadius: s(2), backgroundColor: colors.primary },
  left: { flex: 1, fontSize: s(15), fontWeight: 'bold' },
  right: { fontSize: s(15), color: colors.secondaryText },
});
