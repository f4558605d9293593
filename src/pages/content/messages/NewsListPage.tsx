import { StyleSheet, View } from 'react-native';

import { answerOf, dataOr } from '@/api/endpoint';
import { getNewsList, getOneNews, type NewsEntry } from '@/api/universal';
import { MyHeader } from '@/components/MyHeader';
import { withProgress } from '@/components/overlay/progress';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { formatTime } from '@/utils/formatTime';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import { openArticle } from '../article/openArticle';
import { DAY, looks } from '../looks';
import { pictureNames } from '../pictureNames';
import { Pictures } from '../Pictures';

import { NOTICE_PICTURE, NoticeCard } from './NoticeCard';

async function loadNotices(): Promise<NewsEntry[] | undefined> {
  const answer = await answerOf(getNewsList());
  return answer && (answer.data ?? []);
}

/** The operator's public notices. They all come at once. */
export function NewsListPage() {
  const pages = usePages(loadNotices, { pageSize: Infinity });
  const screen = useLatest();

  const open = async (notice: NewsEntry) => {
    const call = getOneNews({ ...notice, contentId: notice.id });
    const whole = await withProgress('加载中...', dataOr<NewsEntry | null>(call, null));
    if (!whole?.content || !screen.isOpen()) return;
    openArticle(whole.title ?? '', {
      title: '',
      time: formatTime(whole.time, `${DAY} HH:mm:ss`),
      content: whole.content,
      orterDom: (
        <View style={styles.pictures}>
          <Pictures names={pictureNames(notice.imageUrl)} size={NOTICE_PICTURE} />
        </View>
      ),
    });
  };

  return (
    <View style={looks.greyPage}>
      <MyHeader title="公告栏" />
      <PagedList
        pages={pages}
        header={<View style={styles.top} />}
        keyOf={({ id }) => String(id)}
        renderRow={(notice) => <NoticeCard notice={notice} onPress={() => open(notice)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { height: s(10) },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: s(8) },
});
