/*
 * Runs the signing sequence against a test screen, gateway and pay app, with time moved on by
 * hand. Each test taps a channel, lets the server or pay app answer, and then compares the
 * requests, the open progress boxes and the log of what the rider and other screens were told.
 * That log keeps toasts, events and navigation in one order, so it also proves that the step back
 * comes last.
 */
import { after, screenForTest } from '@/app/screenForTest';
import type { PayAppResult } from '@/platform/payApps';

import { signingSequence } from './signingSequence';

// The texts depend on the platform: on iOS a refusal by WeChat is not told at all.
jest.mock('@/platform/os', () => ({ OS: 'android' }));

const ACCOUNT = '/ewm-card/user-account/v1';
const AGREEMENT = '/ewm-card/agreement/v1';

async function sequence(origin: Parameters<typeof signingSequence>[1] = 'hub') {
  const world = await screenForTest();
  const { openSaasType } = signingSequence(world.screen, origin);
  async function tap(subType: number) {
    openSaasType(subType);
    await after();
  }
  // Shortens each request to the last part of its path and its data.
  const calls = () =>
    world.gateway.requests.map(({ path, data }) => [path.split('/').at(-1), data]);
  return { ...world, tap, calls };
}

it.each([
  ['hub', ['开通成功', 'updataSign', 'back']],
  ['code', ['开通成功', 'updataSign', 'changePayChannel', 'back']],
] as const)(
  'from the %s: opens, asks about and signs the chosen channel, whatever else is signed',
  async (origin, ending) => {
    const { tap, calls, handed, payAppSays, seen, shown } = await sequence(origin);
    await tap(23);
    // The rider has no unsigned channel 23, so the account is opened and the signing state asked
    // for before anything is applied for.
    expect(calls()).toEqual([
      ['get-pay-channel', {}],
      ['openSaasBak', { cardType: '34', phone: '13800000001', cardSubType: 23 }],
      ['sign-query', { payType: 3 }],
      ['sign-apply', { signChannel: '3' }],
    ]);
    expect(handed[0]?.request).toEqual({ app: 'douyin', request: { prepayid: 'order-1' } });
    expect(shown()).toEqual([]);
    await payAppSays('done');
    // The settling wait is 8000 ms: one millisecond earlier the box is still up and nothing is
    // reported.
    await after(7999);
    expect([shown(), seen]).toEqual([['签约中'], []]);
    await after(1);
    expect([shown(), seen]).toEqual([[], ending]);
  },
);

// Channel 12 is already signed for this rider. The hub waits the full 8000 ms before saying so,
// the bus code only 800.
it.each([
  ['hub', 8000, []],
  ['code', 800, ['changePayChannel']],
] as const)(
  'from the %s: opens no pay app for a channel that is signed',
  async (origin, ms, more) => {
    const { tap, handed, seen } = await sequence(origin);
    await tap(12);
    await after(ms - 1);
    expect(seen).toEqual([]);
    await after(1);
    expect([handed, seen]).toEqual([
      [],
      ['签约成功', 'updataSign', 'upDateSigned', ...more, 'back'],
    ]);
  },
);

it('only applies for a channel that waits for its signing, and not twice', async () => {
  const { tap, calls, gateway, seen } = await sequence();
  // A listed but unsigned channel skips both opening the account and asking for its state.
  gateway.riders.owner.channels.push({ kind: 15, isSigned: false });
  // The answer takes 2000 ms, so the second tap, at 1000, meets a run still under way and gets
  // only the toast.
  gateway.next(`${AGREEMENT}/sign-apply`, { delay: 2000 });
  await tap(15);
  await after(1000);
  await tap(15);
  await after(1000);
  expect(calls().map(([name]) => name)).toEqual(['get-pay-channel', 'sign-apply']);
  expect(seen).toEqual(['您的操作频率太高']);
});

// Each row spoils one step. A failed sign-query counts as unknown even with signStatus '1' in its
// data, so the run ends without signing or applying. Unreadable signParams give no agreement, and
// no pay app is opened.
it.each([
  [`${ACCOUNT}/get-pay-channel`, { code: '5000', message: '繁忙' }, ['繁忙', '繁忙']],
  [`${ACCOUNT}/openSaasBak`, { code: '6006' }, ['开通电子账户失败']],
  [`${AGREEMENT}/sign-query`, { code: '6006', data: { signStatus: '1' } }, []],
  [`${AGREEMENT}/sign-apply`, { code: '5000', message: '繁忙' }, ['繁忙']],
  [`${AGREEMENT}/sign-apply`, { data: { signParams: '{' } }, []],
])('stops at %s answering %j, with no box left', async (path, answer, toasts) => {
  const { tap, gateway, handed, seen, shown } = await sequence();
  gateway.next(path, answer);
  await tap(23);
  await after(8000);
  expect([handed, shown(), seen]).toEqual([[], [], toasts]);
});

// WeChat's refusal adds the app's own errStr, and without one the bare text remains. Douyin's
// refusal has a fixed text, and its missing or dropped outcomes are silent here.
it.each<[number, PayAppResult['outcome'], unknown, string[]]>([
  [15, 'refused', { errStr: '用户取消' }, ['开通失败用户取消']],
  [15, 'unclear', null, ['开通失败']],
  [15, 'missing', undefined, ['开通失败']],
  [23, 'refused', {}, ['签约失败']],
  [23, 'missing', undefined, []],
  [23, 'dropped', undefined, []],
])('says at once that channel %d was not signed: %s', async (subType, outcome, answer, toasts) => {
  const { tap, payAppSays, calls, seen, shown } = await sequence();
  await tap(subType);
  // Counted before the pay app answers, to show that a failure leads to no further request, even
  // after the settling time.
  const asked = calls().length;
  await payAppSays(outcome, answer);
  expect([shown(), seen]).toEqual([[], toasts]);
  await after(8000);
  expect([calls().length, seen]).toEqual([asked, toasts]);
});

it('does not step back from a screen that has come in front meanwhile', async () => {
  const { tap, screen, seen } = await sequence();
  await tap(12);
  // Happens during the 8000 ms wait: the success is still told, but the step back must not close
  // the other screen.
  screen.setInFront(false);
  await after(8000);
  expect(seen).toContain('签约成功');
  expect(seen).not.toContain('back');
});

// 11 is the wallet, which leads to the top-up page; 13 is in no list and ends with a toast.
it.each([
  [11, ['addMoney', 'RechargePage']],
  [13, ['未知卡类型, 开通失败']],
])('signs nothing for sub-type %d', async (subType, expected) => {
  const { tap, seen } = await sequence();
  await tap(subType);
  expect(seen).toEqual(expected);
});
