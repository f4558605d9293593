/*
 * Shows the family members as cards that can be swiped, with a button to add another. Rows and
 * head count both come from the constant `familyList`, so the list is the same each time the page
 * opens. The one thing that changes is the remark beside a member, which each `Remark` keeps for
 * itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { ShadowCard } from '@/components/ShadowCard';
import { SwipeRow } from '@/components/SwipeRow';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

/** No server knows of members yet: the screen shows a sample, and keeps nothing. */
const familyList = [{ id: 1, phone: '138****0002', added: '2024-08-04' }];

/**
 * Needs nothing from the page, so it stands outside and is the same function at every render.
 */
const add = () => routerHelper.navigate('AddFamilyMemberPage');

/**
 * The head count follows the length of the list: one entry reads 1人. The label of a row joins the
 * phone and the date into one phrase, while the two texts inside show them on separate lines.
 */
export const MyFamilyPage = () => (
  <ListPage
    title="我的家"
    rightView={<Text style={styles.count}>{`${familyList.length}人`}</Text>}
    footer={<UIButton title="添加新成员" onPress={add} />}
  >
    {familyList.map(({ id, phone, added }) => (
      <ShadowCard key={id} cornerRadius={s(12)} style={styles.card}>
        <SwipeRow
          label={`${phone}，添加于${added}`}
          action={{ label: '删除', onPress: () => {} }}
          trailing={<Remark />}
          style={styles.member}
        >
          <Text style={styles.phone}>{phone}</Text>
          <Text style={styles.added}>{`添加于${added}`}</Text>
        </SwipeRow>
      </ShadowCard>
    ))}
  </ListPage>
);

/**
 * Starts as a button and turns into a text field when pressed. Nothing sets `isEdit` back, so the
 * field stays until the row is mounted anew, and its text lives in the field alone.
 */
function Remark() {
  const [isEdit, setEdit] = useState(false);
  // Field and button share the `remark` style, so the swap leaves the width as it was; `autoFocus`
  // lets the rider type without a second tap.
  if (isEdit) return <TextField label="添加备注" autoFocus style={[styles.remark, styles.field]} />;
  return (
    <Button
      label="添加备注"
      onPress={() => setEdit(true)}
      style={styles.remark}
      textStyle={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  count: { marginRight: s(16), fontSize: s(10) },
  card: { width: s(334), alignSelf: 'center', overflow: 'hidden' },
  member: { minHeight: s(72), justifyContent: 'center', gap: s(4), paddingLeft: s(16) },
  phone: { fontSize: s(16) },
  added: { fontSize: s(11), color: colors.faintText },
  remark: { width: s(100), justifyContent: 'center', marginRight: s(16) },
  field: { fontSize: s(14), textAlign: 'right' },
  link: { fontSize: s(14), textAlign: 'right', color: colors.primary },
});
