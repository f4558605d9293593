/*
 * Shows the rider's points mall orders as a paged list; the pages, the two actions of a row and
 * their dialogs all come from one useOrders call.
 */
import { useCallback } from 'react';
import { View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';

import { looks } from '../parts/looks';
import { pointsMall } from './pointsMall';

import { OrderRow } from '../mall/orders/OrderRow';
import { useOrders } from '../mall/orders/useOrders';

/** The rider's orders in the points mall. */
export function ExchangeRecord() {
  const { pages, claim, pay, dialogs } = useOrders(pointsMall);
  // The function changes only when claim or pay does, so a render for another reason hands the
  // list the same one.
  const renderRow = useCallback(
    (order: MallOrder) => <OrderRow mall={pointsMall} order={order} onClaim={claim} onPay={pay} />,
    [claim, pay],
  );
  return (
    <View style={looks.page}>
      <MyHeader title="我的订单" />
      <PagedList pages={pages} keyOf={({ orderId }) => String(orderId)} renderRow={renderRow} />
      {dialogs}
    </View>
  );
}
