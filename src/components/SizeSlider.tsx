/*
 * A two-stop slider that the caller controls through `large`. While a finger holds the thumb,
 * `dragged` overrides that value; letting go clears it and reports the nearer end. Arrow keys and
 * accessibility actions skip the drag and report an end directly. The thumb therefore rests where
 * `large` says, and the caller must store what `onChange` brings.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { s } from '@/utils/scaleSize';

import { colors } from './theme';

interface Props {
  large: boolean;
  /** Called when the thumb is let go, which then moves to the nearer end. */
  onChange: (large: boolean) => void;
}

const THUMB = s(28);

/**
 * Maps a key to the end it chooses. Other keys give undefined and are ignored, while `false` is a
 * real choice, hence the comparison with undefined further down.
 */
const keys: Record<string, boolean> = {
  ArrowLeft: false,
  ArrowDown: false,
  ArrowRight: true,
  ArrowUp: true,
};

/** A slider with a stop at each end: standard and large. */
export function SizeSlider({ large, onChange }: Props) {
  // Position of the held thumb from 0 to 1, undefined when nobody drags.
  const [dragged, setDragged] = useState<number>();
  // Where the touch area lies on the screen. The width comes from layout and the left edge from
  // the start of each touch; neither is drawn, so a ref spares a render.
  const area = useRef({ left: 0, width: 0 });
  const position = dragged ?? Number(large);
  const percent = `${position * 100}%` as const;

  const positionOf = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = area.current;
    // The thumb's centre travels the width less one thumb. With a left edge of 20, a width of 300
    // and a thumb of 28, a touch at 170 gives (170 - 20 - 14) / 272 = 0.5.
    const position = (nativeEvent.pageX - left - THUMB / 2) / (width - THUMB);
    return Math.min(1, Math.max(0, position));
  };

  const drag = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event: GestureResponderEvent) {
      // `locationX` counts from the touched view. The track ignores touches, so that view is this
      // area and the difference is its left edge.
      area.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
      setDragged(positionOf(event));
    },
    onResponderMove: (event: GestureResponderEvent) => setDragged(positionOf(event)),
    onResponderRelease(event: GestureResponderEvent) {
      setDragged(undefined);
      onChange(positionOf(event) >= 0.5);
    },
    // A gesture that the system takes away changes nothing: the thumb goes back to `large`.
    onResponderTerminate: () => setDragged(undefined),
  };

  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown({ key }: { key: string }) {
      const chosen = keys[key];
      if (chosen !== undefined) onChange(chosen);
    },
  };

  return (
    <View
      accessible
      role="slider"
      aria-label="字体大小"
      aria-valuemin={0}
      aria-valuemax={1}
      aria-valuenow={Number(large)}
      aria-valuetext={large ? '大字体' : '标准'}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => onChange(nativeEvent.actionName === 'increment')}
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
