/*
 * Shows a finished order with its title, price and payment method, and a button that leads to the
 * order. `PayScreen` opens it on the verdict `paid` and passes the order as `dataAll`. The order's
 * `priceType` decides the texts: `isExchange` picks the title, `orderPriceText` the price and
 * `methodText` the method.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { imgs } from '@/assets/imgs';
import { EmptyView } from '@/components/EmptyView';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { replaceIn, type Mall, type MallParams } from '../Mall';
import { FactRow } from '../../parts/FactRow';
import { looks, PALE_RED } from '../../parts/looks';
import { isExchange, orderPriceText } from '../prices';

import { methodText } from './methodText';

/**
 * The route's parameters are partial, so `dataAll` may be undefined and the empty view is drawn.
 * `isDefault` reaches `methodText` as `withAlipay`: true names Alipay, and its default of false
 * names WeChat, for the price types that involve money.
 */
type Props = { mall: Mall } & Partial<MallParams['paid']>;

/** The end of a purchase. Without an order it claims nothing. */
export function PaidScreen({ mall, dataAll: order, isDefault = false }: Props) {
  // Sent once on mount, with or without an order. `useOrders` listens for this event and marks its
  // list stale, so without it the list could go on showing the order as it was before the payment.
  useEffect(() => eventBus.emit('pointsMallGoBack'), []);
  return (
    <View style={looks.page}>
      <MyHeader title="积分商城" />
      {order ? (
        <>
          <ScrollView>
            <Image source={imgs.pointsMall.suBg} style={styles.ground} />
            <View style={[looks.card, styles.card]}>
              <Mark source={imgs.pointsMall.suIcon} width={s(56)} />
              <Text style={styles.title} role="heading">
                {isExchange(order.priceType) ? '兑换成功' : '支付成功'}
              </Text>
              <View style={styles.panel}>
                <Text style={[looks.bigPrice, styles.amount]}>{orderPriceText(order)}</Text>
                <View style={[looks.divider, styles.divider]} />
                <FactRow label="支付方式" value={methodText(order.priceType, isDefault)} />
              </View>
            </View>
          </ScrollView>
          <View style={looks.bar}>
            <UIButton
              title="查看订单"
              onPress={() => replaceIn(mall, 'order', { orderId: order.orderId })}
            />
          </View>
        </>
      ) : (
        <EmptyView />
      )}
    </View>
  );
}

/**
 * The card's negative margin lifts it over the lower 56 of the picture's 150 units, which leaves
 * about 94 in view above it. Change the two numbers together.
 */
const styles = StyleSheet.create({
  ground: { width: '100%', height: s(150) },
  card: { alignItems: 'center', marginTop: -s(56), marginHorizontal: s(15), paddingTop: s(28) },
  title: { fontSize: s(20), fontWeight: 'bold' },
  panel: {
    alignSelf: 'stretch',
    gap: s(14),
    marginTop: s(8),
    padding: s(16),
    borderRadius: s(10),
    backgroundColor: PALE_RED,
  },
  amount: { textAlign: 'center' },
  divider: { backgroundColor: '#EFC9CC' },
});
