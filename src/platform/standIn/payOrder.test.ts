/*
 * Checks how payOrder joins the rider's choice on the page with the gateway's word. The dialog is
 * a mock, so the test presses the button itself, and fetch is a mock that records its calls.
 */
import { showDialog } from '@/components/overlay/dialog';

import { payOrder } from './payOrder';

jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

const gateway = jest.fn<Promise<Partial<Response>>, [string, RequestInit]>();
const answers = { paid: 'paid', cancelled: 'cancelled', failed: 'failed' };

// An empty code marks the rows in which the gateway must not be called at all.
it.each([
  ['支付成功', '9000', 'paid'],
  ['支付成功', '4004', 'failed'],
  ['取消', '', 'cancelled'],
  ['失败', '', 'failed'],
])('after %s, with the answer "%s" of the gateway, is %s', async (outcome, code, result) => {
  gateway.mockClear();
  gateway.mockResolvedValue({ json: async () => ({ code }) });
  globalThis.fetch = gateway as unknown as typeof fetch;

  // Not awaited yet: it settles only after the button is pressed below.
  const paying = payOrder('支付宝', 'order-17', answers);
  const { content, buttons } = jest.mocked(showDialog).mock.lastCall![0];
  expect(content).toBe('order-17');
  await buttons.find(({ text }) => text === outcome)!.onPress!();

  expect(await paying).toBe(result);
  const reports = gateway.mock.calls.map(([address, { body }]) => [address, body]);
  const report = ['https://city.example/gateway/standin/paid', '{"order":"order-17"}'];
  expect(reports).toEqual(code ? [report] : []);
});
