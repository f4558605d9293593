/*
 * Tests the countdown button through its title, its handle and its end callback. Time is faked, so
 * a minute passes at once, and each test moves the clock by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { UICountDown, type CountDownHandle } from './UICountDown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The screen object looks at the latest render, so with several buttons mounted this reads the
 * newest.
 */
const expectTitle = (title: string) =>
  expect(screen.getAllByRole('button').at(-1)).toHaveTextContent(title);
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

function mount(id = 'sms_login') {
  const ref = createRef<CountDownHandle>();
  const end = jest.fn();
  const { unmount } = render(<UICountDown ref={ref} id={id} pressAction={() => {}} end={end} />);
  return { start: () => act(() => ref.current?.startCountDown()), ref, end, unmount };
}

test('counts down once it is started, then can be used again', () => {
  const { start, end } = mount();
  expectTitle('发送验证码');
  start();
  expectTitle('60s 重新发送');
  pass(59);
  expectTitle('1s 重新发送');
  expect(end).not.toHaveBeenCalled();
  pass(1);
  expectTitle('重新发送');
  expect(end).toHaveBeenCalledTimes(1);
  start();
  expectTitle('60s 重新发送');
});

test('counts the time that the phone halted its timers', () => {
  mount().start();
  // Moves the clock without firing a timer, as when the phone sleeps. With the second that
  // follows, 31 of 60 are gone, which leaves 29.
  jest.setSystemTime(Date.now() + 30_000);
  pass(1);
  expectTitle('29s 重新发送');
});

// The second start comes after 10 seconds and one more passes: 49 shows that the count did not
// begin again at 60.
test('a second start changes nothing, and a cancelled countdown is over at once', () => {
  const { start, ref, end } = mount();
  start();
  pass(10);
  start();
  pass(1);
  expectTitle('49s 重新发送');
  act(() => ref.current?.cancelCountDown());
  expectTitle('重新发送');
  expect(end).not.toHaveBeenCalled();
});

// The second button takes over at 60 - 20 = 40 because both share an id. Once it is unmounted, a
// third starts with the first title, although the one below is still mounted.
test('goes on over another button of its id, until any button has gone', () => {
  const below = mount('regiser');
  below.start();
  pass(20);
  const above = mount('regiser');
  expectTitle('40s 重新发送');
  above.unmount();
  mount('regiser');
  expectTitle('发送验证码');
});
