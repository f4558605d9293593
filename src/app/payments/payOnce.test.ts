/*
 * Plays whole payment courses against payOnce and compares how many orders reach the pay app with
 * what the rider is told. `till` builds a bill, a screen and a server whose word the steps change,
 * and `go` runs a course such as `tap, done, 3 minutes, tap` step by step. Questions, toasts and
 * verdicts land in `seen` in the order they appear, so one array shows the whole course. Time
 * moves through `after`, and the store outlives the screens, so `till` resets the rider and the
 * open payments first.
 */
import { unlessHeld } from '@/platform/backKeyHolders';
import { payApps, type PayAppResult } from '@/platform/payApps';
import { pause } from '@/utils/pause';

import { eventBus } from '../eventBus';
import { ScreenLife } from '../ScreenLife';
import { after, screenForTest } from '../screenForTest';
import { store } from '../store';

import { payOnce, type Bill, type Verdict } from './payOnce';

const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;

/** A till at which each order gets the next number, and a server that says `state` of every payment. */
async function till(own: Partial<Bill> = {}) {
  const { seen, handed } = await screenForTest();
  // A course can end as rider 1002, as `tap, another rider, tap` does, so the rider is set anew
  // for the next one.
  await store.save('userId', 1001);
  await store.delete('openPayments');
  let answerQuestion = (_choice: string) => {};
  function openScreen(): ScreenLife {
    const opened = new ScreenLife();
    // Instead of showing a dialog this notes `?` and keeps a way to press a button by its text.
    // The payment then waits until `not paid` or `perhaps paid` presses one.
    jest.spyOn(opened, 'ask').mockImplementation(({ buttons }) => {
      seen.push('?');
      answerQuestion = (choice) => void buttons.find(({ text }) => text === choice)?.onPress?.();
      return { isOpen: () => true, setAside() {}, close() {} };
    });
    return opened;
  }
  let screen = openScreen();
  let state: Verdict | 'offline' = 'unpaid';
  let orders = 0;
  let isFirstHeard = false;
  let answerMs = 0;
  // Payments are told once in a run of the app: each test has a bill of its own.
  const name = `pass ${expect.getState().currentTestName}`;

  const bill: Bill = {
    name,
    async place() {
      const number = ++orders;
      return { number, order: { app: 'alipay', order: `order ${number}` } };
    },
    async ask(number) {
      // The wait comes before `state` is read, so a slow answer tells what is true when it
      // arrives, not when it was asked for.
      if (answerMs) await pause(answerMs);
      if (state === 'offline') throw new Error('offline');
      // Order 1 can be paid while later ones are not. Being offline still comes first, because
      // that throws above.
      return isFirstHeard && number === 1 ? 'paid' : state;
    },
    settleMs: () => 5 * SECOND,
    ...own,
  };

  async function says(
    outcome: PayAppResult['outcome'],
    answer?: unknown,
    { which = -1, ...more }: { which?: number; mayBeEarlier?: true } = {},
  ) {
    // Index -1 is the order handed over last and 0 the first, which is how `late done` answers an
    // order that a newer one has followed.
    handed.at(which)?.end({ outcome, answer, ...more });
    // As long as `settleMs`, so the server has been asked by the time the next step runs.
    await after(5 * SECOND);
  }

  const steps = {
    async tap() {
      // Not awaited: payOnce ends when the pay app takes over or a question is answered, and later
      // steps of the same course bring that about.
      void payOnce(screen, bill, (verdict) => seen.push(verdict));
      await after();
    },
    done: () => says('done'),
    cancelled: () => says('refused'),
    unreadable: () => says('unclear', {}),
    'under way': () => says('unclear', { resultStatus: '8000' }),
    unable: () => says('unclear', CALL_FAILED),
    missing: () => says('missing'),
    'late done': () => says('done', undefined, { which: 0 }),
    'perhaps done': () => says('done', undefined, { mayBeEarlier: true }),
    'perhaps cancelled': () => says('refused', undefined, { mayBeEarlier: true }),
    'another screen': async () => {
      screen.close();
      screen = openScreen();
    },
    heard: async () => void (state = 'paid'),
    'the first heard': async () => void (isFirstHeard = true),
    'slow server': async () => void (answerMs = SECOND),
    offline: async () => void (state = 'offline'),
    // Goes back to `unpaid`, whatever the server said before `offline`.
    online: async () => void (state = 'unpaid'),
    processing: async () => void (state = 'open'),
    '2 minutes': () => after(120 * SECOND),
    '3 minutes': () => after(180 * SECOND),
    'not paid': async () => (answerQuestion('重新支付'), after()),
    'perhaps paid': async () => (answerQuestion('再等等'), after()),
    'a day': () => after(DAY),
    'clock set back': async () => void jest.setSystemTime(Date.now() - 3600 * SECOND),
    'another rider': () => store.save('userId', 1002),
    'the first rider': () => store.save('userId', 1001),
  };
  type Step = keyof typeof steps;

  return {
    seen,
    bill,
    // A function, because `another screen` replaces the variable.
    screen: () => screen,
    orders: () => handed.map(({ request }) => (request as { order: string }).order),
    async go(course: string) {
      // One after another, as a step relies on what the last one left behind. Step names must not
      // contain a comma and a space.
      for (const step of course.split(', ')) await steps[step as Step]();
    },
  };
}

