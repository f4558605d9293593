import dayjs from 'dayjs';

/** Once a day, by the rider's own calendar. `signTime` is that of the last sign-in. */
export const maySignInAgain = (signTime: string | undefined, now = dayjs()): boolean =>
  signTime?.slice(0, 10) !== now.format('YYYY-MM-DD');
