/*
 * Lists the feedback the rider has sent, and a tap on a row opens its detail. `loadHistory`
 * fetches a single page for `usePages`, and `PagedList` draws the rows from it. A row hands its
 * whole record on as the route parameter, which is where the detail page finds the id for its
 * request and the names of the pictures.
 */
import { StyleSheet, View } from 'react-native';

import { pageRows } from '@/api/answers';
import { getUserAdvice, type FeedbackRecord } from '@/api/universal';
import { routerHelper } from '@/app/navigation/routerHelper';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { maskPhone } from '@/utils/masks';
import { s } from '@/utils/scaleSize';

import { looks, MINUTE } from '../looks';
import { RowCard } from '../RowCard';

/**
 * The request, `pageRows` and `usePages` must all work with the same size, so it is set once.
 */
const pageSize = 100;

const loadHistory = (page: number) =>
  pageRows(getUserAdvice({ pageSize, page }), { pageSize, page });

export function FeedbackHistory() {
  const pages = usePages(loadHistory, { pageSize });
  return (
    <View style={looks.greyPage}>
      <PagedList
        pages={pages}
        keyOf={({ id }) => String(id)}
        renderRow={(item) => <HistoryRow item={item} />}
      />
    </View>
  );
}

function HistoryRow({ item }: { item: FeedbackRecord }) {
  const time = formatTime(item.createTime, MINUTE);
  // A record without a phone is masked as an empty text. If the result is empty, its line is left
  // out.
  const contact = maskPhone(item.phone ?? '');
  const open = () => routerHelper.navigate({ name: 'FeatureSuggestDetailPage', params: { item } });
  return (
    <RowCard spoken={[time, contact, '已反馈']} onPress={open}>
      <View style={looks.lines}>
        <Text style={looks.headline}>{time}</Text>
        {!!contact && <Text style={looks.small}>{contact}</Text>}
      </View>
      <Text style={styles.state}>已反馈</Text>
    </RowCard>
  );
}

const styles = StyleSheet.create({ state: { fontSize: s(14), color: colors.primary } });