/** What the rider does and what happens; the orders that go to the pay app; what the rider is told. */
it.each([
  ['tap, heard, done', 1, ['paid']],
  ['tap, cancelled, tap', 2, ['unpaid']],
  ['tap, missing, tap', 2, []],

  // The server hears of it late.
  ['tap, done, tap, heard, tap', 1, ['支付处理中', 'open', '支付处理中', 'open', 'paid']],
  ['tap, under way, another screen, tap', 1, ['支付处理中', 'open', '支付处理中', 'open']],
  ['tap, done, 2 minutes, tap', 1, ['支付处理中', 'open', '支付处理中', 'open']],
  ['tap, done, 3 minutes, tap', 1, ['支付处理中', 'open', '?']],
  ['tap, done, clock set back, tap', 1, ['支付处理中', 'open', '支付处理中', 'open']],
  [
    'tap, done, clock set back, tap, 3 minutes, tap, not paid',
    2,
    ['支付处理中', 'open', '支付处理中', 'open', '?'],
  ],

  // The server can't be asked: the request layer has told why.
  ['tap, offline, cancelled, tap', 1, []],
  ['tap, offline, done, tap', 1, ['支付处理中', 'open', '支付处理中', 'open']],
  ['tap, offline, cancelled, another screen, online, tap', 2, []],
  ['tap, offline, perhaps cancelled, online, tap', 1, ['?']],
  ['tap, offline, cancelled, heard, tap', 1, ['paid']],

  // Nobody says anything.
  ['tap, unreadable, tap', 1, ['unpaid', '?']],
  ['tap, heard, tap', 1, ['paid']],
  ['tap, tap, perhaps paid, 2 minutes, heard, tap', 1, ['?', 'paid']],
  ['tap, tap, not paid', 2, ['?']],
  ['tap, 3 minutes, tap', 1, ['?']],
  ['tap, tap, not paid, cancelled, the first heard, tap', 2, ['?', 'unpaid', 'paid']],
  ['tap, tap, not paid, cancelled, offline, tap', 3, ['?', 'unpaid']],
  ['tap, tap, not paid, cancelled, processing, tap', 2, ['?', 'unpaid', '支付处理中', 'open']],

  // The screen has closed, or the app was ended.
  ['tap, another screen, heard, tap', 1, ['paid']],
  ['tap, another screen, done, tap', 1, ['支付处理中', 'open']],
  ['tap, slow server, another screen, tap, late done, 2 minutes', 1, ['支付处理中', 'open']],
  ['tap, slow server, another screen, tap, heard, late done, 2 minutes', 1, ['paid']],

  // Whose payment it is, and for how long.
  ['tap, another rider, tap', 2, []],
  ['tap, another rider, heard, the first rider, tap', 1, ['paid']],
  ['tap, a day, tap', 2, []],

  // The pay app answers after all.
  ['tap, heard, tap, done, done', 1, ['paid']],
  ['tap, tap, heard, late done', 1, ['?', 'paid']],
  ['tap, tap, late done, not paid', 1, ['?', '支付处理中', 'open']],
  ['tap, tap, not paid, heard, late done', 2, ['?', 'paid']],
])('%s: %d orders, %j', async (course, orders, told) => {
  // Take `tap, done, 2 minutes, tap`: the server still says unpaid, but the pay app has called
  // order 1 paid and that is recent, so the verdict is `open` and no order 2 goes out. With 3
  // minutes the same answer counts as unpaid, and the rider is asked.
  const { go, orders: handed, seen } = await till();
  await go(course);
  expect([handed().length, seen]).toEqual([orders, told]);
});

it('sends no second order while an answer to the first is being followed up', async () => {
  let placed = () => {};
  const { go, bill, orders, seen } = await till();
  await go('tap, tap, not paid');
  const place = bill.place.bind(bill);
  // Holds back the third order until `placed` is called. Order 1 is answered in that gap, which
  // takes this try out of `lastTries`, so the order is placed but not handed over.
  bill.place = () => new Promise((resolve) => (placed = () => resolve(place())));
  await go('cancelled, tap, heard, late done');
  placed();
  await after();
  expect([orders().length, seen]).toEqual([2, ['?', 'unpaid', 'paid']]);
});

