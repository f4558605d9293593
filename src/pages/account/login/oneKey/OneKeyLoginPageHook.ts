import { useEffect, useRef } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';
import { OneKeyLoginModule, onOneKeyLogin } from '@/platform/oneKeyLogin';
import { useLatest } from '@/utils/latest';

import { receiveToken } from './receiveToken';
import { startOneKeyLogin } from './startOneKeyLogin';

function leaveCarrierPage(): void {
  OneKeyLoginModule.hideLoginLoading();
  OneKeyLoginModule.quitLoginPage();
}

interface Props {
  successCallBack?: () => void | Promise<void>;
}

/** One-key login for the life of a component. Returns what starts it. */
export function OneKeyLoginPageHook({ successCallBack }: Props): [() => Promise<void>] {
  const latest = useLatest();
  const inView = useScreenFocus();
  const newest = useRef(successCallBack);
  useEffect(() => {
    newest.current = successCallBack;
  });

  useEffect(() => {
    const subscriptions = [
      onOneKeyLogin('onTokenSuccess', (result) => void receiveToken(result, newest.current)),
      onOneKeyLogin('onTokenFailed', leaveCarrierPage),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // The carrier takes seconds: its page must not cover the screen that the rider has gone on to.
  useEffect(() => {
    if (!inView) latest.cancel();
  }, [inView, latest]);

  return [() => startOneKeyLogin(latest.begin())];
}
