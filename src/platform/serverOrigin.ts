import { NativeModules } from 'react-native';

interface SourceCode {
  getConstants(): { scriptURL?: string };
}

/** In development the stand-in servers answer where the app's code came from. */
export function serverOrigin(): string {
  const source = NativeModules.SourceCode as SourceCode | undefined;
  const address = __DEV__ ? source?.getConstants().scriptURL : undefined;
  return /^https?:\/\/[^/]+/.exec(address ?? '')?.[0] ?? '';
}
