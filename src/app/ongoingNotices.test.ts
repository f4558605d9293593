/*
 * Runs two pieces of background work on a mocked Android notification library and ends them one
 * after the other. Whichever ends first, the other's notice must stay and the service must go on
 * until both are over.
 */
import { ongoingNotices } from './ongoingNotices';

jest.mock('@/platform/os', () => ({ OS: 'android' }));
jest.mock('react-native-notify-kit', () => {
  // Jest hoists the factory above the imports, so the map is created inside and handed out through
  // the mock.
  const shown = new Map<string, string>();
  return {
    shown,
    createChannel: async () => {},
    displayNotification: async ({ id, body }: { id: string; body: string }) => shown.set(id, body),
    stopForegroundService: jest.fn(async () => shown.clear()),
  };
});

const { shown, stopForegroundService } = jest.requireMock('react-native-notify-kit');

const channel = { id: 'c', name: 'c', vibrationPattern: [], sound: 'default' };
const start = (id: string) =>
  ongoingNotices.show({ id, title: '', body: id, count: '1', channel, data: {} });

test.each([
  ['reminder', 'broadcast'],
  ['broadcast', 'reminder'],
])('a %s that ends leaves the one notice, and the service, to the %s', async (ending, other) => {
  // In the second order the newest work ends first, so the notice has to return to the older one.
  for (const order of [
    [ending, other],
    [other, ending],
  ]) {
    stopForegroundService.mockClear();
    for (const id of order) await start(id);
    await ongoingNotices.end(ending);
    expect([...shown.values()]).toEqual([other]);
    expect(stopForegroundService).not.toHaveBeenCalled();

    await ongoingNotices.end(other);
    expect(shown.size).toBe(0);
  }
});
