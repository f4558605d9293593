import { useContext, useState, type ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';

import { FontIncrement } from '@/components/FontIncrement';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { AccountForm, FieldName } from './AccountForm';

interface Props extends Pick<TextInputProps, 'autoComplete' | 'maxLength'> {
  form: AccountForm;
  field: FieldName;
  label: string;
  /** The label takes smaller letters to fit into the empty field, whatever the rider's own size. */
  longLabel?: boolean;
  numeric?: boolean;
  secure?: boolean;
  /** The last field's key on the keyboard does what the form's button does; the others' go on. */
  onSubmit?: () => void | Promise<void>;
  /** The field's own button. */
  children?: ReactNode;
}

/** One line of an account form. */
export function FormField({ form, field, longLabel, onSubmit, children, ...props }: Props) {
  const [focused, setFocused] = useState(false);
  const [empty, setEmpty] = useState(!form[field]);
  const increment = useContext(FontIncrement);
  const hasLongLabel = longLabel && empty;

  const type = (text: string) => {
    form.type(field, text);
    setEmpty(!text);
  };

  return (
    <View style={[styles.row, focused && styles.focused]}>
      <FontIncrement value={hasLongLabel ? Math.min(increment, 1) : increment}>
        <TextField
          {...props}
          ref={(input) => form.place(field, input)}
          defaultValue={form[field]}
          onChangeText={type}
          enterKeyHint={onSubmit ? 'go' : 'next'}
          submitBehavior={onSubmit ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={() => (onSubmit ? void onSubmit() : form.goOnFrom(field))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[styles.input, hasLongLabel && styles.longLabel]}
        />
      </FontIncrement>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: s(12),
    borderWidth: 1,
    borderColor: colors.background,
    borderRadius: s(12),
    backgroundColor: colors.background,
  },
  focused: { borderColor: colors.primary },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: s(50),
    paddingLeft: s(14),
    fontSize: s(15),
  },
  /** It may reach under the empty edge of the field's button. */
  longLabel: { marginRight: -s(10), fontSize: s(11) },
});
