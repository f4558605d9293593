import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** What a gift set would cost in a shop, in the upper right corner of its picture. */
export function PriceTag({ set }: { set: Mission | undefined }) {
  const price = set?.codeDicJs?.price;
  if (typeof price !== 'number' && typeof price !== 'string') return null;
  return (
    <View style={styles.tag}>
      <Text style={styles.text}>市场零售价：{price}元</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: s(8),
    paddingVertical: s(3),
    borderBottomLeftRadius: s(10),
    backgroundColor: colors.primary,
  },
  text: { fontSize: s(11), color: colors.surface, textDecorationLine: 'line-through' },
});
