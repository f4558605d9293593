import type { Notifications, ServiceTask } from './notifications';
import { noticeStrip } from './standIn/noticeStrip';
import { callPhone, phoneEvents } from './standIn/phone';

const call = (operation: string, ...args: unknown[]) => callPhone('Notifications', operation, args);

let runTask: ServiceTask = () => {};
let removeOngoing = () => {};

export const androidNotifications: Notifications = {
  register(task) {
    runTask = task;
    // A phone may start the service by itself, with the notice that it still shows.
    phoneEvents('Notifications').addListener('foregroundService', (notice) =>
      task(notice as Parameters<ServiceTask>[0]),
    );
    void call('registerForegroundService');
  },

  async show({ channel, count: _, ...notice }) {
    await call('createChannel', channel);
    await call('displayNotification', { ...notice, channelId: channel.id });
    const remove = noticeStrip.show(notice);
    if (!notice.asForegroundService) return;
    removeOngoing = remove;
    runTask(notice);
  },

  async stopService() {
    await call('stopForegroundService');
    removeOngoing();
  },

  requestPermission: () => call('requestPermission').catch(() => {}),
  openSettings: () => call('openNotificationSettings'),
};
