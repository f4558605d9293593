/*
 * Runs `MallPayment` against a scripted gateway and a scripted Alipay. `openPayment` builds both
 * and collects in `heard` the order of handovers and exits, and each `tap` starts the payment and
 * moves the fake clock on. The table checks that course for each outcome, and the last test checks
 * the toasts.
 */
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import type { PayAppResult } from '@/platform/payApps';

import { connectGateway } from '../../../../../gateway/createGateway';
import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { MallPayment } from './MallPayment';

const PAID = { data: { payState: 4 } };
const UNPAID = { data: { payState: 1 } };
const FAILURE = { code: '5000' };

/** Without a `result` Alipay takes the order and never answers. */
async function openPayment(result: PayAppResult | undefined, states: ScriptedAnswer[]) {
  jest.useFakeTimers();
  await store.save('token', 't-1001-1');
  const gateway = connectGateway();
  gateway.always('/market/market/orderPay', { data: { payInfoData: 'order' } });
  gateway.next('/market/market/freshOrderPay', ...states);
  const heard: string[] = [];
  const payment = new MallPayment(1, {
    pay(_, onTaken) {
      heard.push('alipay');
      // Called before any result, because `handToAlipay` ends on this callback and not on the
      // promise.
      onTaken?.();
      return new Promise((resolve) => result && resolve(result));
    },
    settleMs: 3000,
    isOpen: () => true,
    onPaid: () => heard.push('paid'),
    onUnpaid: () => heard.push('back'),
  });
  const tap = async () => {
    void payment.start();
    // Five seconds outlast the `settleMs` of 3000, so that a `done` result gets as far as asking
    // the server within its tap.
    await jest.advanceTimersByTimeAsync(5000);
  };
  return { gateway, heard, tap };
}

// In the last row the second tap asks the server first, hears that the order is unpaid and hands
// it over again. With FAILURE in its place the server has not said, so the second tap stops there.
it.each([
  ['done', 1, [PAID], 'alipay paid'],
  ['done', 1, [UNPAID], 'alipay back'],
  ['refused', 1, [PAID], 'alipay paid'],
  ['done', 1, [{ data: null }], 'alipay'],
  ['done', 2, [FAILURE, PAID], 'alipay paid'],
  [undefined, 2, [PAID], 'alipay paid'],
  [undefined, 2, [FAILURE], 'alipay'],
  [undefined, 2, [UNPAID], 'alipay alipay'],
] as const)('Alipay says %s, %d taps, the server %j: %s', async (outcome, taps, states, course) => {
  const { heard, tap } = await openPayment(outcome && { outcome }, [...states]);
  for (let done = 0; done < taps; done++) await tap();
  expect(heard.join(' ')).toBe(course);
});

it('stays, and says why, where Alipay gets no order or does not open', async () => {
  const toast = jest.spyOn(toastUtil, 'message');
  const answer = Object.assign(new Error(), { resultStatus: '4000' });
  const failure = { outcome: 'unclear', answer } as const;
  const { gateway, heard, tap } = await openPayment(failure, [PAID]);
  // The first tap gets no order and so marks nothing as handed over; the second asks for an order
  // again and gets the lasting answer.
  gateway.next('/market/market/orderPay', { data: {} });
  await tap();
  await tap();
  expect(toast.mock.calls.flat()).toEqual(['获取支付信息失败', '4000']);
  // The server would say paid, but a failed result ends `follow` before the server is asked.
  expect(heard).toEqual(['alipay']);
});
