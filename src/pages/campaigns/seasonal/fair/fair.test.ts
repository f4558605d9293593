/*
 * Follows the purchase of a box from the search for its payment to the server's last word, then
 * the fair's button and the opening of a prize. Most tests take a gateway and a screen from
 * screenForTest, queue an answer, start buyBox without awaiting it, and use after() to let it run.
 * payAppSays then plays Alipay's answer. The outcome is read from what was sent, what was handed
 * to Alipay and what the rider has seen.
 */
import { after, screenForTest } from '@/app/screenForTest';
import { store } from '@/app/store';
import * as platform from '@/platform/os';

import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { findPayment, offerOfOrder, type BoxOffer } from './boxOrders';
import { buyBox } from './buyBox';
import { fairAction, loadFair } from './fair';
import { openBox } from './openBox';

const BOX: BoxOffer = { priceSkuNo: 'S6301-1P' };
const ORDER: BoxOffer = { orderId: 1 };
const REFUSED = { code: '5000' };

const path = (operation: string) => `/market/market/${operation}`;
/**
 * Every payment has payId 7, which can't be mistaken for the orderId 1 when findPayment returns
 * it.
 */
const payments = (...list: [payWay: number, payState: number][]) => ({
  data: { orderPayList: list.map(([payWay, payState]) => ({ payId: 7, payWay, payState })) },
});

/** Each test's first order has the same number. */
beforeEach(async () => {
  await store.save('userId', 1001);
  // A payment left open by one test would otherwise be taken for that of the next test's order.
  await store.delete('openPayments');
});

// The last column is a payId or a notice. An existing order is searched for any payment that is
// due, so a failed one before it does no harm and 7 is found. In a new order the first one that
// Alipay can take decides, and the same sequence gives a notice.
it.each<[BoxOffer, string, ScriptedAnswer, string | number | undefined]>([
  [BOX, 'orderBuild', { code: '6006' }, '创建订单失败'],
  [BOX, 'orderBuild', REFUSED, undefined],
  [BOX, 'orderBuild', { text: '<html>' }, undefined],
  [BOX, 'orderBuild', payments(), '订单创建成功'],
  [BOX, 'orderBuild', payments([3, 1]), '未找到支付宝支付方式'],
  [BOX, 'orderBuild', payments([0, 4]), '订单创建成功'],
  [BOX, 'orderBuild', payments([2, 3], [2, 1]), '订单状态异常'],
  [BOX, 'orderBuild', payments([2, 1]), 7],
  [ORDER, 'getOrder', { data: { orderState: '90' } }, '订单已完成，无需支付'],
  [ORDER, 'getOrder', payments(), '订单支付信息异常'],
  [ORDER, 'getOrder', payments([2, 3], [3, 1]), '未找到支付宝支付方式'],
  [ORDER, 'getOrder', payments([2, 2]), '支付处理中'],
  [ORDER, 'getOrder', payments([2, 3], [0, '1' as never]), 7],
  [ORDER, 'getOrder', REFUSED, '查询订单信息失败'],
  [{}, 'getOrder', REFUSED, '商品信息异常'],
])('for %j, where %s answers %j, finds %s', async (offer, operation, answer, found) => {
  const { gateway } = await screenForTest();
  gateway.next(path(operation), answer);
  const { payId, notice } = await findPayment(offer);
  // A payId goes first, so a row that expects a text also proves that nothing was found to pay.
  expect(payId ?? notice).toBe(found);
});

/** What happens at the first tap on "确认支付", and what has been ordered after a second one. */
it.each<[string, string, ScriptedAnswer, orders: [first: number, then: number]]>([
  ['the answer to the order is lost', 'orderBuild', { lost: true }, [1, 1]],
  ['the order never arrives', 'orderBuild', { dropped: true }, [1, 2]],
  ['nobody can say whether there is an order', 'pageOrder', { dropped: true }, [0, 1]],
  ['Alipay’s part of it fails', 'orderPay', REFUSED, [1, 1]],
])('orders one box where %s', async (_, operation, answer, orders) => {
  const { gateway, screen, sent, handed, shown } = await screenForTest();
  const reload = jest.fn(loadFair);
  // Not awaited, because the purchase goes on until Alipay answers, which it never does in this
  // test.
  const tap = async () => {
    void buyBox(screen, BOX, reload);
    await after();
  };
  gateway.next(path(operation), answer);
  await tap();
  // After the first tap nothing has reached Alipay and nothing covers the screen any more, so the
  // rider can try again.
  expect([sent('orderBuild').length, handed.length, shown()]).toEqual([orders[0], 0, []]);
  expect(reload).toHaveBeenCalledTimes(1);
  await tap();
  // With a lost answer the order exists and the second tap goes on with it, so the count stays at
  // 1. If the order never arrived, a second one is sent, which makes 2. Either way Alipay is
  // called once.
  expect([sent('orderBuild').length, handed.length]).toEqual([orders[1], 1]);
});

