/*
 * Plays whole purchases through PassPurchase with a scripted server, pay app and screen. The log
 * holds, in order, which orders were placed and asked about and what the rider was told; covers()
 * lists what still hides the screen. A payment stays pending until answer() settles it, so a test
 * can buy again or return to the app in between. The wait before a check runs on fake timers.
 */
import type { PayAppResult } from '@/platform/payApps';
import { pause } from '@/utils/pause';

import { PassPurchase, type PayType, type PurchaseWorld } from './PassPurchase';

const PAID = { orderState: 3 };
const UNPAID = { orderState: 1 };
const WAIT = 5000;
const ALIPAY = '1';
const WECHAT = '2';

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

/** A purchase whose server gives `states` in turn, and whose pay app waits for `answer`. */
function open(states: Awaited<ReturnType<PurchaseWorld['orderState']>>[], own = {}) {
  const log: string[] = [];
  // A set of objects, not of reasons, so that two covers with the same reason count separately.
  const covers = new Set<{ reason: string }>();
  const screen = new AbortController();
  const waiting: ((result: PayAppResult) => void)[] = [];
  let orders = 0;
  const purchase = new PassPurchase({
    async order() {
      const orderNo = `N${++orders}`;
      log.push(`order ${orderNo}`);
      return { orderNo, aliPrepayId: 'a', wxPrepayId: 'w' };
    },
    async orderState(orderNo) {
      log.push(`ask ${orderNo}`);
      // Once the list is used up this gives undefined, which the purchase takes for a failed call.
      return states.shift();
    },
    // Where the purchase passes no onTaken, finally(undefined) just hands the result on.
    pay: (_, onTaken) => new Promise<PayAppResult>((end) => waiting.push(end)).finally(onTaken),
    isIos: false,
    settle: () => pause(WAIT),
    cover(reason) {
      const cover = { reason };
      covers.add(cover);
      // May run twice, on the abort and again when the work ends; the second delete does nothing.
      return () => covers.delete(cover);
    },
    tell: (trouble) => log.push(trouble),
    onPaid: () => log.push('paid'),
    closing: screen.signal,
    ...own,
  });
  return {
    log,
    screen,
    backInFront: () => void purchase.backInFront(),
    covers: () => [...covers].map(({ reason }) => reason),
    buy: (payType: PayType = ALIPAY) => purchase.buy('0034', payType),
    async answer(outcome: PayAppResult['outcome'], answer?: unknown) {
      // Settles the payment that has waited longest, which need not be the newest order's.
      waiting.shift()?.({ outcome, answer });
      await pass();
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Columns: system, pay type, the pay app's outcome and answer, the server's state, and the log
// expected after "order N1". An empty log means that the rider is told nothing and the server
// isn't asked.
test.each([
  ['Android', ALIPAY, 'done', undefined, PAID, ['ask N1', 'paid']],
  ['Android', ALIPAY, 'done', undefined, UNPAID, ['ask N1', 'unpaid']],
  ['Android', ALIPAY, 'done', undefined, {}, ['ask N1', 'unpaid']],
  ['Android', ALIPAY, 'done', undefined, undefined, ['ask N1']],
  ['Android', ALIPAY, 'refused', {}, { orderState: '4' }, ['ask N1', 'paid']],
  ['Android', ALIPAY, 'unclear', {}, UNPAID, ['ask N1', 'unpaid']],
  ['Android', WECHAT, 'refused', {}, PAID, ['unpaid']],
  ['Android', WECHAT, 'missing', undefined, PAID, []],
  ['iOS', WECHAT, 'refused', '-2', UNPAID, ['ask N1', 'unpaid']],
  ['iOS', ALIPAY, 'refused', '{}', PAID, ['ask N1', 'paid']],
  ['iOS', ALIPAY, 'refused', 'null', PAID, ['unpaid']],
  ['iOS', ALIPAY, 'refused', undefined, PAID, ['unpaid']],
  ['iOS', ALIPAY, 'dropped', undefined, PAID, []],
] as const)(
  '%s, pay type %s, %s with %j, state %j',
  async (os, type, outcome, said, state, log) => {
    const shop = open([state], { isIos: os === 'iOS' });
    await shop.buy(type);
    // Only a pay app that is sure to answer may be waited for.
    expect(shop.covers()).toEqual(os === 'Android' && type === ALIPAY ? ['payment'] : []);
    await shop.answer(outcome, said);
    await pass(WAIT - 1);
    // One millisecond before the wait ends: an order that will be asked about is still covered,
    // and one already decided is not.
    expect(shop.covers()).toEqual(log[0] === 'ask N1' ? ['payment'] : []);
    await pass(1);
    expect(shop.log).toEqual(['order N1', ...log]);
    expect(shop.covers()).toEqual([]);
  },
);

test.each([
  ['paid', PAID, ['ask N1', 'paid']],
  ['unpaid', UNPAID, ['ask N1', 'order N2']],
  ['not to be had', undefined, ['ask N1']],
  ['answered without a state', {}, ['ask N1', 'noOrder']],
])('an order that may be paid is asked for before the next: %s', async (_, state, log) => {
  // The pay app says "done" but the server says unpaid, so the order stays in doubt and the next
  // buy has to ask about it first.
  const reported = open([UNPAID, state]);
  await reported.buy();
  await reported.answer('done');
  await pass(WAIT);
  await reported.buy();
  expect(reported.log).toEqual(['order N1', 'ask N1', 'unpaid', ...log]);

  // Here the pay app never answers. An order is in doubt from the moment it is handed over, so the
  // second buy asks just the same.
  const unanswered = open([state], { isIos: true });
  await unanswered.buy();
  await unanswered.buy();
  expect(unanswered.log).toEqual(['order N1', ...log]);
});

test('a late answer is judged by its own order, and a payment is told once', async () => {
  const shop = open([UNPAID, PAID, PAID]);
  await shop.buy(WECHAT);
  await shop.buy(WECHAT);
  // This answers for N1, although N2 has been placed meanwhile; the check after the wait must
  // therefore ask about N1.
  await shop.answer('done');
  await pass(WAIT);
  expect(shop.log).toEqual(['order N1', 'ask N1', 'order N2', 'ask N1', 'paid']);

  const told = open([PAID]);
  await told.buy(WECHAT);
  await told.buy(WECHAT);
  // The second buy has already found N1 paid, so the pay app's late "done" starts no further
  // check.
  await told.answer('done');
  await pass(WAIT);
  expect(told.log).toEqual(['order N1', 'ask N1', 'paid']);

  // Two checks of N1 overlap: the buy's answers after 1000 ms, the one after the wait at 6000 ms.
  // Both get PAID, and only the first may report it.
  const slow = open([], { orderState: () => pause(1000).then(() => PAID) });
  await slow.buy(WECHAT);
  void slow.buy(WECHAT);
  await slow.answer('done');
  await pass(WAIT + 1000);
  expect(slow.log).toEqual(['order N1', 'paid']);
});

test('two taps make one order; one without its pay app’s part goes nowhere', async () => {
  const twice = open([]);
  await Promise.all([twice.buy(), twice.buy()]);
  // The second tap returns at once, since the first sets its flag before it awaits anything.
  expect(twice.log).toEqual(['order N1']);

  const gap = open([], { order: async () => ({ orderNo: 'N1', aliPrepayId: 'a' }) });
  // The order has no wxPrepayId, so WeChat can't be opened and no cover may be left behind.
  await gap.buy(WECHAT);
  expect([gap.log, gap.covers()]).toEqual([['noOrder'], []]);
});

test('a screen that closes during the wait takes its cover along and asks nothing', async () => {
  const shop = open([PAID]);
  await shop.buy();
  await shop.answer('done');
  shop.screen.abort();
  // The abort itself lifts the cover; the wait runs on, but its end no longer leads to a question.
  expect(shop.covers()).toEqual([]);
  await pass(WAIT);
  expect(shop.log).toEqual(['order N1']);
});

describe('for a screen that also checks when the app is in front again', () => {
  test('result and return make one check; later returns speak only of a paid order', async () => {
    const shop = open([UNPAID, UNPAID, PAID], { isIos: true });
    await shop.buy(WECHAT);
    // This return starts the check, so the pay app's answer that follows finds it running and adds
    // no second one.
    shop.backInFront();
    await shop.answer('refused', '-2');
    expect(shop.covers()).toEqual(['payment']);
    await pass(WAIT);
    expect(shop.log).toEqual(['order N1', 'ask N1', 'unpaid']);

    // After an answered check a return asks without cover or wait, and keeps quiet about "unpaid".
    // The third return asks nothing, because the second found the order paid.
    for (let returns = 0; returns < 3; returns++) {
      shop.backInFront();
      expect(shop.covers()).toEqual([]);
      await pass();
    }
    expect(shop.log.slice(3)).toEqual(['ask N1', 'ask N1', 'paid']);
  });

  test.each([
    ['done', UNPAID, 1],
    ['refused', undefined, 1],
    ['refused', UNPAID, 0],
  ] as const)('%s, state %j: in doubt %d times', async (outcome, state, doubts) => {
    const onDoubt = jest.fn();
    const shop = open([state, PAID], { onDoubt });
    await shop.buy();
    await shop.answer(outcome);
    // Has no effect here: only an order sent to WeChat on an iPhone is followed on return.
    shop.backInFront();
    await pass(WAIT);
    expect(onDoubt).toHaveBeenCalledTimes(doubts);
    await shop.buy();
    // An order in doubt is asked about again and turns out paid; without doubt the buy goes
    // straight to a new order.
    expect(shop.log.at(-1)).toBe(doubts ? 'paid' : 'order N2');
  });
});
