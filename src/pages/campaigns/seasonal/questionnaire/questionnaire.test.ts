/*
 * Checks the decisions behind the questionnaire page without drawing it: the step taken after a
 * load, the view, the address and the label of a prize's card. Statuses come as numbers, strings
 * and null, because the code must read 0 and '0' alike.
 */
import { addressOf, nextStep, prizeCard, viewOf } from './questionnaire';

const paper = { missionId: 1, missionGroupCode: 58, imgUrl: '["https://forms.test/1"]' };

// `does` and `view` are checked together because one participation yields both. An entry at -1
// brings a reminder and no view, while one at 99 brings the rejected view and no step.
it.each([
  [false, '0', undefined, 'start', undefined],
  [true, 0, undefined, undefined, 'choice'],
  [false, null, undefined, undefined, undefined],
  [false, null, -1, 'remind', undefined],
  [true, 1, '0', undefined, 'review'],
  [false, 1, 3, undefined, 'accepted'],
  [false, 1, 4, undefined, undefined],
  [false, 1, 99, undefined, 'rejected'],
])('listed: %s, group at %j, entry at %j', (isStaff, runStatus, own, does, view) => {
  const userMissionStList = own === undefined ? [] : [{ ...paper, runStatus: own }];
  const participation = {
    isStaff,
    group: { missionList: [paper] },
    status: { runStatus, userMissionStList },
  };
  expect([nextStep(participation)?.does, viewOf(participation)]).toEqual([does, view]);
});

// In turn: an empty group, a group without missions, and a mission whose address list can't be
// parsed.
it.each([{}, { groupCode: 58 }, { missionList: [{ ...paper, imgUrl: '[' }] }])(
  'starts nothing that can’t be opened: %j',
  (group) => {
    expect(nextStep({ isStaff: false, group, status: { runStatus: 0 } })).toEqual({
      does: 'leave',
    });
  },
);

it('adds nothing to an address for data that is missing', () => {
  expect(addressOf({ ...paper, codeDicJs: { csqUrlData: null } })).toBe('https://forms.test/1');
});

it.each([
  [6, 1, '同意授权'],
  ['6', '2', '已授权'],
  [0, 1, '已领取'],
  [1, null, '立即领取'],
  [2, 0, undefined],
])('a prize of type %s at %s reads %s', (prizeType, takeStatus, label) => {
  expect(prizeCard({ prizeType, takeStatus })?.label).toBe(label);
});
