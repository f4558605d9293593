/*
 * Draws the content of the arrival dialog: a coloured plate with the icon and number of the bus,
 * and under it how many stops it still has to go. It keeps no state, since notifyArrival passes
 * both values in when it opens the dialog.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  busGps: string;
  stops: Numeric;
}

export function ArrivingBus({ busGps, stops }: Props) {
  // `accessible` joins the box into one element, so a screen reader stops once for number and
  // distance together.
  return (
    <View accessible style={styles.box}>
      <View style={styles.bus}>
        <Image source={imgs.ridecode.gongjiao} style={styles.icon} resizeMode="contain" />
        <Text style={styles.number}>{busGps}</Text>
      </View>
      <Text style={styles.stops}>距您{stops}站</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: s(12) },
  bus: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingHorizontal: s(16),
    paddingVertical: s(8),
    borderRadius: s(8),
    backgroundColor: colors.primary,
  },
  icon: { width: s(24), height: s(24) },
  number: { fontSize: s(20), fontWeight: 'bold', color: colors.surface },
  stops: { fontSize: s(16) },
});
