/*
 * Checks the bill of payment 8812 against a scripted gateway: `ask` has to turn the server's
 * `payState` into a verdict, and `place` its `payInfoData` into an order for Alipay, or into a
 * toast where there is none.
 */
import type { Verdict } from '@/app/payments/payOnce';
import { screenForTest } from '@/app/screenForTest';

import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { mallBill } from './mallBill';

const STATE = '/market/market/freshOrderPay';
const PAYMENT = '/market/market/orderPay';

async function open() {
  const world = await screenForTest();
  return { ...world, bill: mallBill(world.screen, 8812) };
}

// The string `'4'` counts as paid because `verdictOn` compares with `sameCode`. State 2 and a
// missing state match neither paid nor unpaid, so they stay `open`.
it.each<[ScriptedAnswer, Verdict]>([
  [{ data: { payState: '4' } }, 'paid'],
  [{ data: { payState: 1 } }, 'unpaid'],
  [{ data: { payState: 3 } }, 'unpaid'],
  [{ data: { payState: 2 } }, 'open'],
  [{ data: {} }, 'open'],
  [{ data: null }, 'open'],
])('the server’s %j leaves it %s', async (answer, verdict) => {
  const { gateway, bill } = await open();
  gateway.next(STATE, answer);
  await expect(bill.ask(8812)).resolves.toBe(verdict);
});

it.each<[ScriptedAnswer, object | undefined, string[]]>([
  [
    { data: { payInfoData: 'pay 8812' } },
    { number: 8812, order: { app: 'alipay', order: 'pay 8812' } },
    [],
  ],
  [{ data: {} }, undefined, ['获取支付信息失败']],
])('Alipay is handed what %j holds', async (answer, placed, told) => {
  const { gateway, bill, seen, sent } = await open();
  gateway.next(PAYMENT, answer);
  await expect(bill.place()).resolves.toEqual(placed);
  expect(sent('orderPay')).toMatchObject([{ payId: 8812, payWay: 2 }]);
  expect(seen).toEqual(told);
});
