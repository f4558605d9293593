/*
 * Runs BoxPurchase against a scripted gateway and a mocked Alipay, then checks the loading of the
 * fair and the opening of a prize. A test queues the gateway's answer, shows an offer, confirms
 * it, and looks at the texts told, the reloads and the calls to Alipay. The purchase gets all its
 * surroundings through the calls object, so time, platform and screen are in the test's hands.
 */
import { store } from '@/app/store';
import type { PayAppResult, PayApps } from '@/platform/payApps';

import { connectGateway } from '../../../../../gateway/createGateway';
import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { offerOfOrder } from './boxOrders';
import { BoxPurchase } from './BoxPurchase';
import { fairAction } from './fairAction';
import { loadFair } from './loadFair';
import { openBox } from './openBox';

jest.mock('@/components/overlay/toast');

const BOX = { priceSkuNo: 'S6301-1P' };
const REFUSED = { code: '5000' };

const path = (operation: string) => `/market/market/${operation}`;
/**
 * Each pair is a payWay and a payState. All payments share payId 1, as these tests look at what is
 * told, not at which one is chosen.
 */
const payments = (...list: [payWay: number, payState: number][]) => ({
  data: { orderPayList: list.map(([payWay, payState]) => ({ payId: 1, payWay, payState })) },
});

/** Without an outcome Alipay takes the order and never answers. */
function open(outcome?: PayAppResult['outcome'], isIos = false, answer?: unknown) {
  // Alipay takes the order at once here, which is what lets confirm end, while its result comes
  // only if an outcome is given. The pauses resolve immediately, so no test waits out the 3000 ms.
  const gateway = connectGateway();
  const pay = jest.fn<Promise<PayAppResult>, Parameters<PayApps['pay']>>((_, onTaken) => {
    onTaken?.();
    return new Promise((resolve) => outcome && resolve({ outcome, answer }));
  });
  const calls = {
    ...{ pay, isIos, tell: jest.fn(), reload: jest.fn() },
    pause: jest.fn((_: number) => Promise.resolve()),
    isOpen: jest.fn(() => true),
  };
  const purchase = new BoxPurchase(calls);
  // Resolves with the first text told from now on. It has to be called before the step that tells.
  const told = () => new Promise((resolve) => calls.tell.mockImplementation(resolve));
  return { gateway, purchase, told, ...calls };
}

beforeEach(() => store.save('token', 't-1001'));

// For a new order the first payment that Alipay can take decides: [2, 3] before [2, 1] is reported
// as a wrong state, although the second one is due. An empty list or a paid payment counts as an
// order made with nothing left to pay.
it.each<[string, ScriptedAnswer, string?]>([
  ['orderBuild', { code: '6006' }, '创建订单失败'],
  ['orderBuild', { dropped: true }],
  ['orderBuild', payments(), '订单创建成功'],
  ['orderBuild', payments([3, 1]), '未找到支付宝支付方式'],
  ['orderBuild', payments([0, 4]), '订单创建成功'],
  ['orderBuild', payments([2, 3], [2, 1]), '订单状态异常'],
  ['orderPay', REFUSED],
  ['orderPay', { data: {} }, '获取支付信息失败'],
])('reloads without Alipay when %s answers %j', async (...[operation, answer, text]) => {
  const { gateway, purchase, pay, tell, reload } = open();
  gateway.next(path(operation), answer);
  purchase.show(BOX);
  await purchase.confirm();
  expect(tell.mock.calls.flat()).toEqual(text ? [text] : []);
  expect(reload).toHaveBeenCalledTimes(1);
  expect(pay).not.toHaveBeenCalled();
  // Every cover that was added has been taken off again, also after a failure.
  expect(purchase.state.current().covers).toBe(0);
});

// The number is how many reloads are expected: none for an order that is already finished.
it.each<[ScriptedAnswer, string, number]>([
  [{ data: { orderState: '90' } }, '订单已完成，无需支付', 0],
  [payments(), '订单支付信息异常', 1],
  [payments([2, 3], [3, 1]), '未找到支付宝支付方式', 1],
  [REFUSED, '查询订单信息失败', 1],
])('does not pay an order that reads %j', async (answer, text, loads) => {
  const { gateway, purchase, tell, reload } = open();
  gateway.next(path('getOrder'), answer);
  purchase.show({ orderId: 1 });
  await purchase.confirm();
  expect(tell.mock.calls).toEqual([[text]]);
  expect(reload).toHaveBeenCalledTimes(loads);
});

