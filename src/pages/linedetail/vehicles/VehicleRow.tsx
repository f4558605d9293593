/*
 * Turns a vehicle and the rider's station into a row that can be tapped: time, cooling and
 * crowding above, the way to go below, the number at the right. The texts come from vehicleTexts
 * and go two ways, to the screen and into one spoken label. The row keeps no state; the caller
 * decides what a tap does and whether the row is checked.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { BusInfo, StationInfo } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { CrowdingLevel } from '@/transit/crowding/crowding';
import { CrowdingIcon, crowdingWords } from '@/transit/crowding/CrowdingIcon';
import { s } from '@/utils/scaleSize';

import { OutlinedTag } from './OutlinedTag';
import { hasCooling, vehicleTexts } from './vehicleTexts';

/**
 * Taken from Button's own props, so their types follow it.
 */
interface Props extends Pick<ComponentProps<typeof Button>, 'role' | 'checked' | 'onPress'> {
  vehicle: BusInfo;
  /** Where the rider waits. */
  station: StationInfo;
  /**
   * With null the spoken label leaves crowding out.
   */
  level: CrowdingLevel | null;
  /** Stands before the texts. */
  picture?: ReactNode;
  /** Stands at the upper right of the time. */
  timeMark?: ReactNode;
}

/** One vehicle of a line; a tap follows it. */
export function VehicleRow({ vehicle, station, level, picture, timeMark, ...props }: Props) {
  const { time, way, number } = vehicleTexts(vehicle, station);
  // Either the word or false; false draws no tag and is filtered out of the label.
  const cooling = hasCooling(vehicle) && '空调';
  // In the order in which it is read out, with the arrival first. A text added to the row has to
  // be added here too if it is to be heard.
  const spoken = [time, way, cooling, level && crowdingWords[level], number];
  return (
    <Button label={spoken.filter(Boolean).join('，')} style={styles.row} {...props}>
      {picture}
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.line}>
            <Text style={styles.time}>{time}</Text>
            <View style={styles.mark}>{timeMark}</View>
          </View>
          {cooling && <OutlinedTag text={cooling} colour={colors.primary} />}
          <CrowdingIcon level={level} imageStyle={styles.crowding} />
        </View>
        <Text style={styles.way}>{way}</Text>
      </View>
      <OutlinedTag text={number} colour={colors.secondaryText} />
      <Image source={imgs.mine.right_jt} style={styles.arrow} />
    </Button>
  );
}

/**
 * The texts take up the free width, which pushes number and arrow to the right edge. The negative
 * margin draws the time's mark closer to the digits.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: s(68),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingHorizontal: s(14),
    paddingVertical: s(10),
    backgroundColor: colors.surface,
  },
  texts: { flex: 1, gap: s(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  time: { fontSize: s(20), fontWeight: 'bold', color: colors.primary },
  mark: { alignSelf: 'flex-start', marginLeft: -s(4) },
  crowding: { marginLeft: 0 },
  way: { fontSize: s(13), color: colors.secondaryText },
  arrow: { width: s(12), height: s(12) },
});
