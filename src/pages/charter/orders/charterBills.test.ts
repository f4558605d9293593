/*
 * Checks how a charter bill asks for its payment text, reads its state from the order, and judges
 * what the Alipay app reports. Each test gets a fresh screen from `open`, with an order bill and a
 * fee bill on the same till. Payment texts come through the gateway, while the order's state comes
 * straight from the till.
 */
import type { CharterOrder } from '@/api/charterRecords';
import type { Verdict } from '@/app/payments/payOnce';
import { after, screenForTest } from '@/app/screenForTest';
import type { PayAppResult } from '@/platform/payApps';

import { feeBill, orderBill } from './charterBills';

const order: CharterOrder = { order_id: 7, orderstatus: '0' };
const fee = { id: 501 };

async function open(now: Partial<CharterOrder> = {}) {
  const world = await screenForTest();
  // `now` is laid over the base order, so a test names only the fields that matter to it.
  const till = { screen: world.screen, askOrder: async () => ({ ...order, ...now }) };
  return { ...world, order: orderBill(till, order), fee: feeBill(till, fee) };
}

// Fee 501 is found whether its id is a number or a string. A missing state, or a list that holds
// only fee 9, leaves the verdict open instead of counting as paid.
test.each<['order' | 'fee', Partial<CharterOrder>, Verdict]>([
  ['order', {}, 'unpaid'],
  ['order', { orderstatus: 1 }, 'paid'],
  ['order', { orderstatus: null }, 'open'],
  ['fee', { order_details: [{ id: '501', pay_status: '0' }] }, 'unpaid'],
  ['fee', { order_details: [{ id: 501, pay_status: 1 }] }, 'paid'],
  ['fee', { order_details: [{ id: 501 }] }, 'open'],
  ['fee', { order_details: [{ id: 9, pay_status: 1 }] }, 'open'],
])('with this %s the server has %j: %s', async (kind, now, verdict) => {
  await expect((await open(now))[kind].ask(0)).resolves.toBe(verdict);
});

// The second and third begin with "{" and "<", the latter after a line break, which
// `isPaymentText` skips.
test.each([{ text: '' }, { text: '{"code":500}' }, { text: '\n<html>' }, { status: 502 }])(
  '%j is not handed to Alipay',
  async (answer) => {
    const world = await open();
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    // Two answers are queued: the first fails, and the second shows that the same bill can be
    // placed again.
    world.gateway.next('/charter/alipay/getOrderString', answer, { text: 'app_id=1&sign=x' });
    await expect(world.order.place()).resolves.toBeUndefined();
    expect(world.seen).toEqual(['获取支付信息失败']);
    await expect(world.order.place()).resolves.toEqual({
      number: 7,
      order: { app: 'alipay', order: 'app_id=1&sign=x' },
    });
  },
);

test('nothing covers the order while the server is slow', async () => {
  const { order: bill, gateway, shown } = await open();
  gateway.next('/charter/alipay/getOrderString', { delay: 5000, text: 'app_id=1' });
  const placing = bill.place();
  // One second in, the answer is still four seconds away.
  await after(1000);
  expect(shown()).toEqual([]);
  await after(5000);
  await placing;
});

// `believes` goes by the app's outcome alone, without asking the server.
test.each<[PayAppResult['outcome'], Verdict]>([
  ['done', 'paid'],
  ['refused', 'unpaid'],
  ['unclear', 'open'],
])('Alipay is believed: %s is %s', async (outcome, verdict) => {
  expect((await open()).fee.believes?.({ outcome })).toBe(verdict);
});
