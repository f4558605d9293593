import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/theme';
import { filledLength } from '@/pages/points/missions/ProgressTrack';
import { s } from '@/utils/scaleSize';

import { useTheme } from './Themed';

interface Props {
  done: number;
  total: number;
  /** The colour of the empty part, where the bar does not lie on a tinted block. */
  track?: string;
}

/** Takes the room that its row leaves. The fill ends with the track, and is empty without a total. */
export function ProgressBar({ done, total, track = colors.surface }: Props) {
  const { accent } = useTheme();
  const width = `${filledLength(done, total, 100)}%` as const;
  return (
    <View style={[styles.track, { backgroundColor: track }]} aria-hidden>
      <View style={[styles.fill, { width, backgroundColor: accent }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, height: s(8), borderRadius: s(4), overflow: 'hidden' },
  fill: { height: '100%', borderRadius: s(4) },
});
