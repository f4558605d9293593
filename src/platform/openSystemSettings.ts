import { Linking } from 'react-native';

/** The app's own page in the phone's settings, where its permissions are. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings();
