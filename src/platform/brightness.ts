import { setBrightnessAsync } from 'expo-brightness';
import { NativeModules } from 'react-native';

interface BrightnessModule {
  setBrightnessLevel(level: number): void;
}

const own = NativeModules.BrightnessModule as BrightnessModule | undefined;

/** How bright the app's window is, from 0 to 1. The phone's own setting stays as it is. */
export function setBrightness(level: number): void {
  if (own) own.setBrightnessLevel(level);
  else setBrightnessAsync(level).catch((error) => console.warn('The brightness stays', error));
}
