/*
 * Checks the campaign's pure readings of mission data, with no screen or server. The two builders
 * make a mission and a rider's entry that are joined by their id alone.
 */
import type { Mission, UserMissionStatus } from '@/api/missionRecords';

import { medalProgress, profileLines, sectionsOf, stepOf } from './greenView';

const mission = (missionId: number, fSize?: number): Mission => ({
  missionId,
  missionGroupCode: 61,
  codeDicJs: { fSize },
});
const entry = (missionId: number, own: Partial<UserMissionStatus>): UserMissionStatus => ({
  ...{ missionId, missionGroupCode: 61, runStatus: 0 },
  ...own,
});

// The sole entry belongs to mission 2, so it must reach the medal although it is first in its
// list. The lottery has no entry and reads 'view', as does an empty state.
test.each([
  ['0', 'ride'],
  [1, 'take'],
  [3, 'view'],
  ['', 'view'],
])('missions go by their place, entries by their id: state %j is %s', (runStatus, step) => {
  const { lottery, medal } = sectionsOf({
    group: { missionList: [mission(1), mission(2)] },
    status: { userMissionStList: [entry(2, { runStatus })] },
  });
  expect([stepOf(lottery), stepOf(medal)]).toEqual(['view', step]);
});

// In the third row no total is known, so 7 rides are capped at the usual 5 and the total stays
// blank.
test.each([
  ['7', 10, '7/10'],
  ['5', 3, '3/3'],
  ['7', undefined, '5/'],
  [undefined, 5, '0/5'],
])('%j rides of %j read %s', (customData, fSize, count) => {
  const { text } = medalProgress({ mission: mission(2, fSize), entry: entry(2, { customData }) });
  expect(text).toBe(`已完成 ${count} 次乘车支付`);
});

test.each([
  [null, ['我要登录', '']],
  [{ loginName: '13800000002', isTrue: '0' }, ['138****0002', '已登录']],
  [{ loginName: '13800000001', isTrue: '1' }, ['138****0001', '已登录  已实名']],
])('the profile of %j', (user, lines) => {
  expect(profileLines(user)).toEqual(lines);
});
