import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoadingView } from '@/components/LoadingView';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { LiveLine } from '@/pages/home/nearby/mergeLive';
import { s } from '@/utils/scaleSize';

import { useDiscounts } from '../useDiscounts';

import type { BoardView } from './StationBoard';
import { StationLineRow } from './StationLineRow';

interface Props extends Omit<BoardView, 'station'> {
  onOpen: (line: LiveLine) => void;
}

/** Every line that calls at a station. */
export function StationLineList({ lines, isLoading, onOpen }: Props) {
  const { bottom } = useSafeAreaInsets();
  const hasDiscount = useDiscounts();
  return (
    <FlatList
      data={lines}
      keyExtractor={({ lineUuid }) => lineUuid}
      renderItem={({ item }) => (
        <StationLineRow
          line={item}
          hasDiscount={hasDiscount(item.lineNum)}
          onPress={() => onOpen(item)}
        />
      )}
      ListEmptyComponent={
        <View aria-live="polite">
          {isLoading ? <LoadingView /> : <Text style={styles.none}>您所在站点无任何经过线路</Text>}
        </View>
      }
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom + s(16) }}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: s(16) },
  none: { paddingVertical: s(24), textAlign: 'center', color: colors.secondaryText },
});
