/*
 * Takes the hook through a measuring that half fails, a clearing that fails and one that succeeds,
 * with both caches of the phone mocked.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { toastUtil } from '@/components/overlay/toast';
import { httpCache, imageCache } from '@/platform/phoneCaches';

import { useCaches } from './useCaches';

jest.mock('@/platform/phoneCaches', () => {
  const cache = () => ({ size: jest.fn(), clear: jest.fn() });
  return { httpCache: cache(), imageCache: cache() };
});

it('adds up what could be measured, and says nothing of a clearing that failed', async () => {
  const toast = jest.spyOn(toastUtil, 'message').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  // 1,572,864 / 1,048,576 = 1.5. The image cache fails at first and stays at 0, which gives
  // '1.50MB'.
  jest.mocked(httpCache.size).mockResolvedValue(1_572_864);
  jest.mocked(imageCache.size).mockRejectedValueOnce(new Error('no such folder'));
  const { result } = renderHook(useCaches);
  expect(result.current.size).toBe('0.00MB');
  await waitFor(() => expect(result.current.size).toBe('1.50MB'));

  jest.mocked(httpCache.clear).mockRejectedValueOnce(new Error('in use'));
  await act(result.current.clearCache);
  // The caches are cleared one after the other, HTTP first, so its failure keeps the images
  // untouched.
  expect(imageCache.clear).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();

  // The size is measured anew after a clearing, not set to zero: 0 + 262,144 bytes are '0.25MB'.
  jest.mocked(httpCache.size).mockResolvedValue(0);
  jest.mocked(imageCache.size).mockResolvedValue(262_144);
  await act(result.current.clearCache);
  expect(toast).toHaveBeenCalledWith('清除缓存成功！');
  expect(result.current.size).toBe('0.25MB');
});
