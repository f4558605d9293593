import { useRef } from 'react';

import { getCode } from '@/api/account';

import type { AccountForm } from '../fields/AccountForm';
import { CodeField } from '../fields/CodeField';
import { PasswordField } from '../fields/PasswordField';
import { PhoneField } from '../fields/PhoneField';
import { sendSmsCode } from '../fields/sendSmsCode';
import { UICountDown, type CountDownHandle } from '../fields/UICountDown';

interface Props {
  form: AccountForm;
  phoneLabel?: string;
  onSubmit: () => void | Promise<void>;
}

/** A phone number, the code that proves it, and a new password. */
export const NewPasswordFields = ({ form, phoneLabel, onSubmit }: Props) => (
  <>
    <PhoneField form={form} label={phoneLabel}>
      <CodeButton form={form} />
    </PhoneField>
    <CodeField form={form} />
    <PasswordField form={form} isNew onSubmit={onSubmit} />
  </>
);

/** Sends a code by text message, and starts to count as it does so. */
function CodeButton({ form }: { form: AccountForm }) {
  const countDown = useRef<CountDownHandle>(null);

  const sendCode = async () => {
    if (!form.hasPhone()) return;
    countDown.current?.startCountDown();
    await sendSmsCode(getCode({ loginName: form.phone }));
  };

  return <UICountDown ref={countDown} id="regiser" pressAction={sendCode} />;
}
