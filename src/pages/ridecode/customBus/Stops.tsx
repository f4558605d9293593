/*
 * Draws a trip's two stops in one row with a picture between them. stopsOf chooses the names, so a
 * way back shows the stops of the return.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { CustomBusOrder } from '@/api/services';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { isRoundTrip, stopsOf } from './customBusTicket';

/** From where to where the bus goes, and whether it comes back. */
export function Stops({ order }: { order: CustomBusOrder }) {
  const { from, to } = stopsOf(order);
  // The ring marks both ways of a round trip, because isRoundTrip looks at lineType alone and not
  // at returnTime.
  const { ringIcon, goRight2 } = imgs.routedetail;
  return (
    <View style={styles.row}>
      <Text style={styles.stop}>{from}</Text>
      <Image source={isRoundTrip(order) ? ringIcon : goRight2} style={styles.between} />
      <Text style={styles.stop}>{to}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  stop: { flexShrink: 1, fontSize: s(17), fontWeight: 'bold' },
  between: { width: s(16), height: s(16) },
});
