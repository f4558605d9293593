import { useCallback, useState } from 'react';

import { successOf } from '@/api/endpoint';
import type { ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { DayTicketProduct } from '@/api/ticketRecords';
import {
  buyDayTicketOrder,
  getDayTicketList,
  orderPayState,
  queryUserIsBuyTicketOrder,
} from '@/api/tickets';
import { showProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { OS } from '@/platform/os';
import { usePayApps } from '@/platform/payApps';
import { pause } from '@/utils/pause';
import { useClosing } from '@/utils/useClosing';
import { useLoaded } from '@/utils/useLoaded';

import { PassPurchase, type PurchaseWorld } from './PassPurchase';

/** A pass has two numbers: that of its product, and that of the class which purchases count in. */
export interface PassKind {
  ticketTypeNo: string;
  ticketType: '2' | '3';
}

const SETTLING_MS = 5000;

async function dataOrEmpty<Data>(call: Promise<ResponseEnvelope<Data>>) {
  const answer = await successOf(call);
  return answer && ((answer.data ?? {}) as Partial<Data>);
}

/** The pass on sale, and whether the rider may buy it: it counts as bought until the server says so. */
export function usePassOffer({ ticketTypeNo, ticketType }: PassKind) {
  const askProducts = useCallback(async () => {
    const answer = await successOf(getDayTicketList({ ticketTypeNo }));
    return answer && (answer.data ?? []);
  }, [ticketTypeNo]);
  const askState = useCallback(async () => {
    const state = await dataOrEmpty(queryUserIsBuyTicketOrder({ ticketType }));
    return state && sameCode(state.buyTicketOrderState, 1);
  }, [ticketType]);

  const [[product], loadProducts] = useLoaded<DayTicketProduct[]>(askProducts, []);
  const [mayBuy, loadState, setMayBuy] = useLoaded(askState, false);
  /** However slow the next load, a pass that has been paid is not offered again. */
  const markBought = () => setMayBuy(false);

  const loadOffer = useCallback(() => {
    loadProducts();
    loadState();
  }, [loadProducts, loadState]);
  return { product, mayBuy, loadOffer, markBought };
}

/**
 * A screen's purchases. `reload` runs after each that is paid; `own` is what the screen does in another
 * way than the usual one. Both are read once.
 */
export function usePassPurchase(reload: () => void, own?: Partial<PurchaseWorld>): PassPurchase {
  const { pay } = usePayApps();
  const closing = useClosing();
  const show = useScreenDialog();
  const [purchase] = useState(
    () =>
      new PassPurchase({
        order: (ticketTypeNo, payType) => dataOrEmpty(buyDayTicketOrder({ ticketTypeNo, payType })),
        orderState: (orderNo) => dataOrEmpty(orderPayState({ orderNo })),
        pay,
        isIos: OS === 'ios',
        settle: () => pause(SETTLING_MS),
        cover: (reason) => showProgress(reason === 'payment' ? '支付中' : ''),
        tell: (trouble) =>
          trouble === 'unpaid' ? toastUtil.fail('支付失败') : toastUtil.message('获取支付信息失败'),
        onPaid() {
          show({ title: '支付成功', buttons: [{ text: '确定', primary: true }] });
          reload();
        },
        closing,
        ...own,
      }),
  );
  return purchase;
}
