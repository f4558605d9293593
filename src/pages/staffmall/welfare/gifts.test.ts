/*
 * Pins down how a run status becomes a gift state, which mission counts as the reservation, and
 * which outcome an answer leads to. The first two parts call pure functions; the last queues an
 * answer at a test gateway and runs reserve against it.
 */
import type { Mission } from '@/api/missionRecords';

import { connectGateway } from '../../../../gateway/createGateway';

import { giftState, giftStateInDetail, reservationOf, reserve } from './gifts';

const set: Mission = { missionId: 7601, missionGroupCode: 76 };

// The text "-1" is the row that tells the two functions apart: strict comparison on the card,
// sameCode in detail.
it.each([
  [0, 'open', 'open'],
  [-1, 'closed', 'closed'],
  ['-1', 'reserved', 'closed'],
  ['0', 'reserved', 'reserved'],
  [undefined, 'reserved', 'reserved'],
])('shows the state %p as %s on a card, and as %s in detail', (runStatus, card, detail) => {
  expect([giftState(runStatus), giftStateInDetail(runStatus)]).toEqual([card, detail]);
});

it.each([
  ['3', set],
  [1, undefined],
])('finds in state %p the reservation %j', (runStatus, detail) => {
  const status = { userMissionStList: [{ ...set, runStatus }] };
  expect(reservationOf({ group: { missionList: [set] }, status }).detail).toEqual(detail);
});

it.each([
  [{ data: {} }, 'reserved'],
  [{ data: null }, 'untold'],
  [{ data: false }, 'untold'],
  [{ code: '6006', data: {} }, 'untold'],
  [{ text: '系统维护中' }, 'unclear'],
  [{ code: '3107' }, 'refused'],
])('takes the answer %j to a reservation for %s', async (answer, outcome) => {
  connectGateway().next('/market/market/userGpDoMission', answer);
  expect(await reserve(set)).toBe(outcome);
});
