import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { Tabs } from '@/components/Tabs';
import { goesByPost } from '@/pages/points/mall/goods/variants';
import type { MallScreenProps } from '@/pages/points/mall/Mall';
import { OrderRow } from '@/pages/points/mall/orders/OrderRow';
import { loadOrders, useOrders } from '@/pages/points/mall/orders/useOrders';
import { waitsForRider } from '@/pages/points/mall/orders/orderRules';
import { renderAmountText } from '@/pages/points/mall/prices';
import { looks } from '@/pages/points/parts/looks';

import { staffMall } from '../staffMall';

import { PostedOrderCard } from './PostedOrderCard';

const TABS = [
  { title: '基础商品', goodsTypes: [1, 2] },
  { title: '精选商品', goodsTypes: [3] },
];

const POSTED = 1;

/** The tab with an order that the rider has to do something about: the first, unless it goes by post. */
async function findWaiting(): Promise<number | undefined> {
  const posted = await loadOrders(staffMall, TABS[POSTED]?.goodsTypes, 1);
  return posted?.some(waitsForRider) ? POSTED : undefined;
}

/** The rider's orders in the staff mall. */
export function ExchangeRecordSA({ route }: MallScreenProps<'orders'>) {
  const wanted = route.params?.tab;
  const [chosen, setChosen] = useState(wanted === 'posted' ? POSTED : undefined);
  const tab = chosen ?? 0;
  useEffect(() => {
    if (wanted === 'waiting')
      void findWaiting().then((found) => setChosen((tapped) => tapped ?? found));
  }, [wanted]);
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
        onSelect={(tapped) => {
          setChosen(tapped);
          if (tapped === tab) void pages.reload();
        }}
      />
      <PagedList pages={pages} keyOf={({ orderId }) => String(orderId)} renderRow={renderRow} />
      {dialogs}
    </View>
  );
}
