import { initAdvertSdk } from '@/platform/advertSdk';
import { OS } from '@/platform/os';
import { withTimeout } from '@/utils/withTimeout';

import { settings } from '../settings/settings';

/** An advertising SDK that stays silent for longer must not keep the rider waiting. */
export const SDK_SILENCE_MS = 5000;

export const TobidAdHandle = {
  /** Comes back when the SDK has answered, well or not. */
  async initAd(): Promise<void> {
    try {
      await withTimeout(initAdvertSdk(settings.advertising[OS], true), SDK_SILENCE_MS, '请求超时');
    } catch (error) {
      console.warn('The advertising SDK did not start', error);
    }
  },
};
