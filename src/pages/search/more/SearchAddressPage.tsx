import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyView } from '@/components/EmptyView';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SearchRoutes } from '../routes';
import { useStationBoard } from '../stations/useStationBoard';
import { useDiscounts } from '../useDiscounts';

import { LineWithEnds } from './LineWithEnds';

type Props = ScreenProps<Partial<SearchRoutes['SearchAddressPage']> | undefined>;

/** The list says enough when it is empty. */
const silent = { tell: () => {} };

/** The lines of a station. */
export function SearchAddressPage({ route }: Props) {
  const { name, statusId } = route.params ?? {};
  const { view } = useStationBoard({ name, stationZhpid: statusId }, silent);
  const hasDiscount = useDiscounts();
  const { bottom } = useSafeAreaInsets();

  const openLine = (lineUuid: string) =>
    routerHelper.navigate({
      name: 'RouteDetailPage',
      params: { lineUuid, cur_station_name: name, cur_station_stationZhpid: statusId },
    });

  return (
    <View style={styles.page}>
      <MyHeader title={name} />
      <FlatList
        data={view.lines}
        keyExtractor={({ lineUuid }) => lineUuid}
        renderItem={({ item }) => (
          <LineWithEnds
            line={item}
            hasDiscount={hasDiscount(item.lineNum)}
            onPress={() => openLine(item.lineUuid)}
          />
        )}
        ListEmptyComponent={view.isLoading ? <LoadingView /> : <EmptyView title="暂无数据" />}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + s(12) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, gap: s(10), padding: s(12) },
});
