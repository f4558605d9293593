/*
 * Turns a request into the ongoing notice, whose data carries the reminder on to the service task.
 * Permission is asked first, then iOS shows the notice at once, while other systems pass through
 * firstnotifee.
 */
import { notifications } from '@/platform/notifications';
import { OS } from '@/platform/os';

import type { ReminderRequest } from '../events';

import { firstnotifee } from './firstnotifee';
import { toNoticeData } from './ReminderNoticeData';
import { reminderSound } from './reminderSound';
import { restartForegroundService } from './restartForegroundService';

/** Shows the ongoing notice of a reminder; the reminder itself starts with it. */
export async function bookReminder(request: ReminderRequest): Promise<void> {
  // Kept as a function because firstnotifee may not run it: if it opens its dialog instead, this
  // request is dropped.
  const showNotice = async () => {
    await restartForegroundService();
    await notifications.show({
      id: 'pullInTip',
      title: '到站提醒',
      body: reminderSound.booked(request),
      count: String(request.upIndex),
      channel: { ...reminderSound.channel, name: '到站播报' },
      data: toNoticeData(request),
      asForegroundService: true,
    });
  };
  await notifications.requestPermission();
  if (OS === 'ios') await showNotice();
  else await firstnotifee(showNotice);
}
