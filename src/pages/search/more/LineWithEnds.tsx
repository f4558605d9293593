/*
 * Draws one line as a card that can be pressed: name and discount tag on top, the two end stops
 * and the next arrival below. `shortArrival` gives both the arrival text and the kind that picks
 * its colour, and the same texts are joined into one label for the button.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { lineName } from '@/transit/lines/lineName';
import type { LiveLine } from '@/transit/live/mergeLive';
import { s } from '@/utils/scaleSize';

import { shortArrival } from '../stations/arrivals';

interface Props {
  line: LiveLine;
  hasDiscount: boolean;
  onPress: () => void;
}

/** A line from its first stop to its last, and how far its next vehicle is. */
export function LineWithEnds({ line, hasDiscount, onPress }: Props) {
  const name = lineName(line.lineNum);
  // A missing stop name leaves the bare word 起点 or 终点 instead of the text "undefined".
  const [start, end] = [`起点 ${line.stName ?? ''}`, `终点 ${line.etName ?? ''}`];
  const { text, kind } = shortArrival(line);
  // Without a discount the second item is false, and the filter below drops it, as it does an
  // empty arrival text; so the label has no doubled commas.
  const spoken = [name, hasDiscount && discount.smallText, start, end, text];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={styles.card}>
      <View style={styles.title}>
        <Text style={styles.name}>{name}</Text>
        <LineTag state={hasDiscount && discount} />
      </View>
      <View style={styles.way}>
        <Image source={imgs.home.path_bg} style={styles.path} resizeMode="contain" />
        <View style={styles.ends}>
          <Text>{start}</Text>
          <Text>{end}</Text>
        </View>
        <Text style={[styles.arrival, styles[kind]]}>{text}</Text>
      </View>
    </Button>
  );
}

const ORANGE = '#FE5912';

/**
 * The last four are looked up by the `kind` of an arrival as `styles[kind]`, so their names must
 * match the kinds that `shortArrival` gives.
 */
const styles = StyleSheet.create({
  card: { gap: s(8), padding: s(14), borderRadius: s(10), backgroundColor: colors.surface },
  title: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  name: { fontSize: s(18), fontWeight: '600' },
  way: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  path: { width: s(10), height: s(44) },
  ends: { flex: 1, gap: s(12) },
  arrival: { fontSize: s(16), fontWeight: '600' },
  coming: { color: '#000000' },
  near: { color: ORANGE },
  waiting: { color: ORANGE },
  late: { color: colors.primary },
});
