import type { Notifications, ServiceTask } from './notifications';
import { noticeStrip } from './standIn/noticeStrip';
import { callPhone } from './standIn/phone';

const call = (operation: string, ...args: unknown[]) => callPhone('Notifications', operation, args);

let runTask: ServiceTask = () => {};
let removeOngoing = () => {};

export const androidNotifications: Notifications = {
  register(task) {
    runTask = task;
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
