import { callPhone } from './standIn/phone';

export const setBrightness = (level: number): void =>
  void callPhone('BrightnessModule', 'setBrightnessLevel', [level]);
