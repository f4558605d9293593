/*
 * Shows how many friends have come and a table of them, one row each in the order given. The last
 * column is a fixed text, since being in the list is what counts as success.
 */
import type { InvitedFriend } from '@/api/invitations';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';

import { Panel } from '../looks/Panel';
import { Table } from '../looks/Table';
import { texts } from '../looks/texts';
import { useTheme } from '../looks/Themed';

/** Nothing until the rider has invited somebody. */
export function InviteRecordList({ friends }: { friends: InvitedFriend[] }) {
  const { accent } = useTheme();
  // Stays below the hook, which has to run on every drawing, also when the list goes from empty to
  // filled.
  if (friends.length === 0) return null;
  return (
    <Panel title="邀请记录">
      <Text style={[texts.plain, texts.centred]}>
        您已成功邀请 <Text style={{ fontWeight: 'bold', color: accent }}>{friends.length}</Text>{' '}
        位好友
      </Text>
      <Table
        head={['邀请名单', '邀请时间', '状态']}
        widths={[3.7, 3.45, 2.45]}
        rows={friends.map(({ invUserPhone, createTime }) => [
          invUserPhone,
          formatTime(createTime, 'YYYY-MM-DD HH:mm:ss'),
          '邀请成功',
        ])}
      />
    </Panel>
  );
}
