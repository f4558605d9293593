/*
 * Wires the one ArrivalReminder of the app to the timer, the line request and the notices, and
 * offers starting and cancelling it.
 */
import { dataOr } from '@/api/answers';
import { getLineInfoById } from '@/api/lineData';
import { silent } from '@/api/request';
import { backgroundInterval } from '@/platform/backgroundInterval';
import { OS } from '@/platform/os';

import { ongoingNotices } from '../ongoingNotices';

import { ArrivalReminder } from './ArrivalReminder';
import { notifyArrival } from './notifyArrival';
import { fromNoticeData, type ReminderNoticeData } from './ReminderNoticeData';

/**
 * Checks every 2 seconds on iOS and every 20 seconds elsewhere.
 */
const CHECK_MS = OS === 'ios' ? 2000 : 20_000;

export const REMINDER_NOTICE = 'pullInTip';

const reminder = new ArrivalReminder({
  startTimer: (tick) => backgroundInterval.start(tick, CHECK_MS),
  stopTimer: backgroundInterval.stop,
  async busesTo(station) {
    // An answer without a bus list counts as no buses, so nothing arrives and the next tick asks
    // again.
    const { busListBefore } = await dataOr(getLineInfoById(station, silent), {});
    return busListBefore ?? [];
  },
  notifyArrival,
  onEnd: () => ongoingNotices.end(REMINDER_NOTICE),
});

export const startArrivalReminder = (notice: ReminderNoticeData): Promise<void> =>
  reminder.start(fromNoticeData(notice));

/** For the screens' "取消提醒". */
export const cancelReminder = (): Promise<void> => reminder.end();
