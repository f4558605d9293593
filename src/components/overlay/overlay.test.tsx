/*
 * Drives dialogs, progress, toasts and screen overlays through a rendered OverlayHost and checks
 * what can be read, pressed or closed at each step. Fake timers stand still until a test moves
 * them, so reading times and the delay before a screen reader is sent somewhere are exact. The
 * open layers and the toast on view are kept in module variables that outlive a test. Therefore
 * toasts are run out after each test, and a dialog or progress has to be closed by the test that
 * opened it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, type ContextType, type ReactNode } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { useScreenLife } from '@/app/useScreenLife';
import { unlessHeld } from '@/platform/backKeyHolders';

import { Button } from '../Button';
import { Text } from '../Text';
import { TextField } from '../TextField';

import { showDialog } from './dialog';
import { Overlay } from './Overlay';
import { OverlayHost } from './OverlayHost';
import { showProgress, withProgress } from './progress';
import { toastUtil } from './toast';

/** Tells whether the key was kept from the screens below. */
function pressBack(): boolean | undefined {
  let kept: boolean | undefined;
  // The wrapped handler answers false, so false means that it ran because nobody held the key, and
  // true that a layer took it.
  act(() => void (kept = unlessHeld(() => false)()));
  return kept;
}
/** What can be used and read at the moment. */
const within = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <OverlayHost>
      <Text>app</Text>
    </OverlayHost>,
  );
});
afterEach(() => {
  // Ends the toast on view and any waiting behind it, which would otherwise show up in the next
  // test. It has to come before the real timers return.
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

test('a dialog keeps everything below out of reach until a button closes it', () => {
  // The button closes the layer before it calls onPress, yet the dialog is still drawn here: React
  // renders the change only after the press has been handled.
  const confirm = jest.fn(() => expect(within('确定吗')).toBe(true));
  act(() => {
    showDialog({ content: '第一个', buttons: [{ text: '知道了' }] });
    showDialog({ content: '确定吗', buttons: [{ text: '确定', onPress: confirm }] });
  });
  // Both dialogs are mounted, but only the newest is uncovered; closing it brings the first one
  // back, not the app.
  expect([within('app'), within('第一个'), within('确定吗')]).toEqual([false, false, true]);
  fireEvent.press(screen.getByRole('button', { name: '确定' }));
  expect(confirm).toHaveBeenCalledTimes(1);
  expect([within('app'), within('第一个'), within('确定吗')]).toEqual([false, true, false]);
  fireEvent.press(screen.getByRole('button', { name: '知道了' }));
  expect(within('app')).toBe(true);
});

test('the back key closes only a dialog that allows it, and gets past none', () => {
  act(() => void showDialog({ title: '必答', buttons: [{ text: '好' }] }));
  // The layer holds the key even though its onBack then declines to close.
  expect(pressBack()).toBe(true);
  expect(within('必答')).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: '好' }));

  act(() => void showDialog({ title: '可关', buttons: [], dismissible: true }));
  pressBack();
  expect(within('可关')).toBe(false);
  expect(pressBack()).toBe(false);
});

test('progress covers the app for as long as the work takes, even when it fails', async () => {
  let fail = (_: Error) => {};
  // The executor runs at once, so fail is already the promise's reject when it is called below.
  const work = new Promise((_, reject) => (fail = reject));
  let ended: Promise<unknown> = Promise.resolve();
  // Catching here keeps the rejection handled and turns it into a message, which shows that
  // withProgress passes the failure on after hiding.
  act(() => void (ended = withProgress('请稍候', work).catch((error: Error) => error.message)));
  expect([within('app'), within('请稍候')]).toEqual([false, true]);
  await act(async () => fail(new Error('断网')));
  expect(await ended).toBe('断网');
  expect([within('app'), within('请稍候')]).toEqual([true, false]);
});

test('a toast leaves the app usable, gives way to the next and goes by itself', () => {
  act(() => toastUtil.message('第一条'));
  act(() => void jest.advanceTimersByTime(1500));
  act(() => toastUtil.fail('第二条'));
  // Three characters would need 360 ms, so the minimum of 2000 ms applies to both toasts.
  expect([within('app'), within('第一条'), within('第二条')]).toEqual([true, false, true]);
  act(() => void jest.advanceTimersByTime(1500));
  // 3000 ms after the first toast its own timer would long have fired; the second cleared it and
  // has had 1500 of its 2000 ms.
  expect(within('第二条')).toBe(true);
  act(() => void jest.advanceTimersByTime(500));
  expect(within('第二条')).toBe(false);
});

