/*
 * Sets up the phone tests: it turns development mode off and puts small fakes in the place of
 * native libraries. They answer with just enough for the app to run, such as a granted permission,
 * a fixed position or a silent player.
 */
import type { Notification } from 'react-native-notify-kit';

// A release: development's stand-ins would hide what it lacks.
Object.assign(globalThis, { __DEV__: false });

// What follows are the libraries whose native half the presets don't bring.

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn() },
}));

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  // The listener is dropped, so the app never hears that a sound has ended.
  createAudioPlayer: () => ({ addListener() {}, play() {} }),
}));

jest.mock('expo-media-library', () => ({}));

jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [],
  speak: jest.fn(),
  stop: jest.fn(async () => {}),
}));

/** The stand-in city's centre, as satellites tell it. */
const mockFix = { coords: { latitude: 30.0025, longitude: 119.9953, accuracy: 10 } };

// Jest lifts these mocks above the other statements and lets a factory use an outer variable only
// if its name begins with "mock". The fix is read when a position is asked for, by which time it
// is set.
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  async getCurrentPositionAsync() {
    // On Android the position therefore has to come from the geolocation library mocked below.
    if (process.env.EXPO_OS === 'android') throw new Error("This phone lacks Google's services");
    return mockFix;
  },
  getLastKnownPositionAsync: async () => null,
}));

jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration() {},
  getCurrentPosition: (succeed: (fix: object) => void) => succeed(mockFix),
}));

jest.mock('react-native-notify-kit', () => {
  let runService: (notice: Notification) => void;
  return {
    requestPermission: async () => {},
    createChannel: async () => {},
    stopForegroundService: async () => {},
    registerForegroundService: (task: typeof runService) => (runService = task),
    displayNotification: jest.fn(async (notice: Notification) => {
      // Runs the registered task only for a notice that asks for a foreground service. The task
      // must be registered before such a notice, or this call fails.
      if (notice.android?.asForegroundService) runService(notice);
    }),
  };
});
