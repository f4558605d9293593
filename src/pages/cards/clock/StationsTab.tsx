/*
 * Lays out the tab of clocked-in stations: totals, the station visited most, progress by station
 * and the latest clock-ins. Names come from the samples, while figures, dates and percentages are
 * written in place, so the rows of a list are all alike. Cards, row styles and repetition are
 * shared with the trips tab.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { Block, blocks, RidesLink, times } from './blocks';
import { samples } from './samples';

export const StationsTab = () => (
  <>
    <Block title={`已打卡 ${samples.region}`}>
      <View style={blocks.row}>
        <Figure figure="123" label="打卡站点（个）" />
        <View style={styles.divider} />
        <Figure figure="48" label="历史行程（次）" />
      </View>
    </Block>
    <Block title={`打卡最多的站点: ${samples.station}`} />
    <Block title="已打卡站点">
      {times(3, (key) => (
        <StationProgressRow key={key} />
      ))}
    </Block>
    <Block title="最近打卡">
      {times(5, (key) => (
        <View key={key} accessible style={blocks.row}>
          <Mark source={imgs.nursingMode.station_icon} width={s(20)} />
          <Text style={blocks.name}>{`${samples.station} 23Km`}</Text>
          <Text style={blocks.grey}>2024.08.04 点亮</Text>
        </View>
      ))}
      <RidesLink />
    </Block>
  </>
);

/**
 * `accessible` joins the number and its label into one element, so a screen reader says what the
 * number counts.
 */
const Figure = ({ figure, label }: { figure: string; label: string }) => (
  <View accessible style={styles.figure}>
    <Text style={[styles.red, styles.large]}>{figure}</Text>
    <Text style={blocks.grey}>{label}</Text>
  </View>
);

/**
 * Read out as one element as well, so the station's name and its percentage are heard together.
 */
const StationProgressRow = () => (
  <View accessible style={styles.progress}>
    <View style={blocks.row}>
      <Text style={blocks.name}>{samples.station}</Text>
      <Text style={styles.red}>99.3%</Text>
      <Text style={blocks.grey}>{'去查看 >'}</Text>
    </View>
    <View style={styles.track}>
      <View style={styles.fill} />
    </View>
  </View>
);

/**
 * `large` follows `red` in a figure's style array, so its size of 28 replaces 15 while the colour
 * stays. The track sets no height and takes that of the fill, without which it would vanish. The
 * fill's width is fixed, not worked out from the percentage in the text.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, alignItems: 'center' },
  red: { fontSize: s(15), color: colors.primary },
  large: { fontSize: s(28), fontWeight: 'bold' },
  divider: { width: 1, height: s(36), backgroundColor: colors.line },
  progress: { gap: s(6) },
  track: { width: s(315), borderRadius: s(3), backgroundColor: colors.line },
  fill: { width: s(300), height: s(6), borderRadius: s(3), backgroundColor: colors.primary },
});
