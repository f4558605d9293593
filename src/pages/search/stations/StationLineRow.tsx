/*
 * A pressable row for one line at a station, with its name, discount tag, direction and next
 * arrival. It keeps no state: what it draws and the label of its button come from the same
 * strings, worked out from the props at each render.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { lineName } from '@/transit/lines/lineName';
import type { LiveLine } from '@/transit/live/mergeLive';
import { s } from '@/utils/scaleSize';

import { stationArrival } from './arrivals';

interface Props {
  line: LiveLine;
  hasDiscount: boolean;
  onPress: () => void;
}

/** Where a line goes, and when its next vehicle comes. */
export function StationLineRow({ line, hasDiscount, onPress }: Props) {
  const name = lineName(line.lineNum);
  const direction = `开往 ${line.etName ?? ''}`;
  // The text is both drawn and spoken, while the kind "waiting" merely swaps the primary colour
  // for that of plain text.
  const arrival = stationArrival(line);
  // False without a discount, and dropped by the filter before joining, so no empty part is left
  // between two commas.
  const spoken = [name, hasDiscount && discount.smallText, direction, arrival.text];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <View style={styles.title}>
          <Text style={styles.name}>{name}</Text>
          <LineTag state={hasDiscount && discount} />
        </View>
        <Text style={styles.direction}>{direction}</Text>
      </View>
      <Text style={[styles.arrival, arrival.kind === 'waiting' && styles.waiting]}>
        {arrival.text}
      </Text>
    </Button>
  );
}

/**
 * `line` takes the width that the arrival leaves, which keeps the arrival at the right edge.
 */
const styles = StyleSheet.create({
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
