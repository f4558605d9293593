/*
 * Runs the timer on fake time and reads the four numbers that it draws, joined by spaces. The
 * cases cover how seconds are split, a count that does not start above zero, new props during a
 * count, and unmounting.
 */
import { act, render, screen } from '@testing-library/react-native';

import { CountdownTimer } from './CountdownTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shown = () =>
  screen
    .getAllByText(/\d/)
    .map((text) => text.props.children as string)
    .join(' ');

function pass(seconds: number) {
  // One `act` for each second, because every new count makes the timer's effect start anew, and
  // that must have happened before time goes on.
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
}

// 90061 is 86400 + 3600 + 60 + 1, one of each unit. For -5 rounding down gives -1 three times and
// the remainder stays -5; zero and less never start counting.
test.each([
  [90_061, '01 01 01 01', '01 01 01 00'],
  [8_640_000, '100 00 00 00', '99 23 59 59'],
  [0, '00 00 00 00', '00 00 00 00'],
  [-5, '-1 -1 -1 -5', '-1 -1 -1 -5'],
])('%d seconds read %s, and a second later %s', (until, first, second) => {
  const onFinish = jest.fn();
  render(<CountdownTimer until={until} onFinish={onFinish} />);
  expect(shown()).toBe(first);
  pass(1);
  expect(shown()).toBe(second);
  expect(onFinish).not.toHaveBeenCalled();
});

test('keeps its own count, and tells the newest listener once', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  render(<CountdownTimer until={3} onFinish={first} />);
  pass(1);
  // The count stays at 2, since `until` is only the first state, while the new `onFinish` takes
  // the old one's place.
  screen.rerender(<CountdownTimer until={100} onFinish={second} />);
  expect(shown()).toBe('00 00 00 02');
  pass(5);
  expect(shown()).toBe('00 00 00 00');
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('tells nobody once it is gone', () => {
  const onFinish = jest.fn();
  render(<CountdownTimer until={1} onFinish={onFinish} />);
  screen.unmount();
  pass(2);
  expect(onFinish).not.toHaveBeenCalled();
});
