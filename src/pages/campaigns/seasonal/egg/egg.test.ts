/*
 * Checks four parts of the egg campaign: the cells of its calendar, the loading of its activities,
 * the choice of the one shown, and the step after the identity check. Calendar and choice are
 * plain calls on made-up records. The other two talk to a scripted gateway, where an answer has to
 * be queued before the call that uses it.
 */
import type { DayRecord, UserMissionStatus } from '@/api/missionRecords';
import { store } from '@/app/store';

import { connectGateway } from '../../../../../gateway/createGateway';

import { dayCells, loadActivities, shownActivity } from './activities';
import { identityStep } from './identityStep';

jest.mock('@/components/overlay/toast');

const key = { missionId: 1, missionGroupCode: 32 };
/**
 * Only 50 hours long, yet it touches four calendar days, 02.27 to 03.02. Counting whole 24-hour
 * spans would lose cells.
 */
const mission = {
  ...key,
  cycleStartTime: '2025-02-27 23:00:00',
  cycleEndTime: '2025-03-02 01:00:00',
};
const day = (date: string, more = {}): DayRecord => ({
  ...key,
  finishTime: `2025-${date} 08:00:00`,
  ...more,
});

it.each([
  [[], 'toCome 02.27,toCome 02.28,toCome 03.01,toCome 03.02'],
  [
    [day('03-04', { userMissionId: 5, runStatus: -1 }), day('03-05', { runStatus: '-1' })],
    'signed 03.04,missed 03.05,toCome 03.06,toCome 03.07',
  ],
  [[day('02-27', { finishTime: null })], 'unsigned 02.27,toCome 02.28,toCome 03.01,toCome 03.02'],
  [
    [day('02-27'), day('02-28', { runStatus: 0 }), day('03-01'), day('03-02'), day('03-03')],
    'unsigned 02.27,unsigned 03.01,unsigned 03.02',
  ],
])('has a cell for each calendar day of the window: %#', (tskUserMissions, cells) => {
  // The first record sets the first day and the window the number of days: records from 03.04 on
  // give 03.04 to 03.07. A record with runStatus 0 leaves a gap, and 03.03, a fifth day, is cut
  // off.
  const shown = dayCells({ mission, entry: { ...key, runStatus: 0, tskUserMissions } });
  expect(shown.map((cell) => `${cell.kind} ${cell.day.format('MM.DD')}`).join()).toBe(cells);
});

it('takes no load whose states come without their activities', async () => {
  await store.save('token', 't-1001');
  const gateway = connectGateway();
  expect(await loadActivities()).toBeDefined();
  // The first load has shown which path is asked first, so the same request can now be answered
  // with null data.
  gateway.next(gateway.requests[0]!.path, { data: null });
  expect(await loadActivities()).toBeUndefined();
});

it('shows the chosen activity, else today’s, else the first; none without a list', () => {
  const entry = (missionId: number, todayDoFlag = false) => ({
    ...key,
    missionId,
    runStatus: 0,
    todayDoFlag,
  });
  const shown = (userMissionStList?: UserMissionStatus[], chosen?: number) =>
    shownActivity({ group: {}, status: { userMissionStList } }, chosen);
  expect(shown([entry(1), entry(2, true)], 1)?.entry?.missionId).toBe(1);
  expect(shown([entry(1), entry(2, true)])?.entry?.missionId).toBe(2);
  expect(shown([entry(1), entry(2)])?.entry?.missionId).toBe(1);
  expect([shown([]), shown()]).toEqual([{}, undefined]);
});

it.each([
  ['0', '1558', '9000', { route: 'ElderlyCardDetailPage' }],
  ['0', '9000', '4000', { route: 'ElderlyProtocolPage' }],
  ['1', '9000', '9000', { route: 'ElderlyProtocolPage' }],
  ['1', '9000', '6006', { notice: 'age' }],
  ['1', '9000', '4000', {}],
  ['1', '4000', '9000', { notice: 'open' }],
])('leads a rider with isTrue %s on by the answers %s and %s', async (isTrue, open, age, step) => {
  await store.save('userInfo', { id: 1, loginName: '', isTrue } as never);
  const gateway = connectGateway();
  gateway.next('/ewm-ticket/oldman/checkOpen', { code: open, message: 'open' });
  gateway.next('/ewm-ticket/oldman/checkAge', { code: age, message: 'age' });
  // toEqual treats an undefined notice as absent, so {} also stands for a step without a text.
  expect(await identityStep()).toEqual(step);
});
