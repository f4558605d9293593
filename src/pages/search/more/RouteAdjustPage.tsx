/*
 * Lists line and stop adjustments page by page and opens the tapped one as an article. `onFetch`
 * feeds `usePages`, whose result drives the `PagedList`, and each record becomes a `NoticeRow`.
 * The card and the article are both made from that one record, so its content travels along with
 * the navigation.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pageRows } from '@/api/answers';
import { type LineAdjustment, lineSiteAdjust } from '@/api/universal';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { articleOf, previewOf } from './notice';

/**
 * Stands outside the component, so it is the same function on every render.
 */
const onFetch = (page: number) => {
  // One object goes to both calls, so page and size can't differ between the request and the
  // reading of its answer.
  const paging = { pageSize: 10, page };
  return pageRows(lineSiteAdjust(paging), paging);
};

/** What has changed on lines and at stops. */
export function RouteAdjustPage() {
  const pages = usePages(onFetch);
  return (
    <View style={styles.page}>
      <MyHeader title="线路调整" />
      <PagedList
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={(notice) => <NoticeRow notice={notice} />}
      />
    </View>
  );
}

function NoticeRow({ notice }: { notice: LineAdjustment }) {
  // Empty when the time can't be read; the `!!` below then gives false, which keeps a bare string
  // from becoming a child of a View.
  const time = formatTime(notice.createTime, 'YYYY-MM-DD HH:mm');
  const preview = previewOf(notice);
  // Empty parts are dropped before joining, so a notice without a time is read as title and
  // preview with a single comma between them.
  return (
    <Button
      label={[notice.title, time, preview].filter(Boolean).join('，')}
      onPress={() => routerHelper.navigate(articleOf(notice))}
      style={rowStyles.card}
    >
      <View style={rowStyles.heading}>
        <Text style={rowStyles.title} numberOfLines={1}>
          {notice.title}
        </Text>
        <Image source={imgs.mine.right_jt} style={rowStyles.arrow} />
      </View>
      {!!time && <Text style={rowStyles.time}>{time}</Text>}
      {!!preview && (
        <Text style={rowStyles.preview} numberOfLines={2}>
          {preview}
        </Text>
      )}
    </Button>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.surface } });

const rowStyles = StyleSheet.create({
  card: {
    gap: s(6),
    marginHorizontal: s(12),
    marginTop: s(12),
    padding: s(14),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#DDDDDD',
    borderRadius: s(8),
    backgroundColor: colors.surface,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  title: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
  arrow: { width: s(14), height: s(14) },
  time: { fontSize: s(12), color: colors.faintText },
  preview: { fontSize: s(14), lineHeight: s(20), color: colors.secondaryText },
});
