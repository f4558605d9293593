/*
 * Draws the password line of a form, with an icon that shows or hides what is typed. The text
 * itself goes into the form object, so switching the view leaves it untouched.
 */
import { useState } from 'react';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { s } from '@/utils/scaleSize';

import type { AccountForm } from './AccountForm';
import { FormField } from './FormField';

interface Props {
  form: AccountForm;
  /** The rider chooses a password, instead of giving the one that there is. */
  isNew?: boolean;
  /**
   * Left out, the keyboard's key looks for a later field, and none follows the password.
   */
  onSubmit?: () => void | Promise<void>;
}

export function PasswordField({ isNew = false, ...props }: Props) {
  // Starts hidden each time the field is mounted.
  const [shown, setShown] = useState(false);
  return (
    <FormField
      {...props}
      field="password"
      label={isNew ? '设置6位数以上的密码，至少包含字母和数字' : '请输入密码'}
      longLabel={isNew}
      secure={!shown}
      autoComplete={isNew ? 'new-password' : 'current-password'}
    >
      <Icon
        source={shown ? imgs.loginreg.show_pass : imgs.loginreg.hide_pass}
        label={shown ? '隐藏密码' : '显示密码'}
        onPress={() => setShown(!shown)}
        width={s(20)}
      />
    </FormField>
  );
}
