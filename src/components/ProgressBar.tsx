import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Mark, type MarkProps } from './Mark';
import { colors } from './theme';

export interface ProgressBarProps {
  done: number;
  total: number;
  /** Of the fill. */
  colour?: string;
  /** The colour of the empty part. */
  track?: string;
  /** In design units. Without it the bar takes the room that its row leaves. */
  length?: number;
  /** A picture that rides on the end of the fill. */
  tip?: MarkProps;
}

/** The filled part of a track, to two decimals: never longer than it, and empty without a total. */
export const filledLength = (done: number, total: number, length: number): number =>
  total > 0 ? Number(((Math.min(done, total) / total) * length).toFixed(2)) : 0;

/** How far something has come. Blind riders hear the figures that stand beside it. */
export function ProgressBar({ done, total, length, tip, ...look }: ProgressBarProps) {
  const { colour = colors.primary, track = colors.line } = look;
  const filled = `${filledLength(done, total, 100)}%` as const;
  return (
    <View style={[styles.area, length ? { width: s(length) } : styles.wide]} aria-hidden>
      <View style={[styles.track, { backgroundColor: track }]}>
        <View style={[styles.fill, { width: filled, backgroundColor: colour }]} />
      </View>
      {tip && (
        // Its way is shorter than the track by its own width, so that it never sticks out.
        <View style={{ marginRight: tip.width }}>
          <View style={{ left: filled, width: tip.width }}>
            <Mark {...tip} />
          </View>
        </View>
      )}
    </View>
  );
}

const THICKNESS = s(8);

const styles = StyleSheet.create({
  area: { minHeight: THICKNESS, justifyContent: 'center' },
  wide: { flex: 1 },
  track: {
    position: 'absolute',
    width: '100%',
    height: THICKNESS,
    borderRadius: THICKNESS / 2,
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: THICKNESS / 2 },
});
