/*
 * Drives `usePageHeight` with fake timers, one step of 1300 ms per tick.
 */
import { act, renderHook } from '@testing-library/react-native';

import { store } from '@/app/store';

import { usePageHeight } from './usePageHeight';

it('reveals a tall page in steps, and follows the newest report', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(usePageHeight);
  const tick = async () => {
    await act(() => jest.advanceTimersByTimeAsync(1300));
    return result.current[0];
  };

  for (const message of ['no JSON', '{"data":"900"}']) result.current[1](message);
  expect(await tick()).toBeUndefined();
  result.current[1]('{"data":3000}');
  // From 100, steps of 1100 give 1200 and 2300; 3400 is capped at 3000.
  expect([await tick(), await tick(), await tick()]).toEqual([1200, 2300, 3000]);
  result.current[1]('{"data":9000}');
  // Replaces the timer of 9000 before it ticks.
  result.current[1]('{"data":900}');
  expect([await tick(), await tick()]).toEqual([900, 900]);
  expect(await store.get('nowHeight')).toBe(900);
  jest.useRealTimers();
});
