import { StyleSheet, View } from 'react-native';

import { pageRows } from '@/api/pageRows';
import { lineSiteAdjust } from '@/api/universal';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';

import { NoticeRow } from './NoticeRow';

const onFetch = (page: number) => {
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

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.surface } });
