/*
 * Sets reminders up when the app starts: it clears what the last run left in the store, registers
 * the task that reacts to the ongoing notice, then listens for requests from the screens. A
 * request only shows the notice; its data then reaches the service task, which starts the
 * watching.
 */
import { notifications } from '@/platform/notifications';
import { OS } from '@/platform/os';

import { eventBus } from '../eventBus';
import type { ReminderRequest } from '../events';
import { ongoingNotices } from '../ongoingNotices';
import { store } from '../store';

import { firstnotifee } from './firstnotifee';
import { giveUpReminder } from './giveUpReminder';
import { toNoticeData } from './ReminderNoticeData';
import { reminderServiceTask } from './reminderServiceTask';
import { reminderSound } from './reminderSound';
import { REMINDER_NOTICE } from './startArrivalReminder';

/** An earlier run's timer and prompt ended with it, whatever the store says. */
async function forgetLastRun(): Promise<void> {
  await store.save('setWarning', '');
  await store.save('warningIntervaKey', '');
  await store.save('modalOpen', 0);
}

export async function startReminder(): Promise<void> {
  // Must finish before the listener is added, or it could wipe a reminder that was just booked.
  await forgetLastRun();
  notifications.register(reminderServiceTask);
  // The event bus gets no promise back, so a failed booking is handled here.
  eventBus.addListener('setWarning', (request) => void bookReminder(request).catch(giveUpReminder));
}

/** Shows the ongoing notice of a reminder; the reminder itself starts with it. */
async function bookReminder(request: ReminderRequest): Promise<void> {
  const showNotice = async () => {
    await ongoingNotices.show({
      id: REMINDER_NOTICE,
      title: '到站提醒',
      body: reminderSound.booked(request),
      count: String(request.upIndex),
      channel: { ...reminderSound.channel, name: '到站播报' },
      data: toNoticeData(request),
    });
  };
  await notifications.requestPermission();
  // Until the rider has been to the settings, this shows no notice, and the request is not kept
  // for later.
  if (OS === 'ios') await showNotice();
  else await firstnotifee(showNotice);
}
