/*
 * Gives tests a screen on top of the connected gateway, with faked time and a logged-in rider.
 * What the screen does towards the outside lands in `seen` as texts, and payments wait in `handed`
 * until the test answers them. Call `screenForTest` before `after`, which needs the fake timers.
 */
import { currentLayers } from '@/components/overlay/layers';
import { toastUtil } from '@/components/overlay/toast';
import { payApps, type PayAppResult } from '@/platform/payApps';

import { eventBus } from './eventBus';
import { routerHelper } from './navigation/routerHelper';
import { store } from './store';

import { connectGateway } from '../../gateway/createGateway';

import { ScreenLife } from './ScreenLife';

const EVENTS = ['addMoney', 'updataSign', 'upDateSigned', 'changePayChannel'];

/** Lets the time pass, and every answer that is due come in. */
export async function after(ms = 0): Promise<void> {
  await jest.advanceTimersByTimeAsync(ms);
  // An answer may pass through several promises and timers. Each turn lets the real event loop run
  // once, then fires the timers that are due.
  for (let turn = 0; turn < 30; turn++) {
    await new Promise(setImmediate);
    await jest.advanceTimersByTimeAsync(0);
  }
}

/** A screen of the gateway's first rider, on a clock of the test's, with pay apps that wait to be told. */
export async function screenForTest() {
  // Must come first: otherwise `emit` below would bind to an earlier call's spy, and then call
  // itself without end.
  jest.restoreAllMocks();
  // `setImmediate` stays real because `after` waits on it.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const gateway = connectGateway();
  await store.save('token', 't-1001-1');
  await store.save('userInfo', { id: 1001, loginName: '13800000001' });

  /** Toasts, events and steps to other screens, in their order. */
  const seen: string[] = [];
  const note = (what: unknown) => void seen.push(String(what));
  for (const kind of ['message', 'success', 'fail', 'afterwards', 'done'] as const)
    jest.spyOn(toastUtil, kind).mockImplementation(note);
  // Notes a failure only if it has a message, so a silent one leaves no trace in `seen`.
  jest
    .spyOn(toastUtil, 'reason')
    .mockImplementation(
      (failure) => void ((failure as Error)?.message && note((failure as Error).message)),
    );
  jest.spyOn(routerHelper, 'goBack').mockImplementation(() => note('back'));
  jest.spyOn(routerHelper, 'navigate').mockImplementation(note);
  jest.spyOn(routerHelper, 'navigateForAPI').mockImplementation(note);
  jest.spyOn(routerHelper, 'replace').mockImplementation(({ name }) => note(`now ${name}`));
  // Taken before the spy is set, so that listeners still get each event.
  const emit = eventBus.emit.bind(eventBus);
  jest.spyOn(eventBus, 'emit').mockImplementation((name, ...payload) => {
    if (EVENTS.includes(name)) note(name);
    emit(name, ...payload);
  });

  const handed: { request: unknown; end: (result: PayAppResult) => void }[] = [];
  // The promise stays open until the test calls `end`, as if the rider were still in the pay app.
  const handOver = (request: unknown, _: AbortSignal, onTaken?: () => void) =>
    new Promise<PayAppResult>((end) => {
      handed.push({ request, end });
      onTaken?.();
    });
  jest.spyOn(payApps, 'pay').mockImplementation(handOver);
  jest.spyOn(payApps, 'sign').mockImplementation(handOver);

  // Layers that were already open are left out of `shown`.
  const before = currentLayers();
  return {
    screen: new ScreenLife(),
    gateway,
    seen,
    handed,
    /** Progress boxes and dialogs. */
    shown: () => currentLayers().flatMap((layer) => (before.includes(layer) ? [] : layer.label)),
    sent: (end: string) =>
      gateway.requests.filter(({ path }) => path.endsWith(end)).map(({ data }) => data),
    async payAppSays(outcome: PayAppResult['outcome'], answer?: unknown) {
      // Answers the latest request; without one, only time passes.
      handed.at(-1)?.end({ outcome, answer });
      await after();
    },
  };
}
