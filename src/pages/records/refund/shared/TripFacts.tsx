/*
 * Turns a trip into a title and lines of text, and draws them. The words are built apart from the
 * drawing, which lets a row speak the same lines that it shows. The trip may be partial: a missing
 * name or number becomes empty text, and the amount is left out only when it is null or undefined,
 * so 0 is shown.
 */
import { StyleSheet, View } from 'react-native';

import type { RefundableTrip } from '@/api/rideRefund';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { fullTime, tradeTypes } from './refundWords';

type Trip = Partial<RefundableTrip>;

interface Props {
  trip: Trip;
  /**
   * Adds the line with busNo, which TripCard does without.
   */
  namesVehicle?: boolean;
}

export const tripTitle = ({ lineName }: Trip) => `${lineName ?? ''}上车`;

/**
 * The lines are also the React keys of the list below. Their prefixes keep them distinct even when
 * a trip was ridden and paid at the same second.
 */
export const tripLines = ({ trip, namesVehicle }: Props): string[] => [
  `行程单号：${trip.outTradeNo ?? ''}`,
  ...(namesVehicle ? [`车号：${trip.busNo ?? ''}`] : []),
  `乘车时间：${fullTime(trip.ridingTime)}`,
  `扣款时间：${fullTime(trip.payTime)}`,
  `类型：${tradeTypes[String(trip.tradeType)] ?? ''}`,
];

/** What is known of the trip that a refund is about. */
export const TripFacts = (props: Props) => (
  <View style={styles.facts}>
    <View style={styles.head}>
      <Text style={styles.title}>{tripTitle(props.trip)}</Text>
      {props.trip.paid != null && <Text style={styles.paid}>{`￥${props.trip.paid}`}</Text>}
    </View>
    {tripLines(props).map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

/** The same, inside a section of an application. */
export const TripCard = ({ trip }: { trip: Trip }) => (
  <View accessible style={styles.card}>
    <TripFacts trip={trip} />
  </View>
);

const styles = StyleSheet.create({
  facts: { gap: s(4) },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: s(12), marginBottom: s(2) },
  title: { flex: 1, fontSize: s(15), fontWeight: 'bold' },
  paid: { fontSize: s(17), fontWeight: 'bold', color: colors.primary },
  line: { fontSize: s(12), color: colors.secondaryText },
  card: { padding: s(12), borderRadius: s(8), backgroundColor: '#FFF4F4' },
});
