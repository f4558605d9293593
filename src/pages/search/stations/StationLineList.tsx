/*
 * Draws a station's lines as a list of buttons, or one view for the board's state when there are
 * none. The state has no effect while there are rows. Each row is put together twice from the same
 * strings, once to be seen and once as the label of its button.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { ROOM_FOR_BUTTON } from '@/codes/RideCodeButton';
import { Announcement } from '@/components/Announcement';
import { Button } from '@/components/Button';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { lineName } from '@/transit/lines/lineName';
import type { LiveLine } from '@/transit/live/mergeLive';
import { s } from '@/utils/scaleSize';

import { stationArrival } from './arrivals';
import type { BoardView } from './StationBoard';

/**
 * In the board's views "loading" and "failed" come with no lines, so these two never hide any
 * rows.
 */
interface Props extends Pick<BoardView, 'lines' | 'state'> {
  onOpen: (line: LiveLine) => void;
  onReload: () => void;
}

/** Every line that calls at a station. */
export function StationLineList({ lines, state, onOpen, onReload }: Props) {
  // A lookup by line number; the rows get its result as a plain boolean and call no hook
  // themselves.
  const hasDiscount = useDiscounts();
  // Indexed by the board's state, so a state added to `BoardView` needs an entry here.
  const empty = {
    loading: <LoadingView />,
    failed: <LoadFailure small onReload={onReload} />,
    idle: <Text style={styles.none}>您所在站点无任何经过线路</Text>,
  };
  // The count is announced, as 共3条线路 for three lines. A reload empties the board and with it this
  // text, so the same count is a change again afterwards.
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
        contentContainerStyle={{ paddingBottom: ROOM_FOR_BUTTON }}
      />
    </>
  );
}

interface RowProps {
  line: LiveLine;
  hasDiscount: boolean;
  onPress: () => void;
}

/** Where a line goes, and when its next vehicle comes. */
function StationLineRow({ line, hasDiscount, onPress }: RowProps) {
  const name = lineName(line.lineNum);
  const direction = `开往 ${line.etName ?? ''}`;
  // Read once, so that the row shows and speaks the same arrival; `kind` decides the colour alone.
  const arrival = stationArrival(line);
  // Without a discount the second entry is false. The filter drops it and any empty text, so
  // `['A', false, 'B', 'C']` is spoken as A，B，C without a doubled comma.
  const spoken = [name, hasDiscount && discount.smallText, direction, arrival.text];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={rowStyles.row}>
      <View style={rowStyles.line}>
        <View style={rowStyles.title}>
          <Text style={rowStyles.name}>{name}</Text>
          <LineTag state={hasDiscount && discount} />
        </View>
        <Text style={rowStyles.direction}>{direction}</Text>
      </View>
      <Text style={[rowStyles.arrival, arrival.kind === 'waiting' && rowStyles.waiting]}>
        {arrival.text}
      </Text>
    </Button>
  );
}

/**
 * With `flex: 1` the list takes the height that is left and scrolls within it.
 */
const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: s(16) },
  none: { paddingVertical: s(24), textAlign: 'center', color: colors.secondaryText },
});

/**
 * The row has a least height, not a fixed one, so larger text can stretch it. `waiting` is applied
 * after `arrival` and replaces its colour.
 */
const rowStyles = StyleSheet.create({
  row: {
    minHeight: s(66),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingVertical: s(8),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  line: { flex: 1, gap: s(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  name: { fontSize: s(18), fontWeight: '600' },
  direction: { fontSize: s(13), color: colors.secondaryText },
  arrival: { fontSize: s(16), fontWeight: '600', color: colors.primary },
  waiting: { color: colors.text },
});
