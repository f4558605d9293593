/*
 * Tests how a right to buy becomes an order, a payment and a message to the rider. The first table
 * feeds answers straight to `orderOutcome`. The tests after it run `boxBill` against a scripted
 * gateway, first through `place` alone and then through `payOnce` with a simulated answer from
 * Alipay. Along the way they count the reports sent, because a right must not be reported again
 * while its order stands.
 */
import { payOnce } from '@/app/payments/payOnce';
import { after, screenForTest } from '@/app/screenForTest';
import { store } from '@/app/store';

import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { boxBill, NOT_ORDERED, orderOutcome } from './boxBill';

const REPORT = '/market/market/userGpDoMission';
const PAYMENT = '/market/market/orderPay';

const right = { missionGroupCode: 74, missionId: 276 };
const ordered = (runStatus: number | string, customData?: string) => ({
  code: '9000',
  data: { ...right, runStatus, customData },
});

// In the first row the null entry is skipped, payWay 2 is not cash, and the text "0" matches the
// number 0, so payId 5 is chosen. The text `{}` is good JSON but no list, so it counts as having
// no payments.
test.each([
  [ordered('2', '[null,{"payWay":2,"payId":1},{"payWay":"0","payId":5}]'), { payId: 5 }],
  [ordered(2, '{oops'), { notice: '订单创建失败，请稍后重试' }],
  [ordered(2, '{}'), { notice: '获取支付信息失败，请稍后重试' }],
  [ordered(3), { notice: '购买成功', leaves: true }],
  [ordered(1), { notice: '订单创建成功', leaves: true }],
  [ordered(4), { notice: NOT_ORDERED, leaves: true }],
  [ordered(-2), { notice: NOT_ORDERED, leaves: true }],
  [{ code: '9000' }, { notice: NOT_ORDERED }],
  [{ code: '6006', message: '请绑定手机号' }, { notice: '请绑定手机号' }],
])('the order %j', (answer, outcome) => {
  expect(orderOutcome(answer)).toEqual(outcome);
});

const inPayment = ordered(2, '[{"payWay":0,"payId":8}]');

// The columns are the answer to the report, the answer to the payment request, what `place`
// resolves to, and what the rider is told, in order. 'back' marks the screen being left. A dropped
// report leads back, since the order may stand, while a refused one keeps the rider on the page.
test.each<[ScriptedAnswer, ScriptedAnswer, object | undefined, string[]]>([
  [
    inPayment,
    { data: { payInfoData: 'pay 8' } },
    { number: 8, order: { app: 'alipay', order: 'pay 8' } },
    [],
  ],
  [inPayment, { data: {} }, undefined, ['获取支付信息失败']],
  [inPayment, { code: '5000', message: '忙' }, undefined, ['忙', '支付失败，请稍后重试']],
  [ordered(3), {}, undefined, ['购买成功', 'back']],
  [{ code: '5000', message: '忙' }, {}, undefined, ['忙', NOT_ORDERED]],
  [{ dropped: true }, {}, undefined, ['网络开小差了，请稍后再试', 'back']],
])('the right reported with %j, its payment %j', async (report, payment, placed, told) => {
  const { screen, gateway, seen, shown } = await screenForTest();
  gateway.next(REPORT, report);
  gateway.next(PAYMENT, payment);
  const placing = boxBill(screen, right).place();
  await after();
  await expect(placing).resolves.toEqual(placed);
  // `place` speaks through toasts alone, so no alert may be open here.
  expect([seen, shown()]).toEqual([told, []]);
});

// Without an answer the bill keeps its pay id, and the second try pays the same order: one report.
// A refusal clears the id, so the second try has to order again: two reports.
test.each<[string, ScriptedAnswer, number]>([
  ['without an answer', { dropped: true }, 1],
  ['refused', { code: '5000' }, 2],
])(
  'a box whose payment is %s (%j) has been ordered %d times after a second try',
  async (_, payment, orders) => {
    const { screen, gateway, sent } = await screenForTest();
    // The report is answered every time, because the refused case sends it twice.
    gateway.always(REPORT, inPayment);
    gateway.next(PAYMENT, payment, { data: { payInfoData: 'pay 8' } });
    const bill = boxBill(screen, right);
    // The first try places nothing; the second places payment 8.
    for (const placed of [undefined, { number: 8 }]) {
      const placing = bill.place();
      await after();
      expect(await placing).toEqual(placed && expect.objectContaining(placed));
    }
    expect(sent('userGpDoMission')).toHaveLength(orders);
  },
);

// The mission status request fails throughout, which must not hinder the order: placing relies on
// the answer to the report alone.
test('a right is reported at once, whatever else the server can’t say', async () => {
  const { screen, gateway, sent } = await screenForTest();
  gateway.always('/market/market/userGpMissionStatus', { dropped: true });
  const placing = boxBill(screen, right).place();
  await after();
  expect(await placing).toMatchObject({ order: { app: 'alipay' } });
  expect(sent('userGpDoMission')).toHaveLength(1);
});

/** A tap on "立即支付", and what Alipay says then. */
async function payAt(answer: unknown, check: ScriptedAnswer = {}) {
  const test = await screenForTest();
  await store.save('userId', 1001);
  // Clears what an earlier test may have stored under this key, so each payment starts from the
  // same state.
  await store.delete('openPayments');
  test.gateway.next('/market/market/freshOrderPay', check);
  const bill = boxBill(test.screen, right);
  const tap = async () => {
    void payOnce(test.screen, bill, bill.tell);
    await after();
  };
  await tap();
  await test.payAppSays('refused', answer);
  // Matches the bill's `settleMs` of 5000, so a question to the server falls within the wait.
  await after(5000);
  return { ...test, tap };
}

// Alipay's 6001 is not an empty answer, so the bill does not believe it unaided and the server is
// asked. Its word is told in an alert; when its answer is dropped, no alert opens.
test.each<[ScriptedAnswer, alerts: string[]]>([
  [{ data: { payState: 1 } }, ['支付失败']],
  [{ data: { payState: 2 } }, ['支付处理中']],
  [{ dropped: true }, []],
])('the server’s word on a payment opens an alert: %j, %j', async (check, alerts) => {
  const { seen, shown } = await payAt({ resultStatus: '6001' }, check);
  expect(shown()).toEqual(alerts);
  expect(seen).not.toContain('支付处理中');
});

// An empty answer is believed as unpaid without asking the server, which is why a toast appears
// and `freshOrderPay` is not sent. The pay id survives, so the second tap repeats the same
// `orderPay` request and no second report goes out.
test('after Alipay’s empty answer the same order can be paid at once', async () => {
  const { seen, shown, sent, tap } = await payAt('null');
  expect([seen, shown(), sent('freshOrderPay')]).toEqual([['支付失败'], [], []]);
  await tap();
  const [payment, again] = sent('orderPay');
  expect(again).toEqual(payment);
  expect(sent('userGpDoMission')).toHaveLength(1);
});

// An empty right has no mission ids, so the order stops before any request.
test('without a right nothing is ordered', async () => {
  const { screen, seen, sent } = await screenForTest();
  await expect(boxBill(screen, {}).place()).resolves.toBeUndefined();
  expect([seen, sent('userGpDoMission')]).toEqual([[NOT_ORDERED], []]);
});
