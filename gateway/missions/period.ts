/*
 * Formats times, compares days, and turns a group's day offsets into a period around the present.
 */
import dayjs from 'dayjs';

import type { GroupData } from './GroupData';

export const serverTime = (time: number | dayjs.Dayjs): string =>
  dayjs(time).format('YYYY-MM-DD HH:mm:ss');

export const isToday = (time: number, now: number): boolean => dayjs(time).isSame(now, 'day');

const ALWAYS = [-365, 365];

export function periodOf({ days }: Pick<GroupData, 'days'>, now: number) {
  // Without days the period reaches a year either way; a missing offset counts as 0, which is
  // today.
  const [first = 0, last = 0] = days ?? ALWAYS;
  const start = dayjs(now).add(first, 'day').startOf('day');
  const end = dayjs(now).add(last, 'day').endOf('day');
  // Both offsets count from now, so the answer doesn't change as time passes: [-7, 21] is running
  // on any day.
  return { start, end, isRunning: first <= 0 && last >= 0 };
}
