import { AccessibilityInfo, Animated, Platform } from 'react-native';

const DURATION_MS = 200;

/** Browsers have none. */
export const NATIVE_DRIVER = Platform.OS !== 'web';

/** Changes a value at the pace that all overlays share. */
export const animate = (
  value: Animated.Value,
  toValue: number,
  duration = DURATION_MS,
): Promise<void> =>
  new Promise((resolve) =>
    Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER }).start(() =>
      resolve(),
    ),
  );

/** For what moves across the screen: at once where the rider wants less motion. */
export async function slide(value: Animated.Value, toValue: number): Promise<void> {
  const still = await AccessibilityInfo.isReduceMotionEnabled();
  await animate(value, toValue, still ? 0 : DURATION_MS);
}
