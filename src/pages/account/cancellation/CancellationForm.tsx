/*
 * Takes a phone number and a reason and hands both to `askToCancel` when the button is pressed.
 * Nothing is compared or sent here: the check against the account, the question and the request
 * are left to that function. The date under the reason is only shown, not handed on.
 */
import dayjs from 'dayjs';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScreenLife } from '@/app/useScreenLife';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { askToCancel } from './cancelAccount';

/** The rider's phone number, as a check, and why they leave. */
export function CancellationForm() {
  const screen = useScreenLife();
  // A ref, since nothing drawn depends on the text: typing does not draw the form again, and the
  // button reads the latest text when pressed. Until the rider types, both are empty strings.
  const typed = useRef({ phone: '', reason: '' });
  return (
    <>
      <ListGroup>
        <ListRow label="手机号：">
          <TextField
            label="应和您的登录手机号一致"
            numeric
            onChangeText={(text) => (typed.current.phone = text)}
            style={styles.phone}
          />
        </ListRow>
      </ListGroup>
      <View style={styles.card}>
        <TextField
          label="请输入您的注销原因（255字符以内）"
          multiline
          onChangeText={(text) => (typed.current.reason = text)}
          style={styles.reason}
        />
        <Text style={styles.time}>{dayjs().format('YYYY-MM-DD HH:mm')}</Text>
      </View>
      <UIButton
        title="申请注销"
        onPress={() => askToCancel(screen, typed.current.phone, typed.current.reason)}
        containerStyle={styles.submit}
      />
    </>
  );
}

/**
 * Without `textAlignVertical`, Android would centre the text in the tall reason field.
 */
const styles = StyleSheet.create({
  phone: { flex: 1, minWidth: 0, fontSize: s(14) },
  card: { padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  reason: { minHeight: s(120), fontSize: s(14), textAlignVertical: 'top' },
  time: { fontSize: s(12), textAlign: 'right', color: colors.faintText },
  submit: { alignSelf: 'center' },
});
