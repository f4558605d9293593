import { FlatList, StyleSheet, View } from 'react-native';

import type { CharterOrder } from '@/api/charterRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { MyHeader } from '@/components/MyHeader';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';
import { openOrderForm } from '../searchData';
import { listOf } from '../server/answers';
import { getDZOrderListApi, getDZOrderRefundApi, getOrderCancelApi } from '../server/operations';
import { riderId } from '../server/riderId';
import { useAnswer } from '../server/useAnswer';

import { OrderCard } from './OrderCard';
import { orderDialogs } from './orderDialogs';
import { cardFacts, returnTrip } from './orderFacts';
import type { OrderAction } from './orderStates';
import { useOrderChange } from './useOrderChange';
import { useStoredOffer } from './useStoredOffer';

const loadOrders = async () => listOf((await getDZOrderListApi({ userid: await riderId() })).data);

const openDetail = ({ order_id }: CharterOrder) =>
  routerHelper.navigate({ name: 'DZOrderDetail', params: { oid: order_id } });

/** All of the rider's charter orders. Paying happens on the detail. */
export function DZOrderList() {
  const offer = useStoredOffer();
  const [orders = [], reload] = useAnswer(loadOrders);
  const change = useOrderChange(reload);
  const ask = useScreenDialog();

  const actions: Record<OrderAction, (order: CharterOrder) => void | Promise<void>> = {
    pay: (order) => ask(orderDialogs.pay(() => openDetail(order))),
    cancel: (order) => ask(orderDialogs.cancel(() => change(getOrderCancelApi, order))),
    refund: (order) => ask(orderDialogs.refundInList(() => change(getDZOrderRefundApi, order))),
    again: (order) => {
      const searchData = returnTrip(order, offer);
      return searchData && openOrderForm(searchData);
    },
  };

  return (
    <View style={look.page}>
      <MyHeader title="订单列表" />
      <FlatList
        data={orders}
        keyExtractor={({ order_id }) => String(order_id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <OrderCard
            order={item}
            facts={cardFacts(item, offer)}
            onOpen={() => openDetail(item)}
            onAction={(action) => actions[action](item)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: s(12), padding: s(12) },
});
