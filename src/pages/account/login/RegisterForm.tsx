/*
 * Lays out phone, code and new password, and hands the whole form to register from either the
 * keyboard or the button. It judges no input itself.
 */
import { UIButton } from '@/components/UIButton';

import { CaptchaCodeButton } from '../captcha/CaptchaCodeButton';
import type { AccountForm } from '../fields/AccountForm';
import { CodeField } from '../fields/CodeField';
import { PasswordField } from '../fields/PasswordField';
import { PhoneField } from '../fields/PhoneField';

import { register } from './register';

interface Props {
  form: AccountForm;
  agreed: boolean;
  /** The account may log in now. */
  onDone: () => void;
}

export function RegisterForm({ form, agreed, onDone }: Props) {
  // Made anew on each render, so it carries the current consent.
  const submit = () => register(form, agreed, onDone);
  return (
    <>
      <PhoneField form={form}>
        <CaptchaCodeButton id="regiser" form={form} />
      </PhoneField>
      <CodeField form={form} />
      <PasswordField form={form} isNew onSubmit={submit} />
      <UIButton title="完成注册" onPress={submit} />
    </>
  );
}
