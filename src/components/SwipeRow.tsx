import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { s } from '@/utils/scaleSize';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { slide } from './animate';
import { Button } from './Button';
import { colors } from './theme';

interface Props {
  /** What a blind rider hears of the row. */
  label: string;
  onPress?: () => void | Promise<void>;
  /** Lies under the row's right end, such as "删除". */
  action: { label: string; onPress: () => void | Promise<void> };
  children: ReactNode;
  /** A control of its own at the row's right end. */
  trailing?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const ACTION_WIDTH = s(80);
/** A finger that has moved less is still tapping. */
const SLOP = 8;

/**
 * A row that a swipe to the left moves off its action. Blind riders get that as an action of the
 * row, and it comes into view when the keyboard reaches it.
 */
export function SwipeRow({ label, onPress, action, children, trailing, style }: Props) {
  const { offset, isOpen, settle, gesture, wasSwiped } = useSwipe();
  const run = useOneAtATime();
  // Under a closed row the red would show at the edge of round corners.
  const opacity = offset.interpolate({
    inputRange: [-SLOP, 0],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  const act = () =>
    run(async () => {
      try {
        await action.onPress();
      } finally {
        settle(false);
      }
    });
  const press = () => {
    if (wasSwiped()) return;
    return isOpen ? settle(false) : onPress?.();
  };

  return (
    <View style={styles.frame}>
      <Animated.View {...gesture} style={[styles.row, { transform: [{ translateX: offset }] }]}>
        <Button
          label={label}
          onPress={press}
          otherAction={{ label: action.label, onPress: () => void act() }}
          style={[styles.main, style]}
        >
          {children}
        </Button>
        {trailing}
      </Animated.View>
      <Animated.View style={[styles.under, { opacity }]}>
        <Button
          label={action.label}
          onPress={act}
          onFocusChange={settle}
          style={styles.action}
          textStyle={styles.actionText}
        />
      </Animated.View>
    </View>
  );
}

function useSwipe() {
  const [offset] = useState(() => new Animated.Value(0));
  const [isOpen, setOpen] = useState(false);
  const touch = useRef({ x: 0, y: 0, swiped: false });
  useEffect(() => () => offset.stopAnimation(), [offset]);

  const settle = (open: boolean) => {
    setOpen(open);
    void slide(offset, open ? -ACTION_WIDTH : 0);
  };
  const offsetAt = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = nativeEvent.pageX - touch.current.x - (isOpen ? ACTION_WIDTH : 0);
    return Math.min(0, Math.max(-ACTION_WIDTH, moved));
  };

  const gesture = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, swiped: false };
      return false;
    },
    onMoveShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      const across = Math.abs(nativeEvent.pageX - touch.current.x);
      return across > SLOP && across > Math.abs(nativeEvent.pageY - touch.current.y);
    },
    onResponderTerminationRequest: () => false,
    onResponderMove: (event: GestureResponderEvent) => offset.setValue(offsetAt(event)),
    onResponderRelease(event: GestureResponderEvent) {
      // A browser sends a click after the drag, in the same turn.
      touch.current.swiped = true;
      setTimeout(() => (touch.current.swiped = false));
      settle(offsetAt(event) < -ACTION_WIDTH / 2);
    },
    onResponderTerminate: () => settle(isOpen),
  };
  return { offset, isOpen, settle, gesture, wasSwiped: () => touch.current.swiped };
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  main: { flex: 1 },
  row: { flexDirection: 'row', zIndex: 1, backgroundColor: colors.surface, userSelect: 'none' },
  under: { position: 'absolute', top: 0, right: 0, bottom: 0, width: ACTION_WIDTH },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  actionText: { fontSize: s(15), color: colors.surface },
});
