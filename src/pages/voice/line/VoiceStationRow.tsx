/*
 * Draws a station as a row of two columns, its marker and thread on the left and its texts on the
 * right. Texts, end badge and flags arrive ready in a StationRowView, so nothing about the line is
 * worked out here. `accessible` makes the row one element for a screen reader, which hears
 * `spoken` instead of the separate texts. The bar under the marker fills the rest of the row's
 * height, so that rows set below each other join into one thread.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CLOSED, type StationRowView } from './stationRows';

/** One station on the line's thread; to the ear, one sentence. */
export const VoiceStationRow = ({
  end,
  text,
  isBoarding,
  isClosed,
  isLast,
  spoken,
}: StationRowView) => (
  <View accessible role="listitem" aria-label={spoken} style={styles.row}>
    <View style={styles.thread}>
      <View style={styles.place}>
        <Marker end={end} isBoarding={isBoarding} />
      </View>
      {!isLast && <View style={styles.bar} />}
    </View>
    <View style={styles.texts}>
      <Text style={[styles.name, isBoarding && styles.boarding]}>{text}</Text>
      {isClosed && <Text style={styles.closed}>{CLOSED}</Text>}
    </View>
  </View>
);

/**
 * The end badge goes before the boarding mark: a rider who boards at the first station sees 始
 * here, and only the bold, coloured name tells the boarding place.
 */
function Marker({ end, isBoarding }: Pick<StationRowView, 'end' | 'isBoarding'>) {
  if (end) {
    return (
      <View style={[styles.disc, end === '始' ? styles.first : styles.last]}>
        <Text style={styles.badge}>{end}</Text>
      </View>
    );
  }
  if (!isBoarding) return <View style={styles.ring} />;
  return (
    <View style={[styles.disc, styles.here]}>
      <Mark source={imgs.routedetail.zhandian} width={s(16)} />
    </View>
  );
}

/**
 * Also the line height of the name, which keeps a one-line name level with the middle of its
 * marker.
 */
const MARKER = s(28);
const THREAD = '#c4c7cc';

const styles = StyleSheet.create({
  row: { minHeight: s(52), flexDirection: 'row', gap: s(12) },
  thread: { alignItems: 'center' },
  place: { width: MARKER, height: MARKER, alignItems: 'center', justifyContent: 'center' },
  bar: { flex: 1, width: s(3), borderRadius: s(2), backgroundColor: THREAD },
  disc: {
    width: MARKER,
    height: MARKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARKER,
  },
  first: { backgroundColor: '#1d7f3a' },
  last: { backgroundColor: colors.primary },
  here: { borderWidth: 2, borderColor: colors.primary },
  badge: { fontSize: s(13), color: colors.surface },
  ring: { width: s(14), height: s(14), borderWidth: 3, borderRadius: s(7), borderColor: THREAD },
  texts: { flex: 1, paddingBottom: s(10) },
  name: { fontSize: s(18), lineHeight: MARKER },
  boarding: { fontWeight: 'bold', color: colors.primary },
  closed: { fontSize: s(14), color: colors.primary },
});
