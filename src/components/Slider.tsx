/*
 * A slider over a numeric range that the caller controls through `value`. Touches become a
 * position from 0 to 1, which `stopAt` turns into a stop: `onSlide` hears it during the drag,
 * `onChange` at its end. Keys and accessibility actions share `nudge`, which moves one step from
 * `value`. After a release the thumb is drawn from `value` again, so the caller must store what it
 * was given.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { s } from '@/utils/scaleSize';

import { colors } from './theme';

interface Props {
  /** What it sets. */
  label: string;
  min?: number;
  max: number;
  step?: number;
  value: number;
  /** What a blind rider hears in place of the number. */
  valueText?: string;
  /** Called when the thumb is let go, which then moves to the nearest stop. */
  onChange: (value: number) => void;
  /** The nearest stop, while the thumb is still held. */
  onSlide?: (value: number) => void;
}

const THUMB = s(28);

/**
 * Arrow keys and accessibility actions share this table, as `nudge` takes the name of either.
 */
const directions: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  increment: 1,
};

/** A number between two ends, with a stop at every step. */
export function Slider(props: Props) {
  const { label, min = 0, max, step = 1, value, valueText, onChange, onSlide } = props;
  const [dragged, setDragged] = useState<number>();
  const area = useRef({ left: 0, width: 0 });
  // A held thumb follows the finger smoothly; otherwise the value sets the place: 30 between 10
  // and 50 gives 50%. `max` must be greater than `min`, since their difference is the divisor.
  const percent = `${(dragged ?? (value - min) / (max - min)) * 100}%` as const;

  const positionOf = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = area.current;
    const position = (nativeEvent.pageX - left - THUMB / 2) / (width - THUMB);
    // A finger may leave the area during a drag, so the position is held between the two ends.
    return Math.min(1, Math.max(0, position));
  };
  // Steps are counted from `min`, not from 0. With `min` 10, `max` 50 and `step` 5, position 0.6
  // is 4.8 steps, rounded to 5, which gives 35.
  const stopAt = (position: number) => min + Math.round((position * (max - min)) / step) * step;

  const follow = (event: GestureResponderEvent) => {
    setDragged(positionOf(event));
    // Runs on every move, so the same stop can be reported many times in a row.
    onSlide?.(stopAt(positionOf(event)));
  };
  const drag = {
    onStartShouldSetResponder: () => true,
    // Refuses to give the touch up when another view, such as a scrolling list, asks for it.
    onResponderTerminationRequest: () => false,
    onResponderGrant(event: GestureResponderEvent) {
      // Measured anew at each touch, because the slider may have moved on the screen since the
      // last one. The track lets touches through, so `locationX` counts from this area.
      area.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
      follow(event);
    },
    onResponderMove: follow,
    onResponderRelease(event: GestureResponderEvent) {
      setDragged(undefined);
      onChange(stopAt(positionOf(event)));
    },
    onResponderTerminate: () => setDragged(undefined),
  };

  const nudge = (keyOrAction: string) => {
    const direction = directions[keyOrAction];
    // Names outside the table do nothing. The result is held in the range: from 9 with a step of 2
    // and a `max` of 10, it reports 10. At an end it reports that end again.
    if (direction) onChange(Math.min(max, Math.max(min, value + direction * step)));
  };
  const keyboard = { tabIndex: 0 as const, onKeyDown: ({ key }: { key: string }) => nudge(key) };

  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={valueText ?? String(value)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => nudge(nativeEvent.actionName)}
      onLayout={({ nativeEvent }) => (area.current.width = nativeEvent.layout.width)}
      style={styles.area}
      {...drag}
      {...keyboard}
    >
      <View style={styles.track} pointerEvents="none">
        <View style={[styles.passed, { width: percent }]} />
        <View style={[styles.thumb, { left: percent }]} />
      </View>
    </View>
  );
}

/**
 * The negative top and margin put the thumb's centre on the track's middle and on its `left`
 * percentage.
 */
const styles = StyleSheet.create({
  area: { height: s(48), justifyContent: 'center', paddingHorizontal: THUMB / 2 },
  track: { height: s(4), borderRadius: s(2), backgroundColor: '#D8D8D8' },
  passed: { height: '100%', borderRadius: s(2), backgroundColor: colors.primary },
  thumb: {
    position: 'absolute',
    top: (s(4) - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderWidth: s(2),
    borderColor: colors.primary,
    borderRadius: THUMB / 2,
    backgroundColor: colors.surface,
  },
});
