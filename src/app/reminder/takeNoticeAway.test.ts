/*
 * Checks that the end of a reminder does not cost a running voice broadcast its foreground
 * service. Platform, notices and voice are mocked, while the store and the broadcast's own state
 * are real.
 */
import { notifications } from '@/platform/notifications';

import { voiceBroadcast } from '../broadcast/voiceBroadcast';
import { store } from '../store';

import { takeNoticeAway } from './startArrivalReminder';

jest.mock('@/platform/os', () => ({ OS: 'android' }));
jest.mock('@/platform/notifications', () => ({
  notifications: { show: jest.fn(async () => {}), stopService: jest.fn(async () => {}) },
}));
jest.mock('../broadcast/startVoiceOnce', () => ({
  startVoiceOnce: jest.fn(),
  voiceRounds: { cancel: jest.fn() },
}));

const broadcastNotice = expect.objectContaining({
  id: 'voiceBroadcast',
  asForegroundService: true,
});

test('a reminder that ends leaves a running broadcast the notice that keeps it awake', async () => {
  await store.save('voiceBroadcastLineList', []);
  voiceBroadcast.startRounds();
  await takeNoticeAway();
  expect(notifications.show).toHaveBeenCalledWith(broadcastNotice);

  voiceBroadcast.stopRounds();
  await takeNoticeAway();
  // Both endings stop the service, but the broadcast's notice is shown just once: after
  // `stopRounds` there is nothing left to keep awake.
  expect(notifications.stopService).toHaveBeenCalledTimes(2);
  expect(notifications.show).toHaveBeenCalledTimes(1);
});
