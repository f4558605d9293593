import type { StationInfo } from '@/api/lineRecords';

import type { ReminderRequest } from '../events';

import { fromNoticeData, toNoticeData } from './ReminderNoticeData';
import { reminderSound } from './reminderSound';

const upStation = { statName: '市民广场', statSeq: 3 } as StationInfo;
const overStation = { statName: '文化宫', statSeq: 9 } as StationInfo;
const boarding = { lineUuid: '12_0', upStation, upIndex: '3' };

const first = { station: upStation, num: '3' };
const second = { station: overStation, num: '2' };

it.each<[string, ReminderRequest, unknown[], string]>([
  ['one station', boarding, [first], '已为您预约到市民广场的提醒，请时刻关注'],
  [
    'two stations',
    { ...boarding, overStation, overIndex: '2' },
    [first, second],
    '已为您预约到市民广场和文化宫的提醒，请时刻关注',
  ],
  [
    'a second station without its number of stops',
    { ...boarding, overStation, overIndex: '' },
    [first],
    '已为您预约到市民广场的提醒，请时刻关注',
  ],
])('%s', (_, request, warningList, sentence) => {
  expect(fromNoticeData(toNoticeData(request))).toEqual({ lineUuid: '12_0', warningList });
  expect(reminderSound.booked(request)).toBe(sentence);
});
