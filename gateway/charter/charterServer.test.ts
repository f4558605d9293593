/*
 * Runs the charter server on a clock that the test moves by hand, to check departure times and the
 * time limit for paying.
 */
import { createGateway } from '../createGateway';

test('an order that is not paid in 15 minutes is cancelled, and has no payment text', async () => {
  let now = new Date(2025, 4, 1, 8).getTime();
  const { fetch } = createGateway({ clock: () => now });
  const ask = async (address: string) => (await fetch(`/charter/${address}`)).text();
  const order = 'obj[user_id]=1001&obj[carid]=101&obj[baotype]=1&obj[passenger]=1';

  // It is 08:00 on 1 May, as months count from 0, so a departure at 07:00 that day is already
  // past.
  expect(await ask(`api/addorder?${order}&obj[day]=2025-05-01 07:00`)).toContain('"code":"500"');
  const { data: id } = JSON.parse(await ask(`api/addorder?${order}&obj[day]=2025-05-02 07:00`));
  expect(await ask(`alipay/getOrderString?orderid=${id}`)).not.toBe('');

  // Exactly 15 minutes is enough, since the limit itself counts as late.
  now += 15 * 60_000;
  expect(await ask(`alipay/getOrderString?orderid=${id}`)).toBe('');
  expect(await ask(`api/getorder?userId=1001&order_id=${id}`)).toContain('"orderstatus":4');
});
