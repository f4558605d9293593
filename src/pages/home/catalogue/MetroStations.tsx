/*
 * Draws the stations of a metro line one below the other, each with a dot and the times of its
 * first and last train. The line through the dots is made of pieces: every row but the last draws
 * one from its own dot to the next. They meet because all rows place their dot at `DOT_MIDDLE`.
 */
import { StyleSheet, View } from 'react-native';

import type { MetroStation } from '@/api/lineRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const DOT = s(8);
/** From a row's top to the middle of its dot, beside the station's name. */
const DOT_MIDDLE = s(12);

/** The stations in travel order, one line through all their dots. */
export const MetroStations = ({ stations }: { stations: MetroStation[] }) => (
  <View style={styles.stations}>
    {stations.map(({ stationName, firstTime, lastTime }, index) => (
      <View key={index} style={styles.station} accessible>
        {index < stations.length - 1 && <View style={styles.track} />}
        <View style={styles.dot} />
        <Text style={styles.name}>{stationName}</Text>
        <View style={styles.trains}>
          <Train mark="首" color="#00C775" time={firstTime} />
          <Train mark="末" color={colors.primary} time={lastTime} />
        </View>
      </View>
    ))}
  </View>
);

interface TrainProps {
  mark: string;
  color: string;
  time?: string | null;
}

/**
 * A missing time leaves the coloured mark standing alone.
 */
const Train = ({ mark, color, time }: TrainProps) => (
  <View style={styles.train}>
    <View style={[styles.mark, { backgroundColor: color }]}>
      <Text style={styles.markText}>{mark}</Text>
    </View>
    <Text>{time}</Text>
  </View>
);

/**
 * The negative `bottom` takes the track as far into the next row as that row's dot lies. In
 * unscaled numbers, the dot of 8 begins at 12 - 4 = 8, and its middle at 12 is half the name's
 * line height of 24; change one and the other has to follow. The space between stations is
 * padding, not margin, so that the track spans it.
 */
const styles = StyleSheet.create({
  stations: { paddingHorizontal: s(15) },
  station: { gap: s(6), paddingLeft: s(20), paddingBottom: s(20) },
  track: {
    position: 'absolute',
    top: DOT_MIDDLE,
    bottom: -DOT_MIDDLE,
    left: DOT / 2 - 1,
    width: 2,
    backgroundColor: '#DDDDDD',
  },
  dot: {
    position: 'absolute',
    top: DOT_MIDDLE - DOT / 2,
    left: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: colors.primary,
  },
  name: { fontSize: s(16), lineHeight: s(24), fontWeight: 'bold' },
  trains: { flexDirection: 'row', flexWrap: 'wrap', gap: s(16) },
  train: { flexDirection: 'row', alignItems: 'center', gap: s(5) },
  mark: {
    width: s(20),
    height: s(20),
    borderRadius: s(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
  markText: { fontSize: s(11), color: colors.surface },
});
