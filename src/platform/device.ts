/*
 * Describes the phone and the installed app; names and versions are read once, at import, while
 * the id is asked for at each call.
 */
import * as Application from 'expo-application';
import { Platform } from 'react-native';

import { OS } from './os';

interface AndroidConstants {
  Brand?: string;
  Model?: string;
}

const appVersion = Application.nativeApplicationVersion ?? '';
const android = Platform.constants as AndroidConstants;

export const device = {
  /** As the system's settings list the app. */
  appName: Application.applicationName ?? '',
  appVersion,
  version: async () => appVersion,
  brand: OS === 'ios' ? 'Apple' : (android.Brand ?? ''),
  model: OS === 'ios' ? '' : (android.Model ?? ''),
  // iOS may have no vendor id to give, which becomes an empty text, so callers get no null.
  uniqueId: async (): Promise<string> =>
    OS === 'ios'
      ? ((await Application.getIosIdForVendorAsync()) ?? '')
      : Application.getAndroidId(),
};
