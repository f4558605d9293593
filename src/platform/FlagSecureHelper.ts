/*
 * Chooses once, at load, who guards the window: the app's own linked module on Android, Expo's
 * screen capture functions where that is not linked, and a pair of empty functions on other
 * systems.
 */
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { NativeModules } from 'react-native';

import { OS } from './os';

interface FlagSecureModule {
  setFlag(): void;
  clearFlag(): void;
}

const expoModule: FlagSecureModule = {
  // Callers get no promise, so a failure has to be caught here.
  setFlag: () => void preventScreenCaptureAsync().catch(console.warn),
  clearFlag: () => void allowScreenCaptureAsync().catch(console.warn),
};

const none: FlagSecureModule = { setFlag() {}, clearFlag() {} };

const linked = NativeModules.FlagSecureModule as FlagSecureModule | undefined;

/** Android's window refuses screenshots between the two calls; iPhones know no such thing. */
export const FlagSecureHelper = OS === 'android' ? (linked ?? expoModule) : none;
