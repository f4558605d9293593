import { useRef } from 'react';
import { Image, StyleSheet, View, type TextInput } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Icon } from './Icon';
import { TextField } from './TextField';
import { colors } from './theme';

interface Props {
  /** What it searches. */
  label: string;
  /** Only where others fill it in too; the rider can then clear it with a tap. */
  value?: string;
  onChangeText: (text: string) => void;
  /** The keyboard's key for searching. */
  onSubmit?: () => void;
  autoFocus?: boolean;
  /** False where the screen has a button of its own for it. */
  clearable?: boolean;
}

export function SearchBox(props: Props) {
  const { label, value, onChangeText, onSubmit, autoFocus, clearable = true } = props;
  const field = useRef<TextInput>(null);
  const clear = () => {
    onChangeText('');
    field.current?.focus();
  };
  return (
    <View style={styles.box}>
      <Image source={imgs.common.sousuo} style={styles.icon} />
      <TextField
        ref={field}
        label={label}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        autoFocus={autoFocus}
        returnKeyType="search"
        style={styles.field}
      />
      {clearable && !!value && (
        <Icon source={imgs.common.s_close} label="清除" onPress={clear} width={s(18)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    marginHorizontal: s(15),
    paddingLeft: s(14),
    borderRadius: s(22),
    backgroundColor: colors.background,
  },
  icon: { width: s(18), height: s(18) },
  field: { flex: 1, fontSize: s(15) },
});
