/*
 * Takes the name and number of a new passenger and has them stored through addPassenger. Both
 * fields must be filled; nothing else is checked here. After a success the screen closes by
 * itself, and after a failure it stays open with what was typed, so the rider can press again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { answerOf } from '@/api/answers';
import { useScreenLife } from '@/app/useScreenLife';
import { ListPage } from '@/components/ListPage';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';

import { addPassenger } from './addPassenger';

/**
 * Time to read the success message before the screen goes back.
 */
const READING_MS = 1000;

export function AddPassengersPage() {
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  const screen = useScreenLife();

  const save = async () => {
    // The checks run in the order of the fields, and the first empty one ends the attempt with its
    // message.
    if (!name) return toastUtil.message('请输入姓名');
    if (!number) return toastUtil.message('请输入身份证号');
    if (!(await screen.withProgress('', answerOf(addPassenger({ name, number }))))) return;
    toastUtil.success('添加成功');
    await screen.goBackAfter(READING_MS);
  };

  return (
    <ListPage title="添加乘车人">
      <View style={look.card}>
        <Text style={look.title} role="heading">
          请输入身份信息
        </Text>
        <Field name="姓名" onChange={setName} />
        <Field name="身份证号" onChange={setNumber} />
      </View>
      <BlueButton title="确认" onPress={save} />
    </ListPage>
  );
}

/**
 * The field's text is not fed back into it: it only reports changes, and the page keeps them for
 * saving.
 */
const Field = ({ name, onChange }: { name: string; onChange: (text: string) => void }) => (
  <View style={[look.row, styles.row]}>
    <Text style={styles.name}>
      {name}
      <Text style={styles.star}>*</Text>
    </Text>
    <TextField label={`请输入${name}`} onChangeText={onChange} style={styles.field} />
  </View>
);

const styles = StyleSheet.create({
  row: { paddingTop: s(8), borderTopWidth: 1, borderColor: colors.line },
  name: { minWidth: s(88), fontSize: s(15) },
  star: { color: colors.primary },
  field: { flex: 1, minWidth: 0, fontSize: s(15) },
});
