import notifee from 'react-native-notify-kit';

import { pause } from '@/utils/pause';

import type { Notice, Notifications } from './notifications';

const look = {
  smallIcon: 'notification_icon_small',
  color: '#c7000a',
  pressAction: { id: 'overTips', launchActivity: 'default' },
  showTimestamp: true,
};

/** What a phone may take to end a service. It ends the app, too, when the next one starts before. */
const STOPPING_MS = 500;

/** At first one may be left over: an update of the app's code restarts the code alone. */
let mayRun = true;
let endTask = () => {};
let stopped = Promise.resolve();

async function stop(): Promise<void> {
  await notifee.stopForegroundService();
  endTask();
  await pause(STOPPING_MS);
}

export const androidNotifications: Notifications = {
  register(task) {
    // The service would end with its task; and until that ends, no timer rests in the background.
    const run = (data: Notice['data']) =>
      new Promise<void>((resolve) => {
        endTask = resolve;
        task({ data });
      });
    notifee.registerForegroundService(({ data }) => run(data as Notice['data']));
  },

  async show({ channel, id, title, body, data, asForegroundService = false }) {
    if (asForegroundService) mayRun = true;
    await notifee.createChannel({ ...channel, vibration: true });
    const android = { ...look, channelId: channel.id, asForegroundService };
    await notifee.displayNotification({ ...(id && { id }), title, body, data, android });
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
    if (mayRun) stopped = stop();
    mayRun = false;
    return stopped;
  },

  openSettings: async () => notifee.openNotificationSettings(),
};
