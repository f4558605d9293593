/*
 * Lists the rider's messages in pages of ten, opens one as an article and marks them as read,
 * singly or all together. Both ways of marking go through `mark`, which waits for the server's
 * success, then reloads the list and emits an event on the bus. No row is changed locally, so an
 * unread dot disappears only when the reloaded list says so.
 */
import { StyleSheet, View } from 'react-native';

import { pageRows, successOf } from '@/api/answers';
import type { ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { allRead, getUserMsg, readMsg, type Message } from '@/api/universal';
import { eventBus } from '@/app/eventBus';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { openArticle } from '../article/openArticle';
import { DAY, looks } from '../looks';
import { RowCard } from '../RowCard';

function loadMessages(page: number) {
  // The request and `pageRows` share this object, so they cannot disagree about the page or its
  // size.
  const paging = { page, pageSize: 10 };
  return pageRows(getUserMsg({ isAll: '2', ...paging }), paging);
}

/** What the operator has written to this rider. */
export function MsgPage() {
  const pages = usePages(loadMessages);
  const screen = useScreenLife();

  // Takes a call that is already under way, so it serves one message and all of them alike.
  const mark = async (call: Promise<ResponseEnvelope>) => {
    // After a failure the list is left alone and no event is sent.
    if (!(await successOf(call))) return;
    // The answer may come after the rider has left. The list is then not reloaded, but the event
    // still goes out, as it does not depend on this screen.
    if (screen.isOpen()) void pages.reload();
    eventBus.emit('readMsgUpdata');
  };

  const open = ({ msgId, title, content, createDate }: Message) => {
    // This is not awaited, so the article opens at once, however slow the marking is and even if
    // it fails.
    void mark(readMsg({ msgId }));
    const time = formatTime(createDate, DAY);
    openArticle('消息详情', { title: title ?? '', time, content: content ?? '' });
  };

  const clear = (
    <Button
      label="清除未读"
      onPress={() => mark(allRead())}
      style={looks.headerButton}
      textStyle={looks.headerText}
    />
  );

  // The row key puts the index before the id, so two rows with the same id 7 still differ, as "0
  // 7" and "1 7".
  return (
    <View style={looks.greyPage}>
      <MyHeader title="消息列表" rightView={clear} />
      <PagedList
        pages={pages}
        keyOf={({ id }, index) => `${index} ${id}`}
        renderRow={(message) => <MessageRow message={message} onPress={() => open(message)} />}
        empty={<EmptyView title="暂无消息" />}
      />
    </View>
  );
}

function MessageRow({ message, onPress }: { message: Message; onPress: () => void }) {
  const { title, content } = message;
  const day = formatTime(message.createDate, DAY);
  // Both the dot and the spoken 未读 depend on this, so the state is not told by colour alone.
  const isUnread = sameCode(message.isRead, 0);
  return (
    <RowCard spoken={[isUnread && '未读', title, day, content]} onPress={onPress}>
      <View style={looks.lines}>
        <View style={styles.line}>
          <Text style={looks.headline} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.day}>{day}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.content} numberOfLines={1}>
            {content}
          </Text>
          {isUnread && <View style={styles.dot} />}
        </View>
      </View>
    </RowCard>
  );
}

/**
 * The title and the content may shrink but the day may not, so a long title is cut short before it
 * can push the day out of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: s(8) },
  day: { flexShrink: 0, fontSize: s(11), color: colors.faintText },
  content: { flexShrink: 1, fontSize: s(14), color: colors.faintText },
  dot: { width: s(8), height: s(8), borderRadius: s(4), backgroundColor: '#FF5951' },
});
