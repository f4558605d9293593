import dayjs from 'dayjs';

/** A time of the server's as riders read it; the empty text where the server gave none. */
export function formatTime(time: string | number | null | undefined, form: string): string {
  const moment = dayjs(time ?? null);
  return moment.isValid() ? moment.format(form) : '';
}
