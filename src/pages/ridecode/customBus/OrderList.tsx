/*
 * Draws the booked trips as rows to tap, or a picture with a short text when there are none. It
 * keeps no state: a tap goes up through onChoose, and the parent's view comes back down as props.
 */
import { StyleSheet, View } from 'react-native';

import type { CustomBusOrder } from '@/api/services';
import { imgs } from '@/assets/imgs';
import { EmptyView } from '@/components/EmptyView';
import { s } from '@/utils/scaleSize';

import { CodeCard } from '../shared/CodeCard';
import { SQUARE_SIDE } from '../shared/CodeSquare';

import type { CustomBusView } from './customBusCodes';
import { BookedBusRow } from './BookedBusRow';

interface Props extends Pick<CustomBusView, 'orders' | 'asked'> {
  onChoose: (order: CustomBusOrder) => void;
}

/** The trips that the rider has yet to make. */
export function OrderList({ orders, asked, onChoose }: Props) {
  if (orders.length === 0) {
    return (
      <CodeCard title="澈港定制公交">
        <View style={styles.empty}>
          <EmptyView img={imgs.home.empty2} title="暂无待出发的行程" />
        </View>
      </CodeCard>
    );
  }
  // Both ways of a round trip can have the same orderNo, so the key adds returnTime: "C2 " for the
  // way there, "C2 18:00" for the way back.
  return (
    <CodeCard title="选择下面即将乘车的订单">
      <View style={styles.rows}>
        {orders.map((order) => (
          <BookedBusRow
            key={`${order.orderNo} ${order.returnTime ?? ''}`}
            order={order}
            isAsked={order === asked}
            onPress={() => onChoose(order)}
          />
        ))}
      </View>
    </CodeCard>
  );
}

const styles = StyleSheet.create({
  empty: { alignSelf: 'stretch', height: SQUARE_SIDE },
  rows: { alignSelf: 'stretch', gap: s(10), padding: s(10) },
});
