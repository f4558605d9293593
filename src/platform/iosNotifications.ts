import { nativeModule } from './nativeModule';
import type { Notifications, ServiceTask } from './notifications';

interface LocalNotificationManager {
  RegistorNotification(): void;
  pushNotification(...args: [text: string, ...string[], count: string]): void;
}

const native = nativeModule<LocalNotificationManager>('LocalNotificationManager');

let runTask: ServiceTask = () => {};

/** An iPhone has no services: the task runs beside the notice, on timers of `BgTimer`. */
export const iosNotifications: Notifications = {
  register(task) {
    runTask = task;
    native.RegistorNotification();
  },

  async show({ body, count, data, asForegroundService }) {
    native.RegistorNotification();
    native.pushNotification(body, '.', '', '', '', count);
    if (asForegroundService) runTask({ data });
  },

  requestPermission: async () => {},
  stopService: async () => {},
  openSettings: async () => {},
};
