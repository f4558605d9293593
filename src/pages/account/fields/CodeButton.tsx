import { useRef } from 'react';

import { getCode } from '@/api/account';

import type { AccountForm } from './AccountForm';
import { sendSmsCode } from './sendSmsCode';
import { UICountDown, type CountDownHandle } from './UICountDown';

/** Sends a code by text message, and starts to count as it does so. */
export function CodeButton({ form }: { form: AccountForm }) {
  const countDown = useRef<CountDownHandle>(null);

  const sendCode = async () => {
    if (!form.hasPhone()) return;
    countDown.current?.startCountDown();
    await sendSmsCode(getCode({ loginName: form.phone }));
  };

  return <UICountDown ref={countDown} id="regiser" pressAction={sendCode} />;
}
