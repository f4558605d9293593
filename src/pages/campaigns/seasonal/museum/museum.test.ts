/*
 * Checks the museum hunt's rules and the invitation helpers as plain functions, without rendering
 * anything. Most cases are tables, each row giving an input and the expected answer, and the
 * mission records share one key so that they match each other.
 */
import type { Numeric } from '@/api/numeric';

import { metresApart } from '../../kit/places';

import { digCode, huntPlan, rewardBadge, rewardStep, synthesisOf } from './hunt';
import { inviteState } from './invitations/inviteState';
import { missingInAddress } from './invitations/missingInAddress';

const key = { missionId: 1, missionGroupCode: 59 };
const statusOf = (...states: Numeric[]) => ({
  userMissionStList: states.map((runStatus) => ({ ...key, runStatus })),
});

describe('a dig', () => {
  const fix = { latitude: 30.001, longitude: 120 };
  const metres = metresApart(fix, { latitude: 30, longitude: 120 });
  // The place is written longitude first, while the expected dig code below puts latitude first.
  const within = (about: number) => JSON.stringify({ xys: '120_30', about });

  // A radius one metre over the real distance yields a code with the position, and so does custom
  // data that can't be parsed. No fix, or a place that can't be parsed, yields undefined.
  it.each([
    ['{"busTrade":true}', within(500), fix, true, '0_'],
    ['{', within(metres + 1), fix, true, '1_30.001_120'],
    ['', within(metres), fix, false, ''],
    ['', within(500), undefined, true, undefined],
    ['', '{', fix, true, undefined],
  ])('with the ride %s and the place %s', (customData, customObj, at, todayDoFlag, code) => {
    const status = { customData, userMissionStList: [{ ...key, runStatus: 1, todayDoFlag }] };
    expect(digCode({ group: { customObj }, status }, at)).toBe(code);
  });

  it('never uses a fix that a later one has failed to confirm', async () => {
    // A fix is held from before, but locate now finds none; the empty answer shows that the old
    // one isn't reused.
    const empty = { group: {}, status: {} };
    const data = { pieces: empty, syntheses: empty };
    const locate = () => Promise.resolve(undefined);
    expect(await huntPlan.survey?.({ data, isFresh: true, held: { fix }, locate })).toEqual({});
  });
});

// Codes come both as numbers and as text, and either form must work. The same status can lead to
// different steps: at 5, prize type 4 opens the hall and type 0 leads nowhere.
it.each([
  [1, 0, '去领取', 'take'],
  [2, '2', '去领取', 'code'],
  ['5', 4, '去查看', 'hall'],
  [5, 0, '去查看', undefined],
  [3, 2, '已领取', undefined],
  [4, 2, undefined, undefined],
])('a piece at status %s with a prize of type %s', (state, prizeType, label, step) => {
  const piece = { ...key, missionPrizes: [{ prizeType }] };
  expect(rewardBadge(piece, statusOf(state))?.label).toBe(label);
  expect(rewardStep(piece, statusOf(state))).toBe(step);
});

it('stops only the first synthesis’s count at its goal, and only at one that the server names', () => {
  const count = (at: 0 | 1, fSize?: number) => {
    const mission = { ...key, codeDicJs: { fSize } };
    const syntheses = { group: { missionList: [mission, mission] }, status: statusOf(1) };
    // Four of these five states count as progress; only the 0 doesn't.
    const pieces = { group: {}, status: statusOf(1, 2, 0, 3, '5') };
    const { progress, maxProgress, stage } = synthesisOf({ pieces, syntheses }, at);
    return `${progress}/${maxProgress} ${stage}`;
  };
  // With a goal of 2 the first synthesis stops at 2/2. Without one it runs on to 4/3, and the
  // second passes its goal at 4/2.
  expect([count(0, 2), count(0), count(1, 2)]).toEqual(['2/2 ready', '4/3 ready', '4/2 undefined']);
});

it.each([
  [1, '-1', { friends: 2, button: 'invite' }],
  [1, 7, { friends: 2 }],
  [2, 0, { button: 'write' }],
  [3, 1, { button: 'view' }],
  [3, -1, { notice: ['库存中的奖励已经没有啦', '欢迎下次参与哦~'] }],
  [9, -1, { notice: [] }],
])('invitations with overFlag %s at status %s', (overFlag, runStatus, state) => {
  const customData = JSON.stringify({ overFlag, toFinSize: 2, finishSize: 1 });
  // toEqual ignores undefined properties, so rows without friends also pass when the result holds
  // friends: undefined.
  expect(inviteState({ runStatus, customData })).toEqual({ rewards: 1, ...state });
});

it.each([
  [{ receiver: '', receiveNumber: '' }, '请输入收货人姓名'],
  [{ receiveNumber: '138' }, '请输入正确的手机号'],
  [{ receiverDistrict: '', receiverAddress: '' }, '请选择收货地址'],
  [{}, undefined],
])('an address with %j lacks %s', (change, missing) => {
  const region = { receiverProvince: '省', receiverCity: '市', receiverDistrict: '区' };
  // The name is a single space, which counts as given. Each row's change is laid over this whole
  // form.
  const form = { receiver: ' ', receiveNumber: '13800000001', receiverAddress: '路', ...region };
  expect(missingInAddress({ ...form, ...change })).toBe(missing);
});
