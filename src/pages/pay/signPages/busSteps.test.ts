/*
 * Drives the bus steps with a scripted gateway and pay app, and checks what is drawn, toasted and
 * shown as progress. `page` builds a new screen for a test, and `after` lets time pass, so the
 * waits are checked to the millisecond.
 */
import { after, screenForTest } from '@/app/screenForTest';

import { alipayChannel } from '../channels/busChannels';

import { busSteps, shortWaits, usualWaits } from './busSteps';
import type { SignView } from './SignSteps';

const QUERY = '/ewm-card/agreement/v1/sign-query';
const CANCEL = '/ewm-card/agreement/v1/unsign-apply';

async function page(waits = usualWaits) {
  const world = await screenForTest();
  const view: SignView = {};
  // Merges the changes into one object, so `view` holds what the page would show at that moment.
  const steps = busSteps(alipayChannel, waits)(world.screen, (change) => {
    Object.assign(view, change);
  });
  return { ...world, view, steps };
}

it.each([
  [usualWaits, 8000],
  [shortWaits, 3000],
])(
  'shows after a signing what the server then says, not an older answer (%#)',
  async (waits, ms) => {
    const { steps, gateway, payAppSays, view, seen, shown } = await page(waits);
    // This first query is answered after 9 seconds, with unsigned. The reading that follows the
    // signing starts at 8 or 3 seconds and is newer, so the late '0' must change nothing.
    gateway.next(QUERY, { delay: 9000, data: { signStatus: '0' } });
    steps.open();
    void steps.sign();
    await after();
    await payAppSays('done');
    await after(ms - 1);
    expect(shown()).toEqual(['签约中']);
    await after(1);
    await after(9000);
    expect([view.isSigned, shown(), seen]).toEqual([true, [], ['updataSign']]);
  },
);

it('calls nothing unsigned that it could not ask about, least of all after a signing', async () => {
  const { steps, gateway, payAppSays, view } = await page();
  gateway.next(QUERY, { dropped: true });
  steps.open();
  await after();
  expect(view).toEqual({ hasFailed: true });

  // Two answers in a row: unsigned for the opening, and a lost one for the reading after the
  // signing. The earlier `false` must not survive the signing.
  gateway.next(QUERY, { data: { signStatus: '0' } }, { dropped: true });
  steps.open();
  await after();
  expect(view).toEqual({ isSigned: false, hasFailed: false });
  void steps.sign();
  await after();
  await payAppSays('done');
  await after(8000);
  expect(view).toEqual({ isSigned: undefined, hasFailed: true });
});

it('keeps its button locked from a cancel until it leaves for the main tabs', async () => {
  const { steps, seen, shown } = await page();
  const unlocked = jest.fn();
  void steps.cancel().then(unlocked);
  await after();
  // The box outlasts the answer by 2000 ms and the page is left after 3000. At 1999 the box still
  // stands, at 2999 it is gone but the button is locked, and at 3000 the rider leaves.
  await after(1999);
  expect([shown(), seen]).toEqual([['解约中'], ['解约成功']]);
  await after(1000);
  expect([shown(), unlocked.mock.calls]).toEqual([[], []]);
  await after(1);
  expect(seen).toEqual(['解约成功', 'updataSign', 'MainTabPage']);
});

// The number 1 is not the string '1' that the steps compare with, so the first cancel counts as
// failed. Any code but success stops the steps before they look at the status.
it.each([
  [{ data: { unsignStatus: 1 } }, ['解约失败']],
  [{ code: '6006', data: { unsignStatus: '1' } }, []],
  [{ code: '5000', message: '有未支付的订单' }, ['有未支付的订单', '有未支付的订单']],
])('stays after a cancel answered %j', async (answer, toasts) => {
  const { steps, gateway, seen, shown } = await page();
  gateway.next(CANCEL, answer);
  void steps.cancel();
  await after();
  await after(3000);
  expect([shown(), seen]).toEqual([[], toasts]);
});
