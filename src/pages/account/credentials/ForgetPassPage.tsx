/*
 * Sets a new password by means of a code sent to the phone, then goes to the login page. The typed
 * values live in the form object, while the tick is state of this screen. Both the button and the
 * keyboard's last key run the same submit.
 */
import { useState } from 'react';

import { changePass } from '@/api/account';
import { routerHelper } from '@/app/navigation/routerHelper';
import { UIButton } from '@/components/UIButton';

import { useAccountForm } from '../fields/AccountForm';
import { AgreementConsent, hasAgreed } from '../fields/AgreementConsent';
import { FormPage } from '../fields/FormPage';

import { changeAccount } from './changeAccount';
import { NewPasswordFields } from './NewPasswordFields';

/** A new password for a rider who can't log in. */
export function ForgetPassPage() {
  const form = useAccountForm();
  const [checked, setChecked] = useState(false);

  const submit = async () => {
    // Consent comes first, so without the tick nothing is sent to the server.
    if (!hasAgreed(checked)) return;
    if (await changeAccount(form, changePass)) routerHelper.navigateForAPI('LoginPage');
  };

  return (
    <FormPage
      title="忘记密码"
      footer={<AgreementConsent checked={checked} onChange={setChecked} />}
    >
      <NewPasswordFields form={form} onSubmit={submit} />
      <UIButton title="重置密码" onPress={submit} />
    </FormPage>
  );
}
