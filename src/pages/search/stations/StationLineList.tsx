import { FlatList, StyleSheet } from 'react-native';

import { Announcement } from '@/components/Announcement';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import type { LiveLine } from '@/transit/live/mergeLive';
import { s } from '@/utils/scaleSize';

import type { BoardView } from './StationBoard';
import { StationLineRow } from './StationLineRow';

interface Props extends Pick<BoardView, 'lines' | 'state'> {
  onOpen: (line: LiveLine) => void;
  onReload: () => void;
}

/** Every line that calls at a station. */
export function StationLineList({ lines, state, onOpen, onReload }: Props) {
  const hasDiscount = useDiscounts();
  const empty = {
    loading: <LoadingView />,
    failed: <LoadFailure small onReload={onReload} />,
    idle: <Text style={styles.none}>您所在站点无任何经过线路</Text>,
  };
  return (
    <>
      <Announcement text={lines.length > 0 ? `共${lines.length}条线路` : ''} />
      <FlatList
        data={lines}
        // A round trip calls twice at its first stop.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <StationLineRow
            line={item}
            hasDiscount={hasDiscount(item.lineNum)}
            onPress={() => onOpen(item)}
          />
        )}
        ListEmptyComponent={empty[state]}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: s(16) }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: s(16) },
  none: { paddingVertical: s(24), textAlign: 'center', color: colors.secondaryText },
});
