/*
 * Draws one booked custom-bus trip as a single button, with the route, stops, departure and
 * passengers beside a round badge. The order's facts come from the helpers of custoTicket. They
 * are used twice, once for the text on view and once for the label that a screen reader speaks.
 */
import { StyleSheet, View } from 'react-native';

import type { CustomBusOrder } from '@/api/services';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { departureOf, isRoundTrip, isWayBack, passengersOf, stopsOf } from './custoTicket';
import { Stops } from './Stops';

interface Props {
  order: CustomBusOrder;
  onPress: () => void;
}

/** One trip. A tap shows its code. */
export function OrderRow({ order, onPress }: Props) {
  // False for a one-way trip, which drops both the tag and the word in the label.
  const way = isRoundTrip(order) && (isWayBack(order) ? '返程' : '去程');
  const { from, to } = stopsOf(order);
  // The label joins the parts with a Chinese comma and filter(Boolean) leaves out missing ones, so
  // a one-way trip has no gap: route, "A到B", departure, passengers.
  const spoken = [order.routeName, way, `${from}到${to}`, departureOf(order), passengersOf(order)];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={styles.row}>
      <View style={styles.head}>
        <Text style={styles.name}>{order.routeName}</Text>
        {way && <Text style={styles.way}>{way}</Text>}
      </View>
      <View style={styles.body}>
        <View style={styles.facts}>
          <Stops order={order} />
          <Text style={styles.fact}>{departureOf(order, ' ')}</Text>
          <Text style={styles.fact}>{passengersOf(order)}</Text>
        </View>
        <View style={styles.badge}>
          <Text style={styles.state}>待乘车</Text>
        </View>
      </View>
    </Button>
  );
}

/**
 * Shared by the card and its two tags, so that their curves match.
 */
const CORNER = s(12);

/**
 * The route's tag rounds only its bottom right corner and the direction's tag its bottom left;
 * their outer corners are cut by the card's hidden overflow. The badge is a circle because its
 * radius of 28 is half its side of 56, so the two must change together.
 */
const styles = StyleSheet.create({
  row: {
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: CORNER,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  name: {
    flexShrink: 1,
    paddingHorizontal: s(10),
    paddingVertical: s(4),
    borderBottomRightRadius: CORNER,
    overflow: 'hidden',
    fontSize: s(14),
    fontWeight: '500',
    color: colors.surface,
    backgroundColor: colors.primary,
  },
  way: {
    paddingHorizontal: s(10),
    paddingVertical: s(4),
    borderBottomLeftRadius: CORNER,
    overflow: 'hidden',
    fontSize: s(13),
    color: colors.primary,
    backgroundColor: '#fbe9ea',
  },
  body: { flexDirection: 'row', alignItems: 'center', gap: s(4), padding: s(10) },
  facts: { flex: 1, gap: s(6) },
  fact: { fontSize: s(13), color: colors.secondaryText },
  badge: {
    width: s(56),
    height: s(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(28),
    backgroundColor: colors.primary,
  },
  state: { fontSize: s(12), fontWeight: 'bold', color: colors.surface },
});
