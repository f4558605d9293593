import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { pause } from '@/utils/pause';
import { s } from '@/utils/scaleSize';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { enterInvitationCode } from './enterInvitationCode';

interface Props {
  /** Over the home page after a login, or on a screen of its own. */
  isFrom: 'homePage' | 'mainPage';
  /** Gets each text that the rider is told, and after a success "goBack" or "goBackMain". */
  onMsg: (text: string) => void;
}

/** How long the rider can read that it went well. */
const READING_MS = 500;

const rules = [
  '1.邀请码的有效期:新用户首次激活APP7天以内;',
  '2.同一设备、同一账户只能输入一次邀请码;自己的邀请码或 已经被自己邀请的好友的邀请码均不可提交;',
  '3.对于下述场景，平台将自动为你关联好友的邀请码:通过点击好友发出的邀请链接且微信授权成功，然后用同一微信账号授权登录APP;',
  '4.平台严厉打击使用APP分身软件、群控系统等作弊行为，此类行为将视为无效邀请。',
];

/** Where a new rider enters the code of the friend who brought them. */
export function InvitationCode({ isFrom, onMsg }: Props) {
  const code = useRef('');
  const screen = useScreenLife();
  const run = useOneAtATime();

  const submit = async () => {
    const { accepted, text } = await enterInvitationCode(code.current);
    // A refusal no longer matters to a rider who has gone on.
    if (!accepted && !screen.isOpen()) return;
    (accepted ? toastUtil.success : toastUtil.fail)(text);
    onMsg(text);
    if (!accepted) return;
    await pause(READING_MS);
    onMsg(isFrom === 'homePage' ? 'goBack' : 'goBackMain');
  };

  return (
    <View style={styles.form}>
      <TextField
        label="填写好友邀请码"
        enterKeyHint="go"
        onChangeText={(text) => (code.current = text)}
        onSubmitEditing={() => void run(submit)}
        style={styles.field}
      />
      <UIButton title="提交" onPress={() => run(submit)} containerStyle={styles.submit} />
      <Text style={styles.rule}>温馨提示</Text>
      {rules.map((rule) => (
        <Text key={rule} style={styles.rule}>
          {rule}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: s(24) },
  field: {
    minHeight: s(52),
    paddingHorizontal: s(16),
    borderRadius: s(12),
    textAlign: 'center',
    backgroundColor: colors.background,
  },
  submit: { alignSelf: 'center', marginVertical: s(24) },
  rule: { marginBottom: s(6), fontSize: s(12), lineHeight: s(19), color: colors.secondaryText },
});
