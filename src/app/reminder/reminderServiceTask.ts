import type { ServiceTask } from '@/platform/notifications';

import { voiceBroadcast } from '../broadcast/voiceBroadcast';

import type { ReminderNoticeData } from './ReminderNoticeData';
import { startArrivalReminder } from './startArrivalReminder';

/** Starts what the ongoing notice stands for. */
export const reminderServiceTask: ServiceTask = ({ data }) => {
  if (data?.pullInTip === '1') void startArrivalReminder(data as ReminderNoticeData);
  if (data?.pullInTip === '语音播报') voiceBroadcast.run();
};
