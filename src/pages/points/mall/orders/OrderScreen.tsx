/*
 * Lays out an order's page and offers the payment or claim its state allows. `OrderScreen` waits
 * for the load and hands the order on to `Order`, which runs the countdown and the claim dialogs
 * and puts the cards together. After a claim the order is loaded again and the lists are told by
 * an event. A caller can supply its own paid text, address and extra buttons.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import { eventBus } from '@/app/eventBus';
import { Loaded } from '@/components/loaded/Loaded';
import { MyHeader } from '@/components/MyHeader';
import { formatTime } from '@/utils/formatTime';

import { AddressLines } from '../addresses/AddressLines';
import { useClaim } from '../claim/useClaim';
import type { Mall } from '../Mall';
import { FactRow } from '../../parts/FactRow';
import { GoodsLine } from '../../parts/GoodsLine';
import { looks } from '../../parts/looks';
import { WideButton } from '../../parts/WideButton';
import { NO_TIME, useTimeToPay } from '../pay/useTimeToPay';
import { goToPayment } from './goToPayment';
import {
  isClaimable,
  isPayable,
  isPosted,
  MallOrderState,
  snapshotOf,
  stateText,
} from './orderRules';
import { orderPriceText, renderAmountText } from '../prices';

import type { OrderLoad } from './useOrder';

interface Props {
  mall: Mall;
  load: OrderLoad;
  /** What stands after "实付". */
  paidText?: (order: MallOrder) => string;
  /** In place of the order's own address. */
  address?: ReactNode;
  /** Further buttons. */
  children?: ReactNode;
}

/**
 * An event, because the list is another screen and gets no callback from this one.
 */
const tellList = () => eventBus.emit('listRefresh');

/** One order: where it goes, what it holds and costs, and what is left to do. */
export const OrderScreen = ({ load, ...props }: Props) => (
  <View style={looks.page}>
    <MyHeader title="订单详情" />
    <Loaded of={load} isNone={(order) => !order}>
      {(order) => order && <Order order={order} reload={load.reload} {...props} />}
    </Loaded>
  </View>
);

/**
 * The load has been unwrapped by now: `order` is there, and of the load only `reload` is passed
 * on.
 */
interface OrderProps extends Omit<Props, 'load'> {
  order: MallOrder;
  reload: () => Promise<unknown>;
}

/**
 * The caller's address is tried with `||`, so a false or missing one falls back to the order's own
 * address. With `??` a false would leave the place empty. Neither shows unless the order is
 * posted.
 */
function Order({ mall, order, reload, paidText = orderPriceText, ...own }: OrderProps) {
  // States below 11 count down, so 1 does and 11 doesn't. A missing state becomes NaN, which is
  // less than nothing, so it doesn't count down either.
  const countsDown = Number(order.orderState) < MallOrderState.toSend;
  // Hooks must run on every render, so the condition sits in the argument and not around the call.
  const timeLeft = useTimeToPay(countsDown ? order.payDeadline : undefined);
  const { claim, dialogs } = useClaim({
    onCodeClosed: tellList,
    // The reload isn't awaited, so the lists hear of the claim without waiting for it. Closing the
    // code tells the lists alone and doesn't reload this order.
    onClaimed() {
      void reload();
      tellList();
    },
  });

  return (
    <>
      <ScrollView contentContainerStyle={looks.cards}>
        {isPosted(order) && (own.address || <AddressCard order={order} />)}
        <GoodsCard order={order} />
        <View style={looks.card}>
          <FactRow label="商品金额：" value={orderPriceText(order)} />
          <FactRow label="实付" value={paidText(order)} isPrice />
        </View>
        {isPosted(order) && <ParcelCard order={order} />}
        <View style={looks.card}>
          <FactRow label="订单编号：" value={order.orderNo} copies />
          <FactRow label="下单时间：" value={formatTime(order.createTime, 'YYYY-MM-DD HH:mm:ss')} />
          <FactRow label="订单状态：" value={stateText(order)} />
          {timeLeft !== NO_TIME && <FactRow label="支付剩余时间：" value={timeLeft} />}
        </View>
        {isPayable(order) && <WideButton title="去支付" onPress={() => goToPayment(mall, order)} />}
        {isClaimable(order) && <WideButton title="去领取" onPress={() => claim(order)} />}
        {own.children}
      </ScrollView>
      {dialogs}
    </>
  );
}

/**
 * The order itself carries the receiver's fields, so it is passed as the address. `accessible`
 * makes the card one element for a screen reader.
 */
const AddressCard = ({ order }: { order: MallOrder }) => (
  <View style={[looks.card, looks.row]} accessible>
    <AddressLines address={order} />
  </View>
);

/**
 * The double negation matters: a length of 0 would be returned as a number, which React Native
 * can't draw outside a text. With it, an order without lines gives false and no card.
 */
const GoodsCard = ({ order: { orderDetailList } }: { order: MallOrder }) =>
  !!orderDetailList?.length && (
    <View style={looks.card}>
      {orderDetailList.map((line, at) => {
        const { imgUrl, goodsName } = snapshotOf(line);
        // Made from the line's own totals: 1 and 2 give "1元+2积分", and a line with neither reads
        // "免费".
        const amount = renderAmountText(line.allPrice, line.allPoint, '免费');
        return (
          <GoodsLine
            key={at}
            picture={imgUrl}
            name={goodsName}
            amount={amount}
            count={line.buyCount}
          />
        );
      })}
    </View>
  );

/**
 * Everything here hangs on the parcel number: until there is one, the buyer's note and the
 * delivery message stay hidden too.
 */
const ParcelCard = ({ order: { orderTrans, userNote } }: { order: MallOrder }) =>
  !!orderTrans?.transRelNo && (
    <View style={looks.card}>
      <FactRow label="发货单号：" value={orderTrans.transRelNo} copies />
      <FactRow label="买家留言：" value={userNote} />
      <FactRow label="发货说明信息：" value={orderTrans.transDetailMsg} />
    </View>
  );
