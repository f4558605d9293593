import { changePass } from '@/api/account';
import { deleteKeys } from '@/app/session';
import { UIButton } from '@/components/UIButton';

import { useAccountForm } from '../fields/AccountForm';
import { FormPage } from '../fields/FormPage';
import { openLogin } from '../session/leave';

import { changeAccount } from './changeAccount';
import { NewPasswordFields } from './NewPasswordFields';

/** A new password for a rider who is logged in, and then logs in anew. The ride codes stay theirs. */
export function ModifyPassPage() {
  const form = useAccountForm();

  const submit = async () => {
    if (!(await changeAccount(form, changePass))) return;
    await openLogin(deleteKeys(['token', 'userId', 'userInfo']));
  };

  return (
    <FormPage title="修改登录密码">
      <NewPasswordFields form={form} onSubmit={submit} />
      <UIButton title="修改密码" onPress={submit} />
    </FormPage>
  );
}
