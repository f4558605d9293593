/*
 * Drives the app's card calls against a fresh gateway, whose fetch replaces the global one, and
 * follows a top-up from order to ride code.
 */
import { balanceQuery, getQrcode, rechargeOrder } from '@/api/card';
import { store } from '@/app/store';

import { createGateway } from '../createGateway';

const reportPaid = (order: string) =>
  fetch('/gateway/standin/paid', { method: 'POST', body: JSON.stringify({ order }) });

test('a top-up reaches the wallet once, when its payment is reported', async () => {
  const gateway = createGateway();
  globalThis.fetch = gateway.fetch;
  await store.save('token', 't-1002-1');
  // The wallet is still empty, below the 2 yuan that a wallet's code needs.
  await expect(getQrcode({ cardNo: 'W1002' })).rejects.toMatchObject({ code: '3111' });

  const order = {
    orderType: 1,
    regType: 1,
    money: '50',
    isRefund: 1,
    orderSource: 1,
    tradeType: 1,
  } as const;
  const { data } = await rechargeOrder(order);
  // Ordering alone moves no money. The payment is then reported twice, and the balance must be
  // 50.00, not 100.00.
  expect((await balanceQuery()).data).toBe('0.00');
  await reportPaid(String(data?.aliPrepayId));
  await reportPaid(String(data?.aliPrepayId));
  expect((await balanceQuery()).data).toBe('50.00');
  expect((await getQrcode({ cardNo: 'W1002' })).data).toHaveLength(3);
});
