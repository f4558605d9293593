/*
 * Checks the kit's helpers on small hand-made records, without a server or a screen. `statusOf`
 * turns bare run states into a rider's status, which the tests of lit entries and of invitations
 * share; the other tests pass plain objects straight in. The tables mix numbers with number texts,
 * since the helpers have to read both alike.
 */
import type { UserGroupStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';

import { isLit, litFirst } from './groupView';
import { firstReward, invitationSummary, stepProgress } from './invitations/invitationSummary';
import { groupPrizeBadge } from './missions/badges';
import { isWithinReach } from './places';
import { rodeDuring } from './rides';

/**
 * Ids count from 1 by position, so `statusOf('0', 1)` has missions 1 and 2. The invitation tests
 * number their missions in the same way, which is how entries and missions find each other.
 */
const statusOf = (...states: Numeric[]): UserGroupStatus => ({
  userMissionStList: states.map((runStatus, at) => ({
    missionId: at + 1,
    missionGroupCode: 1,
    runStatus,
  })),
});

// Missions 2 and 5 are lit and come first in reverse order; 1, 3 and 4 follow as they stood. Id 99
// has no entry: it counts as lit beside a filled list, but not under an empty status.
test('lit entries stand first, the last one in front; "0" as a text is not lit', () => {
  const status = statusOf('0', 1, 0, 0, '3');
  expect(litFirst(status).map(({ missionId }) => missionId)).toEqual([5, 2, 1, 3, 4]);
  expect([1, 2, 99].map((id) => isLit(status, id))).toEqual([false, true, true]);
  expect(isLit({}, 99)).toBe(false);
});

// A point is longitude, then latitude. 0.001 degrees of latitude are about 111 metres, so a reach
// of 111 takes the place in and 110 doesn't. A reach of 0 still works on the very point, while a
// null one fails even there.
test.each([
  ['on its edge', { xys: '120_30.001', about: 111 }, true],
  ['a metre beyond', { xys: '120_30.001', about: '110' }, false],
  ['by its second point', { xys: '121_31,120_30', about: 0 }, true],
  ['with the latitude first', { xys: '30_120', about: 500 }, false],
  ['without a reach', { xys: '120_30', about: null }, false],
  ['with a broken point', { xys: '120', about: 500 }, false],
])('a place is reached %s: %j → %s', (_, place, isReached) => {
  expect(isWithinReach({ latitude: 30, longitude: 120 }, place)).toBe(isReached);
});

describe('a ride in the window', () => {
  const group = { actStartTime: '2020-05-01 00:00:00', actEndTime: '2999-05-05 00:00:00' };

  // The rows right on the start and the end are the ones that tell the two kinds of bounds apart.
  // In a list one fitting ride is enough. A ride with no time or an unreadable one counts as
  // outside, and so does having no rides.
  test.each([
    ['12路,2020-05-02 08:00:00', true, true],
    ['12路,2020-05-01 00:00:00', true, false],
    ['12路,2999-05-05 00:00:00', true, false],
    [['8路,2019-01-01 08:00:00', '12路,2020-05-02 08:00:00'], true, true],
    ['12路', false, false],
    ['12路,昨天', false, false],
    [null, false, false],
  ])('%j: with its bounds %s, without %s', (rides, included, excluded) => {
    expect(rodeDuring(group, rides, 'included')).toBe(included);
    expect(rodeDuring(group, rides, 'excluded')).toBe(excluded);
  });

  // A missing end does not mean an open end: the same ride passes above, where both bounds are
  // given.
  test('is none where a bound is missing', () => {
    expect(
      rodeDuring({ ...group, actEndTime: undefined }, '12路,2020-05-02 08:00:00', 'included'),
    ).toBe(false);
  });
});

// Run state 1 offers the draw, and 2 offers something only under `picksUpUndrawn`. At 3 the
// prize's own state decides: 0 can be claimed, 2 is collected, 4 shows nothing.
test.each([
  [undefined, undefined, {}, '暂不符合条件'],
  ['1', 0, {}, '去抽奖'],
  [2, 0, {}, undefined],
  [2, 1, { picksUpUndrawn: true }, '去领取'],
  [3, '0', {}, '去领取'],
  [3, 2, {}, '已领取'],
  [3, 4, {}, undefined],
  [4, 0, {}, undefined],
])(
  'a group at %j with a prize at %j and the rules %j offers %s',
  (runStatus, takeStatus, rules, label) => {
    // There is a prize in each of these rows, even where the run state is undefined. The test
    // below covers a status without one.
    const status = { runStatus, prizeVoList: [{ prizeType: 2, takeStatus }] };
    expect(groupPrizeBadge(status, rules)?.label).toBe(label);
  },
);

test('a lottery that is reached through a prize is not offered without one', () => {
  expect(groupPrizeBadge({ runStatus: 1 }, { drawsByPrize: true })).toBeUndefined();
  expect(groupPrizeBadge({ runStatus: 1 })?.label).toBe('去抽奖');
});

describe('invitations', () => {
  // The targets are friends to invite, kept as JSON text in `customObj`. The second is lower than
  // the first, so they don't rise throughout.
  const missionList = [5, 3, 10, 20].map((sMini, at) => ({
    missionId: at + 1,
    missionGroupCode: 1,
    customObj: JSON.stringify({ sMini }),
  }));
  const group = (...states: number[]) => ({ group: { missionList }, status: statusOf(...states) });

  // Before the reward is reached the count isn't capped: 7 friends show as 7 of 5. Once it is
  // reached the count given no longer matters, and 0 friends show as 5 of 5.
  test('the first reward counts friends until it is reached, and is full from then on', () => {
    expect(firstReward(group(0), 7)).toMatchObject({
      progress: { num: 7, total: 5 },
      badge: { label: '暂不符合条件' },
    });
    expect(firstReward(group(1), 0)).toMatchObject({
      progress: { num: 5, total: 5 },
      badge: { label: '去领取' },
    });
    expect(firstReward(group(4), 0).badge?.label).toBe('已领取');
  });

  // With 12 friends the unmet third step is capped at 10 of 10, while the last step shows the true
  // 12 of 20 although it is met. The first mission's state 1 adds no chance: the second row has it
  // and expects 0.
  test.each([
    [[1, 1, 0, 1], { num: 10, total: 10 }, 2],
    [[1, 3, 3, 3], { num: 12, total: 20 }, 0],
  ])(
    'at %j the first step that is not met is shown, else the last',
    (states, progress, chances) => {
      const summary = invitationSummary(group(...states))!;
      expect(stepProgress(summary.step!, 12)).toEqual(progress);
      expect(summary.chances).toBe(chances);
    },
  );
});
