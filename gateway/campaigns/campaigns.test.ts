/*
 * Guards two rules of the mission data: codes and ids are unique across all groups, and lighting a
 * place without proof is limited to once a day.
 */
import { reportMission } from '../missions/engine';
import { findGroup, groups } from '../missions/groups';
import { Riders } from '../Riders';

test('no two groups have the same code, and no two missions the same id', () => {
  // Keeps each entry that is not the first of its value: [6, 7, 6] gives [6].
  const twice = (list: number[]) => list.filter((one, at) => list.indexOf(one) !== at);
  expect(twice(groups.map(({ groupCode }) => groupCode))).toEqual([]);
  expect(
    twice(groups.flatMap(({ missions }) => missions.map(({ missionId }) => missionId))),
  ).toEqual([]);
});

test('without proof a rider lights one place a day', () => {
  const riders = new Riders();
  const light = (missionId: number, day: number, proof?: string) =>
    reportMission(
      findGroup(22)!,
      missionId,
      { riders, rider: riders.owner, now: new Date(2025, 4, day).getTime() },
      proof,
    );
  // The calls build on each other: place 74 uses up the first day, so 75 needs proof, and the next
  // day 76 needs none.
  light(74, 1, '');
  expect(() => light(75, 1, '')).toThrow('今日点亮次数已用完');
  light(75, 1, '1_30_120');
  expect(light(76, 2).runStatus).toBe(1);
});
