/*
 * Runs `passBill` on a test screen with a scripted gateway. The tests cover how an order state
 * becomes a verdict, which pay app results are believed without the server, and what `place` does
 * when the order lacks the part for the chosen app.
 */
import type { Verdict } from '@/app/payments/payOnce';
import { screenForTest } from '@/app/screenForTest';
import type { PayAppResult } from '@/platform/payApps';

import type { ScriptedAnswer } from '../../../../gateway/Script';

import { passBill, type PayType } from './passBill';

const ALIPAY = '1';
const WECHAT = '2';
const ORDER = '/ewm-ticket/dayTicket/buyDayTicketOrder';
const STATE = '/ewm-ticket/buy/orderPayState';

/**
 * `os` is passed in, so both platforms can be tested wherever the tests run.
 */
async function open(payType: PayType, os: 'android' | 'ios' = 'android') {
  const world = await screenForTest();
  return { ...world, bill: passBill(world.screen, '0034', payType, os) };
}

// States come as numbers and as strings. A missing state and missing data both leave the bill
// open, and do not make it unpaid.
it.each<[ScriptedAnswer, Verdict]>([
  [{ data: { orderState: 3 } }, 'paid'],
  [{ data: { orderState: '4' } }, 'paid'],
  [{ data: { orderState: 1 } }, 'unpaid'],
  [{ data: {} }, 'open'],
  [{ data: null }, 'open'],
])('the order state %j leaves it %s', async (answer, verdict) => {
  const { gateway, bill, sent } = await open(ALIPAY);
  // Queued before `ask`, which sends the request at once.
  gateway.next(STATE, answer);
  await expect(bill.ask('N1')).resolves.toBe(verdict);
  expect(sent('orderPayState')).toEqual([{ orderNo: 'N1' }]);
});

// `undefined` means that the result settles nothing. On iOS the text 'null' counts as an empty
// payload, '{"x":1}' does not.
it.each<['android' | 'ios', PayType, PayAppResult['outcome'], unknown, Verdict | undefined]>([
  ['android', WECHAT, 'refused', { errCode: -2 }, 'unpaid'],
  ['android', WECHAT, 'unclear', null, undefined],
  ['android', ALIPAY, 'refused', { resultStatus: '6001' }, undefined],
  ['ios', ALIPAY, 'refused', 'null', 'unpaid'],
  ['ios', ALIPAY, 'refused', '{"x":1}', undefined],
  ['ios', WECHAT, 'refused', '-2', undefined],
  ['ios', WECHAT, 'done', '1', undefined],
])(
  'on %s, pay type %s, %s with %j is believed as %s',
  async (os, type, outcome, answer, verdict) => {
    const { bill } = await open(type, os);
    expect(bill.believes?.({ outcome, answer })).toBe(verdict);
  },
);

it('hands nothing over for an order without its pay app’s part', async () => {
  const { bill, gateway, seen } = await open(WECHAT);
  gateway.next(ORDER, { data: { orderNo: 'N1', aliPrepayId: 'a' } });
  await expect(bill.place()).resolves.toBeUndefined();
  expect(seen).toEqual(['获取支付信息失败']);
});
