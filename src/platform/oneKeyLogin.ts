import type { Subscription } from '@/utils/subscription';

import { onNativeEvent } from './nativeEvents';
import { nativeModule } from './nativeModule';

/** What the carrier's login page says. */
export interface OneKeyResult {
  /** A number, or its text. */
  code: number | string;
  msg?: string;
  token?: string;
}

/** How the page looks: colours, texts, sizes and the names of packaged pictures. */
export type OneKeyPageConfig = Readonly<Record<string, string | number | boolean>>;

interface OneKeyLogin {
  init(secret: string): Promise<unknown>;
  /** Fails on a phone whose number the carrier can't tell. */
  checkEnvAvailable(): Promise<unknown>;
  prefetch(): Promise<unknown>;
  getOperatorType(): Promise<unknown>;
  setUIConfig(config: OneKeyPageConfig): Promise<unknown>;
  /** Opens the carrier's login page. What comes of it is told by the events. */
  onePass(): Promise<unknown>;
  hideLoginLoading(): void;
  quitLoginPage(): void;
}

const NAME = 'OneKeyLoginModule';

/** Login with the phone number of the SIM card. */
export const OneKeyLoginModule = nativeModule<OneKeyLogin>(NAME);

export const onOneKeyLogin = (
  event: 'onTokenSuccess' | 'onTokenFailed',
  listener: (result: OneKeyResult) => void,
): Subscription => onNativeEvent(NAME, event, listener);
