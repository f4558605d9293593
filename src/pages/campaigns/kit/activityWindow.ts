import dayjs from 'dayjs';

type Time = string | null | undefined;

/** Why a campaign takes no action at the server's `now`. What can't be read stands in nobody's way. */
export function windowNotice(now: Time, start: Time, end: Time): string | undefined {
  const moment = dayjs(now || null);
  if (moment.isBefore(start || null)) return '活动尚未开始，请耐心等待';
  return moment.isAfter(end || null) ? '活动已结束，感谢您的参与' : undefined;
}
