/*
 * Checks `Payment` with a fake screen and a test gateway: what reaches the pay app, what the rider
 * is told and whether the screen is left. `open` builds the screen around a fixed result and
 * records each order text handed over.
 */
import type { CharterOrder } from '@/api/charterRecords';
import type { PayAppResult } from '@/platform/payApps';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { feeBill, orderBill } from './bills';
import { Payment } from './Payment';

const ORDER_TEXT = '/charter/alipay/getOrderString';
const unpaid: CharterOrder = { order_id: 7, orderstatus: '0' };
/**
 * Plays a pay app that takes the order and never reports back.
 */
const never = new Promise<PayAppResult>(() => {});
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

let gateway: Gateway;
beforeEach(() => {
  gateway = connectGateway();
  gateway.always(ORDER_TEXT, { text: 'app_id=1&sign=x' });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

function open(result: PayAppResult | Promise<PayAppResult>) {
  const handed: unknown[] = [];
  const screen = {
    payApps: {
      pay: async ({ order }: { order: unknown }, onTaken?: () => void) => {
        handed.push(order);
        // Reports the order as taken before any result exists. This unlocks `Payment`, so a later
        // tap counts even if the result never comes.
        onTaken?.();
        return result;
      },
    },
    reload: jest.fn<Promise<CharterOrder | undefined>, []>(),
    isOpen: jest.fn(() => true),
    tell: jest.fn(),
    leave: jest.fn(),
  };
  return { ...screen, handed, pay: new Payment(screen).pay };
}

const failureOf = (resultStatus: string) => Object.assign(new Error(), { resultStatus });

// The number tells how often the screen is left. An unclear end with '8000' leaves it, whereas an
// error with '4000' or without a status keeps it open; a dropped payment says nothing.
test.each<[PayAppResult, string[], number]>([
  [{ outcome: 'done' }, ['支付成功'], 1],
  [{ outcome: 'refused' }, ['支付失败'], 1],
  [{ outcome: 'unclear', answer: { resultStatus: '8000' } }, ['支付处理中'], 1],
  [{ outcome: 'unclear', answer: failureOf('4000') }, ['4000'], 0],
  [{ outcome: 'unclear', answer: new Error('broken') }, ['支付失败'], 0],
  [{ outcome: 'dropped' }, [], 0],
])('the pay app ends with %j', async (result, told, left) => {
  const screen = open(result);
  await screen.pay(orderBill(unpaid));
  expect(screen.handed).toEqual(['app_id=1&sign=x']);
  expect(screen.tell.mock.calls.flat()).toEqual(told);
  expect(screen.leave).toHaveBeenCalledTimes(left);
});

test.each([{ text: '' }, { text: '{"code":500}' }, { text: '\n<html>' }, { status: 502 }])(
  '%j is not handed over, and the next tap works',
  async (answer) => {
    // Replaces the next answer only, so the second tap gets the usual text again.
    gateway.next(ORDER_TEXT, answer);
    const screen = open({ outcome: 'dropped' });
    await screen.pay(orderBill(unpaid));
    expect([screen.handed, screen.tell.mock.calls]).toEqual([[], [['获取支付信息失败']]]);
    await screen.pay(orderBill(unpaid));
    expect(screen.handed).toHaveLength(1);
  },
);

test('no second payment starts beside the first, and none for a closed screen', async () => {
  const screen = open({ outcome: 'dropped' });
  const first = screen.pay(orderBill(unpaid));
  // Returns at once, as the first payment still holds the lock; hence the single request below.
  await screen.pay(feeBill({ id: 501 }));
  // Closes the screen while the first payment waits for its text, which must then not be handed
  // over.
  screen.isOpen.mockReturnValue(false);
  await first;
  expect(gateway.requests.map(({ path }) => path)).toEqual([ORDER_TEXT]);
  expect(screen.handed).toEqual([]);
});

// The paid case also holds the unpaid fee 9, which must not count for fee 501.
test.each<[string, CharterOrder | undefined, number]>([
  ['still unpaid', { order_id: 7, order_details: [{ id: '501', pay_status: 0 }] }, 2],
  [
    'paid',
    {
      order_id: 7,
      order_details: [
        { id: 501, pay_status: 1 },
        { id: 9, pay_status: 0 },
      ],
    },
    1,
  ],
  ['unknown', undefined, 1],
])('after a hand-over without a result, a fee that is %s', async (_, reloaded, handOvers) => {
  const screen = open(never);
  void screen.pay(feeBill({ id: 501 }));
  // The first payment never ends, so the test waits for its hand-over instead of the promise.
  while (screen.handed.length === 0) await settle();
  screen.reload.mockResolvedValue(reloaded);
  const again = screen.pay(feeBill({ id: 501 }));
  // A second payment that is stopped ends by itself and can be awaited. One that goes through
  // hangs on the pay app, so the loop below counts hand-overs.
  if (handOvers === 1) await again;
  while (screen.handed.length < handOvers) await settle();
  // The first payment has no hand-over before it and doesn't reload; only the second one does.
  expect(screen.reload).toHaveBeenCalledTimes(1);
  expect(gateway.requests).toHaveLength(handOvers);
});
