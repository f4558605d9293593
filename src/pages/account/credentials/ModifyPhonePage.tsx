/*
 * Changes the account's phone number and ends the session afterwards. The number typed here is the
 * new one, and the code goes to it.
 */
import { turnPhone } from '@/api/account';
import { endSession } from '@/app/session';
import { UIButton } from '@/components/UIButton';

import { useAccountForm } from '../fields/AccountForm';
import { FormPage } from '../fields/FormPage';
import { openLogin } from '../session/leave';

import { changeAccount } from './changeAccount';
import { NewPasswordFields } from './NewPasswordFields';

/** Moves the account to another phone number, with which the rider then logs in. */
export function ModifyPhonePage() {
  const form = useAccountForm();

  const submit = async () => {
    // The session ends only after a successful change; a refused one leaves the rider on this
    // screen, still logged in.
    if (await changeAccount(form, turnPhone)) await openLogin(endSession());
  };

  return (
    <FormPage title="修改手机号">
      <NewPasswordFields form={form} phoneLabel="请输入新手机号" onSubmit={submit} />
      <UIButton title="修改手机号" onPress={submit} />
    </FormPage>
  );
}
