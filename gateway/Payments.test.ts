/*
 * Checks when the city's servers learn of payments, by asking a gateway whose clock the test moves
 * by hand. payAsRider opens orders for goods, a top-up and a day ticket, takes a ride's fee as the
 * fourth, reports all of them paid, and returns functions that read the resulting states. The
 * tests compare those with PAID and UNPAID, before and after moving the clock.
 */
import type { CharterOrder } from '../src/api/charterRecords';
import type { MallOrder } from '../src/api/mallRecords';
import type { RidePage } from '../src/api/rideRecords';

import { askAs } from './askAs';
import { createGateway } from './createGateway';
import { COMMUTER_ID, DEBTOR_ID } from './Riders';

const CARD = '/ewm-card/recharge-order/v1';
const ACCOUNT = '/ewm-card/user-account/v1';

/** Pays one thing of each kind on a rider's behalf. */
async function payAsRider(id: number) {
  let now = Date.parse('2026-06-17T10:01:00+08:00');
  const gateway = createGateway({ clock: () => now });
  const ask = askAs(gateway, `t-${id}-1`);
  const charter = async (address: string) => (await gateway.fetch(`/charter/${address}`)).text();
  // Asked anew at each call, since pay_status changes once the payment is heard of.
  const trip = async () => {
    const { data } = JSON.parse(await charter(`api/queryorder?userid=${id}`));
    return (data as CharterOrder[])[0]!.order_details![0]!;
  };
  const balance = async () => Number(await ask(`${CARD}/balanceQuery`));

  const { orderId: payId } = await ask<MallOrder>('/market/market/orderBuildV2', {
    priceSkuNo: 'S203-1P',
    buyCount: 1,
  });
  const goods = await ask<{ payInfoData: string }>('/market/market/orderPay', { payId });
  const topUp = await ask<{ aliPrepayId: string }>(`${CARD}/rechargeOrder`, {
    money: 5,
    regType: 1,
  });
  const { orderNo } = await ask<{ orderNo: string }>('/ewm-ticket/dayTicket/buyDayTicketOrder', {
    ticketTypeNo: '0034',
    payType: 1,
  });
  const fee = await charter(`alipay/getOrderStringDetails?orderid=${(await trip()).id}`);

  // Read before anything is paid, so that known can give the growth of the balance instead of its
  // total.
  const before = await balance();
  // The clock stands still in this loop, so all four payments fall due at the same moment.
  for (const order of [goods.payInfoData, topUp.aliPrepayId, orderNo, fee]) {
    await gateway.fetch('/gateway/standin/paid', {
      method: 'POST',
      body: JSON.stringify({ order }),
    });
  }
  return {
    ask,
    later: (ms: number) => void (now += ms),
    known: async () => [
      (await ask<{ payState: number }>('/market/market/freshOrderPay', { payId })).payState,
      (await balance()) - before,
      (await ask<{ orderState: number }>('/ewm-ticket/buy/orderPayState', { orderNo })).orderState,
      Number((await trip()).pay_status),
    ],
  };
}

/**
 * In the order of known: goods, yuan added to the balance, day ticket, ride fee. The 5 is the
 * money of the top-up.
 */
const PAID = [4, 5, 3, 1];
const UNPAID = [1, 0, 1, 0];

test('the servers hear at once of what most riders pay', async () => {
  const { known } = await payAsRider(COMMUTER_ID);
  expect(await known()).toEqual(PAID);
});

test('one rider’s payments and fares are heard of 8 s late', async () => {
  const { ask, known, later } = await payAsRider(DEBTOR_ID);
  // Card numbers of the unpaid rides among the first ten trades.
  const owed = async () => {
    const { list } = await ask<RidePage>(`${ACCOUNT}/getTrades`, {
      page: { current: 1, size: 10 },
    });
    return list?.filter(({ isPay }) => !isPay).map(({ cardNo }) => cardNo);
  };
  const [cardNo] = (await owed()) ?? [];
  await ask(`${ACCOUNT}/arrearageFillBuckleBak`, { cardNo });
  // This rider's payments are heard of after 8000 ms: at 7999 nothing has changed, and one more
  // millisecond settles everything.
  later(7999);
  expect([await known(), await owed()]).toEqual([UNPAID, [cardNo]]);
  // The ride is still listed as owed, yet paying for it a second time is refused while the first
  // payment is unheard.
  await expect(ask(`${ACCOUNT}/arrearageFillBuckleBak`, { cardNo })).rejects.toThrow();
  later(1);
  expect([await known(), await owed()]).toEqual([PAID, []]);
});
