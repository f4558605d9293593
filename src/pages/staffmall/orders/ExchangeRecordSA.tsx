import { useCallback, useState } from 'react';
import { View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { Tabs } from '@/components/Tabs';
import { goesByPost } from '@/pages/points/mall/goods/entries';
import { OrderRow } from '@/pages/points/mall/orders/OrderRow';
import { useOrders } from '@/pages/points/mall/orders/useOrders';
import { renderAmountText } from '@/pages/points/mall/rules/prices';
import { looks } from '@/pages/points/parts/looks';

import { staffMall } from '../staffMall';

import { PostedOrderCard } from './PostedOrderCard';

const TABS = [
  { title: '基础商品', goodsTypes: [1, 2] },
  { title: '精选商品', goodsTypes: [3] },
];

/** The rider's orders in the staff mall. */
export function ExchangeRecordSA() {
  const [tab, setTab] = useState(0);
  const { pages, claim, pay, dialogs } = useOrders(staffMall, TABS[tab]?.goodsTypes);
  const renderRow = useCallback(
    (order: MallOrder) => {
      const amount = renderAmountText(order.allPrice, order.allPoint, '免费');
      if (goesByPost(order)) return <PostedOrderCard order={order} amount={amount} />;
      return (
        <OrderRow mall={staffMall} order={order} amount={amount} onClaim={claim} onPay={pay} />
      );
    },
    [claim, pay],
  );
  return (
    <View style={looks.page}>
      <MyHeader title="我的订单" />
      <Tabs
        titles={TABS.map(({ title }) => title)}
        selected={tab}
        onSelect={(chosen) => (chosen === tab ? void pages.reload() : setTab(chosen))}
      />
      <PagedList pages={pages} keyOf={({ orderId }) => String(orderId)} renderRow={renderRow} />
      {dialogs}
    </View>
  );
}
