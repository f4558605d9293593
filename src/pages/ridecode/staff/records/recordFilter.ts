import type { Dayjs } from 'dayjs';

import { dayOf, wholeDays } from '../signTimes';

interface QuickRange {
  label: string;
  startTime: string;
  endTime: string;
}

export interface SignStatus {
  value: number;
  label: string;
}

/** Which sign-ins to list. Days are texts, empty while none is picked. */
export interface RecordFilter {
  selTimes?: QuickRange;
  startTime: string;
  endTime: string;
  selStatus?: SignStatus;
}

export const everything: RecordFilter = { startTime: '', endTime: '' };

/** The ranges that a tap chooses; each ends today. */
export function quickRanges(today: Dayjs): QuickRange[] {
  const since = (label: string, start: Dayjs): QuickRange => ({
    label,
    startTime: dayOf(start),
    endTime: dayOf(today),
  });
  return [
    since('近3天', today.subtract(2, 'day')),
    since('近1周', today.subtract(1, 'week')),
    since('近1个月', today.subtract(1, 'month')),
  ];
}

/** The period to ask for; none unless both of its days are known. */
export function periodOf({ selTimes, ...picked }: RecordFilter) {
  const { startTime, endTime } = selTimes ?? picked;
  return startTime && endTime ? wholeDays(startTime, endTime) : {};
}
