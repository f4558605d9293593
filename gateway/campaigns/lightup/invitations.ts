/*
 * Rewards riders for the number of friends they have invited. The same `friends` list is shown to
 * the rider and counted in `catchUp`, so the display and the rewards agree.
 */
import { completeMission } from '../../missions/engine';
import type { GroupData, Visit } from '../../missions/GroupData';
import { giftPrize, lotteryChance, pointsPrize } from '../../missions/prizeKinds';
import { RUNNING } from '../Campaign';
import { earlierFriends, friendsByCode } from '../friends';

const friends = (visit: Visit) => [...friendsByCode(visit), ...earlierFriends(visit, 2)];

const draws = [giftPrize(101_011, '公交保温杯'), pointsPrize(101_012, 30)];

const steps = [
  { missionId: 54, sMini: 3, prize: giftPrize(101_001, '邀请福袋') },
  { missionId: 55, sMini: 3, prize: lotteryChance(101_002, draws) },
  { missionId: 56, sMini: 10, prize: lotteryChance(101_003, draws) },
];

/** The bridges and the begonias share it. */
export const invitations: GroupData = {
  groupCode: 10,
  groupName: '邀请好友',
  days: RUNNING,
  missions: steps.map(({ missionId, sMini, prize }) => ({
    missionId,
    settings: { sMini },
    prizes: [prize],
  })),
  customData: (_, { rider }) => rider.shareCode,
  friends,

  catchUp(visit) {
    // Steps 54 and 55 share a threshold and are reached together. The owner has two friends from
    // the start, so one more gives 3 and both steps; the last needs eight more.
    const reached = steps.filter(({ sMini }) => sMini <= friends(visit).length);
    for (const { missionId } of reached) completeMission(invitations, missionId, visit);
  },
};
