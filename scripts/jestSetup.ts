// Prepares the test environment: modules that need a phone or a build give way to plain JavaScript
// ones, and timers are recorded so that they can be stopped when a test file ends.
jest.mock('@/platform/serverOrigin', () => ({ serverOrigin: () => 'https://city.example' }));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// The map lives as long as the mocked module, so what one test stores is still there for the next
// one in its file.
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value),
    deleteItemAsync: async (key: string) => void values.delete(key),
  };
});

/** What a test file leaves waiting would go on in the next file of its worker. */
const { setTimeout: start, clearTimeout: stop } = globalThis;
const waiting = new Set<ReturnType<typeof start>>();
globalThis.setTimeout = Object.assign((...call: Parameters<typeof start>) => {
  const timer = start(...call);
  waiting.add(timer);
  return timer;
}, start);
// Timers that have already fired are still in the set; clearing those does nothing.
afterAll(() => waiting.forEach((timer) => stop(timer)));
