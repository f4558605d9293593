/*
 * Exercises the check-in plan and the reward buttons with the mission API and the router mocked,
 * so each case sets up only the answers it needs. The small builders share one mission key, so
 * entries and missions match unless a case overrides a field. The tables follow a chain: a
 * position and the stored entries give a mode, the mode shapes a card, and a run status picks a
 * button's label. The remaining tests press those buttons and look at which calls reach the mocks.
 */
import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { getOfflineTakeCodeById, getUserDoMission, getUserTakePrize } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { JustDone } from '@/missions/JustDone';

import { cardOf, checkIn, modeAt, plan } from './checkIn';
import { collectionButton, lotteryButton, surpriseButton } from './rewards';

jest.mock('@/api/missions');
jest.mock('@/app/navigation/routerHelper');

const nothingDone = () => new JustDone(jest.fn());
const key = { missionId: 1, missionGroupCode: 66 };
const mission = (prizeType = 0): Mission => ({
  ...key,
  imgUrl: '["before","after"]',
  missionPrizes: [{ prizeType }],
});
/**
 * `own` is spread last, so a case can replace even the key and make the entry belong to another
 * mission.
 */
const entry = (own: Partial<UserMissionStatus> = {}) => ({ ...key, runStatus: 0, ...own });
const dataOf = (entries: UserMissionStatus[], settings: object = {}) => ({
  group: { missionList: [mission()], customObj: JSON.stringify(settings) },
  status: { userMissionStList: entries },
});

/** 111 m north of 120, 30. */
const fix = { latitude: 30.001, longitude: 120 };

// Resetting drops the mocked answers as well as the recorded calls; otherwise one test's answers
// and call counts would leak into the next.
beforeEach(() => jest.resetAllMocks());

// The fix lies 111 m from 120_30, so a radius of 111, even as text, takes it in and 110 leaves it
// out. Places are separated by commas, and one in reach is enough. Without an entry, or without
// places, there is no mode.
test.each([
  [{ xys: '120_30', about: '111' }, [entry({ todayDoFlag: true })], 'near'],
  [{ xys: '120_30', about: 110 }, [entry()], 'away'],
  [{ xys: '121_30,120_30', about: 500 }, [entry({ todayDoFlag: true })], 'spent'],
  [{ xys: '121_30', about: 500 }, [], undefined],
  [{ about: 500 }, [entry()], undefined],
])('with %j and %j the rider is %s', (settings, entries, mode) => {
  expect(modeAt(fix, dataOf(entries, settings))).toBe(mode);
});

test('data that decide nothing keep the mode, and a failed load takes no fix', async () => {
  const locate = jest.fn(() => Promise.resolve(fix));
  const round = { data: dataOf([]), held: { fix, mode: 'near' as const }, locate };
  expect(await plan.survey?.({ ...round, isFresh: false })).toBeUndefined();
  expect(locate).not.toHaveBeenCalled();
  // With no entries the held fix and mode come back as they were. This also proves that `survey`
  // exists: the optional call would otherwise give undefined and let the first expectation pass
  // unnoticed.
  expect(await plan.survey?.({ ...round, isFresh: true })).toEqual(round.held);
});

// An entry of another mission gives the card no state, just as an empty list does, though the
// picture differs. A status of '3' as text counts as done.
test.each([
  [[entry()], undefined, 'before', 'locked'],
  [[entry()], 'away', 'before', 'open'],
  [[entry()], 'spent', 'before', 'locked'],
  [[entry({ finishLocation: '0_' })], 'spent', 'before', 'open'],
  [[entry({ runStatus: '3' })], 'near', 'after', 'done'],
  [[entry({ missionId: 2 })], 'near', 'after', undefined],
  [[], 'near', 'before', undefined],
] as const)('the card with %j while %s', (entries, mode, picture, state) => {
  expect(cardOf(mission(), dataOf([...entries]), mode)).toEqual({ picture, state });
});

test('pictures that a check-in failed to take are taken on the way to the hall', async () => {
  jest.mocked(getUserDoMission).mockResolvedValue({ code: '9000' });
  jest.mocked(getUserTakePrize).mockResolvedValue({ code: '6006' });
  expect(await checkIn(nothingDone(), mission(4), { fix, mode: 'near' })).toBeUndefined();
  // After the leading 1 the position goes out latitude first, while the settings above write
  // longitude first, as in '120_30'.
  expect(getUserDoMission).toHaveBeenCalledWith({ ...key, finishLocation: '1_30.001_120' });

  const openHall = jest.fn();
  await collectionButton(mission(4), entry({ runStatus: 1 }), openHall)?.act?.(nothingDone());
  await collectionButton(mission(4), entry({ runStatus: 3 }), openHall)?.act?.(nothingDone());
  expect(getUserTakePrize).toHaveBeenCalledTimes(2);
  // Both presses open the hall, although taking the prize keeps answering 6006.
  expect(openHall).toHaveBeenCalledTimes(2);
});

// An empty status must not turn into 0, as Number('') would make it: 0 shows a locked button,
// while '' shows none. Statuses 1 and '2' are where the two kinds of reward differ in wording.
test.each([
  [0, '待解锁', '待解锁'],
  [1, '去领取', '去抽奖'],
  ['2', '去领取', '查看奖励'],
  [4, '查看奖励', '查看奖励'],
  [-1, undefined, undefined],
  ['', undefined, undefined],
])('rewards in state %j', (runStatus, surprise, lottery) => {
  expect(surpriseButton(mission(), entry({ runStatus }))?.label).toBe(surprise);
  expect(lotteryButton({ runStatus })?.label).toBe(lottery);
});

test('each lottery has its own address, and nothing opens without one', async () => {
  const chance = { prizeType: 3, prizeId: 9, viewUrl: '/draw' };
  await lotteryButton(entry({ runStatus: 1, prizeVoList: [chance] }), 1)?.act?.(nothingDone());
  // A record without a missionId leaves that parameter out of the address.
  await lotteryButton({ missionGroupCode: 66, runStatus: 1, prizeVoList: [chance] })?.act?.(
    nothingDone(),
  );
  await lotteryButton(entry({ runStatus: 1 }))?.act?.(nothingDone());
  // Arrays must match in length here, so a third navigation, from the press without a prize, would
  // fail the test.
  expect(jest.mocked(routerHelper.navigate).mock.calls).toMatchObject([
    [{ params: { uri: '/draw?missionGroupCode=66&missionId=1&prizeId=9' } }],
    [{ params: { uri: '/draw?missionGroupCode=66&prizeId=9' } }],
  ]);
});

test('an answer without a code opens no dialog', async () => {
  jest.mocked(getOfflineTakeCodeById).mockResolvedValue({ code: '9000' });
  const won = entry({ runStatus: 2, prizeVoList: [{ prizeType: 2, userPrizeId: 5 }] });
  expect(await lotteryButton(won)?.act?.(nothingDone())).toBeUndefined();
  // The expectation above would also hold if there were no button at all; this one shows that the
  // action ran.
  expect(getOfflineTakeCodeById).toHaveBeenCalledWith({ userPrizeId: 5 });
});
