/*
 * Shows the friends a user has invited under one fixed mission, on a museum-themed page. useLoad
 * runs the loader, Loaded passes the resulting list to Invited, and the reload of that same load
 * travels down as the pull-to-refresh action. Invited puts the count above a list whose heading
 * and rows are both drawn by TableRow, so their columns line up.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import type { InvitedFriend } from '@/api/invitations';
import { imgs } from '@/assets/imgs';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { PullRefresh } from '@/components/refresh/PullRefresh';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { loadFriends } from '../../../kit/invitations/invitations';
import { Accent } from '../../../kit/looks/Accent';
import { Themed } from '../../../kit/looks/Themed';
import { texts } from '../../../kit/looks/texts';
import { themes } from '../../themes';

const GROUP = 54;
const MISSION = 206;

/**
 * The styles are built once, when the module loads, so they take their colours straight from the
 * theme object and not from the Themed wrapper.
 */
const { accent, ground, pale } = themes.museum;

/**
 * Defined outside the component, so useLoad is given the same function at every render.
 */
const loadInvited = () => loadFriends(GROUP, MISSION);

export function InvitationRecord() {
  const friends = useLoad(loadInvited);
  return (
    <Themed value={themes.museum}>
      <View style={styles.page}>
        <RemoteImage source={{ uri: imgs.museum.irBg }} style={StyleSheet.absoluteFill} />
        <MyHeader title="邀请记录" />
        <Loaded of={friends} none={null} small>
          {(list) => <Invited friends={list} onRefresh={friends.reload} />}
        </Loaded>
      </View>
    </Themed>
  );
}

interface InvitedProps {
  friends: InvitedFriend[];
  onRefresh: () => Promise<unknown>;
}

/**
 * The second column is a fixed text; nothing in the friend's record decides it. The list header is
 * the scroll view's first child, which is why sticky index 0 keeps the headings in place while the
 * rows move.
 */
const Invited = ({ friends, onRefresh }: InvitedProps) => (
  <View style={styles.panel}>
    <View style={texts.middleRow} accessible>
      <Text style={styles.label}>已邀请人数</Text>
      <Text style={[styles.label, styles.count]}>{friends.length}</Text>
    </View>
    <FlatList
      data={friends}
      renderItem={({ item }) => <TableRow fields={[item.invUserPhone, '邀请成功']} />}
      ListHeaderComponent={<TableRow isHead fields={['手机号', '状态']} />}
      stickyHeaderIndices={[0]}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullRefresh onRefresh={onRefresh} />}
      style={styles.list}
    />
  </View>
);

interface RowProps {
  fields: string[];
  isHead?: boolean;
}

/** Equal columns, heard as one line. */
function TableRow({ fields, isHead }: RowProps) {
  // The head row also gets its own background: it sticks to the top, and rows passing beneath it
  // would otherwise show through.
  const Field = isHead ? Accent : Text;
  return (
    <View style={[styles.row, isHead && { backgroundColor: pale }]} accessible>
      {fields.map((field, at) => (
        <Field key={at} style={[texts.plain, texts.centred, texts.fill]}>
          {field}
        </Field>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ground },
  panel: {
    flex: 1,
    gap: s(10),
    margin: s(25),
    marginBottom: s(110),
    padding: s(12),
    borderRadius: s(16),
    backgroundColor: accent,
  },
  label: { fontSize: s(16), fontWeight: 'bold', color: colors.surface },
  count: { fontSize: s(30) },
  row: { minHeight: s(40), flexDirection: 'row', alignItems: 'center' },
  list: { borderRadius: s(12), backgroundColor: pale },
});
