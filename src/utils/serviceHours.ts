import dayjs from 'dayjs';

/** First and last departure of the day, as "HH:mm". */
interface ServiceHours {
  lineStart?: string | null;
  lineEnd?: string | null;
}

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

/** Milliseconds from midnight, or no number where the text is no time of day. */
function timeOfDay(text?: string | null): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(text ?? '') ?? [];
  return (Number(hours) * 60 + Number(minutes)) * MINUTE_MS;
}

const sinceMidnight = (now: number) => dayjs(now).diff(dayjs(now).startOf('day'));

/** Whether a line runs now: after its first departure and before the last, perhaps past midnight. */
export function isInService({ lineStart, lineEnd }: ServiceHours, now = Date.now()): boolean {
  const [start, end] = [timeOfDay(lineStart), timeOfDay(lineEnd)];
  const time = sinceMidnight(now);
  return end < start ? time > start || time < end : time > start && time < end;
}

/** Milliseconds until a line's last departure, below 0 after it; no number where nobody knows when it is. */
export function untilLast(hours: ServiceHours, now = Date.now()): number {
  const left = timeOfDay(hours.lineEnd) - sinceMidnight(now);
  return left < 0 && isInService(hours, now) ? left + DAY_MS : left;
}