describe('a screen reader', () => {
  const sent = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
  /** Labels of what it is sent to. */
  const placesAfter = (happen: () => void) => {
    // Drops what opening and tapping sent earlier, so that only the effect of happen is counted.
    sent.mockClear();
    act(happen);
    // Well over the 100 ms that useReadingPlace waits before it sends the reader anywhere.
    act(() => void jest.advanceTimersByTime(500));
    const views = sent.mock.calls.map(([place]) => place as unknown as View);
    // A control and the start of a level may carry their label under different props.
    return views.map(({ props }) => props.accessibilityLabel ?? props['aria-label']);
  };
  const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  const ask = () => showDialog({ title: '确定吗', buttons: [{ text: '确定' }] });
  let endProgress = () => {};
  const beginProgress = () => void (endProgress = showProgress('加载中'));

  beforeEach(() => {
    screen.rerender(
      <OverlayHost>
        <Button label="展开" />
        <TextField label="站名" />
      </OverlayHost>,
    );
    // Makes the button the control used last, which is the place to come back to.
    tap('展开');
  });

  test('goes back to the control that it used, whenever what lay over it has gone', () => {
    expect(placesAfter(beginProgress)).toEqual(['加载中']);
    expect(placesAfter(endProgress)).toEqual(['展开']);
    expect(placesAfter(ask)).toEqual(['确定吗']);
    // The dialog's level has a NoteUse of its own, so a tap in there does not replace the button
    // that the app's level remembers.
    expect(placesAfter(() => tap('确定'))).toEqual(['展开']);

    const currentTarget = { props: { 'aria-label': '站名' } };
    // Focus counts as use as well, so the field takes over from the button.
    fireEvent(screen.getByLabelText('站名'), 'focus', { currentTarget });
    act(beginProgress);
    expect(placesAfter(endProgress)).toEqual(['站名']);
  });

  test('goes straight from a prompt to the dialog that follows it', () => {
    act(beginProgress);
    // Both changes fall into one act, so the app's level stays covered throughout and never starts
    // its timer. Only the new dialog's level sends the reader.
    const follow = () => {
      endProgress();
      ask();
    };
    expect(placesAfter(follow)).toEqual(['确定吗']);
    tap('确定');
  });

  test('is not called back from a new screen', () => {
    act(beginProgress);
    const open = () => {
      endProgress();
      // The event clears the remembered control before the timer fires. The app's level has no
      // label and thus no start to fall back on, so nothing is sent.
      eventBus.emit('stackChanged');
    };
    expect(placesAfter(open)).toEqual([]);
  });
});

test("VoiceOver's escape gesture does what the back key does", () => {
  const escape = (text: string) => fireEvent(screen.getByText(text), 'accessibilityEscape');
  act(() => {
    showDialog({ title: '必答', buttons: [{ text: '好' }] });
    showDialog({ title: '可关', buttons: [], dismissible: true });
  });
  // The newer dialog has to go first, as the one beneath it cannot be found while covered. The
  // second escape reaches a dialog that is not dismissible, and it stays.
  escape('可关');
  escape('必答');
  expect([within('可关'), within('必答')]).toEqual([false, true]);
  fireEvent.press(screen.getByRole('button', { name: '好' }));
});

test('a toast may wait for the one on view, unless a newer one comes', () => {
  const pass = () => act(() => void jest.advanceTimersByTime(2000));
  act(() => toastUtil.fail('原因'));
  act(() => toastUtil.afterwards('后果'));
  expect([within('原因'), within('后果')]).toEqual([true, false]);
  pass();
  expect(within('后果')).toBe(true);

  // This one waits as the next of the toast on view. The plain message then replaces that toast,
  // and what was waiting on it is dropped with it.
  act(() => toastUtil.afterwards('过时'));
  act(() => toastUtil.message('新的'));
  pass();
  expect([within('新的'), within('过时')]).toEqual([false, false]);
});

