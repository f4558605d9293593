import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { countDown } from '@/utils/countDown';

import { Text } from './Text';

/** Days, hours, minutes and seconds. */
export interface TimeLeft {
  d: number;
  h: number;
  m: number;
  s: number;
}

interface Props {
  /** Seconds, read once: another `key` begins another count. */
  until: number;
  /** A new function begins the running second anew, so keep it the same between drawings. */
  onFinish?: () => void;
  /** Draws in place of the four plain numbers. */
  format?: (left: TimeLeft) => ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const splitSeconds = (seconds: number): TimeLeft => ({
  d: Math.floor(seconds / 86_400),
  h: Math.floor((seconds % 86_400) / 3600),
  m: Math.floor((seconds % 3600) / 60),
  s: seconds % 60,
});

export const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** Counts seconds down to zero. It reads no clock: time in the background is not made up. */
export function CountdownTimer({ until, onFinish, format, style, textStyle }: Props) {
  const [count, setCount] = useState(until);

  useEffect(() => {
    if (!(count > 0)) return;
    return countDown(
      (ticks) => count - ticks,
      (rest) => {
        if (rest === 0) onFinish?.();
        setCount(rest);
      },
    );
  }, [count, onFinish]);

  const left = splitSeconds(count);
  if (format) return <View style={[styles.row, style]}>{format(left)}</View>;
  const { d, h, m, s } = left;
  return (
    <View
      accessible
      role="timer"
      aria-label={`${d}天${h}时${m}分${s}秒`}
      style={[styles.row, style]}
    >
      {[d, h, m, s].map((number, place) => (
        <Text key={place} style={[styles.number, textStyle]}>
          {twoDigits(number)}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  number: { marginHorizontal: 5, fontSize: 24 },
});
