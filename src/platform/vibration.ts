import { Vibration } from 'react-native';

import { OS } from './os';

/** Milliseconds of pause and vibration in turn, a pause first. */
export type VibrationPattern = readonly number[];

/** An iPhone's buzzes have one length: it gets the time from each to the next. */
const buzzes = (pattern: VibrationPattern): number[] =>
  pattern.flatMap((ms, i) => (i % 2 === 0 ? [ms + (pattern[i - 1] ?? 0)] : []));

export const vibration = {
  start: (pattern: VibrationPattern): void =>
    Vibration.vibrate(OS === 'ios' ? buzzes(pattern) : [...pattern]),
  cancel: (): void => Vibration.cancel(),
};
