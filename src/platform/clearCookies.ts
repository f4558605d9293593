import * as ReactNative from 'react-native';

/** The toolkit has it, but leaves it out of its types. */
interface WithNetworking {
  Networking: { clearCookies(done: (hadAny: boolean) => void): void };
}

/** Empties the cookie store that the app's requests share. */
export const clearCookies = (): Promise<void> =>
  new Promise((resolve) => {
    (ReactNative as unknown as WithNetworking).Networking.clearCookies(() => resolve());
  });
