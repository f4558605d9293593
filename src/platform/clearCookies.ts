import { Networking } from 'react-native';

declare module 'react-native' {
  /** The toolkit has it, but leaves it out of its types. */
  const Networking: { clearCookies(done: (hadAny: boolean) => void): void };
}

/** Empties the cookie store that the app's requests share. */
export const clearCookies = (): Promise<void> =>
  new Promise((resolve) => Networking.clearCookies(() => resolve()));
