/*
 * Asks for a name and a phone number over the page and hands them on as JSON text. The fields
 * write into a ref and submitting reads it, so typing causes no render; only the error text is
 * state. The form does not close itself after a submit: the parent has to unmount it, and the
 * typed text goes with it.
 */
import { useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Mark } from '@/components/Mark';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

interface Props {
  /** Gets the JSON text of the name and the number. */
  onSubmit: (condition: string) => Promise<void>;
  /**
   * Called by the close icon and by the overlay's own close request, but not after a submit.
   */
  onClose: () => void;
}

const PHONE_LENGTH = 11;

/** Asks who shall get the coupon. Mount it only while it is to show. */
export function ClaimForm({ onSubmit, onClose }: Props) {
  // The fields are given no value to show, so this is the one place where the form keeps what was
  // typed. A new mount starts with both empty.
  const typed = useRef({ name: '', phone: '' });
  // Empty means no error. The text element stays mounted even then, with a minimum height, so the
  // button below does not jump when a message appears.
  const [error, setError] = useState('');
  // Each press judges the number afresh, so a message from an earlier press goes away before
  // anything is sent.
  const submit = async () => {
    // The length decides: 10 or 12 characters set the error and send nothing, 11 go through.
    const isValid = typed.current.phone.length === PHONE_LENGTH;
    setError(isValid ? '' : '请输入正确的手机号码');
    // The text has the form {"name":"…","phone":"…"}. Awaiting it keeps the promise given to the
    // button pending until the parent is done.
    if (isValid) await onSubmit(JSON.stringify(typed.current));
  };
  return (
    <Overlay label="填写表单" onRequestClose={onClose}>
      <Dimmed deep>
        <KeyboardAvoidingView behavior="padding" style={styles.column}>
          <Icon source={imgs.Coupons.closeIcon} label="关闭" onPress={onClose} width={s(28)} />
          <View style={styles.panel}>
            <Mark source={imgs.Coupons.modalBg} width={s(96)} height={s(64)} style={styles.mark} />
            <Text style={styles.title} role="heading">
              填写表单
            </Text>
            <View style={styles.box}>
              <Row name="姓名" onChange={(name) => (typed.current.name = name)} />
              <Row name="手机号" numeric onChange={(phone) => (typed.current.phone = phone)} />
              <Text style={styles.error} role={error ? 'alert' : undefined} aria-live="polite">
                {error}
              </Text>
              <UIButton title="提交" onPress={submit} containerStyle={styles.submit} />
            </View>
          </View>
        </KeyboardAvoidingView>
      </Dimmed>
    </Overlay>
  );
}

interface RowProps {
  name: string;
  numeric?: boolean;
  onChange: (text: string) => void;
}

/**
 * The name is used twice: 姓名 stands at the left and becomes 请输入姓名 as the label of the field.
 */
const Row = ({ name, numeric, onChange }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <TextField
      label={`请输入${name}`}
      numeric={numeric}
      onChangeText={onChange}
      style={styles.field}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  panel: { width: s(315), padding: s(10), borderRadius: s(14), backgroundColor: colors.primary },
  mark: { position: 'absolute', top: 0, right: s(8) },
  title: { padding: s(12), fontSize: s(20), fontWeight: 'bold', color: colors.surface },
  box: { padding: s(16), paddingTop: s(6), borderRadius: s(10), backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  name: { width: s(72), fontSize: s(16) },
  field: { flex: 1, minWidth: 0, minHeight: s(52) },
  error: {
    minHeight: s(32),
    paddingTop: s(6),
    fontSize: s(12),
    textAlign: 'right',
    color: colors.primary,
  },
  submit: { width: '100%', height: s(44) },
});
