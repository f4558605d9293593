/*
 * Shows the holder's name, identity number, card number and face from one card record. Name and
 * identity number are decrypted while drawing; nothing is loaded or kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElderlyCardRecord } from '@/api/elderlyCard';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { decryptAES } from '@/utils/ciphers';
import { maskIdCard } from '@/utils/masks';
import { s } from '@/utils/scaleSize';

import { FacePhoto } from '../FacePhoto';
import { large } from '../largeType';

/** Whose code it is. */
export function HolderCard({ card }: { card: ElderlyCardRecord }) {
  const { oldManYktNo, picture } = card;
  // A record without a user still has something to read from: both fields are then undefined, and
  // decryptAES gets '' for each.
  const { trueName, idCardAll } = card.userVo?.tblUsers ?? {};
  const edit = () => routerHelper.navigate({ name: 'ElderlyCardNumPage', params: { oldManYktNo } });
  // The identity number is masked after it is decrypted, since the mask has to count the
  // characters of the plain number.
  return (
    <View style={[large.card, styles.card]}>
      <Row label="姓名" value={decryptAES(trueName ?? '')} />
      <Row label="身份证号" value={maskIdCard(decryptAES(idCardAll ?? ''))} />
      <Row label="敬老卡号" value={oldManYktNo || '未填写'}>
        <Button label="编辑" onPress={edit} style={styles.edit} textStyle={large.linkText} />
      </Row>
      <Row label="人脸录入" value={picture ? undefined : '未录入'}>
        {!!picture && <FacePhoto uri={`data:image/jpg;base64,${picture}`} side={s(150)} />}
      </Row>
    </View>
  );
}

/**
 * A row with a child, such as the edit button, is not one accessible element, because that would
 * keep a screen reader from reaching the button. The value is left out only when undefined, as it
 * is when a photo takes its place.
 */
const Row = (props: { label: string; value?: string; children?: ReactNode }) => (
  <View accessible={!props.children} style={large.row}>
    <Text style={[large.text, styles.label]}>{props.label}</Text>
    {props.value !== undefined && <Text style={[large.text, styles.value]}>{props.value}</Text>}
    {props.children}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingBottom: s(14) },
  label: { minWidth: s(90), color: colors.secondaryText },
  value: { flexGrow: 1, maxWidth: '100%' },
  edit: { minWidth: s(48), minHeight: s(48), alignItems: 'flex-end', justifyContent: 'center' },
});
