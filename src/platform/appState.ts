import { AppState } from 'react-native';

import type { Subscription } from '@/utils/subscription';

/** Tells whenever the app comes to the foreground. */
export const onAppActive = (listener: () => void): Subscription =>
  AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
