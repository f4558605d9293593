/*
 * Shows the public notices as sheets in a single list and opens the tapped one as an article. The
 * list supplies the excerpts and the names of the pictures, while the title, time and text of the
 * article are fetched at the tap.
 */
import { StyleSheet, View } from 'react-native';

import { rowsOf, successOf } from '@/api/answers';
import { getNewsList, getOneNews, type NewsEntry } from '@/api/universal';
import { useScreenLife } from '@/app/useScreenLife';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { openArticle } from '../article/openArticle';
import { DAY, looks } from '../looks';
import { pictureNames, Pictures } from '../Pictures';

import { NOTICE_PICTURE, NoticeSheet } from './NoticeSheet';

const loadNotices = () => rowsOf(getNewsList());

/** The operator's public notices. They all come at once. */
export function NewsListPage() {
  // No answer can fill an infinite page, so the first one counts as the whole list.
  const pages = usePages(loadNotices, { pageSize: Infinity });
  const screen = useScreenLife();

  const open = async (notice: NewsEntry) => {
    // The request takes the id under the name `contentId`, and the rest of the entry goes along.
    const call = getOneNews({ ...notice, contentId: notice.id });
    // A missing answer or missing data becomes an empty object, so a failure ends at the check for
    // content just as an empty notice does.
    const { title, time, content } =
      (await screen.withProgress('加载中...', successOf(call)))?.data ?? {};
    if (!content) return;
    const orterDom = (
      <View style={styles.pictures}>
        <Pictures names={pictureNames(notice.imageUrl)} size={NOTICE_PICTURE} />
      </View>
    );
    // The article shows seconds too, as in 2025年06月09日 17:00:00.
    const day = formatTime(time, `${DAY} HH:mm:ss`);
    screen.leave(() => openArticle(title ?? '', { title: '', time: day, content, orterDom }));
  };

  return (
    <View style={looks.greyPage}>
      <MyHeader title="公告栏" />
      <PagedList
        pages={pages}
        header={<View style={styles.top} />}
        keyOf={({ id }) => String(id)}
        renderRow={(notice) => <NoticeSheet notice={notice} onPress={() => open(notice)} />}
      />
    </View>
  );
}

/**
 * `top` makes up for the negative margin of the first sheet, which is pulled up by the same s(10).
 */
const styles = StyleSheet.create({
  top: { height: s(10) },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: s(8) },
});
