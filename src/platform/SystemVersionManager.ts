/*
 * Hands the app's version to a callback; the call itself returns nothing.
 */
import { nativeModule } from './nativeModule';

interface SystemVersion {
  getAppVersion(answer: (version: string) => void): void;
}

/** iOS only. */
export const SystemVersionManager = nativeModule<SystemVersion>('SystemVersionManager');
