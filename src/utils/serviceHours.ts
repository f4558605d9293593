import dayjs from 'dayjs';

/** First and last departure of the day, as "HH:mm". */
interface ServiceHours {
  lineStart?: string | null;
  lineEnd?: string | null;
}

const MINUTE_MS = 60_000;

/** Milliseconds from midnight, or no number where the text is no time of day. */
function timeOfDay(text?: string | null): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(text ?? '') ?? [];
  return (Number(hours) * 60 + Number(minutes)) * MINUTE_MS;
}

/** Whether a line runs now: after its first departure and before the last, perhaps past midnight. */
export function isInService({ lineStart, lineEnd }: ServiceHours, now = Date.now()): boolean {
  const [start, end] = [timeOfDay(lineStart), timeOfDay(lineEnd)];
  const time = dayjs(now).diff(dayjs(now).startOf('day'));
  return end < start ? time > start || time < end : time > start && time < end;
}
