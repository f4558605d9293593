/*
 * Checks that `useLeaveLater` closes its own screen and no other, with the focus and the
 * navigation replaced by mocks and the clock under the test's control.
 */
import { act, renderHook } from '@testing-library/react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenFocus } from '@/app/useScreenFocus';

import { useLeaveLater } from './useLeaveLater';

jest.mock('@/app/navigation/routerHelper', () => ({ routerHelper: { goBack: jest.fn() } }));
jest.mock('@/app/useScreenFocus', () => ({ useScreenFocus: jest.fn() }));

/**
 * Inside `act`, and with the async form, so that the promise of the pause and the state it sets
 * have settled before anything is expected.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(2000));

function begin(isOnTop: boolean) {
  jest.useFakeTimers();
  // The mocks are shared by the whole file, so calls counted in an earlier test have to go.
  jest.clearAllMocks();
  jest.mocked(useScreenFocus).mockReturnValue(isOnTop);
  const hook = renderHook(useLeaveLater);
  void hook.result.current(2000);
  return hook;
}

it('closes no second screen after the rider has gone back', async () => {
  begin(true).unmount();
  await wait();
  expect(routerHelper.goBack).not.toHaveBeenCalled();
});

it('waits under a screen that the rider has opened meanwhile', async () => {
  const { rerender } = begin(false);
  await wait();
  expect(routerHelper.goBack).not.toHaveBeenCalled();
  jest.mocked(useScreenFocus).mockReturnValue(true);
  // The mocked focus announces no change, so only a new render reads it. The pause is over by
  // then, and the screen closes at once.
  rerender(undefined);
  expect(routerHelper.goBack).toHaveBeenCalledTimes(1);
});