it('goes on with the order of an earlier visit, and asks before it is paid again', async () => {
  const { gateway, screen, sent, seen, handed, payAppSays } = await screenForTest();
  // The server never hears of the payment, so its records go on showing the order as unpaid.
  gateway.riders.owner.paymentsHeardAfterMs = Infinity;
  void buyBox(screen, BOX, loadFair);
  await after();
  await payAppSays('done');
  await after(3000);
  // The second purchase finds the same order. Alipay isn't called again, since the first payment
  // is still open, and the rider is told the same text once more.
  void buyBox(screen, BOX, loadFair);
  await after();
  expect([sent('orderBuild').length, handed.length]).toEqual([1, 1]);
  expect(seen).toEqual(['支付处理中', '支付处理中']);
});

it.each([
  ['ios', ['调用支付宝失败']],
  ['android', []],
] as const)('asks no server where Alipay can’t be called on %s: %j', async (os, told) => {
  const { screen, sent, seen, payAppSays } = await screenForTest();
  // Replaced before the purchase starts, as buyBox looks at OS when it picks the text for a failed
  // call.
  jest.replaceProperty(platform, 'OS', os);
  void buyBox(screen, BOX, loadFair);
  await after();
  await payAppSays('unclear', Object.assign(new Error('busy'), { resultStatus: '4000' }));
  expect([sent('freshOrderPay'), seen]).toEqual([[], told]);
});

// Neither a state in progress, nor an unknown or missing one, nor a failed question settles the
// payment. In the last row the server's own message is shown before the purchase's text.
it.each<[ScriptedAnswer, string[]]>([
  [{ data: { payState: 2 } }, ['支付处理中']],
  [{ data: { payState: 7 } }, ['支付状态异常']],
  [{ data: {} }, ['支付状态异常']],
  [{ code: '5000', message: '系统繁忙' }, ['系统繁忙', '查询支付结果失败']],
])('shows the order anew where nobody can call it paid or unpaid: %j', async (answer, told) => {
  const { gateway, screen, seen, payAppSays } = await screenForTest();
  const reload = jest.fn(loadFair);
  gateway.next(path('freshOrderPay'), answer);
  void buyBox(screen, BOX, reload);
  await after();
  await payAppSays('refused');
  // Two reloads: one when the payment was found, one after the question to the server, even if
  // that failed.
  expect([seen, reload.mock.calls.length]).toEqual([told, 2]);
});

// Alipay says 'refused' in each row, yet the text follows the server's payState, up to a payment
// that has gone through.
it.each<[ScriptedAnswer, string]>([
  [{}, '等待支付'],
  [{ data: { payState: '3' } }, '支付失败'],
  [{ data: { payState: '4' } }, '支付成功'],
])('tells a rider who comes back unpaid what the server says: %j', async (answer, text) => {
  const { gateway, screen, seen, shown, payAppSays } = await screenForTest();
  gateway.next(path('freshOrderPay'), answer);
  // However slow the page is, nothing covers it.
  void buyBox(screen, BOX, () => new Promise(() => {}));
  await after();
  await payAppSays('refused');
  expect([seen, shown()]).toEqual([[text], []]);
});

// Without records the fair can't say that there is no order, so the button has no deed. State 93
// leaves the way free to buy, as a string or as a number.
it.each([
  [{}, undefined],
  [{ records: [{ orderState: '93' }] }, 'buy'],
  [{ records: [{ orderState: 93 }, { orderState: 90 }, { orderState: 1 }] }, 'open'],
  [{ records: [{ orderState: 24 }] }, 'refresh'],
])('offers the box only to a rider who is known to have none: %j', async (data, does) => {
  const { gateway } = await screenForTest();
  gateway.next(path('pageOrder'), { data });
  const fair = await loadFair();
  expect(fair && fairAction(fair).does).toBe(does);
});

it('makes up no price for an order that names none', async () => {
  const { gateway } = await screenForTest();
  // The snapshot can't be parsed and no unitPrice is given: the name falls back to a general one,
  // and the price stays undefined.
  gateway.next(path('getOrder'), { data: { orderDetail: { goodsSnapshot: '{' } } });
  expect(await offerOfOrder({ orderId: 1 } as never)).toEqual({ name: '商品', orderId: 1 });
});

// The chance is read first and the box drawn after it, so the draw's answer matters only in the
// last two rows, where the chance is in order. A refused draw gives a notice, while one whose
// request is dropped gives neither prize nor notice.
it.each<[ScriptedAnswer, ScriptedAnswer, string | undefined]>([
  [REFUSED, {}, '领取失败，请稍后重试'],
  [{ code: '6006' }, {}, '查询奖品信息失败'],
  [{ data: { prizeType: 3 } }, {}, '奖品状态异常，请联系客服'],
  [{ data: { prizeType: 2, takeStatus: 0 } }, {}, '奖品状态异常，请联系客服'],
  [{ data: { prizeType: '3', takeStatus: '0' } }, REFUSED, '处理奖品失败，请稍后重试'],
  [{ data: { prizeType: 3, takeStatus: 0 } }, { dropped: true }, undefined],
])('opens no prize for a chance that reads %j, and a draw %j', async (chance, draw, notice) => {
  const { gateway } = await screenForTest();
  gateway.next(path('userPrizeQuery'), chance);
  gateway.next(path('takeRafflePrize'), draw);
  expect(await openBox({ orderTrans: { transRelNo: '1' } } as never)).toEqual({ notice });
});
