import type { AccountForm } from './AccountForm';
import { FormField } from './FormField';

interface Props {
  form: AccountForm;
  onSubmit?: () => void | Promise<void>;
}

/** The code of a text message, which phones offer to fill in. */
export const CodeField = (props: Props) => (
  <FormField
    {...props}
    field="idecode"
    label="请输入验证码"
    numeric
    maxLength={6}
    autoComplete="one-time-code"
  />
);
