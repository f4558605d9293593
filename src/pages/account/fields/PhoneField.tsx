/*
 * Draws the phone number line of a form; its length is not limited here but checked by the form's
 * hasPhone.
 */
import type { ReactNode } from 'react';

import type { AccountForm } from './AccountForm';
import { FormField } from './FormField';

interface Props {
  form: AccountForm;
  label?: string;
  /** The button that sends the code. */
  children?: ReactNode;
}

export const PhoneField = ({ label = '请输入手机号', ...props }: Props) => (
  <FormField {...props} field="phone" label={label} numeric autoComplete="tel" />
);
