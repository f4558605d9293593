import { InBackTimer } from './InBackTimer';
import { LocalNotificationManager } from './LocalNotificationManager';
import { BaiduTtsModule, TTSManager } from './speech';

/** What every phone can do by itself, under the name of the module whose place it takes. */
export const builtInModules: Record<string, object | undefined> = {
  BaiduTtsModule,
  InBackTimer,
  LocalNotificationManager,
  TTSManager,
};
