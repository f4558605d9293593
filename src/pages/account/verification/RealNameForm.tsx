/*
 * Collects name and card number, checks them locally, and lets the calling page ask the server.
 * Typed text gathers in a ref that `submit` reads. From there the path is fixed: local problem,
 * server verdict, success toast, and then the page's own next step.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { RichTextPart } from '@/app/richText/RichTextPart';
import { useRichText } from '@/app/richText/useRichText';
import type { ScreenLife } from '@/app/ScreenLife';
import { useScreenLife } from '@/app/useScreenLife';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { problemOf, type TypedIdentity } from './identity';

interface Props {
  title: string;
  tip?: string;
  /** The account's phone number. */
  phone?: string;
  /** Asks the server whether name and number belong together; nothing where it doesn't say. */
  verify: (identity: TypedIdentity) => Promise<boolean | undefined>;
  /**
   * Runs only after a match and may navigate with the screen it is given; a returned promise is
   * awaited.
   */
  onVerified: (screen: ScreenLife) => void | Promise<void>;
}

/**
 * One text serves as name, module and page of the article.
 */
const DESCRIPTION = '实名认证描述';

/** Asks for a rider's name and identity-card number. */
export function RealNameForm({ title, tip, phone, verify, onVerified }: Props) {
  // A ref, since nothing drawn depends on the typed text: typing causes no new render, and
  // `submit` still reads the latest values.
  const typed = useRef<TypedIdentity>({ trueName: '', idCard: '' });
  const instructions = useRichText({ name: DESCRIPTION, module: DESCRIPTION, page: DESCRIPTION });

  const screen = useScreenLife();
  // Shared by the button and the card number's submit key, so both ways of sending pass through
  // the same runner.
  const run = useOneAtATime();

  const tell = (heading: string, content: string) =>
    void screen.ask({ title: heading, content, buttons: [{ text: '知道了', primary: true }] });

  const submit = async () => {
    const problem = problemOf(typed.current);
    if (problem) return tell('提示', problem);
    const matches = await screen.whileOpen(verify(typed.current));
    // No verdict ends the attempt without a dialog, and the typed text stays for another try. This
    // has to come before the next check, which would take undefined for a mismatch.
    if (matches === undefined) return;
    if (!matches) return tell('认证失败', '实名信息不匹配，请核实后申请');
    toastUtil.success('认证成功');
    // Awaited before `onVerified`, because the pages using this form navigate there, by going back
    // or by resetting to the main tab.
    await screen.untilInFront();
    await onVerified(screen);
  };

  return (
    <ListPage title={title}>
      {!!tip && <Text style={styles.tip}>{tip}</Text>}
      <ListGroup>
        <ListRow label="手机号" value={phone || '尚未登陆'} />
        <ListRow label="姓名">
          <TextField
            label="请输入您的姓名"
            autoComplete="name"
            onChangeText={(text) => (typed.current.trueName = text)}
            style={styles.field}
          />
        </ListRow>
        <ListRow label="身份证号">
          <TextField
            label="请输入您的身份证号"
            onChangeText={(text) => (typed.current.idCard = text)}
            onSubmitEditing={() => void run(submit)}
            style={styles.field}
          />
        </ListRow>
      </ListGroup>
      <UIButton title="提交认证" onPress={() => run(submit)} containerStyle={styles.submit} />
      <View style={styles.instructions}>
        <RichTextPart of={instructions} />
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  tip: {
    marginHorizontal: -s(12),
    marginTop: -s(8),
    paddingVertical: s(10),
    fontSize: s(12),
    textAlign: 'center',
    color: '#B8434A',
    backgroundColor: '#FDF0F0',
  },
  field: { flex: 1, minWidth: 0, fontSize: s(14), textAlign: 'right' },
  submit: { alignSelf: 'center' },
  instructions: { paddingHorizontal: s(16) },
});
