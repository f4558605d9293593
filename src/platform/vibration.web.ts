/*
 * Records vibrations as calls to the phone, and doesn't wait for their answers.
 */
import { callPhone } from './standIn/phone';
import type { VibrationPattern } from './vibration';

export const vibration = {
  start: (pattern: VibrationPattern): void => void callPhone('Vibration', 'vibrate', [pattern]),
  cancel: (): void => void callPhone('Vibration', 'cancel'),
};
