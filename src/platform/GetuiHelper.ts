import { nativeModule } from './nativeModule';

type Answer = (answer: string) => void;
type Operation = (...args: unknown[]) => void;

interface GetuiModule {
  initPush(): void;
  turnOnPush(): void;
  clientId(answer: Answer): void;
  /** "0" starting, "1" started, "2" stopped. */
  status(answer: Answer): void;
  /** The number on the app's icon. */
  setBadge(count: number): void;

  version(answer: Answer): void;
  destroy: Operation;
  resume: Operation;
  turnOffPush: Operation;
  clearAllNotificationForNotificationBar: Operation;
  runBackgroundEnable: Operation;
  lbsLocationEnable: Operation;
  setChannelId: Operation;
  registerDeviceToken: Operation;
  setTag: Operation;
  setPushModeForOff: Operation;
  resetBadge: Operation;
  sendMessage: Operation;
  sendFeedbackMessage: Operation;
  voipRegistration: Operation;
  registerLiveActivity: Operation;
  registerPushToStartToken: Operation;
  /** `sequence` comes back with the outcome; "0" where nobody waits for it. */
  bindAlias(alias: string, sequence: string): void;
  unbindAlias(alias: string, sequence: string): void;
}

/** The push SDK, as its module has it. Where that fails it answers with an empty text. */
export const GetuiHelper = nativeModule<GetuiModule>('GetuiModule', () => '');
