/*
 * Shows the places, the dates, the stops on the way and the vehicle of an order. A missing place
 * name or vehicle score becomes an empty text, so its caption stays where it is, whereas the row
 * for stops is left out when there are none.
 */
import { StyleSheet, View } from 'react-native';

import type { CharterOrder } from '@/api/charterRecords';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { Captioned } from '../parts/Captioned';
import { look } from '../parts/look';
import { Vehicle } from '../parts/Vehicle';

import { waypointNames } from './orderFacts';

/**
 * Shared by the start and the end, so both read to the minute.
 */
const MOMENT = 'YYYY-MM-DD HH:mm';

/** Where, when, and in what. */
export function OrderTrip({ order }: { order: CharterOrder }) {
  const waypoints = waypointNames(order);
  return (
    <View style={[look.card, styles.card]}>
      <View style={look.row}>
        <Box caption="出发位置" lines={[order.startname ?? '']} />
        <Box caption="预计下车位置" lines={[order.endname ?? '']} />
      </View>
      <View style={look.row}>
        <Box caption="出发日期" lines={[formatTime(order.day, MOMENT)]} />
        <Box caption="结束日期" lines={[formatTime(order.eday, MOMENT)]} />
      </View>
      {waypoints.length > 0 && (
        <View style={look.row}>
          <Box caption="中途点" lines={waypoints} />
        </View>
      )}
      <Vehicle car={order.cars} score={`车辆分数 ${order.cars?.fenshu ?? ''}分  |  `} />
    </View>
  );
}

/**
 * Lines are keyed by their index, because two stops may bear the same name and would then clash as
 * keys.
 */
const Box = ({ caption, lines }: { caption: string; lines: string[] }) => (
  <Captioned caption={caption}>
    {lines.map((line, index) => (
      <Text key={index} style={styles.value}>
        {line}
      </Text>
    ))}
  </Captioned>
);

const styles = StyleSheet.create({
  card: { gap: s(16), padding: s(12) },
  value: { fontSize: s(15), fontWeight: '500' },
});
