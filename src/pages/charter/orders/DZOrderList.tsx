/*
 * Lists the rider's charter orders and carries out what is pressed on a card. A card reports only
 * the name of an action, and the `actions` table turns that name into a dialog, a request or a
 * navigation. Cancelling and refunding both go through `change`, which is given the list's own
 * reload.
 */
import { View } from 'react-native';

import type { CharterOrder } from '@/api/charterRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { LoadedList } from '@/components/loaded/LoadedList';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';

import { openOrderForm } from '../openOrderForm';
import { look } from '../parts/look';
import { tellFailure } from '../server/answers';
import { loadOrders } from '../server/loadOrders';
import { getDZOrderRefundApi, getOrderCancelApi } from '../server/operations';

import { OrderCard } from './OrderCard';
import { orderDialogs } from './orderDialogs';
import { cardFacts, returnTrip } from './orderFacts';
import type { OrderAction } from './orderStates';
import { useOrderChange } from './useOrderChange';
import { useStoredOffer } from './useStoredOffer';

/**
 * Passes the id alone, so the detail page loads the order itself.
 */
const openDetail = ({ order_id }: CharterOrder) =>
  routerHelper.navigate({ name: 'DZOrderDetail', params: { oid: order_id } });

/** All of the rider's charter orders. Paying happens on the detail. */
export function DZOrderList() {
  // Serves twice: for the facts on each card and for the trip that 'again' starts from.
  const offer = useStoredOffer();
  const orders = useLoad(loadOrders, tellFailure);
  const change = useOrderChange(orders.reload);
  const { ask } = useScreenLife();

  // The `Record` type demands an entry for each `OrderAction`, so adding an action elsewhere fails
  // to compile until it is handled here.
  const actions: Record<OrderAction, (order: CharterOrder) => unknown> = {
    pay: (order) => ask(orderDialogs.pay(() => openDetail(order))),
    // The request sits in the dialog's callback; the press by itself sends nothing.
    cancel: (order) => ask(orderDialogs.cancel(() => change(getOrderCancelApi, order))),
    refund: (order) => ask(orderDialogs.refundInList(() => change(getDZOrderRefundApi, order))),
    again: (order) => {
      const searchData = returnTrip(order, offer);
      // Where `returnTrip` gives nothing, the press has no effect.
      return searchData && openOrderForm(searchData);
    },
  };

  return (
    <View style={look.page}>
      <MyHeader title="订单列表" />
      <LoadedList
        of={orders}
        none="暂无订单"
        renderRow={(order) => (
          <OrderCard
            order={order}
            facts={cardFacts(order, offer)}
            onOpen={() => openDetail(order)}
            onAction={(action) => void actions[action](order)}
          />
        )}
      />
    </View>
  );
}
