import { dataOr } from '@/api/endpoint';
import { watchLineInfoById } from '@/api/lineData';
import { backgroundInterval } from '@/platform/backgroundInterval';
import { OS } from '@/platform/os';

import { ArrivalReminder } from './ArrivalReminder';
import { notifyArrival } from './notifyArrival';
import { fromNoticeData, type ReminderNoticeData } from './ReminderNoticeData';
import { restartForegroundService } from './restartForegroundService';

const CHECK_MS = OS === 'ios' ? 2000 : 20_000;

const reminder = new ArrivalReminder({
  startTimer: (tick) => backgroundInterval.start(tick, CHECK_MS),
  stopTimer: backgroundInterval.stop,
  async nearestBus(station) {
    const { busListBefore } = await dataOr(watchLineInfoById(station), {});
    return busListBefore?.[0];
  },
  notifyArrival,
  onEnd: restartForegroundService,
});

export const startArrivalReminder = (notice: ReminderNoticeData): Promise<void> =>
  reminder.start(fromNoticeData(notice));

/** For the screens' "取消提醒". */
export const cancelReminder = (): Promise<void> => reminder.end();
