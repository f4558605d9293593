/*
 * Wraps a text field with a mark that empties it, shown only while there is text. The text lives
 * here, and the parent hears of each change through `onChangeText`.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { TextField } from '@/components/TextField';
import { s } from '@/utils/scaleSize';

/**
 * `value` is left out because the field sets it itself, and `onChangeText` becomes required as the
 * parent's only way to learn the text.
 */
interface Props extends Omit<ComponentProps<typeof TextField>, 'value'> {
  onChangeText: (text: string) => void;
}

/** A field that fills the rest of its row, with a mark that empties it. It keeps its own text. */
export function ClearableField({ defaultValue = '', onChangeText, style, ...field }: Props) {
  // `defaultValue` counts on the first render only; a later change of it does not reach the field.
  const [text, setText] = useState(defaultValue);
  // Typing and the mark both pass through here, so the parent is told of the emptied text, too.
  const change = (typed: string) => {
    setText(typed);
    onChangeText(typed);
  };
  return (
    <View style={styles.row}>
      <TextField {...field} value={text} onChangeText={change} style={[styles.field, style]} />
      {!!text && (
        <Icon
          source={imgs.common.s_close}
          label="清除"
          onPress={() => change('')}
          width={s(16)}
          style={styles.clear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, minWidth: 0, fontSize: s(14) },
  clear: { marginRight: -s(14) },
});
