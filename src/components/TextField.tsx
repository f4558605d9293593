import { useContext, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { s } from '@/utils/scaleSize';

import { FontIncrement } from './FontIncrement';
import { NoteUse } from './overlay/NoteUse';
import { colors, LARGEST_FONT_SCALE } from './theme';

interface Props extends Omit<TextInputProps, 'secureTextEntry' | 'inputMode' | 'keyboardType'> {
  /** What it is for. Stands in the empty field unless there is a `placeholder`. */
  label: string;
  /** Hides what is typed. */
  secure?: boolean;
  numeric?: boolean;
  /** For an amount or a phone number: on iPhones the `numeric` one has digits only. */
  keypad?: 'decimal' | 'tel';
  ref?: Ref<TextInput>;
}

/**
 * A line to type in. Give it `defaultValue` and keep what `onChangeText` tells in a ref, and nothing
 * is drawn anew while the rider types; `value` is for a field that others fill in too.
 */
export function TextField({ label, secure, numeric, keypad, style, onFocus, ...props }: Props) {
  const increment = useContext(FontIncrement);
  const noteUse = useContext(NoteUse);
  const look = [styles.field, style];
  const { fontSize = 0 } = StyleSheet.flatten(look);
  return (
    <TextInput
      aria-label={label}
      placeholder={label}
      placeholderTextColor={colors.faintText}
      secureTextEntry={secure}
      inputMode={keypad ?? (numeric ? 'numeric' : 'text')}
      autoCapitalize="none"
      autoCorrect={false}
      maxFontSizeMultiplier={LARGEST_FONT_SCALE}
      {...props}
      onFocus={(event) => {
        noteUse({ current: event.currentTarget });
        onFocus?.(event);
      }}
      style={[look, { fontSize: fontSize + increment }]}
    />
  );
}

const styles = StyleSheet.create({
  /** The cursor shows where one is; a browser's frame around it would only disturb. */
  field: {
    // A browser's own least width would push what stands beside it out of the row.
    minWidth: 0,
    minHeight: s(44),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: s(16),
    color: colors.text,
  },
});
