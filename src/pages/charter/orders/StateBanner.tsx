/*
 * Shows the one or two lines an order's state carries, the first in bold with its number larger
 * and in the primary colour.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** What the order's state means for the rider. A number in the first line stands out. */
export function StateBanner({ lines: [first = '', second] }: { lines: string[] }) {
  // The brackets in the pattern keep the number in the result: "请在15分钟内完成支付" gives "请在", "15" and
  // "分钟内完成支付". A line without digits comes whole in `before`, and the other two stay undefined.
  const [before, number, after] = first.split(/(\d+)/);
  return (
    <View style={styles.banner} accessible>
      <Text style={styles.first}>
        {before}
        {!!number && <Text style={styles.number}>{number}</Text>}
        {after}
      </Text>
      {!!second && <Text style={styles.second}>{second}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: s(4) },
  first: { fontSize: s(16), fontWeight: 'bold', textAlign: 'center' },
  number: { fontSize: s(22), color: colors.primary },
  second: { fontSize: s(14), textAlign: 'center', color: colors.secondaryText },
});
