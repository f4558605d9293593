/*
 * Runs CouponUse against a test gateway under fake timers, so that delays, polling and overlapping
 * answers play out in a fixed order. Each test queues answers for a path, lets time pass, then
 * reads the view or counts the requests.
 */
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { codeAreaOf, CouponUse } from './CouponUse';

const DETAIL = '/market/market/getUserCouponDetail';
const CODE = '/market/market/getCouponCode';
const PERIOD = 5000;

let gateway: Gateway;
let use: CouponUse;

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const view = () => use.view.current();

async function refresh() {
  void use.refresh();
  await pass();
}

beforeEach(async () => {
  jest.useFakeTimers();
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
  use = new CouponUse('C1001-0');
});

afterEach(() => {
  use.close();
  jest.useRealTimers();
});

test('a coupon that did not come is asked for again; only the newest code shows', async () => {
  gateway.next(DETAIL, { code: '500' });
  await refresh();
  await pass(PERIOD);
  // The single request is the failed one: the watch starts only once a coupon has come, so a whole
  // period adds nothing.
  expect([codeAreaOf(view()), gateway.requests.length]).toEqual(['failed', 1]);

  // The first code takes 900 ms and the second comes at once, so after 1000 ms the late "old" must
  // not have replaced "new".
  gateway.next(CODE, { data: 'old', delay: 900 }, { data: 'new' });
  await refresh();
  expect(codeAreaOf(view())).toBe('waiting');
  await refresh();
  await pass(1000);
  expect([codeAreaOf(view()), view().code]).toEqual(['code', 'new']);
});

test('the watch outlives failures in silence, and ends at the first other state', async () => {
  const toast = jest.spyOn(toastUtil, 'message');
  jest.spyOn(console, 'warn').mockImplementation();
  await refresh();
  gateway.next(DETAIL, { dropped: true }, { data: null }, { data: {} });
  await pass(3 * PERIOD);
  expect(toast).not.toHaveBeenCalled();
  expect(view().endState).toBeUndefined();

  // Two ticks are under way, and the later one answers first.
  gateway.next(DETAIL, { data: { couponStatus: 2 }, delay: 7000 }, { data: { couponStatus: 3 } });
  await pass(9 * PERIOD);
  expect(view().endState).toBe(3);
  // Two requests for the refresh, three for the silent ticks and two for the overlapping ones. A
  // seventh and no eighth shows that state 3 stopped the watch; the late 2 changes nothing.
  expect(gateway.requests).toHaveLength(7);
});

test('nothing is asked without a session, and no answer counts after the end', async () => {
  await refresh();
  await store.delete('token');
  await pass(2 * PERIOD);
  // Both belong to the refresh; the two ticks without a token add none.
  expect(gateway.requests).toHaveLength(2);

  await store.save('token', 't-1001-1');
  gateway.next(DETAIL, { data: { couponStatus: 2 }, delay: 500 });
  await pass(PERIOD);
  use.close();
  await pass(2 * PERIOD);
  expect([view().endState, gateway.requests.length]).toEqual([undefined, 3]);
});

test('a coupon that is no longer ready shows no code, whatever the server sends', async () => {
  gateway.next(DETAIL, { data: { couponNo: 'C1001-0', couponStatus: 2 } });
  await refresh();
  expect(codeAreaOf(view())).toBe('failed');
});
