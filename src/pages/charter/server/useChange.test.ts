/*
 * Takes one useChange hook through a refusal, a failure with unknown outcome and an answer after
 * the screen has closed. The test settles each send by hand, and the same key is used throughout.
 */
import { act, renderHook } from '@testing-library/react-native';

import { RequestFailure } from '@/api/envelope';
import { currentLayers } from '@/components/overlay/layers';
import { toastUtil } from '@/components/overlay/toast';

import { useChange } from './useChange';

test('a change is sent once at a time, again after a refusal, and goes on only on an open screen', async () => {
  const tell = jest.spyOn(toastUtil, 'reason').mockReturnValue(undefined);
  const calls: { resolve: (answer: number) => void; reject: (failure: Error) => void }[] = [];
  const send = () => new Promise<number>((resolve, reject) => void calls.push({ resolve, reject }));
  const ends = { goOn: jest.fn(), whenUnknown: jest.fn() };
  const { result, unmount } = renderHook(useChange);
  void result.current(7, send, ends);
  void result.current(7, send, ends);
  expect(calls).toHaveLength(1);
  // A pending change puts up no overlay.
  expect(currentLayers()).toEqual([]);
  // The code '500' marks a refusal, which says that nothing was done, so there is no unknown
  // outcome to handle.
  await act(async () => calls[0]!.reject(new RequestFailure('已约满', '500')));
  expect(ends.whenUnknown).not.toHaveBeenCalled();

  void result.current(7, send, ends);
  // Without that code the change may have been made, so whenUnknown runs.
  await act(async () => calls[1]!.reject(new RequestFailure('接口错误')));
  expect(ends.whenUnknown).toHaveBeenCalledTimes(1);

  void result.current(7, send, ends);
  unmount();
  // The success comes after the unmount, so goOn stays uncalled.
  await act(async () => calls[2]!.resolve(1));
  expect(ends.goOn).not.toHaveBeenCalled();
  expect(tell.mock.calls.map(([failure]) => (failure as Error).message)).toEqual([
    '已约满',
    '接口错误',
  ]);
});
