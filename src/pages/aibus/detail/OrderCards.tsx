/*
 * Draws a reservation as cards: the route with its status, then the booking time with the cancel
 * button, and with `isWhole` also the order's facts and its passengers. All of it is derived from
 * `plan` on each render and nothing is kept here. The first card shows the status of the whole
 * order, while each passenger card shows that of its own row. The cancel button merely calls
 * `onCancel`.
 */
import { StyleSheet, View } from 'react-native';

import type { UserPlan } from '@/api/driverlessRecords';
import { Facts, type Fact } from '@/components/Facts';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import {
  formatPassengersList,
  getOrderStatus,
  statusNames,
  type PassengerRow,
} from '../reservations/reservation';
import { routeOf } from '../reservations/routeOf';
import { canCancel, rideTimeOf } from '../reservations/times';
import { StatusBadge } from '../shared/StatusBadge';
import { BlueButton } from '../shared/BlueButton';
import { EndRows } from '../shared/EndRows';
import { look } from '../shared/look';
import { formatIdCard } from '../shared/person';
import { placeholders } from '../shared/placeholders';

const TO_THE_SECOND = 'YYYY年MM月DD日 HH:mm:ss';

interface Props {
  plan: UserPlan;
  /** Stands in for the times that the record lacks. */
  now: number;
  /** With the order's data and its passengers. */
  isWhole: boolean;
  onCancel: () => void;
}

/**
 * `now` serves twice: it replaces a missing `createTime` in the second card, and `canCancel`
 * weighs the plan against it to enable the button. If the plan yields no passenger rows, a single
 * card with the order's own status stands in for them.
 */
export function OrderCards({ plan, now, isWhole, onCancel }: Props) {
  const status = getOrderStatus(plan);
  // What `routeOf` returns besides the name goes to `EndRows` as its props, so the two have to
  // agree on their fields.
  const { name, ...ends } = routeOf(plan);
  const rows = formatPassengersList(plan);
  return (
    <>
      <View style={[look.card, styles.low]}>
        <Text style={look.name}>{name}</Text>
        <StatusBadge text={statusNames[status]} isBlue={status === 'waiting'} />
        <EndRows {...ends} />
      </View>
      <View style={[look.card, look.row, styles.low]}>
        <View style={look.fill}>
          <Text style={look.title}>预约时间</Text>
          <Text style={[look.detail, styles.time]}>
            {formatTime(plan.createTime || now, TO_THE_SECOND)}
          </Text>
        </View>
        <BlueButton
          title="取消预约"
          small
          plain
          disabled={!canCancel(plan, now)}
          onPress={onCancel}
        />
      </View>
      {isWhole && (
        <>
          <View style={look.card}>
            <Text style={look.title} role="heading">
              订单信息
            </Text>
            <View style={styles.facts}>
              <Facts facts={orderFacts(plan)} />
            </View>
          </View>
          {rows.map((row) => (
            <PassengerCard key={row.place} {...row} times={timesOf(row)} />
          ))}
          {rows.length === 0 && <PassengerCard status={status} times={['乘车时间: -']} />}
        </>
      )}
    </>
  );
}

function orderFacts(plan: UserPlan): Fact[] {
  // Cancelled passengers drop out of both counts. Of three rows that are waiting, ridden and
  // cancelled, two are booked and one has boarded.
  const booked = formatPassengersList(plan).filter(({ status }) => status !== 'cancelled');
  const boarded = booked.filter(({ status }) => status === 'ridden');
  // `||` passes over empty strings and 0 too, so the first usable number wins. If all four are
  // missing, `?? ''` below shows a blank instead of "undefined".
  const number = plan.resId || plan.orderNumber || plan.orderId || plan.id;
  // The boarded count comes from the rows if any is ridden, otherwise from the record's
  // `actualCount`, then `rideCount`, then 0. The last fact has a label and no value; the passenger
  // cards follow it.
  return [
    { label: '订单编号', value: String(number ?? '') },
    { label: '乘车时间', value: formatTime(rideTimeOf(plan), 'YYYY-MM-DD HH:mm:ss') || '-' },
    { label: '预约人数', value: `${booked.length}人` },
    { label: '乘车人数', value: `${boarded.length || plan.actualCount || plan.rideCount || 0}人` },
    { label: '乘车人' },
  ];
}

/**
 * A row with neither time gives an empty array, which leaves its card with just the identity line.
 * A row with both gives the ride first.
 */
const timesOf = ({ rideTime, cancelTime }: PassengerRow) => [
  ...(rideTime ? [`乘车时间: ${formatTime(rideTime, TO_THE_SECOND)}`] : []),
  ...(cancelTime ? [`取消时间: ${formatTime(cancelTime, TO_THE_SECOND)}`] : []),
];

/**
 * Only the status is required of a row, so that a card can also be drawn for an order without
 * passengers; name and identity number then fall back on the placeholder.
 */
type CardProps = Partial<PassengerRow> & Pick<PassengerRow, 'status'> & { times: string[] };

/**
 * Each line of text is its own key. That holds because the lines start with different labels, so
 * no two are alike.
 */
const PassengerCard = ({ name, idCard, status, times }: CardProps) => (
  <View style={look.card} accessible>
    <Text style={look.name}>{name || placeholders.person}</Text>
    <StatusBadge text={statusNames[status]} isBlue={status === 'waiting'} />
    {[`身份证号: ${formatIdCard(idCard) || placeholders.person}`, ...times].map((line) => (
      <Text key={line} style={look.detail}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  /** Both fit into the collapsed panel. */
  low: { paddingVertical: s(11) },
  time: { fontSize: s(12) },
  facts: { margin: -s(12), marginTop: -s(8) },
});
