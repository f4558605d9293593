/*
 * Pins down the timed closing of RnModal on fake timers: one request at most, and none once it is
 * unmounted.
 */
import { render } from '@testing-library/react-native';

import { RnModal } from './RnModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(clostTime?: number) {
  const close = jest.fn();
  const { unmount } = render(
    <RnModal visible clostTime={clostTime} onRequestClose={close}>
      {null}
    </RnModal>,
  );
  return { close, unmount };
}

// The wait is the next whole second above the time: 500 gives 1000, and exactly 1000 gives 2000.
test.each([
  [500, 1000],
  [1000, 2000],
  [2500, 3000],
])('with %s ms it asks once to be closed, after %s ms', (clostTime, asked) => {
  const { close } = open(clostTime);
  jest.advanceTimersByTime(asked - 1);
  expect(close).not.toHaveBeenCalled();
  jest.advanceTimersByTime(60_000);
  expect(close).toHaveBeenCalledTimes(1);
});

test('it never asks without a time, nor after it has gone', () => {
  const timeless = [open(0), open()];
  const gone = open(500);
  // Stops short of the request due at 1000, so that unmounting has a pending timer to clear.
  jest.advanceTimersByTime(400);
  gone.unmount();
  jest.advanceTimersByTime(60_000);
  for (const { close } of [...timeless, gone]) expect(close).not.toHaveBeenCalled();
});
