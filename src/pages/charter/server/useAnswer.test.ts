/*
 * Tests useAnswer and useChange with requests that the test settles by hand, which lets it choose
 * the order in which answers arrive and whether the screen is still open by then.
 */
import { act, renderHook } from '@testing-library/react-native';

import { toastUtil } from '@/components/overlay/toast';

import { useAnswer } from './useAnswer';
import { useChange } from './useChange';

const toast = jest.spyOn(toastUtil, 'message').mockImplementation(() => {});
beforeEach(() => toast.mockClear());

/**
 * Each question waits in `calls`, in the order asked, until the test resolves or rejects it.
 */
function server() {
  const calls: { resolve: (answer: number) => void; reject: (failure: Error) => void }[] = [];
  const ask = () => new Promise<number>((resolve, reject) => void calls.push({ resolve, reject }));
  return { calls, ask };
}

// Mounting asks calls[0] and the reload asks calls[1]. The 450 arrives first, so the late 500 from
// the older question is dropped. The third question fails: 450 stays and one toast appears. The
// fourth fails after the unmount and adds none.
test('the newest question wins, a failure keeps what was there, and a closed screen is silent', async () => {
  const { calls, ask } = server();
  const { result, unmount } = renderHook(() => useAnswer(ask));
  const [, reload] = result.current;
  void reload();
  await act(async () => calls[1]!.resolve(450));
  await act(async () => calls[0]!.resolve(500));
  void reload();
  await act(async () => calls[2]!.reject(new Error()));
  expect(result.current[0]).toBe(450);

  void reload();
  unmount();
  await act(async () => calls[3]!.reject(new Error()));
  expect(toast.mock.calls).toEqual([['接口错误']]);
});

test('a change is sent once at a time, again after a failure, and goes on only on an open screen', async () => {
  const { calls, ask } = server();
  const goOn = jest.fn();
  const { result, unmount } = renderHook(useChange);
  void result.current(7, ask, goOn);
  void result.current(7, ask, goOn);
  expect(calls).toHaveLength(1);
  await act(async () => calls[0]!.reject(new Error()));

  // The failure has released key 7, so the same change can be sent again.
  void result.current(7, ask, goOn);
  unmount();
  await act(async () => calls[1]!.resolve(1));
  expect(goOn).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledTimes(1);
});
