import { useRef, useState } from 'react';

import { getCode } from '@/api/account';

import type { AccountForm } from '../fields/AccountForm';
import { sendSmsCode } from '../fields/sendSmsCode';
import { UICountDown, type CountDownHandle } from '../fields/UICountDown';

import { CaptchaDialog } from './CaptchaDialog';

interface Props {
  /** The countdown's. */
  id: string;
  /** The code goes to its phone number. */
  form: AccountForm;
  send?: typeof getCode;
}

/** Sends a code by text message, once the rider has solved the puzzle. */
export function CaptchaCodeButton({ id, form, send = getCode }: Props) {
  const countDown = useRef<CountDownHandle>(null);
  const [asking, setAsking] = useState(false);

  const sendCode = async () => {
    setAsking(false);
    if (await sendSmsCode(send({ loginName: form.phone }))) countDown.current?.startCountDown();
  };

  return (
    <>
      <UICountDown ref={countDown} id={id} pressAction={() => setAsking(form.hasPhone())} />
      {asking && (
        <CaptchaDialog onSolved={() => void sendCode()} onClose={() => setAsking(false)} />
      )}
    </>
  );
}
