/*
 * Checks that a reminder survives its trip through the notice's texts, and that the sentence told
 * to the rider names the same stations that will be watched. Each row holds a name, the request,
 * the expected stored reminder and the expected sentence.
 */
import type { StationInfo } from '@/api/lineRecords';

import type { ReminderRequest } from '../events';

import { fromNoticeData, toNoticeData } from './ReminderNoticeData';
import { reminderSound } from './reminderSound';

/**
 * The cast stands in for a full record: the code under test reads no other field by name.
 */
const upStation = { statName: '市民广场', statSeq: 3 } as StationInfo;
const overStation = { statName: '文化宫', statSeq: 9 } as StationInfo;
const line = { lineUuid: '12_0' };
const byNumber = { lineNum: '12', upDownType: '1' };
const boarding = { ...line, upStation, upIndex: '3' };

const first = { station: upStation, num: '3' };
const second = { station: overStation, num: '2' };

it.each<[string, ReminderRequest, object, string]>([
  [
    'one station',
    boarding,
    { ...line, warningList: [first] },
    '已为您预约到市民广场的提醒，请时刻关注',
  ],
  [
    'a station of a line that is known by its number alone',
    { ...byNumber, upStation, upIndex: '3' },
    { ...byNumber, warningList: [first] },
    '已为您预约到市民广场的提醒，请时刻关注',
  ],
  [
    'two stations',
    { ...boarding, overStation, overIndex: '2' },
    { ...line, warningList: [first, second] },
    '已为您预约到市民广场和文化宫的提醒，请时刻关注',
  ],
  [
    'a second station without its number of stops',
    { ...boarding, overStation, overIndex: '' },
    { ...line, warningList: [first] },
    '已为您预约到市民广场的提醒，请时刻关注',
  ],
])('%s', (_, request, stored, sentence) => {
  // With an empty `overIndex` both sides must drop the second station, or the rider would be
  // promised a reminder that never comes.
  expect(fromNoticeData(toNoticeData(request))).toEqual(stored);
  expect(reminderSound.booked(request)).toBe(sentence);
});
