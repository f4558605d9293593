/*
 * Checks the functions that turn server records into what the screen and its logs show. They need
 * no mocks: small helpers build records with just the fields a case turns on. Many cases cover
 * numbers sent as text, missing entries and customData that cannot be read.
 */
import type { UserMissionStatus } from '@/api/missionRecords';

import { cardKindOf, cardKinds } from './cardKinds';
import {
  getActivityStatus,
  getLotteryButtonStatus,
  getPosterButtonStatus,
  getRankingInfo,
  tasksOf,
} from './fortuneView';
import { fortuneGain, rewardsOf, rewardState, signed } from './logs/logEntries';

const entry = (own: Partial<UserMissionStatus>): UserMissionStatus => ({
  ...{ missionId: 1, missionGroupCode: 71, runStatus: 0 },
  ...own,
});
/**
 * The order of the arguments matters, as the code under test finds an entry by its place in the
 * list.
 */
const status = (...entries: Partial<UserMissionStatus>[]) => ({
  userMissionStList: entries.map(entry),
});
/**
 * Balances go to the card kinds by position, so five is the limit.
 */
const cards = (...balances: number[]) =>
  balances.map((balance, at) => ({ missionGpCode: cardKinds[at]!.code, balance }));

// The last second of the end day still counts and the next midnight does not. With no start day,
// or with unreadable settings, no notice is given.
test.each([
  ['{"stDay":"2026-02-05","endDay":"2026-02-11"}', '2026-02-11 23:59:59', undefined],
  [
    '{"stDay":"2026-02-05","endDay":"2026-02-11"}',
    '2026-02-12 00:00:00',
    '活动已结束，感谢您的参与',
  ],
  ['{"endDay":"2026-02-11"}', '2026-02-12 00:00:00', undefined],
  ['soon', '2026-02-12 00:00:00', undefined],
])('the window %s at %s', (customObj, nowTime, notice) => {
  expect(getActivityStatus({ fuCardList: [], activityRulesData: { customObj, nowTime } })).toBe(
    notice,
  );
});

// A status sent as '0' works like 0. In the second case the fifth kind has an entry but a balance
// of 0, so the set is not full. An empty status must not pass for 0.
test.each([
  [0, cards(1, 1, 1, 1, 2), { type: 'synthesize', disabled: false, missionId: 1 }],
  ['0', cards(1, 1, 1, 1, 0), { type: 'synthesize', disabled: true, missionId: 1 }],
  [3, [], { type: 'view' }],
  [1, [], undefined],
  ['', [], undefined],
])('the poster in state %j', (runStatus, fuCardList, button) => {
  const fuCardStatusData = status({ runStatus });
  expect(getPosterButtonStatus({ fuCardList, fuCardStatusData }, new Set())).toEqual(button);
});

// Two chances without a lottery prize leave the draw off, while an unreadable count with one
// leaves it on.
test.each([
  ['2', 2, { chances: 2, enabled: false }],
  ['none', '3', { chances: 0, enabled: true }],
])('the draw follows its prize, not the count %j', (customData, prizeType, lottery) => {
  const fuCardStatusData = status({}, { customData, prizeVoList: [{ prizeType }] });
  expect(getLotteryButtonStatus({ fuCardList: [], fuCardStatusData })).toMatchObject(lottery);
});

// Text that is not two parts counts as 0 of the usual 2, and a total of 0 also becomes 2. Status 1
// gives no step.
test.each([
  [[], { num: 0, total: 2, step: 'open' }],
  [[{ customData: '1/3' }], { num: 1, total: 3, step: 'open' }],
  [[{ customData: '1/2/3', runStatus: 3 }], { num: 0, total: 2, step: 'doneToday' }],
  [[{ customData: '5/0', runStatus: 1 }], { num: 5, total: 2 }],
])('the ride task with %j', (entries, rides) => {
  const collectFuCardStatusData = status(...entries);
  expect(tasksOf({ fuCardList: [], collectFuCardStatusData }).rides).toEqual(rides);
});

test('an unreadable ranking is none, and shows no prize while it is open', () => {
  const rankingData = status({ customData: '{oops' });
  // toEqual passes over the prizeInfo key, whose value is undefined here.
  expect(getRankingInfo({ fuCardList: [], rankingData })).toEqual({ litPoints: 0, rankingNo: 0 });
});

describe('the logs', () => {
  test('list as rewards only drawn records that have a prize', () => {
    // The prize type repeats the status, so the result tells which records were kept.
    const won = (runStatus: number) =>
      entry({ runStatus, prizeVoList: [{ prizeType: runStatus }] });
    const records = [won(1), won(2), won(4), entry({ runStatus: 3, prizeVoList: [] })];
    expect(rewardsOf(records)).toEqual([{ prizeType: 2 }, { prizeType: 4 }]);
  });

  // Types 0 and -1 have no state, even with a takeStatus that gives one to type 2.
  test.each([
    [2, '0', 'waiting'],
    [2, 2, 'collected'],
    [0, 0, undefined],
    [-1, 2, undefined],
    [2, undefined, undefined],
  ])('a reward of type %j in state %j is %s', (prizeType, takeStatus, state) => {
    expect(rewardState({ prizeType, takeStatus })).toBe(state);
  });

  test('fill in what an entry does not say', () => {
    expect(fortuneGain({ missionId: 261, customData: 'x' })).toEqual({
      text: '邀请好友',
      gain: '+0',
    });
    // A mission without a text of its own, such as 9, reads as a bus ride.
    expect(fortuneGain({ missionId: 9, customData: '{"litP":50}' })).toEqual({
      text: '使用乘车码乘坐公交车',
      gain: '+50',
    });
    expect(['2', -1, 0].map(signed)).toEqual(['+2', '-1', '0']);
    expect(cardKindOf('71-09').name).toBe('澈眼福');
  });
});
