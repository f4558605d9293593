import type { Dayjs } from 'dayjs';

/** A driver needs eight hours' notice, and the night doesn't count. */
export function earliestStart(now: Dayjs): Dayjs {
  const hour = now.hour();
  const soon = (moment: Dayjs) => moment.add(10, 'minute');
  if (hour < 6) return soon(now.hour(14));
  if (hour < 14) return soon(now.add(8, 'hour'));
  if (hour < 22) return soon(now.add(16, 'hour'));
  return soon(now.add(1, 'day').hour(14));
}

/** The limits of a day's field and of its time's. The time is bound only on the first day. */
export function limitsOf(day: string, earliest: Dayjs): { day: string; time?: string } {
  const firstDay = earliest.format('YYYY-MM-DD');
  return { day: firstDay, time: day === firstDay ? earliest.format('HH:mm') : undefined };
}

/** Whether a time that was chosen before lies too early on this day. */
export function isTooEarly(day: string, time: string, earliest: Dayjs): boolean {
  const limit = limitsOf(day, earliest).time;
  return limit !== undefined && time < limit;
}