it('orders once, and stays locked for the next load but not for an iPhone’s result', async () => {
  const { gateway, purchase } = open(undefined, true);
  purchase.show(BOX);
  // The first call closes the sheet before it waits for anything, so the second finds it closed
  // and orders nothing.
  const confirming = Promise.all([purchase.confirm(), purchase.confirm()]);
  // A load that ends in the middle of confirming doesn't unlock the purchase, since isConfirming
  // still holds it.
  purchase.loaded();
  await confirming;
  // Refused: the reload asked for after the order has not ended yet, so the page may still show
  // the time before it.
  purchase.show(BOX);
  await purchase.confirm();
  expect(gateway.requests.filter((one) => one.path === path('orderBuild'))).toHaveLength(1);

  // This stands for the end of that reload. It unlocks the purchase although Alipay has never
  // answered.
  purchase.loaded();
  expect(purchase.isBusy()).toBe(false);
  expect(fairAction(await loadFair()).label).toBe('继续支付');
});

// A 'refused' from Alipay still ends as paid if the server says '4', and a payState of 4 counts
// for nothing under a code other than SUCCESS. With 'unclear' the server isn't asked.
it.each<[PayAppResult['outcome'], ScriptedAnswer, string]>([
  ['done', {}, '等待支付'],
  ['refused', { data: { payState: '4' } }, '支付成功'],
  ['done', { code: '6006', data: { payState: 4 } }, '支付状态异常'],
  ['done', REFUSED, '查询支付结果失败'],
  ['unclear', {}, '调用支付宝失败'],
])('believes only the server after "%s": %j', async (outcome, answer, text) => {
  const { gateway, purchase, told, pause } = open(outcome, true, new Error());
  gateway.next(path('freshOrderPay'), answer);
  // Taken before confirm, which ends once Alipay has the order and doesn't wait for the text.
  const telling = told();
  purchase.show(BOX);
  await purchase.confirm();
  expect(await telling).toBe(text);
  // Only a payment reported as done gives the server time to hear of it.
  expect(pause.mock.calls.flat().includes(3000)).toBe(outcome === 'done');
});

it('orders nothing from a sheet whose box a later load no longer offers', async () => {
  const { gateway, purchase, tell } = open();
  purchase.show(BOX);
  // A load that offers nothing empties the open sheet, so confirm finds neither an order nor a
  // priceSkuNo.
  purchase.loaded();
  await purchase.confirm();
  expect(tell.mock.calls).toEqual([['商品信息异常']]);
  expect(gateway.requests).toHaveLength(0);
});

it('does not pay once the screen has closed', async () => {
  const { purchase, pay, isOpen } = open();
  purchase.show(BOX);
  const confirming = purchase.confirm();
  // The order is already on its way. The screen is looked at again just before Alipay would be
  // called.
  isOpen.mockReturnValue(false);
  await confirming;
  expect(pay).not.toHaveBeenCalled();
});

// Data without records says nothing about orders, so there is no deed. An order in state 93
// doesn't keep the rider from buying, and one in state 90 is opened although 93 stands before it.
it.each([
  [{}, undefined],
  [{ records: [{ orderState: '93' }] }, 'buy'],
  [{ records: [{ orderState: 93 }, { orderState: 90 }, { orderState: 1 }] }, 'open'],
  [{ records: [{ orderState: 24 }] }, 'refresh'],
])('offers the box only to a rider who is known to have none: %j', async (data, does) => {
  connectGateway().next(path('pageOrder'), { data });
  expect(fairAction(await loadFair()).does).toBe(does);
});

it('makes up no price for an order that names none', async () => {
  connectGateway().next(path('getOrder'), { data: { orderDetail: { goodsSnapshot: '{' } } });
  expect(await offerOfOrder({ orderId: 1 } as never)).toEqual({ name: '商品', orderId: 1 });
});

// Codes sent as strings pass the check of the prize's state, so the last row fails only at the
// step after it.
it.each<[ScriptedAnswer, string]>([
  [REFUSED, '领取失败，请稍后重试'],
  [{ code: '6006' }, '查询奖品信息失败'],
  [{ data: { prizeType: 3 } }, '奖品状态异常，请联系客服'],
  [{ data: { prizeType: 2, takeStatus: 0 } }, '奖品状态异常，请联系客服'],
  [{ data: { prizeType: '3', takeStatus: '0' } }, '处理奖品失败，请稍后重试'],
])('opens no prize for a chance that reads %j', async (answer, notice) => {
  connectGateway().next(path('userPrizeQuery'), answer);
  expect(await openBox({ orderTrans: { transRelNo: '1' } } as never)).toEqual({ notice });
});
