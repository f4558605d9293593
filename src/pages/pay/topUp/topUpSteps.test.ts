/*
 * Drives a top-up from the choice of an amount to the report after the payment. topUp() opens a
 * screen and chooses 50 yuan, and its payBy() confirms and taps a pay app. gateway.next scripts
 * the server, payAppSays and handed[0].end deliver the pay app's result, and after() lets time
 * pass. The expectations read the orders sent, the payments handed over, the dialogs shown, and
 * `seen`, which holds messages and events alike. The last table checks whyUnpaid by itself.
 */
import { eventBus } from '@/app/eventBus';
import { after, screenForTest } from '@/app/screenForTest';
import type { ScreenLife } from '@/app/ScreenLife';
import type { PayApp, PayAppResult } from '@/platform/payApps';

import { whyUnpaid } from './payMethods';
import { topUpSteps } from './topUpSteps';

const REFUNDS = '/universal/user/v1/refundApplyInfo';
const ORDER = '/ewm-card/recharge-order/v1/rechargeOrder';
const BLOCKED = expect.stringContaining('不能充值') as string;
/**
 * One such record is enough for the refund query to report an open refund.
 */
const running = { data: { records: [{ state: 10 }] } };

let opened: ScreenLife | undefined;

async function topUp() {
  const world = await screenForTest();
  // Ends the screen of the previous topUp(), so that it does not live on beside the new one.
  opened?.close();
  opened = world.screen;
  // ask returns the dialog's handle, which the steps keep to themselves; the spy is how
  // closeDialog gets at it.
  const ask = jest.spyOn(world.screen, 'ask');
  const draw = jest.fn();
  let chooseMethod: (app: PayApp) => void = () => {};
  // Stands in for the real dialog and keeps its callback, so payBy can choose a method without
  // rendering anything.
  const steps = topUpSteps(world.screen, draw, (onChoose) => {
    chooseMethod = onChoose;
    return { title: '充值方式', buttons: [] };
  });
  // This is the one draw that the test of the kept amount expects to find.
  steps.choose('50');
  async function payBy(app: PayApp) {
    steps.confirm();
    chooseMethod(app);
    // A double tap. The first call has already set the stage to 'checking', so this one must do
    // nothing.
    chooseMethod(app);
    await after();
  }
  const closeDialog = () => (ask.mock.results.at(-1)?.value as { close(): void }).close();
  return { ...world, steps, draw, payBy, closeDialog };
}

it('orders once, and reports a payment after the server has had its time', async () => {
  const { payBy, payAppSays, sent, seen, shown } = await topUp();
  await payBy('douyin');
  // The double tap has led to a single order. regType 5 is Douyin's entry in payMethods, and money
  // is the preset as text.
  expect(sent(ORDER)).toEqual([
    { orderType: 1, regType: 5, money: '50', isRefund: 1, orderSource: 1, tradeType: 1 },
  ]);
  expect(shown()).toEqual([]);
  await payAppSays('done');
  // One millisecond short of the 3000 for crediting: the progress still shows, and the wallet has
  // not been told to reload.
  await after(2999);
  expect([shown(), seen]).toEqual([['充值中'], []]);
  await after(1);
  expect([shown(), seen]).toEqual([['充值成功，您是否要继续充值'], ['addMoney']]);
});

it('reports nothing on a screen that closes during the wait', async () => {
  const { payBy, payAppSays, screen, seen, shown } = await topUp();
  await payBy('alipay');
  await payAppSays('done');
  screen.close();
  await after(3000);
  expect([shown(), seen]).toEqual([[], []]);
});

// An unclear result makes the screen announce addMoney when it closes. 'done' counts as clear even
// if it may be an earlier payment's, but a refusal does so only without that doubt.
it.each<[string, PayAppResult, string[]]>([
  [
    'believes a success that may be an earlier payment’s',
    { outcome: 'done', mayBeEarlier: true },
    [],
  ],
  [
    'is not sure of a refusal that may be one’s',
    { outcome: 'refused', mayBeEarlier: true },
    ['addMoney'],
  ],
  ['is not sure of an answer that says nothing', { outcome: 'unclear' }, ['addMoney']],
  ['has had no answer', { outcome: 'dropped' }, ['addMoney']],
  ['is sure of a refusal', { outcome: 'refused' }, []],
])('has the balance asked for when it closes, unless it knows better: %s', async (...course) => {
  const [, result, expected] = course;
  const { payBy, handed, screen, seen, shown } = await topUp();
  await payBy('alipay');
  handed[0]?.end(result);
  await after(3000);
  expect(shown()).toEqual(result.outcome === 'done' ? ['充值成功，您是否要继续充值'] : []);
  // Forgets the messages and events so far, so that only what closing the screen sets off is
  // compared.
  seen.length = 0;
  screen.close();
  await after();
  expect(seen).toEqual(expected);
});

