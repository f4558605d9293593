import notifee from 'react-native-notify-kit';

import type { Notice, Notifications } from './notifications';

const look = {
  smallIcon: 'notification_icon_small',
  color: '#c7000a',
  pressAction: { id: 'overTips', launchActivity: 'default' },
  showTimestamp: true,
};

export const androidNotifications: Notifications = {
  register(task) {
    notifee.registerForegroundService(({ data }) => {
      task({ data: data as Notice['data'] });
      // The service would end with its task.
      return new Promise(() => {});
    });
  },

  async show({ channel, id, title, body, data, asForegroundService = false }) {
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

  stopService: async () => notifee.stopForegroundService(),
  openSettings: async () => notifee.openNotificationSettings(),
};
