/*
 * Checks that `mayBePaid` still holds back a paid fare when the clock jumps after `payFare` has
 * recorded it.
 */
import { HEARD_MS } from '@/app/payments/openPayments';
import { store } from '@/app/store';

import { mayBePaid, payFare } from './fares';

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2025, 5, 30, 12) });
  await store.save('userId', 1001);
  await store.delete('openPayments');
});
afterEach(() => jest.useRealTimers());

test('a clock that is set back makes nobody wait longer, or pay twice', async () => {
  const listedAt = Date.now();
  await payFare('city 3', async () => 'paid');
  // `listedAt` now lies an hour ahead and counts through `askedAt > Date.now()`; the new present
  // is simply before the end of the hold.
  jest.setSystemTime(Date.now() - 3_600_000);
  expect(await mayBePaid('city 3', listedAt)).toBe(true);
  expect(await mayBePaid('city 3', Date.now())).toBe(true);
  jest.setSystemTime(Date.now() + HEARD_MS);
  expect(await mayBePaid('city 3', listedAt)).toBe(true);
  expect(await mayBePaid('city 3', Date.now())).toBe(false);
});
