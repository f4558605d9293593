/*
 * Shows a single order and offers the payment or refund that its state allows. Title, footer,
 * banner and progress strip all derive from the one loaded order, so a reload brings them up to
 * date together. The whole order and its single fees are paid through the same dialog and
 * `payBill`, while a refund goes through `useOrderChange`; both paths are given the same reload.
 */
import { useCallback } from 'react';
import { View } from 'react-native';

import { listIn } from '@/api/answers';
import type { CharterOrder } from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { EmptyPage } from '@/components/EmptyPage';
import { Facts } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';

import { AmountBar } from '../parts/AmountBar';
import { look } from '../parts/look';
import { ProgressStrip } from '../parts/ProgressStrip';
import { Questions } from '../parts/Questions';
import { yuan } from '../priceList';
import type { CharterRoutes } from '../routes';
import { needed, tellFailure } from '../server/answers';
import { getDZOrderRefundApi, getOrderDetailApi } from '../server/operations';
import { riderId } from '../server/riderId';

import { feeBill, orderBill, type CharterBill } from './charterBills';
import { FeeCard } from './FeeCard';
import { orderDialogs } from './orderDialogs';
import { detailFacts } from './orderFacts';
import { actionTitles, stateOf } from './orderStates';
import { OrderTrip } from './OrderTrip';
import { leaveForHome, payBill } from './payBill';
import { StateBanner } from './StateBanner';
import { useOrderChange } from './useOrderChange';
import { useStoredOffer } from './useStoredOffer';

/**
 * The rider's id is awaited first because the request carries it.
 */
const askOrder = async (order_id: Numeric): Promise<CharterOrder> =>
  needed(await getOrderDetailApi({ userId: await riderId(), order_id }));

/** One order as the server reports it, with what its state allows. */
export function DZOrderDetail({ route }: ScreenProps<CharterRoutes['DZOrderDetail']>) {
  const oid = route.params?.oid;
  // `== null` catches null and undefined but lets an id of 0 through. With the page split in two,
  // the hooks of `OrderPage` don't run without an id.
  return oid == null ? <EmptyPage /> : <OrderPage oid={oid} />;
}

function OrderPage({ oid }: { oid: Numeric }) {
  const offer = useStoredOffer();
  // Keeps its identity while `oid` stays the same, so `useLoad` is given a new loader only for
  // another order.
  const ask = useCallback(() => askOrder(oid), [oid]);
  const load = useLoad(ask, tellFailure);
  const screen = useScreenLife();
  const change = useOrderChange(load.reload);

  // Undefined unless the order is there. Footer, banner and progress strip are then left out, and
  // the title falls back to '订单详情'.
  const order = load.now.state === 'there' ? load.now.value : undefined;
  const state = order && stateOf(order);
  const till = { screen, askOrder: load.reload };
  // Opens the dialog only; `payBill` waits in its first callback, and `leaveForHome` is passed as
  // the second.
  const askToPay = (bill: CharterBill) =>
    void screen.ask(orderDialogs.pay(() => payBill(till, bill), leaveForHome));

  const actionOf = (shown: CharterOrder) => {
    // Bound to the order on display, but sent only from within the dialog's callback.
    const refund = () => change(getDZOrderRefundApi, shown);
    const actions = {
      pay: () => askToPay(orderBill(till, shown)),
      refund: () => void screen.ask(orderDialogs.refundOnDetail(refund)),
    };
    // Just the first action counts: a state with 'refund' before 'pay' offers the refund. For
    // 'cancel', 'again' or no action the function returns undefined, and the bar gets the amount
    // without an action.
    const main = state?.actions?.[0];
    if (main === 'pay' || main === 'refund')
      return { title: actionTitles[main], onPress: actions[main] };
  };

  return (
    <ListPage
      title={state?.text || '订单详情'}
      footer={order && <AmountBar amount={yuan(order.total_amount)} action={actionOf(order)} />}
    >
      {state?.banner && <StateBanner lines={state.banner} />}
      <Loaded of={load} small>
        {(shown) => (
          <>
            {listIn(shown.order_details).map((fee) => (
              <FeeCard key={fee.id} fee={fee} onPay={() => askToPay(feeBill(till, fee))} />
            ))}
            {state?.step && <ProgressStrip step={state.step} />}
            <OrderTrip order={shown} />
            <View style={look.card}>
              <Facts facts={detailFacts(shown, offer)} />
            </View>
          </>
        )}
      </Loaded>
      <Questions />
    </ListPage>
  );
}