it('gives the screen back at the back key where a pay app neither opens nor answers', async () => {
  const { go, orders, seen } = await till();
  let answer = (_: PayAppResult) => {};
  // This promise replaces the whole call, so nobody lets go of the screen and nothing reaches
  // `handed`. That is why the orders at the end are empty.
  jest.mocked(payApps.pay).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await go('tap, tap');
  // The second tap found the screen still busy and returned before it could ask anything.
  expect(seen).toEqual([]);
  // The back key ends the progress and with it the first payOnce. The next tap gets through, finds
  // payment 1 still open and asks the rider.
  unlessHeld(() => false)();
  await after();
  await go('tap');
  answer({ outcome: 'done' });
  await go('heard, 2 minutes');
  expect([orders(), seen]).toEqual([[], ['?', 'paid']]);
});

it('makes one order of two quick taps, and none where placing failed', async () => {
  const { bill, screen, orders, go } = await till();
  const place = jest.spyOn(bill, 'place');
  // Both calls start in the same tick. The first marks the screen busy before it waits for
  // anything, so the second returns at once.
  await Promise.all([1, 2].map(() => void payOnce(screen(), bill, () => {})));
  await after();
  expect(place).toHaveBeenCalledTimes(1);

  await go('another screen, cancelled');
  // One failure throws and one gives nothing. Neither runs the real `place`, so the counter stands
  // still and the third tap gets order 2.
  place.mockRejectedValueOnce(new Error('sold out')).mockResolvedValueOnce(undefined);
  await go('tap, tap, tap');
  expect(orders()).toEqual(['order 1', 'order 2']);
});

it('tells the verdict on its own screen, once that is in front', async () => {
  const { go, screen, seen } = await till();
  await go('tap, heard');
  screen().setInFront(false);
  // The server has said paid by now, but `tell` waits for the screen to be in front.
  await go('done');
  expect(seen).toEqual([]);
  screen().setInFront(true);
  await after();
  expect(seen).toEqual(['paid']);
});

it('asks the server by itself where the rider comes back without an answer', async () => {
  const { go, seen } = await till({ asksOnReturn: true });
  await go('tap');
  eventBus.emit('upDateTimeOut');
  await after(SECOND);
  // The rider's return and the late `done` are both followed up. Whichever comes second finds the
  // payment settled, so `paid` is told once.
  await go('heard, done');
  expect(seen).toEqual(['paid']);
});

it('takes the pay app’s word where its bill does, but offers nothing again on it', async () => {
  const believes = ({ outcome }: PayAppResult) => (outcome === 'done' ? 'paid' : 'unpaid');
  const { go, orders, seen, bill } = await till({ believes });
  const ask = jest.spyOn(bill, 'ask');
  await go('tap, cancelled, tap, done');
  // Both verdicts came from `believes`. The believed `paid` leaves payment 2 on the list, so the
  // next tap does ask the server, hears unpaid so soon after `done`, and reports it as open.
  expect(ask).not.toHaveBeenCalled();
  await go('tap');
  expect([orders().length, seen]).toEqual([2, ['unpaid', 'paid', '支付处理中', 'open']]);
});

/**
 * `steps` above names this constant inside a function, which runs once the module has been read to
 * its end.
 */
const CALL_FAILED = Object.assign(new Error('busy'), { resultStatus: '4000' });
/**
 * A believed `open` makes `tell` pass the pay app's answer on, so the toast is worded by that
 * answer rather than by the verdict.
 */
const believing: Partial<Bill> = { believes: () => 'open' };
const ownWords: Partial<Bill> = { whyOpen: (verdict, call) => `${verdict}${call ? ': call' : ''}` };

it.each<[string, Partial<Bill>, string[]]>([
  ['tap, unable', believing, ['4000', 'open']],
  ['tap, unable', { ...believing, ...ownWords }, ['open: call', 'open']],
  ['tap, offline, unable', {}, []],
  ['tap, offline, unable', ownWords, ['undefined']],
  ['tap, done', ownWords, ['open', 'open']],
  ['tap, done', { whyOpen: () => undefined }, ['open']],
])('%s: of an open payment with %j the rider reads %j', async (course, own, told) => {
  // Offline there is no verdict: the usual words are then none and `onVerdict` isn't called, while
  // `ownWords` yields the text `undefined`.
  const { go, seen } = await till(own);
  await go(course);
  expect(seen).toEqual(told);
});

it.each([
  ['tap, perhaps cancelled, heard, tap', ['unpaid', 'paid']],
  ['tap, perhaps done, heard, tap', ['支付处理中', 'open', 'paid']],
])('believes no answer that may be an earlier payment’s: %s', async (course, told) => {
  // Would settle both courses at once if it were consulted, but `mayBeEarlier` bypasses it and the
  // server is asked. `perhaps cancelled` also doesn't mark the payment as refused, so it stays on
  // the list until the server has heard.
  const believes = ({ outcome }: PayAppResult) => (outcome === 'done' ? 'paid' : 'unpaid');
  const { go, orders, seen } = await till({ believes });
  await go(course);
  expect([orders().length, seen]).toEqual([1, told]);
});
