import type { ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';

import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { AccountForm, FieldName } from './AccountForm';

interface Props extends Pick<TextInputProps, 'autoComplete' | 'maxLength'> {
  form: AccountForm;
  field: FieldName;
  label: string;
  numeric?: boolean;
  secure?: boolean;
  /** Enter does what the form's button does. */
  onSubmit?: () => void;
  /** The field's own button. */
  children?: ReactNode;
}

/** One line of an account form. */
export const FormField = ({ form, field, onSubmit, children, ...props }: Props) => (
  <View style={styles.row}>
    <TextField
      {...props}
      defaultValue={form[field]}
      onChangeText={(text) => form.type(field, text)}
      onSubmitEditing={onSubmit}
      style={styles.input}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: s(12),
    borderRadius: s(12),
    backgroundColor: colors.background,
  },
  input: { flex: 1, minHeight: s(52), paddingHorizontal: s(16), fontSize: s(15) },
});
