/*
 * Draws one column of the strip: vehicle marks above, the node on the road, and the name with its
 * remarks below. The parts are placed from NODE, so they line up with the bar that is drawn
 * elsewhere from the same measures. What is seen is hidden from screen readers, and a button with
 * no content of its own speaks the whole station in one label and takes the tap. The caller gets
 * back the index, not the station.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { VerticalText } from '@/components/VerticalText';
import { metroBadge } from '@/transit/lines/metroBadge';
import { s } from '@/utils/scaleSize';

import { NODE, STEP } from './measures';
import { spokenStation, type StationView } from './stationView';
import { VehicleMark } from './VehicleMark';

interface Props {
  station: StationView;
  index: number;
  /**
   * Has to keep its identity between renders, or the station is drawn anew each time.
   */
  onPress: (index: number) => void;
}

/**
 * The station is built anew at each render of the strip, so it is compared by content. JSON leaves
 * functions out, which is why onPress needs its own comparison.
 */
const isSame = (one: Props, other: Props) =>
  JSON.stringify(one) === JSON.stringify(other) && one.onPress === other.onPress;

/**
 * One station of the strip with the vehicles around it. It is drawn anew only when it changes. Its
 * button lies over all of it, since nobody can listen to a text that runs from top to bottom.
 */
export const StationNode = memo(function StationNode({ station, index, onPress }: Props) {
  // Both can hold at once. The later style wins, so the name is then grey, while Sign still shows
  // the mark of the focus.
  const { isFocus, isNotServed } = station;
  return (
    <View>
      <View style={styles.column} aria-hidden>
        {station.isNextStop && !station.atStop && (
          <Image source={imgs.routedetail.bus} style={styles.next} />
        )}
        <VehicleMark mark={station.before} isBefore />
        <VehicleMark mark={station.atStop} />
        <View style={styles.place}>
          <View style={[styles.node, station.isLarge && styles.largeNode]} />
          <Sign isFocus={isFocus} isNotServed={isNotServed} />
        </View>
        <View style={styles.texts}>
          <VerticalText
            style={[styles.name, isFocus && styles.focusName, isNotServed && styles.closedName]}
          >
            {station.name ?? ''}
          </VerticalText>
          <Remarks {...station} />
        </View>
      </View>
      <Button
        label={spokenStation(station)}
        onPress={() => onPress(index)}
        style={StyleSheet.absoluteFill}
      >
        <></>
      </Button>
    </View>
  );
}, isSame);

/** Lies over the node of a station that stands out. */
function Sign({ isFocus, isNotServed }: Pick<StationView, 'isFocus' | 'isNotServed'>) {
  // These two are addresses and need a uri around them, unlike the bus picture above, which is
  // passed as a source itself.
  const { bus_station, bus_no_station } = imgs.routedetail;
  if (isFocus) return <Image source={{ uri: bus_station }} style={styles.focus} />;
  // Gives false for a station that is served, and React draws nothing for it.
  return isNotServed && <Image source={{ uri: bus_no_station }} style={styles.notServed} />;
}

/** What is to be known of a station, beside its name. */
const Remarks = ({ isClosed, metros, note }: StationView) => (
  <View style={styles.remarks}>
    {isClosed && <VerticalText style={[styles.remark, styles.closed]}>此站暂不停靠</VerticalText>}
    {!isClosed &&
      metros.map((metro) => {
        // Each metro line brings its own colours, laid over the common shape of a remark.
        const { name, bgColor, color } = metroBadge(metro);
        return (
          <VerticalText key={metro} style={[styles.remark, { backgroundColor: bgColor, color }]}>
            {name}
          </VerticalText>
        );
      })}
    {!!note && <VerticalText style={[styles.remark, styles.note]}>{note}</VerticalText>}
  </View>
);

/**
 * The frame around the node centres its children, so a sign smaller than the frame still sits in
 * the middle of the node. The const assertion keeps 'absolute' a literal, as the style types
 * demand.
 */
const sign = (size: number) => ({ position: 'absolute', width: size, height: size }) as const;
/**
 * Half of it is taken off NODE.x to put the name's middle under the node: before scaling, 26 - 18
 * / 2 = 17, and 17 + 9 is 26 again.
 */
const NAME_WIDTH = s(18);

/**
 * Before scaling, the node's frame reaches from 50 - 9 = 41 to 59 and the texts start at 50 + 14 =
 * 64, so the two don't touch.
 */
const styles = StyleSheet.create({
  column: { width: STEP, paddingTop: NODE.y + s(14), paddingBottom: s(12) },
  next: {
    position: 'absolute',
    top: NODE.y - s(22),
    left: NODE.x - s(10),
    width: s(20),
    height: s(10),
    opacity: 0.4,
  },
  place: {
    position: 'absolute',
    top: NODE.y - s(9),
    left: NODE.x - s(9),
    width: s(18),
    height: s(18),
    alignItems: 'center',
    justifyContent: 'center',
  },
  node: {
    width: s(12),
    height: s(12),
    borderWidth: s(2),
    borderRadius: s(9),
    borderColor: '#000000',
    backgroundColor: colors.surface,
  },
  largeNode: { width: s(18), height: s(18) },
  focus: sign(s(18)),
  notServed: sign(s(16)),
  texts: { flexDirection: 'row', gap: s(2), marginLeft: NODE.x - NAME_WIDTH / 2 },
  name: {
    width: NAME_WIDTH,
    fontSize: s(14),
    lineHeight: s(17),
    fontWeight: 'bold',
    color: '#101010',
  },
  focusName: { color: colors.primary },
  closedName: { color: '#999999' },
  /** Side by side they would cover the next station's name. */
  remarks: { gap: s(2) },
  remark: {
    width: s(14),
    paddingVertical: s(2),
    borderRadius: s(3),
    overflow: 'hidden',
    fontSize: s(10),
    lineHeight: s(13),
  },
  closed: {
    borderWidth: 1,
    borderColor: colors.primary,
    color: '#bf0000',
    backgroundColor: '#fc19442e',
  },
  note: { color: colors.secondaryText, backgroundColor: '#D7D7D7' },
});
