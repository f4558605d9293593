import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRichText } from '@/app/richText/useRichText';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { showDialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { UIButton } from '@/components/UIButton';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';

import { problemOf, type Identity } from './Identity';

interface Props {
  title: string;
  tip?: string;
  /** The account's phone number. */
  phone?: string;
  /** Gets what may be right. */
  onSubmit: (identity: Identity) => Promise<void>;
}

const DESCRIPTION = '实名认证描述';

/** Asks for a rider's name and identity-card number. */
export function RealNameForm({ title, tip, phone, onSubmit }: Props) {
  const typed = useRef<Identity>({ trueName: '', idCard: '' });
  const instructions = useRichText({ name: DESCRIPTION, module: DESCRIPTION, page: DESCRIPTION });

  const onOk = () => {
    const problem = problemOf(typed.current);
    if (!problem) return void onSubmit(typed.current);
    showDialog({ title: '提示', content: problem, buttons: [{ text: '知道了', primary: true }] });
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
            onSubmitEditing={onOk}
            style={styles.field}
          />
        </ListRow>
      </ListGroup>
      <UIButton title="提交认证" onPress={onOk} containerStyle={styles.submit} />
      {!!instructions && (
        <View style={styles.instructions}>
          <WebViewHtmlView content={instructions} />
        </View>
      )}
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
