/*
 * Puts phone, code and password fields in one column, for pages that set a new password.
 */
import type { AccountForm } from '../fields/AccountForm';
import { CodeButton } from '../fields/CodeButton';
import { CodeField } from '../fields/CodeField';
import { PasswordField } from '../fields/PasswordField';
import { PhoneField } from '../fields/PhoneField';

interface Props {
  /**
   * All the fields and the code button share this one form, so they work on the same values.
   */
  form: AccountForm;
  phoneLabel?: string;
  /**
   * Handed to the password field, the last one.
   */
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
