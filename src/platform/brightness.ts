import { setBrightnessAsync } from 'expo-brightness';
import { NativeModules } from 'react-native';

interface BrightnessModule {
  setBrightnessLevel(level: number): void;
}

const own = NativeModules.BrightnessModule as BrightnessModule | undefined;

/** From 0 to 1. On Android only the app's window changes; an iPhone has one brightness for all. */
export function setBrightness(level: number): void {
  if (own) own.setBrightnessLevel(level);
  else setBrightnessAsync(level).catch((error) => console.warn('The brightness stays', error));
}
