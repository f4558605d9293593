/*
 * Reports the app's return to the foreground from two sources, the browser's page visibility and
 * the simulated phone's `appState` event.
 */
import type { Subscription } from '@/utils/subscription';

import { phoneEvents } from './standIn/phone';

/** The page shows again, or the tester calls `phone.foreground()`. */
export function onAppActive(listener: () => void): Subscription {
  const whenVisible = () => {
    if (document.visibilityState === 'visible') listener();
  };
  document.addEventListener('visibilitychange', whenVisible);
  const driven = phoneEvents('app').addListener('appState', (state) => {
    if (state === 'active') listener();
  });
  // One subscription covers both sources, so removing it has to detach both listeners.
  return {
    remove: () => {
      document.removeEventListener('visibilitychange', whenVisible);
      driven.remove();
    },
  };
}
