import type { Dayjs } from 'dayjs';

import { formatTime } from '@/utils/formatTime';

export const dayOf = (time: Dayjs): string => time.format('YYYY-MM-DD');

/** From the first day's start to the last one's end, as the sign-in services take it. */
export const wholeDays = (first: string, last: string) => ({
  starTime: `${first} 00:00:00`,
  endTime: `${last} 23:59:59`,
});

/** The moment of a sign-in, in words. */
export const spellTime = (time: Parameters<typeof formatTime>[0]): string =>
  formatTime(time, 'YYYY年MM月DD日 HH点mm分ss秒');
