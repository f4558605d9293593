import type { StationInfo } from '@/api/lineRecords';

import type { ReminderRequest } from '../events';
import type { StoredReminder } from '../storeKeys';

/** A reminder as it travels through the ongoing notice: nothing but texts. */
export type ReminderNoticeData = {
  pullInTip: '1';
  /** Empty for a line that is known by its number alone. */
  lineUuid: string;
  lineNum: string;
  upDownType: string;
  upStation: string;
  upIndex: string;
  /** Empty without a second station. */
  overStation: string;
  overIndex: string;
};

export const toNoticeData = (request: ReminderRequest): ReminderNoticeData => ({
  pullInTip: '1',
  lineUuid: request.lineUuid ?? '',
  lineNum: request.lineNum ?? '',
  upDownType: request.upDownType ?? '',
  upStation: JSON.stringify(request.upStation),
  upIndex: String(request.upIndex),
  overStation: request.overStation ? JSON.stringify(request.overStation) : '',
  overIndex: String(request.overIndex ?? ''),
});

/** A station chosen without a number of stops is not watched. */
export function fromNoticeData(notice: ReminderNoticeData): StoredReminder {
  const stations = [
    { station: notice.upStation, num: notice.upIndex },
    { station: notice.overStation, num: notice.overIndex },
  ];
  const warningList = stations
    .filter(({ station, num }) => station && num)
    .map(({ station, num }) => ({ station: JSON.parse(station) as StationInfo, num }));
  const { lineUuid, lineNum, upDownType } = notice;
  return { ...(lineUuid ? { lineUuid } : { lineNum, upDownType }), warningList };
}
