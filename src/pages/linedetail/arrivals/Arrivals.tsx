/*
 * Draws the row that `arrivalRow` has worked out, and decides nothing about the vehicles itself.
 * The key found in `row` picks the form: a plain sentence, a waiting text with the way to the
 * timetable, or cards with the way to all vehicles. The two buttons only call back to the parent.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { FadeIn } from '@/components/overlay/FadeIn';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { CrowdingIcon } from '@/transit/crowding/CrowdingIcon';
import { s } from '@/utils/scaleSize';

import type { ArrivalRow } from './arrivalRow';

/**
 * Taken out of the union, so that the card's fields follow `ArrivalRow` without a second
 * declaration.
 */
type Card = Extract<ArrivalRow, { cards: unknown }>['cards'][number];

interface Props {
  row: ArrivalRow;
  onOpenVehicles: () => void | Promise<void>;
  onOpenTimetable: () => void | Promise<void>;
}

/** When the next vehicles come to the rider's station, or why none does. */
export function Arrivals({ row, onOpenVehicles, onOpenTimetable }: Props) {
  if ('closed' in row) return <Text style={styles.closed}>{row.closed}</Text>;
  // The text is also the key: a new message mounts a new `FadeIn` instead of changing the words
  // within the old one.
  if ('wait' in row) {
    return (
      <View style={styles.row}>
        <FadeIn key={row.wait} style={styles.wait}>
          <Text style={styles.status}>{row.wait}</Text>
        </FadeIn>
        <More label="时刻表" icon={imgs.mine.ccjl_icon} onPress={onOpenTimetable} />
      </View>
    );
  }
  // Cards are keyed by their slot, not by vehicle. When the first vehicle has gone, the second
  // one's data moves into the first card without a remount.
  return (
    <View style={styles.row}>
      {row.cards.map((card, index) => (
        <Arrival key={index} {...card} />
      ))}
      <More label="更多车辆" icon={imgs.routedetail.bus2} onPress={onOpenVehicles} />
    </View>
  );
}

/**
 * Minutes are compared with undefined because 0 is a real value: a vehicle one stop away with 20
 * seconds left reads "0 分钟". Without minutes, a detail makes the text bold and itself takes the
 * accent colour; without a detail the text stands alone in that style.
 */
const Arrival = ({ minutes, text, detail, level }: Card) => (
  <View style={styles.card} accessible>
    {minutes === undefined ? (
      <Text style={detail ? styles.soon : styles.here}>{text}</Text>
    ) : (
      <Text style={styles.minutes}>
        {minutes} <Text style={styles.unit}>{text}</Text>
      </Text>
    )}
    {!!detail && <Text style={minutes === undefined ? styles.here : styles.detail}>{detail}</Text>}
    <CrowdingIcon level={level} imageStyle={styles.crowding} />
  </View>
);

interface MoreProps {
  label: string;
  icon: ImageSourcePropType;
  onPress: () => void | Promise<void>;
}

const More = ({ label, icon, onPress }: MoreProps) => (
  <Button label={label} onPress={onPress} style={styles.more}>
    <Image source={icon} style={styles.icon} tintColor={colors.primary} />
    <View style={styles.moreText}>
      <Text style={styles.moreLabel}>{label}</Text>
      <Image source={imgs.mine.right_jt} style={styles.arrow} />
    </View>
  </Button>
);

/**
 * Shared by the sentence and the rows, so the space does not shrink below it when one form gives
 * way to another.
 */
const HEIGHT = s(80);

const styles = StyleSheet.create({
  closed: {
    minHeight: HEIGHT,
    paddingVertical: s(28),
    fontSize: s(16),
    textAlign: 'center',
    color: colors.secondaryText,
  },
  row: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: s(12),
    paddingRight: s(6),
  },
  wait: { flex: 1 },
  status: { fontSize: s(16), color: colors.secondaryText },
  card: { flex: 1 },
  here: { fontSize: s(14), color: colors.primary },
  soon: { fontSize: s(16), fontWeight: 'bold', color: colors.primary },
  minutes: { fontSize: s(24), color: colors.primary },
  unit: { fontSize: s(11), color: colors.secondaryText },
  detail: { fontSize: s(12), color: colors.secondaryText },
  crowding: { marginLeft: 0, marginTop: s(2) },
  more: { minWidth: s(72), minHeight: s(60), alignItems: 'center', justifyContent: 'center' },
  icon: { width: s(22), height: s(22) },
  moreText: { flexDirection: 'row', alignItems: 'center', gap: s(2) },
  moreLabel: { fontSize: s(12), color: colors.primary },
  arrow: { width: s(10), height: s(10) },
});
