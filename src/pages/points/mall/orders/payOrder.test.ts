/*
 * Plays through what paying an order does for different payment states, with a scripted server
 * answer where one is needed. Each row compares everything the rider sees, in order, and then the
 * number of questions sent.
 */
import type { MallOrder } from '@/api/mallRecords';
import { after, screenForTest } from '@/app/screenForTest';

import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { pointsMall } from '../../pointsmall/pointsMall';

import { payOrder } from './payOrder';

const PAY_STATE = '/market/market/freshOrderPay';

/** The states of the order's payments, what the server says when asked, and what follows. */
it.each<[number[], ScriptedAnswer | undefined, string[]]>([
  [[4, 1], undefined, ['now PayPage']],
  [[3], undefined, ['now PayPage']],
  [[2], { data: { payState: 3 } }, ['now PayPage']],
  [[3, 2], { data: { payState: 2 } }, ['支付处理中']],
  [[3, 4], { data: { payState: 4 } }, ['now PaySuccess']],
  [[2], { data: { payState: 2 } }, ['支付处理中']],
  [[2], { data: { payState: 4 } }, ['now PaySuccess']],
  [[4], { data: { payState: 4 } }, ['now PaySuccess']],
  [[2], { dropped: true }, ['网络开小差了，请稍后再试']],
  [[], undefined, ['暂时无法支付', 'loaded again']],
])('payments %j, of which the server says %j: %j', async (states, answer, follows) => {
  const { gateway, screen, seen, sent } = await screenForTest();
  // Scripted before the call, so that the answer is ready when the question arrives.
  if (answer) gateway.next(PAY_STATE, answer);
  // Ids follow the position, starting at 0, and way 2 is one of the cash ways.
  const orderPayList = states.map((payState, payId) => ({ payId, payState, payWay: 2 }));
  const order = { orderId: 7, orderState: 1, orderPayList } as MallOrder;
  void payOrder(pointsMall, screen, order, () => seen.push('loaded again'));
  // The payment isn't awaited, so this gives its steps time to finish before they are compared.
  await after(1000);
  expect(seen).toEqual(follows);
  // A row without an answer must send no question, one with an answer exactly one.
  expect(sent('freshOrderPay')).toHaveLength(answer ? 1 : 0);
});
