import notifee, { type NotificationAndroid } from 'react-native-notify-kit';

import { pause } from '@/utils/pause';

import type { Notice, Notifications, OngoingNotice, ServiceTask } from './notifications';

const look = {
  smallIcon: 'notification_icon_small',
  color: '#c7000a',
  pressAction: { id: 'overTips', launchActivity: 'default' },
  showTimestamp: true,
};

/** What a phone may take to end a service. It ends the app, too, when the next one starts before. */
const STOPPING_MS = 500;

/** The phone knows a running service by its first notice: one of the same id takes that one's place. */
let serviceId: string | undefined;
let runTask: ServiceTask = () => {};
let endTask = () => {};
let stopped = Promise.resolve();

async function stop(): Promise<void> {
  await notifee.stopForegroundService();
  endTask();
  await pause(STOPPING_MS);
}

async function display(
  { channel, title, body, ...rest }: Notice & Partial<OngoingNotice>,
  options: NotificationAndroid = {},
): Promise<void> {
  await notifee.createChannel({ ...channel, vibration: true });
  const { id, data } = rest;
  const android = { ...look, channelId: channel.id, ...options };
  await notifee.displayNotification({ ...(id && { id }), title, body, data, android });
}

export const androidNotifications: Notifications = {
  register(task) {
    runTask = task;
    // The service would end with its task; and until that ends, no timer rests in the background.
    const run = (data: OngoingNotice['data']) =>
      new Promise<void>((resolve) => {
        endTask = resolve;
        task({ data });
      });
    notifee.registerForegroundService(({ data }) => run(data as OngoingNotice['data']));
  },

  show: (notice) => display(notice),

  async startService(notice) {
    await stopped;
    if (serviceId) {
      await display({ ...notice, id: serviceId }, { ongoing: true });
      return runTask(notice);
    }
    serviceId = notice.id;
    await display(notice, { asForegroundService: true });
  },

  async keepService(notice) {
    if (!serviceId) return;
    await display({ ...notice, id: serviceId }, { ongoing: true, onlyAlertOnce: true });
  },

  async requestPermission() {
    try {
      await notifee.requestPermission();
    } catch (error) {
      console.warn('No leave to notify', error);
    }
  },

  /** Where none runs, the phone would start one to stop it. */
  stopService() {
    if (serviceId) stopped = stop();
    serviceId = undefined;
    return stopped;
  },

  openSettings: async () => notifee.openNotificationSettings(),
};
