import * as SplashScreen from 'expo-splash-screen';

/** The native start picture, which stays until something of the app's own is to be seen. */
export const splashScreen = {
  keep: (): void => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: (): void => SplashScreen.hide(),
};
