/*
 * Draws one booked custom-bus trip as a button whose badge turns into a spinner while its code is
 * being fetched. The row holds no state: the parent says through isAsked whether the request is
 * running and gets each tap through onPress. The same facts feed the visible lines and the spoken
 * label.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { CustomBusOrder } from '@/api/services';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { departureOf, isRoundTrip, isWayBack, passengersOf, stopsOf } from './customBusTicket';
import { Stops } from './Stops';

interface Props {
  order: CustomBusOrder;
  /** The code is under way. */
  isAsked: boolean;
  onPress: () => void;
}

/**
 * Used for the badge and the label, so the label still says it while the spinner has taken the
 * badge's text.
 */
const WAITING = '待乘车';

/** One trip. A tap shows its code. */
export function BookedBusRow({ order, isAsked, onPress }: Props) {
  // False for a one-way trip; the tag is then not drawn and the label skips it.
  const way = isRoundTrip(order) && (isWayBack(order) ? '返程' : '去程');
  const { from, to } = stopsOf(order);
  // Each text is also its line's key below, so the two have to differ.
  const facts = [departureOf(order, ' '), passengersOf(order)];
  // Missing parts are filtered out before joining: with no direction, the label runs from the
  // route's name straight to the first stop.
  const spoken = [order.routeName, way, from, to, ...facts, WAITING];
  // The button is not disabled while isAsked is true, so a second tap reaches the parent, which
  // has to cope with it.
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={styles.row}>
      <View style={styles.head}>
        <Text style={styles.name}>{order.routeName}</Text>
        {way && <Text style={styles.way}>{way}</Text>}
      </View>
      <View style={styles.body}>
        <View style={styles.facts}>
          <Stops order={order} />
          {facts.map((fact) => (
            <Text key={fact} style={styles.fact}>
              {fact}
            </Text>
          ))}
        </View>
        <View style={styles.badge}>
          {isAsked ? (
            <ActivityIndicator color={colors.surface} aria-hidden />
          ) : (
            <Text style={styles.state}>{WAITING}</Text>
          )}
        </View>
      </View>
    </Button>
  );
}

/**
 * One radius for the card and both tags keeps their curves alike.
 */
const CORNER = s(12);

/**
 * Hidden overflow on the row trims the tags' square outer corners to the card's curve. The badge
 * keeps its size of 62 whether it holds text or spinner, so the row doesn't jump; its radius of 31
 * is half of that, which makes it round.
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
    width: s(62),
    height: s(62),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(31),
    backgroundColor: colors.primary,
  },
  state: { fontSize: s(12), fontWeight: 'bold', color: colors.surface },
});
