/*
 * Plays the phone's notifications in the browser: each step is reported through `callPhone`, and
 * the notice itself is drawn by `noticeStrip`. The module remembers the registered task and how to
 * remove the ongoing notice. `register` has to come before `startService`, or the service starts
 * with an empty task.
 */
import type { Notice, Notifications, OngoingNotice, ServiceTask } from './notifications';
import { noticeStrip } from './standIn/noticeStrip';
import { callPhone, phoneEvents } from './standIn/phone';

const call = (operation: string, ...args: unknown[]) => callPhone('Notifications', operation, args);

let runTask: ServiceTask = () => {};
let removeOngoing = () => {};

/** Gives the way to remove the notice. */
async function display({ channel, count: _, ...notice }: Notice): Promise<() => void> {
  // Awaited first, so a notice whose channel fails is never shown.
  await call('createChannel', channel);
  await call('displayNotification', { ...notice, channelId: channel.id });
  return noticeStrip.show(notice);
}

async function keepService(notice: OngoingNotice): Promise<void> {
  // The new notice is up before the old one goes; if showing it fails, the old one stays.
  const remove = await display(notice);
  removeOngoing();
  removeOngoing = remove;
}

export const androidNotifications: Notifications = {
  register(task) {
    runTask = task;
    // A phone may start the service by itself, with the notice that it still shows.
    phoneEvents('Notifications').addListener('foregroundService', (notice) =>
      task(notice as Parameters<ServiceTask>[0]),
    );
    void call('registerForegroundService');
  },

  async show(notice) {
    await display(notice);
  },

  async startService(notice) {
    await keepService(notice);
    runTask(notice);
  },

  keepService,

  async stopService() {
    await call('stopForegroundService');
    removeOngoing();
  },

  // A refusal is dropped, so callers go on either way.
  requestPermission: () => call('requestPermission').catch(() => {}),
  openSettings: () => call('openNotificationSettings'),
};
