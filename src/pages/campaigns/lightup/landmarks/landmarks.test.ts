import type { RideSummary } from '@/api/missionRecords';

import { badgeRule, evaluate, landmarkRule, type LightUpRule } from './evaluation';
import { shownEntries, shownTasks } from './prizeCells';

const RIDE = '12路,2025-05-01 00:00:00';
const here = { xys: '120_30', about: 100 };

/** The first is lit; the second and third lie in the same place, and the last is special. */
const missionList = [here, here, here, { xys: '121_31' }, { special: true }].map(
  (settings, missionId) => ({
    missionId,
    missionGroupCode: 1,
    customObj: JSON.stringify(settings),
  }),
);
const group = {
  missionList,
  actStartTime: '2025-05-01 00:00:00',
  actEndTime: '2025-05-05 00:00:00',
};

interface Case {
  at?: [longitude: number, latitude: number] | null;
  rides?: RideSummary;
  isSpent?: boolean;
}

/** What each unlit mission would send: "-" for no proof, null where it can't be lit. */
function offers(rule: LightUpRule, { at = [0, 0], rides = {}, isSpent }: Case, reach?: number) {
  const userMissionStList = missionList.map(({ missionId }) => ({
    missionId,
    missionGroupCode: 1,
    runStatus: missionId === 0 ? 1 : '0',
    todayDoFlag: isSpent && missionId === 0,
  }));
  const status = { userMissionStList };
  const found = at
    ? evaluate({ group, status }, { longitude: at[0], latitude: at[1] }, rides, reach)
    : undefined;
  return missionList.slice(1).map((mission) => {
    const lightUp = rule(mission, status, found);
    return lightUp ? (lightUp.finishLocation ?? '-') : null;
  });
}

const own = { consDetail: RIDE };
const any = { consDetailAll: RIDE };

test.each<[string, Case, unknown[]]>([
  ['before a fix', { at: null }, [null, null, null, null]],
  ['after a ride at the first moment', { rides: own }, [own, own, own, own]],
  ['near several', { at: [120, 30] }, ['30_120', null, null, '30_120']],
  ['at a place without a reach', { at: [121, 31] }, ['-', '-', '-', null]],
  ['with the day spent', { isSpent: true, rides: any }, [null, null, null, any]],
])('landmarks %s', (_, given, expected) => expect(offers(landmarkRule, given)).toEqual(expected));

test.each<[string, Case, unknown[]]>([
  ['before a fix', { at: null }, ['-', '-', '-', null]],
  ['after a ride', { rides: own }, Array(4).fill('0_{}')],
  ['at a place without a reach', { at: [121, 31] }, Array(4).fill('1_31_121')],
  [
    'with the day spent',
    { isSpent: true, rides: any },
    [null, null, null, `2_{"consDetailAll":"${RIDE}"}`],
  ],
])('badges %s', (_, given, expected) => expect(offers(badgeRule, given, 0)).toEqual(expected));

test.each([
  [0, 0, 0],
  [4, 0, 4],
  [8, 4, 8],
  [9, 8, 8],
  [13, 11, 12],
])('of %i, the grids show %i tasks and %i entries', (length, tasks, entries) => {
  const list = Array.from({ length }, (_, missionId) => ({
    missionId,
    missionGroupCode: 1,
    runStatus: 0,
  }));
  expect(shownTasks({ missionList: list })).toHaveLength(tasks);
  expect(shownEntries({ userMissionStList: list })).toHaveLength(entries);
});
