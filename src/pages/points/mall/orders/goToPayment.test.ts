/*
 * Checks that going to payment opens the pay screen only when a payment is due, and shows a
 * message otherwise.
 */
import type { MallOrder } from '@/api/mallRecords';
import { screenForTest } from '@/app/screenForTest';

import { pointsMall } from '../../pointsmall/pointsMall';

import { goToPayment } from './goToPayment';

// In the first row the due payment stands second, so the search must look past the paid one.
it.each([
  [[4, 1], 'now PayPage'],
  [[3], '暂时无法支付'],
  [[2], '暂时无法支付'],
  [[4], '暂时无法支付'],
  [[], '暂时无法支付'],
])('of payments in the states %j only one that is due is made: %s', async (states, follows) => {
  const { seen } = await screenForTest();
  const orderPayList = states.map((payState, payId) => ({ payId, payState, payWay: 2 }));
  goToPayment(pointsMall, { orderId: 7, orderState: 1, orderPayList } as MallOrder);
  expect(seen).toEqual([follows]);
});
