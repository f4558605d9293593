import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  done: number;
  required: number;
  /** In design units. */
  length: number;
  isGrey?: boolean;
}

const DOT = s(14);
const THICKNESS = s(6);

/** The filled part of a track, to two decimals; never longer than the track. */
export const filledLength = (done: number, required: number, length: number): number =>
  required > 0 ? Number(((Math.min(done, required) / required) * length).toFixed(2)) : 0;

/** How far a mission has come: a bar with a dot at the end of its fill. */
export function ProgressTrack({ done, required, length, isGrey = false }: Props) {
  const filled = s(filledLength(done, required, length));
  const { dot, dot_disable } = imgs.doubleBus;
  return (
    <View style={[styles.area, { width: s(length) }]} aria-hidden>
      <View style={styles.track}>
        <View style={[styles.fill, isGrey && styles.grey, { width: filled }]} />
      </View>
      <View
        style={[styles.dot, { left: Math.max(0, Math.min(filled - DOT / 2, s(length) - DOT)) }]}
      >
        <Mark source={isGrey ? dot_disable : dot} width={DOT} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { height: DOT, justifyContent: 'center' },
  track: { height: THICKNESS, borderRadius: THICKNESS, backgroundColor: colors.line },
  fill: { height: THICKNESS, borderRadius: THICKNESS, backgroundColor: colors.primary },
  grey: { backgroundColor: colors.placeholder },
  dot: { position: 'absolute', top: 0 },
});
