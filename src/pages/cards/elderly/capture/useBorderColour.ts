/*
 * Runs a border colour in step with a film of SECONDS length.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { SECONDS } from './FaceCapture';

const RED = 'rgba(199, 0, 10, 1)';
const GREEN = 'rgba(0, 128, 0, 1)';

/** Turns from red to green and back while a capture runs. */
export function useBorderColour(isCapturing: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isCapturing) return;
    const pace = { duration: SECONDS * 1000, easing: Easing.linear, useNativeDriver: false };
    Animated.timing(progress, { toValue: 1, ...pace }).start();
    // Setting the value also stops a running animation, so an early end goes back to red at once.
    return () => progress.setValue(0);
  }, [isCapturing, progress]);
  // With 4 seconds, green is reached after 2 s and red again at 4 s.
  return progress.interpolate<string>({ inputRange: [0, 0.5, 1], outputRange: [RED, GREEN, RED] });
}
