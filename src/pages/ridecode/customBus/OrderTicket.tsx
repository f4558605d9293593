/*
 * Shows one chosen order: its passengers, its code or the reason why there is none, its route and
 * its departure, with a button below the card that leads back to the list. Nothing is fetched or
 * kept here; the helpers of customBusTicket derive the texts and the payload from the props.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { CoveredCode } from '@/codes/CoveredCode';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { useScrollUp } from '../shared/AroundCards';
import { CodeCard } from '../shared/CodeCard';
import { CodeSquare } from '../shared/CodeSquare';

import type { ShownTicket } from './customBusCodes';
import { departureOf, payloadOf, reasonOf } from './customBusTicket';
import { Stops } from './Stops';

/**
 * Of ticket and failure at most one is set. An answer without data leaves both out.
 */
interface Props extends ShownTicket {
  onLeave: () => void;
}

/** The code of a custom bus, with the trip that it is for. */
export function OrderTicket({ order, ticket, failure, onLeave }: Props) {
  const { adultBuyNum, withChildrenNumber } = order;
  // A state with a text of its own wins over the failure: state 3 gives 已购票. State 1 has none, so
  // it gets the waiting text.
  const reason = reasonOf(ticket?.state, failure);
  useScrollUp();
  // Only state 1 hands a payload to the square; in any other state hex is undefined and the reason
  // stands in for the code. The !! before the children's count matters: a bare 0 would be rendered
  // outside a Text, which React Native does not allow.
  return (
    <>
      <CodeCard title="澈港定制公交">
        <View style={styles.passengers}>
          <Text style={styles.count}>{adultBuyNum}张成人票</Text>
          {!!withChildrenNumber && <Text style={styles.count}>{withChildrenNumber}张儿童票</Text>}
        </View>
        <CodeSquare
          hex={ticket?.state === 1 ? payloadOf(ticket) : undefined}
          logo={imgs.home.qrcodeIcomn}
          empty={<CoveredCode reason={reason} />}
          spoken={reason}
        />
        <View style={styles.trip}>
          <Image source={imgs.routedetail.downIcon} style={styles.down} />
          <View style={styles.route}>
            <Image source={imgs.routedetail.bus2} style={styles.bus} />
            <Text style={styles.name}>{order.routeName}</Text>
          </View>
          <Stops order={order} />
          <Text style={styles.time}>{departureOf(order)}</Text>
        </View>
      </CodeCard>
      <Button
        label="返回列表"
        onPress={onLeave}
        style={styles.leave}
        textStyle={styles.leaveText}
      />
    </>
  );
}

/**
 * The negative margin of down cancels the gap of trip beneath it. The radius of leave is half its
 * least height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  passengers: { flexDirection: 'row', gap: s(16) },
  count: { fontSize: s(15), color: colors.secondaryText },
  down: { alignSelf: 'center', width: s(14), height: s(14), marginVertical: s(-5) },
  trip: {
    alignSelf: 'stretch',
    gap: s(5),
    margin: s(10),
    marginTop: 0,
    padding: s(10),
    borderRadius: s(12),
    backgroundColor: colors.background,
  },
  route: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  bus: { width: s(20), height: s(20) },
  name: { flex: 1, fontSize: s(15), color: colors.primary },
  time: { fontSize: s(13), color: colors.secondaryText },
  leave: {
    width: s(343),
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(22),
    backgroundColor: colors.surface,
  },
  leaveText: { fontSize: s(16), fontWeight: '500', color: colors.primary },
});
