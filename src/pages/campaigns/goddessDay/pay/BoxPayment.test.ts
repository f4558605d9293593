/*
 * Tests how a blind box is ordered and paid with the server calls and toasts mocked and the clock
 * faked. orderOutcome is checked directly on sample answers; BoxPayment is driven through open,
 * which builds a fake screen and returns a tap. The central rule under test is that the server's
 * pay state decides the result, and that no second order is placed until the server has called the
 * first one unpaid.
 */
import { freshOrderPay, orderPay } from '@/api/mall';
import { userGpDoMission } from '@/api/missions';
import { toastUtil } from '@/components/overlay/toast';
import type { PayAppResult } from '@/platform/payApps';

import { BoxPayment, SETTLING_MS } from './BoxPayment';
import { NOT_ORDERED, orderOutcome } from './orderOutcome';

jest.mock('@/api/mall');
jest.mock('@/api/missions');
jest.mock('@/components/overlay/toast');

const right = { missionGroupCode: 74, missionId: 276 };
/**
 * Builds a successful order answer; customData is the JSON text in which the payments are listed.
 */
const ordered = (runStatus: number | string, customData?: string) => ({
  code: '9000',
  data: { ...right, runStatus, customData },
});
/**
 * Stands for the server's pay state, which is asked for after the pause and again on a later tap.
 */
const state = jest.mocked(freshOrderPay);

function open(result: PayAppResult, { isIos = false, params = right as object } = {}) {
  const screen = {
    isIos,
    isOpen: jest.fn(() => true),
    conclude: jest.fn(),
    leave: jest.fn(),
    // Reports the order as taken before giving the result, the sequence in which handlePay may end
    // while the result is still being followed.
    pay: async (_: unknown, onTaken?: () => void) => (onTaken?.(), result),
  };
  const payment = new BoxPayment(params, screen);
  // handlePay has to end before the settling pause does: the fake clock moves only on the next
  // line, so waiting for the pause here would hang.
  const tap = async (wait = SETTLING_MS) => {
    await payment.handlePay();
    await jest.advanceTimersByTimeAsync(wait);
  };
  return { screen, tap };
}

// The reset also removes the mocks' answers, so the usual path, an order with payId 8 and its
// payment data, is set up again for each test.
beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
  jest.mocked(userGpDoMission).mockResolvedValue(ordered(2, '[{"payWay":0,"payId":8}]'));
  jest.mocked(orderPay).mockResolvedValue({ code: '9000', data: { payInfoData: 'order' } });
});
afterEach(() => jest.useRealTimers());

// In the first case the null entry and the one with payWay 2 are passed over, and the text "0"
// matches, giving payId 5.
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

// Alipay's refusal still ends as paid when the server says '4', and its "done" ends as failed when
// the server says 1.
test.each([
  ['refused', '4', '支付成功'],
  ['done', 2, '支付处理中'],
  ['done', 1, '支付失败'],
] as const)('Alipay says %s, the server %j: %s', async (outcome, payState, title) => {
  state.mockResolvedValue({ code: '9000', data: { payState } });
  const { screen, tap } = open({ outcome });
  await tap();
  expect(state.mock.calls).toEqual([[{ payId: 8, payWay: 2 }]]);
  expect(screen.conclude.mock.calls).toEqual([[title]]);
});

test('after a failed check nothing is ordered until the server has said that it is unpaid', async () => {
  state.mockRejectedValue(new Error('offline'));
  const { screen, tap } = open({ outcome: 'done' });
  // The first tap orders and its check fails. The second finds the remembered payId, asks again,
  // fails again and stops there.
  await tap();
  await tap();
  expect(userGpDoMission).toHaveBeenCalledTimes(1);
  // Answers only the question at the start of the third tap. Unpaid permits the second order,
  // whose own check then fails offline.
  state.mockResolvedValueOnce({ code: '9000', data: { payState: 1 } });
  await tap();
  // The fourth tap learns that the second payment went through, so it concludes without a third
  // order.
  state.mockResolvedValueOnce({ code: '9000', data: { payState: 4 } });
  await tap();
  expect(userGpDoMission).toHaveBeenCalledTimes(2);
  expect(screen.conclude.mock.calls).toEqual([['支付成功']]);
});

// An answer that arrives without a state is not the same as unpaid: the second tap shows a message
// and orders nothing.
test.each([null, {}, { payState: null }])('the state %j allows no second order', async (data) => {
  state.mockRejectedValueOnce(new Error('offline'));
  state.mockResolvedValue({ code: '9000', data } as never);
  const { tap } = open({ outcome: 'done' });
  await tap();
  await tap();
  expect(userGpDoMission).toHaveBeenCalledTimes(1);
  expect(toastUtil.message).toHaveBeenCalledWith('获取支付信息失败');
});

test('no check after an empty answer on an iPhone, or once the screen has closed', async () => {
  await open({ outcome: 'refused', answer: 'null' }, { isIos: true }).tap();
  expect(toastUtil.message).toHaveBeenCalledWith('支付失败');

  const { screen, tap } = open({ outcome: 'done' });
  // One millisecond leaves the pause running, so the screen closes in the middle of it. The last
  // expectation covers the iPhone case above as well.
  await tap(1);
  screen.isOpen.mockReturnValue(false);
  await jest.advanceTimersByTimeAsync(SETTLING_MS);
  expect(state).not.toHaveBeenCalled();
});

test('without a right nothing is ordered', async () => {
  await open({ outcome: 'done' }, { params: {} }).tap();
  expect(userGpDoMission).not.toHaveBeenCalled();
  expect(toastUtil.afterwards).toHaveBeenCalledWith(NOT_ORDERED);
});
