/*
 * Covers the mission helpers from reading a group to picking up its prize. The first tests call
 * the pure functions with small hand-made records, in which codes and numbers come as text or as
 * numbers. The last block runs loadGroup against the test gateway, where single answers are
 * replaced to show what a broken or refused one leads to.
 */
import type { OfflineTakeCode, UserMissionStatus } from '@/api/missionRecords';
import { isListed } from '@/app/listedOrigins';
import { store } from '@/app/store';
import { filledLength } from '@/components/ProgressBar';

import { connectGateway } from '../../gateway/createGateway';

import { groupByCode, isRunning, picturesOf, progressOf } from './groups';
import { loadGroup } from './loadGroup';
import { giftsLeft, pickUpNotice, pickUpReference } from './pickUp';
import { openLottery, prizeAddress } from './prizeAddress';

jest.mock('@/components/overlay/toast');

/**
 * Has no userMissionId unless a test adds one, so by itself it gives no pick-up reference.
 */
const entry = (more: Partial<UserMissionStatus>): UserMissionStatus => ({
  missionId: 1,
  missionGroupCode: 33,
  runStatus: 2,
  ...more,
});

it('finds a group whichever form its code has, and reads JSON fields that are broken', () => {
  expect(groupByCode([{ groupCode: 0 }, { groupCode: 74 }], '74')).toEqual({ groupCode: 74 });
  // A code that isn't found gives an empty group, not undefined, so callers can read its fields.
  expect(groupByCode([{ groupCode: 74 }], 0)).toEqual({});
  const texts = ['["a.png"]', '{"0":"a.png"}', 'a.png', undefined];
  expect(texts.map((imgUrl) => picturesOf({ imgUrl }))).toEqual([['a.png'], [], [], []]);
});

// Both bounds are excluded: at the very start and the very end the group doesn't run.
it.each([
  ['2025-03-02 00:00:00', true],
  ['2025-03-01 00:00:00', false],
  ['2025-03-09 00:00:00', false],
  [undefined, false],
])('at %s a group runs: %s', (nowTime, runs) => {
  const period = { actStartTime: '2025-03-01 00:00:00', actEndTime: '2025-03-09 00:00:00' };
  expect(isRunning({ ...period, nowTime })).toBe(runs);
});

// Done is capped at required: 7 of 5 counts as 5 and fills all 270, while 3 of 5 fills 162.
// Without fSize required is 0, and so is done.
it.each([
  ['{"overSize":3,"fSize":5}', 3, 162],
  ['{"overSize":"7","fSize":"5"}', 5, 270],
  ['{"overSize":2}', 0, 0],
  ['three', 0, 0],
])('progress %s is %d, and fills %d', (customData, shown, filled) => {
  const { done, required } = progressOf(entry({ customData }));
  expect([done, filledLength(done, required, 270)]).toEqual([shown, filled]);
});

it('asks for a pick-up code by the record, unless the prize has its own', () => {
  const won = (takeRelType: number) =>
    entry({ userMissionId: 8, prizeVoList: [{ prizeType: 2, takeRelType, takeRelId: 9 }] });
  expect(pickUpReference(won(30))).toEqual({ takeRelType: 30, takeRelId: 9 });
  // Type 12 is not the one with its own code, so the entry's group code 33 and record id 8 are
  // used.
  expect(pickUpReference(won(12))).toEqual({ takeRelType: 33, takeRelId: 8 });
  expect(pickUpReference(entry({}))).toBeUndefined();
});

it('tells why a gift has no code, and how many are left', () => {
  const code = (more: Partial<OfflineTakeCode>) => ({ takeRelTypeName: 'c', ...more });
  // Status '0' matches as text too; 1 is no known status and falls through to the retry notice.
  const notices = ['0', 1, 2, 4].map((takeStatus) => pickUpNotice(code({ takeStatus })));
  expect(notices).toEqual([undefined, '请重试 ', '奖品已领取', '奖品已发完']);
  expect(pickUpNotice({ takeStatus: 0, takeRelTypeName: '' })).toBe('请重试 ');
  expect(giftsLeft(code({ issueTotalCount: 10 }))).toBe('10');
});

// The query joins one that is already there, its ampersand is escaped, and the undefined prizeId
// is dropped.
it.each([
  ['https://a.example/draw', 'https://a.example/draw?missionId=1&groupCode=3%263'],
  ['https://a.example/draw?v=2', 'https://a.example/draw?v=2&missionId=1&groupCode=3%263'],
  [undefined, undefined],
])('the page of a prize at %s is %s', (viewUrl, address) => {
  const query = { missionId: 1, groupCode: '3&3', prizeId: undefined };
  expect(prizeAddress({ prizeType: 3, viewUrl }, query)).toBe(address);
});

it('a lottery learns who the rider is on whatever host the operator has put it', () => {
  const viewUrl = 'https://new-draw.example/draw';
  expect(isListed(viewUrl)).toBe(false);
  openLottery({ prizeType: 3, viewUrl }, { missionId: 1 });
  // Opening the lottery lists its own host only, not the parent domain.
  expect([isListed(viewUrl), isListed('https://draw.example/')]).toEqual([true, false]);
});

describe('with the server', () => {
  beforeEach(() => store.save('token', 't-1001'));

  it('gives a group with its status, or neither', async () => {
    const gateway = connectGateway();
    expect((await loadGroup(39))?.status.userMissionStList).toHaveLength(1);
    expect(await loadGroup(999)).toEqual({ group: {}, status: {} });
    // A missionList that is no array is dropped, but the rest of the group stays.
    gateway.next('/market/market/getMissionGroup', { data: { groupCode: 39, missionList: {} } });
    expect((await loadGroup(39))?.group).toEqual({ groupCode: 39 });
    gateway.next('/market/market/getMissionGroup', { data: { missionList: [null] } });
    expect((await loadGroup(39))?.group).toEqual({ missionList: [] });
    // The group itself arrives here; the refused status alone makes the whole result undefined.
    gateway.next('/market/market/userGpMissionStatus', { code: '6006' });
    expect(await loadGroup(39)).toBeUndefined();
  });
});
