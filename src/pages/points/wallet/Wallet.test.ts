/*
 * Runs `Wallet` against the gateway from `connectGateway` under a fake clock, and `signInDays` as
 * a plain function. The wallet tests begin with `openWallet`, which logs a rider in and lets the
 * first load finish. They then set the next or the lasting answer for a path, move the clock, and
 * read `current()` or the gateway's list of requests.
 */
import type { Mission } from '@/api/missionRecords';
import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { signInDays } from './signInDays';
import { Wallet } from './Wallet';

const GROUPS = '/activity/market//market/misHomeShowList';
const BALANCE = '/ewm-card/recharge-order/v1/balanceQuery';
const POINTS = '/activity/market//market/getmypoints';

/**
 * The async form lets promise callbacks run between timers, which the chained awaits in `Wallet`
 * need.
 */
const after = (ms: number) => jest.advanceTimersByTimeAsync(ms);

async function openWallet() {
  // Faked before the first refresh, so that the timers which it starts belong to the fake clock.
  jest.useFakeTimers();
  await store.save('token', 't-1001-1');
  const gateway = connectGateway();
  const wallet = new Wallet();
  wallet.refresh();
  wallet.refresh();
  // Longer than the one-second block, so a test's own `refresh` is not swallowed.
  await after(1500);
  return { gateway, wallet };
}

it('loads once for two quick switches, and keeps its values through failures', async () => {
  const { gateway, wallet } = await openWallet();
  expect(gateway.requests.filter(({ path }) => path === GROUPS)).toHaveLength(1);
  expect(gateway.requests.map(({ path }) => path)).toContain(POINTS);

  gateway.next(BALANCE, { data: '<html>' });
  // The clock has to move while the load is pending; awaiting the load alone would leave an answer
  // that waits for a timer stuck.
  await Promise.all([wallet.loadBalance(), after(1000)]);
  expect(wallet.current().money).toBe('36.50');
  // From here each path asked so far fails, so the values checked below can only be the earlier
  // ones.
  gateway.requests.forEach(({ path }) => gateway.always(path, { code: '6006' }));
  wallet.refresh();
  await after(1500);
  expect(wallet.current()).toMatchObject({ money: '36.50', myPoints: 120, tasks: 'failed' });
});

it('gives a retry ten seconds, and a later success ends the failure', async () => {
  const { gateway, wallet } = await openWallet();
  // This fetch never settles, so it is the watchdog that ends the loading.
  globalThis.fetch = () => new Promise(() => {});
  wallet.retry();
  // 9900 ms and then 100 ms more check both sides of the 10,000 ms limit.
  await after(9900);
  expect(wallet.current().tasks).toBe('loading');
  await after(100);
  expect(wallet.current().tasks).toBe('failed');
  globalThis.fetch = gateway.fetch;
  void wallet.reload();
  await after(100);
  expect(wallet.current().tasks).toBe('loaded');
});

it('forgets a rider who has left, whatever answers later, and asks nothing for nobody', async () => {
  const { gateway, wallet } = await openWallet();
  // The points would arrive after 500 ms, but the token goes after 100 ms, so the answer meets a
  // wallet that has already been emptied.
  gateway.next(POINTS, { delay: 500 });
  void wallet.reload();
  await after(100);
  await store.delete('token');
  await wallet.followSession();
  // Counted after the session has ended, so a request by the later `refresh` would show as one too
  // many.
  const asked = gateway.requests.length;
  await after(1000);
  wallet.refresh();
  await after(1000);
  expect(wallet.current()).toMatchObject({
    ...{ money: undefined, myPoints: undefined, goods: [], tasks: 'guest' },
  });
  expect(gateway.requests).toHaveLength(asked);
});

it('knows no day to sign while the sign-ins are missing, and keeps those that it has', async () => {
  const SIGN_INS = '/activity/market//market/listsignstatus';
  const { gateway, wallet } = await openWallet();
  expect(wallet.current().signIns.state).toBe('there');
  gateway.next(SIGN_INS, { code: '5000' });
  await Promise.all([wallet.reload(), after(1000)]);
  expect(wallet.current().signIns.state).toBe('there');

  // A new wallet has no earlier list to fall back on, so the same failure shows as `failed`, while
  // the tasks load as usual.
  const later = new Wallet();
  gateway.next(SIGN_INS, { code: '5000' });
  await Promise.all([later.reload(), after(1000)]);
  expect(later.current()).toMatchObject({ tasks: 'loaded', signIns: { state: 'failed' } });
  await Promise.all([later.loadSignIns(), after(1000)]);
  expect(later.current().signIns.state).toBe('there');
});

// The number 7 comes out as the text '7'. A missing key, JSON that is cut short and null all come
// out as no placement.
it.each([
  ['{"iOS": 7, "Android": 8}', '7'],
  ['{"Android": 8}', undefined],
  ['{"iOS', undefined],
  [null, undefined],
])('finds in the settings %s the video %s', async (custom, placement) => {
  const { gateway, wallet } = await openWallet();
  gateway.next('/activity/market//market/queryAdvertByLocation', {
    data: { contentType: 2, advertGroupVos: [{ material: { custom } }] },
  });
  await Promise.all([wallet.loadVideo(), after(1000)]);
  expect(wallet.current().videoPlacement).toBe(placement);
});

// With one day signed, index 1 is today only while signing is open. With three of three signed, no
// index is left to be due.
it.each([
  [0, true, 'today toCome toCome'],
  [1, true, 'signed today toCome'],
  [1, false, 'signed toCome toCome'],
  [3, true, 'signed signed signed'],
])('with %d days signed (today open: %s) shows %s', (signed, maySignIn, states) => {
  const days = signInDays([{}, {}, {}] as Mission[], signed, maySignIn);
  expect(days.map(({ state }) => state).join(' ')).toBe(states);
});
