import { useCallback } from 'react';

import { rowsOf, successOf } from '@/api/answers';
import { sameCode } from '@/api/numeric';
import { getDayTicketList, queryUserIsBuyTicketOrder } from '@/api/tickets';
import { payOnce } from '@/app/payments/payOnce';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { useLoad, type Loadable } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';

import { passBill, type PayType } from './passBill';

/** A pass has two numbers: that of its product, and that of the class which purchases count in. */
export interface PassKind {
  ticketTypeNo: string;
  ticketType: '2' | '3';
}

/** The pass on sale, and whether the rider may buy it. Both are asked for again on each return. */
export function usePassOffer({ ticketTypeNo, ticketType }: PassKind) {
  const askProducts = useCallback(() => rowsOf(getDayTicketList({ ticketTypeNo })), [ticketTypeNo]);
  const askState = useCallback(async () => {
    const answer = await successOf(queryUserIsBuyTicketOrder({ ticketType }));
    return answer && sameCode(answer.data?.buyTicketOrderState, 1);
  }, [ticketType]);

  const products = useLoad(askProducts);
  const purchase = useLoad(askState);
  const loadOffer = () => {
    void products.reload();
    void purchase.reload();
  };
  useReload(loadOffer);

  const mayBuy = purchase.now.state === 'there' && purchase.now.value;
  /** True once it can be sold, at a price that is known; false where the rider has it. */
  const offer: Loadable<boolean> =
    mayBuy && products.now.state !== 'there'
      ? { now: products.now, reload: products.reload }
      : purchase;
  return {
    product: products.now.state === 'there' ? products.now.value[0] : undefined,
    mayBuy,
    offer,
    /** For a page that shows the pass also to a rider who has it. */
    pass: { now: offer.now.state === 'there' ? products.now : offer.now, reload: loadOffer },
    loadOffer,
    /** The server may not have counted yet what the rider has just paid. */
    markBought: () => purchase.overrule(false),
  };
}

/** Gives what buys a pass, each of them once. */
export function usePassPurchase(
  { loadOffer, markBought }: Pick<ReturnType<typeof usePassOffer>, 'loadOffer' | 'markBought'>,
  reload: () => unknown,
  billOf = passBill,
) {
  const screen = useScreenLife();
  return (ticketTypeNo: string, payType: PayType): Promise<void> =>
    payOnce(screen, billOf(screen, ticketTypeNo, payType), (verdict) => {
      if (verdict === 'unpaid') return toastUtil.fail('支付失败');
      if (verdict === 'paid') {
        screen.ask({ title: '支付成功', buttons: [{ text: '确定', primary: true }] });
        markBought();
      } else loadOffer();
      reload();
    });
}
