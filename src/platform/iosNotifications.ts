/*
 * Shows notices through the native module and imitates a foreground service by running the
 * registered task in the app itself. `register` must come before `startService`, which shows the
 * notice and then starts the task.
 */
import { nativeModule } from './nativeModule';
import type { Notice, Notifications, ServiceTask } from './notifications';

interface LocalNotificationManager {
  RegistorNotification(): void;
  pushNotification(...args: [text: string, ...string[], count: string]): void;
}

const native = nativeModule<LocalNotificationManager>('LocalNotificationManager');

/**
 * Does nothing until `register` replaces it; a later registration takes the place of the earlier
 * one.
 */
let runTask: ServiceTask = () => {};

async function show({ body, count }: Notice): Promise<void> {
  native.RegistorNotification();
  native.pushNotification(body, '.', '', '', '', count);
}

/** An iPhone has no services: the task runs beside the notice, on timers of `BgTimer`. */
export const iosNotifications: Notifications = {
  register(task) {
    runTask = task;
    native.RegistorNotification();
  },

  show,

  async startService(notice) {
    await show(notice);
    runTask(notice);
  },

  // Nothing to do here, but callers can still await these.
  requestPermission: async () => {},
  keepService: async () => {},
  stopService: async () => {},
  openSettings: async () => {},
};
