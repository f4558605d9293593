/*
 * Draws one ride of the day: a rail with a marker on the left, and beside it the station to get
 * on, the line, the next arrival and the sign-in state. A ride with a `to` also gets the rest of
 * the rail, the station to get off and a row for the change to the next line.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { BusInfo } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { dayScreenSize as s } from '../dayScreenSize';

import { arrivalText, labelsOf, type Ride } from './officerRoute';

interface Props {
  /**
   * May be missing; `arrivalText` is then given undefined.
   */
  ride: Ride;
  /** The next one at the station where the officer gets on. */
  vehicle?: BusInfo;
  /** Names of the lines that the officer has signed in on today, once they are known. */
  signedLines?: string[];
}

/** One line of the officer's day, from station to station. */
export function RideBlock({ ride, vehicle, signedLines }: Props) {
  // The label serves twice: as the text shown and as the name looked up in `signedLines`. The chip
  // says signed only if both are spelled alike.
  const { label, direction } = labelsOf(ride);
  const icon = ride.isMetro ? imgs.routedetail.ditie : imgs.safety.bus_icon;
  // The double negations turn an empty text into false; React Native fails on a bare string
  // outside a `Text`. `stops` is compared with undefined instead, so that 0 stops are still shown.
  // `signedLines` is tested for being there at all: undefined hides the chip, whereas an empty
  // list shows it as not signed in.
  return (
    <>
      <View style={styles.ride}>
        <View style={styles.rail}>
          <Image source={imgs.safety.bus_icon2} style={styles.marker} />
          {!!ride.to && <View style={styles.line} />}
          {!!ride.to && <View style={styles.end} />}
        </View>
        <View style={styles.body}>
          <View style={styles.row}>
            <Text style={styles.station}>{ride.from}</Text>
            {ride.isNearest && <Tag text="离您最近" colour={colors.primary} />}
          </View>
          <View style={styles.name}>
            <Text style={styles.number}>{label}</Text>
            {!!direction && <Text style={styles.direction}>{direction}</Text>}
          </View>
          <View style={styles.row}>
            <Image source={icon} style={styles.icon} />
            <Text style={styles.arrival}>{arrivalText(ride.statSeq, vehicle)}</Text>
            {signedLines && <SignInChip isSigned={signedLines.includes(label)} />}
          </View>
          {ride.stops !== undefined && <Text style={styles.stops}>{`经过${ride.stops}站`}</Text>}
          {!!ride.to && <Text style={styles.station}>{ride.to}</Text>}
        </View>
      </View>
      {!!ride.to && (
        <View style={styles.change}>
          <Image source={imgs.safety.walking} style={styles.icon} />
          <Text style={styles.stops}>同站换乘</Text>
        </View>
      )}
    </>
  );
}

/**
 * The signed style comes second and so overrides the colours of the first; a false entry in a
 * style list is ignored.
 */
const SignInChip = ({ isSigned }: { isSigned: boolean }) => (
  <Text style={[styles.chip, isSigned && styles.signed]}>{isSigned ? '已签到' : '未签到'}</Text>
);

/**
 * Width of the rail and least height of the rows, which keeps the first station level with its
 * marker.
 */
const MARKER = s(24);
/**
 * Width and height of the dot that ends the rail; half of it as the radius makes it round.
 */
const END = s(8);

/**
 * The rail's line takes whatever height the texts beside it leave between marker and dot. The row
 * for a change is indented by the marker plus 10, the same as the gap in `ride`, so that it lines
 * up with the texts; change the two together.
 */
const styles = StyleSheet.create({
  ride: { flexDirection: 'row', gap: s(10) },
  rail: { width: MARKER, alignItems: 'center' },
  marker: { width: MARKER, height: MARKER },
  line: { flex: 1, width: s(2), backgroundColor: colors.primary },
  end: {
    width: END,
    height: END,
    marginBottom: s(8),
    borderRadius: END / 2,
    backgroundColor: colors.primary,
  },
  body: { flex: 1, gap: s(8) },
  row: { minHeight: MARKER, flexDirection: 'row', alignItems: 'center', gap: s(6) },
  station: { flexShrink: 1, fontSize: s(16), fontWeight: 'bold' },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: s(6) },
  number: { fontSize: s(15) },
  direction: { fontSize: s(13), color: colors.secondaryText },
  icon: { width: s(16), height: s(16) },
  arrival: { flex: 1, fontSize: s(14), color: colors.primary },
  stops: { fontSize: s(13), color: colors.secondaryText },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(6),
    marginVertical: s(12),
    marginLeft: MARKER + s(10),
    paddingHorizontal: s(10),
    paddingVertical: s(6),
    borderRadius: s(6),
    backgroundColor: colors.background,
  },
  chip: {
    paddingHorizontal: s(8),
    paddingVertical: s(2),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(4),
    fontSize: s(12),
    color: colors.primary,
    backgroundColor: colors.surface,
  },
  signed: { borderColor: '#E5E5E5', color: '#666666', backgroundColor: '#E5E5E5' },
});
