import { after, screenForTest } from '@/app/screenForTest';

import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { boxBill, NOT_ORDERED, orderOutcome } from './boxBill';

const REPORT = '/market/market/userGpDoMission';
const STATUS = '/market/market/userGpMissionStatus';
const PAYMENT = '/market/market/orderPay';

const right = { missionGroupCode: 74, missionId: 276 };
const ordered = (runStatus: number | string, customData?: string) => ({
  code: '9000',
  data: { ...right, runStatus, customData },
});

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
  expect([seen, shown()]).toEqual([told, []]);
});

test.each<[string, ScriptedAnswer, number]>([
  ['without an answer', { dropped: true }, 1],
  ['refused', { code: '5000' }, 2],
])(
  'a box whose payment is %s (%j) has been ordered %d times after a second try',
  async (_, payment, orders) => {
    const { screen, gateway, sent } = await screenForTest();
    gateway.always(REPORT, inPayment);
    gateway.next(PAYMENT, payment, { data: { payInfoData: 'pay 8' } });
    const bill = boxBill(screen, right);
    for (const placed of [undefined, { number: 8 }]) {
      const placing = bill.place();
      await after();
      expect(await placing).toEqual(placed && expect.objectContaining(placed));
    }
    expect(sent('userGpDoMission')).toHaveLength(orders);
  },
);

test('an order whose answer was lost is gone on with, also after the app’s end', async () => {
  const { screen, gateway, sent } = await screenForTest();
  const place = async () => {
    const placing = boxBill(screen, right).place();
    await after();
    return placing;
  };
  gateway.next(REPORT, { lost: true });
  expect(await place()).toBeUndefined();
  gateway.next(STATUS, { dropped: true });
  expect(await place()).toBeUndefined();
  expect(await place()).toMatchObject({ order: { app: 'alipay' } });
  expect(sent('userGpDoMission')).toHaveLength(1);
});

test('without a right nothing is ordered', async () => {
  const { screen, seen, sent } = await screenForTest();
  await expect(boxBill(screen, {}).place()).resolves.toBeUndefined();
  expect([seen, sent('userGpDoMission')]).toEqual([[NOT_ORDERED], []]);
});
