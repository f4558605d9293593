/*
 * Follows the foreground service through stop, start and two stops in a row, with the notification
 * library mocked and the clock under the test's control. It pins down that stopping is skipped
 * when nothing runs and shared when asked for twice.
 */
import notifee from 'react-native-notify-kit';

import { androidNotifications } from './androidNotifications';
import type { OngoingNotice } from './notifications';

jest.mock('react-native-notify-kit', () => ({
  createChannel: jest.fn(),
  displayNotification: jest.fn(),
  registerForegroundService: jest.fn(),
  stopForegroundService: jest.fn(async () => {}),
}));

const channel = { id: 'c', name: 'c', vibrationPattern: [300, 500], sound: 'default' };
const notice: OngoingNotice = { id: 'a', title: '', body: '', count: '1', channel, data: {} };

test('only a service that runs is stopped, once, and the next one waits until it is gone', async () => {
  jest.useFakeTimers();
  androidNotifications.register(() => {});
  await androidNotifications.stopService();
  expect(notifee.stopForegroundService).not.toHaveBeenCalled();
  await androidNotifications.startService(notice);
  const [run] = jest.mocked(notifee.registerForegroundService).mock.lastCall!;
  const onTaskEnd = jest.fn();
  // Plays the phone's part: the library would call the registered task itself. Its promise stays
  // open until the service is stopped.
  void run({}).then(onTaskEnd);

  const next = jest.fn();
  void androidNotifications.stopService();
  void androidNotifications.stopService().then(next);
  // 100 ms is within the 500 ms pause after a stop, so the task has ended but `stopService` has
  // not yet resolved.
  await jest.advanceTimersByTimeAsync(100);
  expect(notifee.stopForegroundService).toHaveBeenCalledTimes(1);
  expect(onTaskEnd).toHaveBeenCalled();
  expect(next).not.toHaveBeenCalled();
  // Now 1100 ms have passed, and the pause is over.
  await jest.advanceTimersByTimeAsync(1000);
  expect(next).toHaveBeenCalled();
});
