import { dataOr } from '@/api/endpoint';
import { watchLineInfoById } from '@/api/lineData';
import { backgroundInterval } from '@/platform/backgroundInterval';
import { OS } from '@/platform/os';

import { voiceBroadcast } from '../broadcast/voiceBroadcast';

import { ArrivalReminder } from './ArrivalReminder';
import { notifyArrival } from './notifyArrival';
import { fromNoticeData, type ReminderNoticeData } from './ReminderNoticeData';
import { restartForegroundService } from './restartForegroundService';

const CHECK_MS = OS === 'ios' ? 2000 : 20_000;

/** A broadcast that runs beside the reminder goes on. */
export async function takeNoticeAway(): Promise<void> {
  await restartForegroundService();
  await voiceBroadcast.keepNotice().catch((error: unknown) => console.warn('No notice', error));
}

const reminder = new ArrivalReminder({
  startTimer: (tick) => backgroundInterval.start(tick, CHECK_MS),
  stopTimer: backgroundInterval.stop,
  async busesTo(station) {
    const { busListBefore } = await dataOr(watchLineInfoById(station), {});
    return busListBefore ?? [];
  },
  notifyArrival,
  onEnd: takeNoticeAway,
  now: Date.now,
});

export const startArrivalReminder = (notice: ReminderNoticeData): Promise<void> =>
  reminder.start(fromNoticeData(notice));

/** For the screens' "取消提醒". */
export const cancelReminder = (): Promise<void> => reminder.end();
