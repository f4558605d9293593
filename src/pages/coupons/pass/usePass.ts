import { useCallback, useRef } from 'react';

import { successOf } from '@/api/endpoint';
import type { ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { DayTicketProduct } from '@/api/ticketRecords';
import { getDayTicketList, queryUserIsBuyTicketOrder } from '@/api/tickets';
import { payOnce } from '@/app/payments/payOnce';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { useLoaded } from '@/utils/useLoaded';

import { passBill, type PayType } from './passBill';

/** A pass has two numbers: that of its product, and that of the class which purchases count in. */
export interface PassKind {
  ticketTypeNo: string;
  ticketType: '2' | '3';
}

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
  const isJustBought = useRef(false);
  const askState = useCallback(async () => {
    // The server may not have counted the payment yet of which the rider has just read.
    if (isJustBought.current) return void (isJustBought.current = false);
    const state = await dataOrEmpty(queryUserIsBuyTicketOrder({ ticketType }));
    return state && sameCode(state.buyTicketOrderState, 1);
  }, [ticketType]);

  const [[product], loadProducts] = useLoaded<DayTicketProduct[]>(askProducts, []);
  const [mayBuy, loadState, setMayBuy] = useLoaded(askState, false);
  /** The pass is not offered again until a later load than the next says so. */
  const markBought = () => {
    isJustBought.current = true;
    setMayBuy(false);
  };

  const loadOffer = useCallback(() => {
    loadProducts();
    loadState();
  }, [loadProducts, loadState]);
  return { product, mayBuy, loadOffer, markBought };
}

/** Gives what buys a pass, each of them once. */
export function usePassPurchase(
  { markBought, reload }: { markBought: () => void; reload: () => unknown },
  billOf = passBill,
) {
  const screen = useScreenLife();
  return (ticketTypeNo: string, payType: PayType): Promise<void> =>
    payOnce(screen, billOf(screen, ticketTypeNo, payType), (verdict) => {
      if (verdict === 'unpaid') return toastUtil.fail('支付失败');
      if (verdict === 'paid') {
        screen.ask({ title: '支付成功', buttons: [{ text: '确定', primary: true }] });
        markBought();
      }
      reload();
    });
}
