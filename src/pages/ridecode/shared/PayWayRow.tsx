/*
 * Draws icon, label and, where there is one, the extra of a way to pay, side by side. It has no
 * press handling or outer spacing, which leaves both to whatever holds the row.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { PayWay } from './payWays';

export const PayWayRow = ({ way: { icon, label, extra } }: { way: PayWay }) => (
  <View style={styles.row}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
    {!!extra && <Text style={styles.extra}>{extra}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  icon: { width: s(24), height: s(24) },
  label: { fontSize: s(15) },
  extra: { fontSize: s(13), color: colors.primary },
});
