/*
 * Loads the notices of a line and lists them by date, the first one marked as newest. A tap on a
 * row opens its content in a dialog. `Loaded` gets the state of the request and the text for an
 * empty list; the rows are built once the answer is there.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { getLineMessage } from '@/api/lineData';
import type { LineNotice } from '@/api/lineRecords';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { showDialog } from '@/components/overlay/dialog';
import { ShadowCard } from '@/components/ShadowCard';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

/**
 * A notice without content still opens, with its title over an empty body.
 */
const open = ({ startPushTime, content }: LineNotice) =>
  void showDialog({
    title: `${formatTime(startPushTime, 'YYYY-MM-DD')} 公告`,
    content: content ?? '',
    buttons: [{ text: '关闭', primary: true }],
    dismissible: true,
  });

/** The line's notices, newest first. */
export function LineNoticeList({ lineUuid }: { lineUuid: string }) {
  // The callback keeps its identity until `lineUuid` changes, so a mere render does not look like
  // a new request. The uuid travels under the name `lineId`.
  const notices = useLoad(
    useCallback(() => rowsOf(getLineMessage({ lineId: lineUuid })), [lineUuid]),
  );
  // Nothing is sorted here: the row at index 0 gets the mark, so the newest must come first in the
  // answer. Notices without `applyTime` fall back to their index as key.
  return (
    <Loaded of={notices} none="暂无公告" small>
      {(rows) => (
        <View style={styles.list}>
          {rows.map((notice, index) => (
            <NoticeRow key={notice.applyTime ?? index} notice={notice} isNewest={index === 0} />
          ))}
        </View>
      )}
    </Loaded>
  );
}

const NEWEST = '最新';

function NoticeRow({ notice, isNewest }: { notice: LineNotice; isNewest: boolean }) {
  const date = formatTime(notice.startPushTime, 'YYYY年MM月DD日');
  // The label is what a screen reader says. With an empty date the first row reads "公告，最新"; on
  // later rows `isNewest` is false and `filter` drops it, leaving no stray comma.
  return (
    <ShadowCard cornerRadius={s(8)} style={styles.card}>
      <Button
        label={[date || '公告', isNewest && NEWEST].filter(Boolean).join('，')}
        onPress={() => open(notice)}
        style={styles.notice}
      >
        <Text style={styles.date}>{date}</Text>
        {isNewest && <Text style={styles.newest}>{NEWEST}</Text>}
      </Button>
    </ShadowCard>
  );
}

const styles = StyleSheet.create({
  list: { gap: s(10), paddingHorizontal: s(12) },
  card: { width: '100%' },
  notice: {
    minHeight: s(52),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingHorizontal: s(16),
  },
  date: { fontSize: s(15) },
  newest: {
    paddingHorizontal: s(6),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(4),
    fontSize: s(11),
    color: colors.primary,
  },
});