test('what a screen says of a failure waits for the reason', () => {
  const pass = () => act(() => void jest.advanceTimersByTime(2000));
  const seen = () => ['已取消', '库存不足', '创建订单失败'].filter(within);
  act(() => toastUtil.fail('库存不足'));
  // No time has passed since the failure, so the message is queued behind it instead of taking its
  // place.
  act(() => toastUtil.message('创建订单失败'));
  expect(seen()).toEqual(['库存不足']);
  pass();
  expect(seen()).toEqual(['创建订单失败']);

  // A result stays on view and the reason queues behind it. The message finds that waiting failure
  // and queues behind it in turn, which makes a chain of three, each shown for 2000 ms.
  act(() => toastUtil.done('已取消'));
  act(() => toastUtil.reason({ message: '库存不足' }));
  act(() => toastUtil.message('创建订单失败'));
  expect(seen()).toEqual(['已取消']);
  pass();
  expect(seen()).toEqual(['库存不足']);
  pass();
  expect(seen()).toEqual(['创建订单失败']);

  act(() => toastUtil.fail('库存不足'));
  // The same text as the failure's adds nothing and is left out, so no second toast follows.
  act(() => toastUtil.message('库存不足'));
  pass();
  expect(seen()).toEqual([]);
  act(() => toastUtil.fail('库存不足'));
  // One more than the 100 ms within which a message is taken to belong to the failure, so it now
  // replaces the toast at once.
  act(() => void jest.advanceTimersByTime(101));
  act(() => toastUtil.message('创建订单失败'));
  expect(seen()).toEqual(['创建订单失败']);
});

test('what the server has done can be read though the reload after it fails', () => {
  const pass = () => act(() => void jest.advanceTimersByTime(2000));
  act(() => toastUtil.done('取消成功'));
  act(() => toastUtil.fail('网络开小差了'));
  // Only one notice can wait behind a toast, so this reason takes the place of the failure above.
  // The one without a message changes nothing.
  act(() => toastUtil.reason({ message: '接口错误' }));
  act(() => toastUtil.reason({ message: null }));
  expect(within('取消成功')).toBe(true);
  pass();
  expect([within('取消成功'), within('接口错误')]).toEqual([false, true]);
  // The toast on view is now a failure and no result, so a new failure does not wait for it.
  act(() => toastUtil.fail('再次失败'));
  expect(within('再次失败')).toBe(true);
});

describe("a screen's own dialog", () => {
  let isOnTop = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isOnTop,
    // The event's name is ignored: each listener is called on every change and asks isFocused for
    // the state.
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;

  const putOnTop = (is: boolean) =>
    act(() => {
      // Has to be set before the listeners run, since they may read it through isFocused.
      isOnTop = is;
      listeners.forEach((listener) => listener());
    });
  const draw = (onScreen: ReactNode) =>
    screen.rerender(
      <OverlayHost>
        <Text>app</Text>
        <NavigationContext value={navigation}>{onScreen}</NavigationContext>
      </OverlayHost>,
    );

  function Asking() {
    const { ask } = useScreenLife();
    useEffect(() => void ask({ content: '本页的', buttons: [] }), [ask]);
    return null;
  }
  const overlay = (
    <Overlay label="表单">
      <Text>本页的</Text>
    </Overlay>
  );

  // The inner overlay is drawn by the host, outside this provider. It follows the screen only
  // because the outer one hands the navigation context on to its children.
  test.each([
    ['an overlay', overlay],
    [
      'an overlay within another',
      <Overlay key="outer" label="外层">
        {overlay}
      </Overlay>,
    ],
    ['a question', <Asking key="question" />],
  ])('%s shows, and takes the back key, only while the screen is on top', (_, dialog) => {
    // Pressing back serves as a mere probe here: none of these dialogs can be closed by the key,
    // so asking does not change the state.
    const state = () => ({ app: within('app'), dialog: within('本页的'), keyKept: pressBack() });
    const waiting = { app: true, dialog: false, keyKept: false };
    // Drawn while the screen is covered, the dialog has to be set aside from the start and not
    // only on a later change.
    putOnTop(false);
    draw(dialog);
    expect(state()).toEqual(waiting);
    putOnTop(true);
    expect(state()).toEqual({ app: false, dialog: true, keyKept: true });
    putOnTop(false);
    expect(state()).toEqual(waiting);
  });

  test("comes back under the app's, which shows over any screen", () => {
    putOnTop(false);
    draw(overlay);
    // Added after the overlay, so it comes later in the list. Setting a layer aside and bringing
    // it back keeps its position, which is why the overlay returns beneath.
    act(() => void showDialog({ title: '到站了', buttons: [], dismissible: true }));
    expect(within('到站了')).toBe(true);
    putOnTop(true);
    expect([within('到站了'), within('本页的')]).toEqual([true, false]);
    pressBack();
    expect([within('到站了'), within('本页的')]).toEqual([false, true]);
  });
});
