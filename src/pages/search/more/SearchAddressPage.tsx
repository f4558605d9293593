import { FlatList, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyView } from '@/components/EmptyView';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { s } from '@/utils/scaleSize';

import type { SearchRoutes } from '../routes';
import { openLineAt } from '../stations/openLineAt';
import { useStationBoard } from '../stations/useStationBoard';

import { LineWithEnds } from './LineWithEnds';

type Props = ScreenProps<Partial<SearchRoutes['SearchAddressPage']> | undefined>;

/** The list says enough when it is empty. */
const silent = () => {};

/** The lines of a station. */
export function SearchAddressPage({ route }: Props) {
  const { name, statusId } = route.params ?? {};
  const { view, show } = useStationBoard({ name, stationZhpid: statusId }, silent);
  const { station, lines, state } = view;
  const hasDiscount = useDiscounts();
  const empty = {
    loading: <LoadingView />,
    failed: <LoadFailure onReload={() => show(station)} />,
    idle: <EmptyView title="暂无数据" />,
  };

  return (
    <View style={styles.page}>
      <MyHeader title={station.name} />
      <FlatList
        data={lines}
        // A round trip calls twice at its first stop.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <LineWithEnds
            line={item}
            hasDiscount={hasDiscount(item.lineNum)}
            onPress={() => openLineAt(station, item.lineUuid)}
          />
        )}
        ListEmptyComponent={empty[state]}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, gap: s(10), padding: s(12) },
});
