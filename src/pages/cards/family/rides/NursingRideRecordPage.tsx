/*
 * Lists the rides made with one linked card and opens the detail of the one tapped. The card comes
 * with the route, `loadRides` fetches its records, and `familyLines` words each row.
 */
import { StyleSheet, View } from 'react-native';

import type { RideRecord } from '@/api/rideRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useReload } from '@/app/useReload';
import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';
import { RideRow } from '@/pages/records/list/RideRow';
import { TipBand } from '@/pages/records/list/TipBand';

import type { CardsRoutes } from '../../routes';

import { familyLines, loadRides } from './familyRides';

/**
 * Hands the whole record to the detail page, which therefore makes no request of its own.
 */
function drawRow(orderData: RideRecord) {
  const open = () =>
    routerHelper.navigate({ name: 'NursingRideDetailPage', params: { orderData } });
  return <RideRow lines={familyLines(orderData)} onPress={open} />;
}

/** What a linked card has been used for. */
export function NursingRideRecordPage({
  route,
}: ScreenProps<CardsRoutes['NursingRideRecordPage']>) {
  // Without a card `loadRides` answers with an empty list and asks no server, so the page shows
  // 暂无乘车记录.
  const card = route.params?.item;
  // `loadRides` brings all rides in one answer. An endless page size means that no count of rides
  // fills a page, so there is no second one to ask for.
  const pages = usePages(() => loadRides(card), { pageSize: Infinity, question: card?.cardNo });
  useReload(() => void pages.reload());
  return (
    <View style={styles.page}>
      <MyHeader title="乘车记录" />
      <TipBand text="仅展示最近30天的订单" />
      <PagedList
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={drawRow}
        empty={<EmptyView title="暂无乘车记录" />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
