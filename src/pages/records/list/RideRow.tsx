/*
 * Draws one ride as a card from lines that are already put into words. The whole row is one button
 * with a single spoken label, and a ride that may be rated gets a second button below it. The row
 * decides nothing about paying or rating: it only calls what it was given.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { ShadowCard } from '@/components/ShadowCard';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { RideLines } from './rideLines';

interface Props {
  /**
   * The amount comes without a currency sign: the row puts ¥ before it, and the spoken label 元
   * after it.
   */
  lines: RideLines;
  onPress: () => void | Promise<void>;
  /** Only a ride that may be rated has it. */
  onRate?: () => void;
}

/** The colour of an owed amount can't be heard. */
const spoken = ({ title, time, kind, amount, isOwed, note }: RideLines) =>
  [title, time, kind, amount && `${amount}元`, isOwed && '未支付', note].filter(Boolean).join('，');

/** One ride of a list, on its card. */
export function RideRow({ lines, onPress, onRate }: Props) {
  const { title, time, kind, amount, isOwed, note, isNoteAlert } = lines;
  // Parts that are missing are skipped in the spoken label: title 7路, time 08:00, amount 2 and an
  // owed ride give "7路，08:00，2元，未支付". The rating button stands beside the row's button and not
  // inside it, so that each can be reached and pressed by itself. Its label repeats title and
  // time, because otherwise the rating buttons of all rides would sound alike.
  return (
    <ShadowCard cornerRadius={s(10)} elevation={2} opacity={0.04} style={styles.card}>
      <Button label={spoken(lines)} onPress={onPress} style={[styles.row, onRate && styles.rated]}>
        <View style={styles.left}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.small}>{time}</Text>
          {kind !== undefined && <Text style={styles.small}>{`类型：${kind}`}</Text>}
        </View>
        <View style={styles.right}>
          {!!amount && <Text style={[styles.amount, isOwed && styles.alert]}>{`¥${amount}`}</Text>}
          {!!note && <Text style={[styles.note, isNoteAlert && styles.alert]}>{note}</Text>}
        </View>
      </Button>
      {onRate && (
        <Button label={`去评价，${title}，${time}`} onPress={onRate} style={styles.rate}>
          <Text style={styles.rateText}>去评价</Text>
        </Button>
      )}
    </ShadowCard>
  );
}

/**
 * `overflow: 'hidden'` in `rateText` matters on iOS, where a text's background is not cut to its
 * rounded corners without it.
 */
const styles = StyleSheet.create({
  card: { width: s(351), alignSelf: 'center', marginTop: s(10) },
  row: { flexDirection: 'row', gap: s(12), padding: s(14) },
  /** The way to the rating stands below. */
  rated: { paddingBottom: 0 },
  left: { flex: 1, gap: s(5) },
  right: { maxWidth: '45%', alignItems: 'flex-end', gap: s(4) },
  title: { fontSize: s(16), fontWeight: '500' },
  small: { fontSize: s(13), color: colors.faintText },
  amount: { fontSize: s(17), fontWeight: 'bold', color: '#000000' },
  note: { fontSize: s(12), textAlign: 'right', color: colors.faintText },
  alert: { color: colors.primary },
  rate: { alignSelf: 'flex-end', paddingHorizontal: s(12), paddingVertical: s(10) },
  rateText: {
    paddingHorizontal: s(12),
    paddingVertical: s(4),
    borderRadius: s(14),
    overflow: 'hidden',
    fontSize: s(13),
    color: colors.surface,
    backgroundColor: colors.primary,
  },
});
