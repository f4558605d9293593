/*
 * Chooses by the notice's `pullInTip` whether to start an arrival reminder or the voice rounds;
 * other data does nothing.
 */
import type { ServiceTask } from '@/platform/notifications';

import { voiceBroadcast } from '../broadcast/voiceBroadcast';

import { giveUpReminder } from './giveUpReminder';
import type { ReminderNoticeData } from './ReminderNoticeData';
import { startArrivalReminder } from './startArrivalReminder';

/** Starts what the ongoing notice stands for. */
export const reminderServiceTask: ServiceTask = ({ data }) => {
  if (data?.pullInTip === '1') {
    // Nobody awaits this promise, so a failed start must be caught here.
    startArrivalReminder(data as ReminderNoticeData).catch(giveUpReminder);
  }
  if (data?.pullInTip === '语音播报') voiceBroadcast.startRounds();
};
