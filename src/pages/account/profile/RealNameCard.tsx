/*
 * Shows the verified name and identity number, masked, with buttons to edit and to delete them.
 * Both values arrive encrypted in the user record; they are decrypted while rendering and masked
 * at once, so the full text doesn't reach the rows.
 */
import { StyleSheet, View } from 'react-native';

import type { UserRecord } from '@/api/userRecord';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { decryptAES } from '@/utils/ciphers';
import { maskIdCard, maskName } from '@/utils/masks';
import { s } from '@/utils/scaleSize';

interface Props {
  /**
   * `trueName` and `idCardAll` may be missing; an empty string then goes to `decryptAES`.
   * Decrypting must come before masking, which would otherwise cut into the ciphertext.
   */
  user: UserRecord;
  /**
   * Deletes nothing by itself: the profile page passes a step that asks the rider first.
   */
  onDelete: () => void;
}

/** Whom the rider has proved to be. */
export const RealNameCard = ({ user, onDelete }: Props) => (
  <View>
    <View style={styles.header}>
      <Text style={styles.title} role="heading">
        实名信息
      </Text>
      <Button
        label="编辑"
        onPress={() => routerHelper.navigate('RealNameEditPage')}
        style={styles.action}
        textStyle={styles.actionText}
      />
      <Button label="删除" onPress={onDelete} style={styles.action} textStyle={styles.actionText} />
    </View>
    <ListGroup>
      <ListRow label="姓名" value={maskName(decryptAES(user.trueName ?? ''))} />
      <ListRow label="身份证" value={maskIdCard(decryptAES(user.idCardAll ?? ''))} />
    </ListGroup>
  </View>
);

/**
 * The title's `flex: 1` pushes both buttons to the right edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: s(16) },
  title: { flex: 1, fontSize: s(13), color: colors.secondaryText },
  action: { minWidth: s(52), minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: s(14), color: colors.primary },
});
