import { formatTime } from '@/utils/formatTime';

/** The moment of a sign-in, in words. */
export const spellTime = (time: Parameters<typeof formatTime>[0]): string =>
  formatTime(time, 'YYYY年MM月DD日 HH点mm分ss秒');
