/*
 * Draws a round button that passes a tap on and turns its mark once. One animated value from 0 to
 * 1 drives the turn and is set back afterwards, ready for the next tap.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { animate } from '@/components/animate';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { dayScreenSize as s } from '../dayScreenSize';

const TURN_MS = 800;

/** Floats over the page, and turns once when it is tapped. */
export function RefreshButton({ onPress }: { onPress: () => void }) {
  // Kept in state, as a value made anew on each render would lose the running turn.
  const [turn] = useState(() => new Animated.Value(0));
  const press = async () => {
    // Called before the turn and not waited for, so the turn tells nothing about how long the work
    // takes.
    onPress();
    await animate(turn, 1, TURN_MS);
    // The jump back can't be seen, since 360 degrees look like 0. Without it the next tap would
    // find the value at 1 already.
    turn.setValue(0);
  };
  // Halfway, at 0.5, the mark stands at 180 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Button label="刷新" onPress={press} style={styles.button}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Text style={styles.mark}>↻</Text>
      </Animated.View>
    </Button>
  );
}

const SIDE = s(48);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: s(16),
    bottom: s(16),
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  mark: { fontSize: s(26), lineHeight: s(30), color: colors.primary },
});