it('keeps the amount and refuses a second order until the pay app has the first', async () => {
  const { payBy, steps, draw, gateway, handed, seen, shown } = await topUp();
  // Keeps the order under way for 2000 ms. Halfway through, choose returns without a draw and
  // confirm is turned down with a message. Once the pay app has the order, a second one goes
  // through.
  gateway.next(ORDER, { delay: 2000 });
  await payBy('wechat');
  await after(1000);
  steps.choose('200');
  steps.confirm();
  expect([draw.mock.calls, seen, shown()]).toEqual([
    [[{ amount: '50' }]],
    ['您的操作频率太高'],
    [],
  ]);
  await after(1000);
  await payBy('wechat');
  expect(handed).toHaveLength(2);
});

it('drops the run when the dialog is closed during the query', async () => {
  const { payBy, gateway, closeDialog, sent } = await topUp();
  gateway.next(REFUNDS, { delay: 2000 });
  await payBy('alipay');
  // The query is still running here. check() looks at the dialog again after the wait and stops
  // before it orders.
  closeDialog();
  await after(2000);
  expect(sent(ORDER)).toEqual([]);
});

it('shows one dialog when both queries find a refund, and goes on when a query fails', async () => {
  const blocked = await topUp();
  // The query from open() gets the slow answer and the one from check() the quick one. check()
  // blocks first, and the late answer finds isBlocked already set.
  blocked.gateway.next(REFUNDS, { ...running, delay: 1000 }, running);
  blocked.steps.open();
  await blocked.payBy('alipay');
  await after(1000);
  expect([blocked.shown(), blocked.sent(ORDER)]).toEqual([[BLOCKED], []]);

  const unknown = await topUp();
  // A failed query cannot tell whether a refund is open, and the top-up goes ahead.
  unknown.gateway.next(REFUNDS, { code: '5000' });
  await unknown.payBy('alipay');
  expect(unknown.handed).toHaveLength(1);
});

// Without a usable order nothing is paid: data may be missing, or present under a failing code as
// in the second row. The server's own message is shown if it has one; incomplete data for WeChat
// stays silent.
it.each<[PayApp, object, string[]]>([
  ['alipay', { data: {} }, ['获取支付信息失败']],
  ['alipay', { code: '6006', data: { aliPrepayId: 'order-1' } }, ['获取支付信息失败']],
  ['alipay', { code: '5000', message: '系统繁忙' }, ['系统繁忙']],
  ['wechat', { data: { wxAppId: 'wx' } }, []],
])('hands nothing to %s after the answer %j', async (app, answer, toasts) => {
  const { payBy, gateway, handed, seen } = await topUp();
  gateway.next(ORDER, answer);
  await payBy(app);
  expect([handed, seen]).toEqual([[], toasts]);
});

it('tells a rider who is back without an answer that the money may be on its way', async () => {
  const { payBy, payAppSays, seen } = await topUp();
  await payBy('wechat');
  eventBus.emit('upDateTimeOut');
  await after(1000);
  // The result arrives after the rider has been told that payment is under way, and the refusal is
  // still reported.
  await payAppSays('refused');
  expect(seen).toEqual(['支付处理中', expect.stringContaining('失败')]);
});

/**
 * An error that carries a status, which must be read just like a plain answer with that status.
 */
const thrown = (resultStatus: string) => Object.assign(new Error('busy'), { resultStatus });

// A reason found in the answer comes first, then the doubt about an earlier payment, then the
// plain failure, whose wording differs for WeChat on iOS. undefined means that there is nothing
// more to tell.
it.each<[PayApp, PayAppResult, 'android' | 'ios', string | undefined]>([
  ['wechat', { outcome: 'refused' }, 'ios', '支付失败'],
  ['wechat', { outcome: 'refused' }, 'android', '充值失败'],
  ['wechat', { outcome: 'unclear', answer: new Error('x') }, 'android', '充值失败'],
  ['alipay', { outcome: 'unclear', answer: { resultStatus: '4000' } }, 'android', '4000'],
  ['alipay', { outcome: 'unclear', answer: thrown('8000') }, 'android', '支付处理中'],
  ['alipay', { outcome: 'unclear', answer: { resultStatus: '6004' } }, 'android', '支付处理中'],
  ['alipay', { outcome: 'unclear', answer: 'no JSON' }, 'ios', '充值失败'],
  ['alipay', { outcome: 'unclear', answer: null }, 'android', '充值失败'],
  ['alipay', { outcome: 'done', mayBeEarlier: true }, 'ios', undefined],
  ['douyin', { outcome: 'refused', mayBeEarlier: true }, 'ios', '支付处理中'],
  ['wechat', { outcome: 'done' }, 'ios', undefined],
  ['alipay', { outcome: 'refused', answer: { resultStatus: '6001' } }, 'android', '充值失败'],
  ['douyin', { outcome: 'missing' }, 'ios', undefined],
  ['douyin', { outcome: 'dropped' }, 'ios', undefined],
])('tells of %s %j on %s: %s', (app, result, os, text) => {
  expect(whyUnpaid(app, result, os)).toBe(text);
});
