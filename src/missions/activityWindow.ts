import dayjs from 'dayjs';

import { toastUtil } from '@/components/overlay/toast';

type Time = string | null | undefined;

/** Whether a window's first and last moment belong to it. */
export type Bounds = 'included' | 'excluded';

/** Of a missing or unreadable time every comparison is false. */
const momentOf = (time: Time) => dayjs(time || null).valueOf();

/** A time or a bound that is missing or unreadable lies in no window. */
export function isInWindow(time: Time, [start, end]: [Time, Time], bounds: Bounds): boolean {
  const [moment, first, last] = [momentOf(time), momentOf(start), momentOf(end)];
  return bounds === 'included'
    ? first <= moment && moment <= last
    : first < moment && moment < last;
}

/** Why a campaign takes no action at the server's `now`. What can't be read stands in nobody's way. */
export function windowNotice(now: Time, start: Time, end: Time): string | undefined {
  if (momentOf(now) < momentOf(start)) return '活动尚未开始，请耐心等待';
  return momentOf(now) > momentOf(end) ? '活动已结束，感谢您的参与' : undefined;
}

/** Where there is such a notice, the rider gets it in place of the action. */
export function mayAct(notice: string | undefined): boolean {
  if (notice) toastUtil.message(notice);
  return !notice;
}
