import { useEffect } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';
import { OneKeyLoginModule, onOneKeyLogin } from '@/platform/oneKeyLogin';
import { useLatest } from '@/utils/latest';

import { enter } from '../../session/logIn';
import { openApp } from '../../session/openApp';

import { receiveToken } from './receiveToken';
import { startOneKeyLogin } from './startOneKeyLogin';

function leaveCarrierPage(): void {
  OneKeyLoginModule.hideLoginLoading();
  OneKeyLoginModule.quitLoginPage();
}

/** One-key login for the life of a component. Returns what starts it. */
export function useOneKeyLogin(): () => Promise<void> {
  const latest = useLatest();
  const inView = useScreenFocus();

  useEffect(() => {
    const subscriptions = [
      onOneKeyLogin(
        'onTokenSuccess',
        (result) => void receiveToken(result, () => enter(openApp())),
      ),
      onOneKeyLogin('onTokenFailed', leaveCarrierPage),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // The carrier takes seconds: its page must not cover the screen that the rider has gone on to.
  useEffect(() => {
    if (!inView) latest.cancel();
  }, [inView, latest]);

  return () => startOneKeyLogin(latest.begin());
}
