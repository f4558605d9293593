import type { Subscription } from '@/utils/subscription';

import { onNativeEvent } from './nativeEvents';
import { nativeModule } from './nativeModule';

/** What the update service answers to a check. The download takes it back unchanged. */
export interface UpdateInfo {
  /** Set when there is a newer version. */
  update?: unknown;
  /** The operator's Ed25519 signature of the package's digest, in hex. */
  signature?: string;
}

export interface DownloadProgress {
  received: number;
  total: number;
}

interface HotUpdateModule {
  /** Whether this run is the first after an update. */
  isFirstRun(): Promise<boolean>;
  /** Keeps the version: one that was never confirmed is rolled back. */
  confirm(): Promise<void>;
  isRolledBack(): Promise<boolean>;
  check(appKey: string): Promise<UpdateInfo>;
  /** Answers the handle of the downloaded version. */
  download(info: UpdateInfo): Promise<string>;
  /** SHA-256 of the downloaded package, in hex. */
  digest(version: string): Promise<string>;
  /** Restarts the app's code on that version. */
  switchTo(version: string): Promise<void>;
}

const NAME = 'HotUpdateModule';

/** Replaces the app's code between two releases. */
export const hotUpdate = nativeModule<HotUpdateModule>(NAME);

export const onDownloadProgress = (listener: (progress: DownloadProgress) => void): Subscription =>
  onNativeEvent(NAME, 'progress', listener);
