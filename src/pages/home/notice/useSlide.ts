/*
 * Slides a text by driving one animated offset, which the returned transform carries to the view.
 * A change of text, size or speed stops the running animation, puts the offset back to 0 and
 * starts over.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { passTime, PAUSE_MS, START_MS, type SlidingText } from './slide';

/** Moves a text through its box, from the right to the left, again and again. */
export function useSlide(text: string, { width, textWidth, speed }: SlidingText) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const duration = passTime({ width, textWidth, speed });
    if (!duration) return;
    const move = (toValue: number, time: number) =>
      Animated.timing(offset, {
        toValue,
        duration: time,
        easing: Easing.linear,
        useNativeDriver: true,
      });
    // The first pass starts from rest at 0. Each later one is put at `width`, beyond the right
    // edge, by a move of 0 ms.
    const passes = Animated.sequence([
      Animated.delay(START_MS),
      move(-textWidth, duration),
      Animated.loop(
        Animated.sequence([Animated.delay(PAUSE_MS), move(width, 0), move(-textWidth, duration)]),
      ),
    ]);
    passes.start();
    return () => {
      passes.stop();
      offset.setValue(0);
    };
  }, [offset, text, width, textWidth, speed]);

  return { style: { transform: [{ translateX: offset }] } };
}
