import { StyleSheet, View } from 'react-native';

import type { InvitedFriend } from '@/api/invitations';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { Panel } from '../looks/Panel';
import { useTheme } from '../looks/Themed';

/** Nothing until the rider has invited somebody. */
export function InviteRecordList({ friends }: { friends: InvitedFriend[] }) {
  const { accent } = useTheme();
  if (friends.length === 0) return null;
  return (
    <Panel title="邀请记录">
      <Text style={styles.sum}>
        您已成功邀请 <Text style={{ fontWeight: 'bold', color: accent }}>{friends.length}</Text>{' '}
        位好友
      </Text>
      <Row isHead fields={['邀请名单', '邀请时间', '状态']} />
      {friends.map(({ invUserNo, invUserPhone, createTime }) => (
        <Row
          key={invUserNo}
          fields={[invUserPhone, formatTime(createTime, 'YYYY-MM-DD HH:mm:ss'), '邀请成功']}
        />
      ))}
    </Panel>
  );
}

const WIDTHS = [3, 4.4, 2];

const Row = ({ fields, isHead }: { fields: string[]; isHead?: boolean }) => (
  <View style={styles.row} accessible>
    {fields.map((field, at) => (
      <Text key={at} style={[styles.field, isHead && styles.head, { flex: WIDTHS[at] }]}>
        {field}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sum: { fontSize: s(14), textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { fontSize: s(12), textAlign: 'center', color: colors.secondaryText },
  head: { fontWeight: 'bold', color: colors.text },
});
