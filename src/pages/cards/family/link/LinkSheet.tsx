/*
 * Draws the sheet in which the rider fills in a card's details. The open flag and the kind come
 * from the observed `CardLinking`, and the kind picks the title and the rows out of `linkForms`.
 * Text flows back through `linking.type` at every change, and the two buttons ask the same object
 * to send a code or to link. Only the countdown belongs to the sheet itself.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Announcement } from '@/components/Announcement';
import { Button } from '@/components/Button';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCountDown } from '@/utils/useCountDown';

import type { CardLinking } from './CardLinking';
import { fields, linkForms, type Field } from './linkForms';

const SMS_PAUSE_SECONDS = 60;

/** The form of either kind of card. The countdown runs on while it is closed. */
export function LinkSheet({ linking }: { linking: CardLinking }) {
  const { kind, isOpen } = useObserved(linking);
  // `left` is undefined before the first code is asked for, then counts the seconds, and is 0 once
  // they have run out.
  const { left, startCountDown } = useCountDown('familyCard', SMS_PAUSE_SECONDS);
  const { title, rows } = linkForms[kind];

  // With `left` undefined the button reads 获取验证码, at 42 it reads 42秒后重新发送 and is disabled, and at
  // 0 it reads 重新获取. Zero is falsy, so the button can be pressed again at that moment.
  const idleText = left === undefined ? '获取验证码' : '重新获取';
  const smsButton = (
    <Button
      label={left ? `${left}秒后重新发送` : idleText}
      disabled={!!left}
      onPress={() => linking.sendSmsCode(startCountDown)}
      style={styles.sms}
      textStyle={[styles.smsText, !!left && styles.waiting]}
    />
  );

  // The sheet stays in the tree while closed and is only told to be invisible, which is why the
  // countdown outlives a closing. The announcement has a text at `left === 0` alone, not before
  // the first code.
  return (
    <Sheet visible={isOpen} title={title} onlyByMark onRequestClose={linking.close}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
        {rows.map((field) => (
          <Row key={field} field={field} linking={linking}>
            {field === 'code' && smsButton}
          </Row>
        ))}
      </ScrollView>
      <UIButton title="确认关联" onPress={() => linking.link()} containerStyle={styles.confirm} />
      <Announcement text={left === 0 ? '可以重新获取验证码' : ''} />
    </Sheet>
  );
}

interface RowProps {
  field: Field;
  linking: CardLinking;
  children: ReactNode;
}

/**
 * `children` is the code button in the `code` row and `false`, which draws nothing, in the others.
 */
function Row({ field, linking, children }: RowProps) {
  const { label, placeholder } = fields[field];
  // The field keeps its own text after mounting, so it needs only a starting value. Holding the
  // first one in state keeps `defaultValue` the same while `linking.typed` changes with each
  // keystroke; a row mounted anew starts from what was typed before.
  const [first] = useState(linking.typed[field]);
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TextField
        label={placeholder}
        numeric={field === 'phone'}
        defaultValue={first}
        onChangeText={(text) => linking.type(field, text)}
        style={styles.field}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: s(20) },
  row: {
    minHeight: s(54),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  label: { minWidth: s(72), fontSize: s(16) },
  field: { flex: 1, minWidth: 0 },
  sms: { minHeight: s(44), justifyContent: 'center', paddingLeft: s(8) },
  smsText: { fontSize: s(15), color: colors.primary },
  waiting: { color: colors.secondaryText },
  confirm: { alignSelf: 'center', marginTop: s(16) },
});
