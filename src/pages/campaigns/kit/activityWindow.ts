import dayjs from 'dayjs';

import { toastUtil } from '@/components/overlay/toast';

type Time = string | null | undefined;

/** Why a campaign takes no action at the server's `now`. What can't be read stands in nobody's way. */
export function windowNotice(now: Time, start: Time, end: Time): string | undefined {
  const moment = dayjs(now || null);
  if (moment.isBefore(start || null)) return '活动尚未开始，请耐心等待';
  return moment.isAfter(end || null) ? '活动已结束，感谢您的参与' : undefined;
}

/** Where there is such a notice, the rider gets it in place of the action. */
export function mayAct(notice: string | undefined): boolean {
  if (notice) toastUtil.message(notice);
  return !notice;
}
