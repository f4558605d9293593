/*
 * Drives the start-up gates from startApp onwards with real dialogs in OverlayHost, while the
 * server calls, exitApp and initServices are mocks. A test queues server answers, presses buttons
 * or emits the events of a return, and takes a call of initServices as the sign that the gates
 * were passed. The store and module state, such as a held version or a waiting question, outlive a
 * test, so the setup writes the stored values anew and the order of the tests matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import {
  queryAgreementStatus,
  readAgreementConfirm,
  richTextV1GetInfo,
  upgradeVersion,
} from '@/api/universal';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { exitApp } from '@/platform/exitApp';

import { eventBus } from '../eventBus';
import { store } from '../store';

import { checkAgreementUpdates } from './checkAgreementUpdates';
import { initServices } from './initServices';
import { startApp } from './startApp';

jest.mock('@/platform/exitApp', () => ({ exitApp: jest.fn() }));
jest.mock('@/api/universal', () => ({
  queryAgreementStatus: jest.fn(),
  readAgreementConfirm: jest.fn(),
  richTextV1GetInfo: jest.fn(),
  upgradeVersion: jest.fn(),
}));
jest.mock('./initServices', () => ({ initServices: jest.fn() }));

const success = <T,>(data: T) => ({ code: '9000', data });
const changed = success([{ type: 1, status: '0' }]);
const offline = new Error('offline');

const button = (name: string) => screen.getByRole('button', { name });
/**
 * Finds the first consent as well as a question about changed agreements, since both link to type
 * 1.
 */
const question = () => screen.queryByText('《服务协议》');

/** Does it, and lets everything come about that waits for nobody. */
const after = (step: () => unknown) =>
  act(async () => {
    // Not awaited: a gate may wait for a press that comes later in the test, and awaiting it here
    // would hang.
    step();
    await new Promise((resolve) => setTimeout(resolve));
  });
const press = (name: string) => after(() => fireEvent.press(button(name)));
const backAtStart = () => after(() => eventBus.emit('goBackAgree'));
/**
 * The step gets no argument, so the check runs as 'return' and not as 'start'.
 */
const backInApp = () => after(checkAgreementUpdates);

type Step = () => Promise<void>;

let close: () => void;
const openApp = () => after(() => (close = startApp()));

beforeEach(async () => {
  jest.clearAllMocks();
  // clearAllMocks forgets calls but keeps queued answers; the reset drops those that an earlier
  // test left unused.
  jest.mocked(queryAgreementStatus).mockReset();
  jest.mocked(upgradeVersion).mockResolvedValue(success({ apkAddress: '' }));
  jest.mocked(readAgreementConfirm).mockResolvedValue(success(null));
  jest.mocked(richTextV1GetInfo).mockResolvedValue(success({ name: '服务协议' }));
  await store.save('token', 't');
  await store.save('userOnceOpen', { time: '2026-01-01T08:00:00', agree: '1' });
  render(<OverlayHost />);
});
// Otherwise an event emitted in the next test would also run the gates of this one.
afterEach(() => close());

test('a phone that keeps the app after 暂不使用 still asks when its rider comes back', async () => {
  await store.delete('userOnceOpen');
  await openApp();
  await press('暂不使用');
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(await store.get('userOnceOpen')).toMatchObject({ agree: '2' });

  // The refusal left the dialog open and its promise unsettled, so this press answers the same
  // question.
  await press('同意');
  expect(await store.get('userOnceOpen')).toMatchObject({ agree: '1' });
  expect(initServices).toHaveBeenCalledTimes(1);
});

/**
 * Opening the article closes the dialog, which counts as a no and ends the run. The event then
 * begins a new run.
 */
const readArticle = async () => {
  await after(() => fireEvent.press(question()!));
  expect(question()).toBeNull();
  await backAtStart();
};
const agreeInVain = async () => {
  // Only this confirmation fails; the one after it falls back to the success set before each test.
  jest.mocked(readAgreementConfirm).mockRejectedValueOnce(offline);
  await press('同意');
};

test('whoever reads an article before the first consent is asked again on coming back', async () => {
  await store.delete('userOnceOpen');
  await openApp();
  await readArticle();
  expect(initServices).not.toHaveBeenCalled();
  await press('同意');
  expect(initServices).toHaveBeenCalledTimes(1);
});

describe.each([
  ['coming back from an article', readArticle],
  ['a confirmation that failed', agreeInVain],
])('after %s', (_, leaveOpen) => {
  beforeEach(async () => {
    // Start-up's first check uses this up. Both ways of leaving the question open lead to a second
    // check, which gets what the test queues next.
    jest.mocked(queryAgreementStatus).mockResolvedValueOnce(changed);
    await openApp();
  });

  test('the rider is asked again about changed agreements', async () => {
    jest.mocked(queryAgreementStatus).mockResolvedValueOnce(changed);
    await leaveOpen();
    expect(initServices).not.toHaveBeenCalled();
    await press('同意');
    expect(initServices).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['finds nothing left to agree to', async () => success([])],
    ['fails', () => Promise.reject(offline)],
  ])('start-up goes on if the next check %s', async (__, answer) => {
    jest.mocked(queryAgreementStatus).mockImplementationOnce(answer);
    await leaveOpen();
    expect(initServices).toHaveBeenCalledTimes(1);

    // From now on a question is a dialog and nothing more.
    jest.mocked(queryAgreementStatus).mockResolvedValueOnce(changed);
    // This asks only because the passed check has set startAsks back to false. Were it still true,
    // the return would give up and there would be no 同意 to press.
    await backInApp();
    await press('同意');
    expect(question()).toBeNull();
    expect(initServices).toHaveBeenCalledTimes(1);
  });
});

