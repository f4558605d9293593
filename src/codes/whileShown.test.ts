/*
 * Checks that two screens open at once share one brightness, by recording the levels that the
 * mocked platform call is given.
 */
import { setBrightness } from '@/platform/brightness';

import { brighten } from './whileShown';

jest.mock('@/platform/brightness', () => ({ setBrightness: jest.fn() }));
jest.mock('@/platform/FlagSecureHelper', () => ({ FlagSecureHelper: {} }));

test('a screen that closes leaves the phone bright for the one below', () => {
  const closeCode = brighten();
  const closePayment = brighten();
  closePayment();
  closeCode();
  const levels = jest.mocked(setBrightness).mock.calls.flat();
  // Opening sets 0.9 twice, the first close gives 0.5 and at once 0.9 again, the last one leaves
  // 0.5.
  expect(levels).toEqual([0.9, 0.9, 0.5, 0.9, 0.5]);
});
