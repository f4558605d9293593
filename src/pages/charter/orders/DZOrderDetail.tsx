import { useCallback } from 'react';
import { View } from 'react-native';

import type { CharterOrder } from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyPage } from '@/components/EmptyPage';
import { Facts } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';

import { AmountBar } from '../parts/AmountBar';
import { look } from '../parts/look';
import { ProgressStrip } from '../parts/ProgressStrip';
import { Questions } from '../parts/Questions';
import { yuan } from '../priceList';
import type { CharterRoutes } from '../routes';
import { listOf } from '../server/answers';
import { getDZOrderRefundApi, getOrderDetailApi } from '../server/operations';
import { riderId } from '../server/riderId';
import { useAnswer } from '../server/useAnswer';

import { feeBill, orderBill, type Bill } from './bills';
import { FeeCard } from './FeeCard';
import { orderDialogs } from './orderDialogs';
import { detailFacts } from './orderFacts';
import { actionTitles, stateOf } from './orderStates';
import { OrderTrip } from './OrderTrip';
import { StateBanner } from './StateBanner';
import { useOrderChange } from './useOrderChange';
import { leaveForHome, usePayment } from './usePayment';
import { useStoredOffer } from './useStoredOffer';

async function loadOrder(order_id?: Numeric): Promise<CharterOrder | undefined> {
  if (order_id == null) return undefined;
  return (await getOrderDetailApi({ userId: await riderId(), order_id })).data || undefined;
}

/** One order as the server reports it, with what its state allows. */
export function DZOrderDetail({ route }: ScreenProps<CharterRoutes['DZOrderDetail']>) {
  const oid = route.params?.oid;
  const offer = useStoredOffer();
  const [order, reload] = useAnswer(useCallback(() => loadOrder(oid), [oid]));
  const pay = usePayment(reload);
  const change = useOrderChange(reload);
  const ask = useScreenDialog();

  if (oid == null) return <EmptyPage />;
  const state = order && stateOf(order);
  const askToPay = (bill: Bill) => ask(orderDialogs.pay(() => pay(bill), leaveForHome));
  const askToRefund = (shown: CharterOrder) =>
    ask(orderDialogs.refundOnDetail(() => change(getDZOrderRefundApi, shown)));

  const actionOf = (shown: CharterOrder) => {
    const main = state?.actions?.[0];
    if (main === 'pay')
      return { title: actionTitles.pay, onPress: () => askToPay(orderBill(shown)) };
    if (main === 'refund') return { title: actionTitles.refund, onPress: () => askToRefund(shown) };
  };

  return (
    <ListPage
      title={state?.text ?? ''}
      footer={order && <AmountBar amount={yuan(order.total_amount)} action={actionOf(order)} />}
    >
      {state?.banner && <StateBanner lines={state.banner} />}
      {listOf(order?.order_details).map((fee) => (
        <FeeCard key={fee.id} fee={fee} onPay={() => askToPay(feeBill(fee))} />
      ))}
      {state?.step && <ProgressStrip step={state.step} />}
      {order && (
        <>
          <OrderTrip order={order} />
          <View style={look.card}>
            <Facts facts={detailFacts(order, offer)} />
          </View>
        </>
      )}
      <Questions />
    </ListPage>
  );
}