test('whoever opens the app anew after 暂不使用 passes all gates again', async () => {
  jest.mocked(queryAgreementStatus).mockResolvedValueOnce(changed);
  await openApp();
  await press('暂不使用');
  close();
  expect(initServices).not.toHaveBeenCalled();
  // The first run still waits for its answer, but each startApp keeps its own run, so the old one
  // doesn't block this.
  await openApp();
  expect(upgradeVersion).toHaveBeenCalledTimes(2);
  expect(initServices).toHaveBeenCalledTimes(1);
});

/** The next check of the agreements waits for what this returns. */
function slowCheck() {
  let answer!: () => void;
  const slow = new Promise<typeof changed>((resolve) => (answer = () => resolve(changed)));
  jest.mocked(queryAgreementStatus).mockReturnValueOnce(slow);
  return () => after(answer);
}

// So begins a new window of the running app.
describe.each(['before', 'after'])('start-up and, %s it, a return to the app ask', (order) => {
  const agree = () => press('同意');

  test.each([
    ['is answered last', (start, comeBack) => [start, comeBack, agree]],
    ['is answered first', (start, comeBack) => [comeBack, start, agree]],
    ['is answered after 同意', (start, comeBack) => [start, agree, comeBack]],
  ] satisfies [string, (start: Step, comeBack: Step) => Step[]][])(
    'one 同意 is confirmed once and takes the rider on, though the return %s',
    async (_, inOrder) => {
      const checks = [slowCheck(), slowCheck()] as const;
      // Queued answers go out in the order of the queries. With 'before' the return asks first, so
      // checks[0] is the return's and checks[1] start-up's.
      const [start, comeBack] = order === 'after' ? checks : [checks[1], checks[0]];
      if (order === 'before') await backInApp();
      await openApp();
      if (order === 'after') await backInApp();

      // With 'after' and the return answered first, the return's question shows until start-up's
      // replaces it and settles it as a no, so 同意 confirms once. If the return is answered after
      // 同意, the confirmed check has already cancelled it.
      for (const step of inOrder(start, comeBack)) await step();
      expect(readAgreementConfirm).toHaveBeenCalledTimes(1);
      expect(initServices).toHaveBeenCalledTimes(1);
      expect(question()).toBeNull();
    },
  );
});

test('the gates are passed once, though two have told of the coming back', async () => {
  await openApp();
  jest.mocked(initServices).mockClear();
  // Both events fall into one step: the second finds the first one's run still pending and joins
  // it.
  await after(() => {
    eventBus.emit('goBackAgree');
    eventBus.emit('goBackAgree');
  });
  expect(initServices).toHaveBeenCalledTimes(1);
});

test('nothing starts before a slow server has answered about the version and the agreements', async () => {
  jest.useFakeTimers();
  const slow = <T,>(data: T) =>
    new Promise<{ code: string; data: T }>((resolve) => {
      setTimeout(() => resolve(success(data)), 9000);
    });
  jest.mocked(upgradeVersion).mockReturnValue(slow({ apkAddress: '' }));
  // An implementation, not a return value: its 9 seconds must begin when the check is made, after
  // the version's answer, and not here.
  jest.mocked(queryAgreementStatus).mockImplementation(() => slow([{ type: 1, status: '0' }]));
  await act(async () => {
    // Called directly, since openApp waits for a timer that would not fire by itself under fake
    // timers.
    close = startApp();
    await jest.advanceTimersByTimeAsync(17_900);
  });
  expect(question()).toBeNull();
  // Two waits in a row make 9000 + 9000 = 18000 ms: at 17900 nothing shows, and 100 later the
  // question does.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(initServices).not.toHaveBeenCalled();
  jest.useRealTimers();
  await press('同意');
  expect(initServices).toHaveBeenCalledTimes(1);
});

// The last one: a version that was refused stays so.
test('changed agreements help nobody past a version that is no longer accepted', async () => {
  jest.mocked(upgradeVersion).mockResolvedValue(success({ apkAddress: '/app.apk' }));
  jest.mocked(queryAgreementStatus).mockResolvedValue(changed);
  await openApp();
  await backInApp();
  // Start-up stopped at the version, so this question comes from the return. The version dialog is
  // no gate dialog and therefore isn't closed by it.
  expect(question()).toBeTruthy();
  expect(screen.getByText('版本更新', { includeHiddenElements: true })).toBeTruthy();

  // Whoever tries again is still held, whatever the server says then.
  jest.mocked(upgradeVersion).mockRejectedValue(offline);
  // A failed version check alone would let the rider pass; the flag kept from the first refusal is
  // what stops this run.
  await backAtStart();
  expect(initServices).not.toHaveBeenCalled();
});
