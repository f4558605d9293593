import notifee from 'react-native-notify-kit';

const warn = (error: unknown) => console.warn('The phone shows no notice', error);

/** A notice that comes while the rider is still being asked would be dropped. */
let answered: Promise<unknown> = Promise.resolve();

export const LocalNotificationManager = {
  RegistorNotification(): void {
    answered = notifee.requestPermission().catch(warn);
  },

  pushNotification(body: string): void {
    answered
      .then(() => notifee.displayNotification({ body, ios: { sound: 'default' } }))
      .catch(warn);
  },
};
