/*
 * Counts the toasts that a stream of download reports leads to.
 */
import { toastUtil } from '@/components/overlay/toast';

import { progressTeller } from './progressTeller';

const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();

beforeEach(() => toast.mockClear());

it('tells a download of many reports in a few steps', () => {
  const tell = progressTeller();
  for (let received = 0; received <= 1000; received++) tell({ received, total: 1000 });
  // 1001 reports round down to steps of ten: 0 is not told, 10 to 100 are told once each, and 999
  // of 1000 is still 90.
  expect(toast).toHaveBeenCalledTimes(10);
  expect(toast).toHaveBeenLastCalledWith('正在更新:100%');
});

it.each([0, -1])('is silent about a download of unknown size (%s)', (total) => {
  progressTeller()({ received: 500, total });
  expect(toast).not.toHaveBeenCalled();
});
