/*
 * Checks which orders reach the pay app and what the page hears afterwards, on both systems.
 * counter fakes the pay app: each call gives a promise that stays open until the test settles it
 * through ends, so a payment can be kept under way as long as a case needs.
 */
import type { PayAppResult } from '@/platform/payApps';

import { PagePayments } from './PagePayments';

const alipay = { payType: 2, prepayId: 'A' };
/**
 * Mixes numbers and texts on purpose: both have to reach the pay app as text, 7 as '7'.
 */
const wechat = {
  payType: '3',
  prepayId: 7,
  appId: 'wx',
  mchId: 1,
  nonceStr: 'n',
  timeStamp: 5,
  sign: 's',
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function counter(os: 'android' | 'ios') {
  const ends: ((result: PayAppResult) => void)[] = [];
  const pay = jest.fn(() => new Promise<PayAppResult>((resolve) => ends.push(resolve)));
  return { pay, ends, tell: jest.fn(), payments: new PagePayments({ pay }, os) };
}

it('hands WeChat texts, and starts nothing without an order or with an unknown vendor', () => {
  const { pay, tell, payments } = counter('android');
  // The WeChat order comes last. It would be turned away as a second payment if either of the two
  // before it had counted as running.
  for (const order of [{ payType: 2 }, { payType: 1, prepayId: 'A' }, wechat])
    void payments.pay(order, tell);
  const order = {
    appId: 'wx',
    partnerId: '1',
    prepayId: '7',
    package: 'Sign=WXPay',
    nonceStr: 'n',
    timeStamp: '5',
    sign: 's',
  };
  // On Android the second argument is the callback that frees the way for the next order.
  expect(pay.mock.calls).toEqual([[{ app: 'wechat', order }, expect.any(Function)]]);
});

// Android's answers pass through as they are, even an undefined one. On iOS they are rebuilt: any
// WeChat outcome but done gives -2, and an Alipay answer is parsed only if it holds an object, so
// '6001' stays text. A dropped payment tells nothing, hence the empty list.
it.each<['android' | 'ios', typeof alipay | typeof wechat, PayAppResult, unknown[]]>([
  [
    'android',
    alipay,
    { outcome: 'refused', answer: { resultStatus: '6001' } },
    [{ resultStatus: '6001' }],
  ],
  ['android', wechat, { outcome: 'missing' }, [undefined]],
  ['ios', wechat, { outcome: 'done', answer: '1' }, [{ errStr: null, errCode: 0 }]],
  ['ios', wechat, { outcome: 'refused', answer: '-1' }, [{ errStr: null, errCode: -2 }]],
  [
    'ios',
    alipay,
    { outcome: 'done', answer: '{"a":1}' },
    [{ result: { a: 1 }, resultStatus: '9000' }],
  ],
  [
    'ios',
    alipay,
    { outcome: 'refused', answer: '6001' },
    [{ result: '6001', resultStatus: '4000' }],
  ],
  ['ios', alipay, { outcome: 'dropped' }, []],
])('on %s tells the page of %j with %j', async (os, order, result, told) => {
  const { ends, tell, payments } = counter(os);
  const paying = payments.pay(order, tell);
  // pay runs up to its await before it returns, so the promise to settle is already in ends.
  ends[0]?.(result);
  await paying;
  expect(tell.mock.calls.flat()).toEqual(told);
});

// The promise stays open in both cases, and the fake never calls the callback. On Android the
// first order therefore still blocks after a second; on iOS the timer has released it by then, so
// the third call starts a second payment.
it.each([
  ['android', 1],
  ['ios', 2],
] as const)(
  'on %s a second tap pays nothing, and an order a second later makes it %i',
  (os, count) => {
    const { pay, tell, payments } = counter(os);
    void payments.pay(alipay, tell);
    void payments.pay(alipay, tell);
    expect(pay).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(1000);
    void payments.pay(alipay, tell);
    expect(pay).toHaveBeenCalledTimes(count);
  },
);
