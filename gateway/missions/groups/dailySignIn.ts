/*
 * Defines the sign-in as seven missions, one for each day of a round, with ids 1 to 7.
 */
import type { GroupData } from '../GroupData';
import { pointsPrize } from '../prizeKinds';

/**
 * The length sets the number of missions; a full round brings 90 points.
 */
const POINTS_BY_DAY = [5, 5, 10, 10, 15, 15, 30];

export const dailySignIn: GroupData = {
  groupCode: 0,
  groupName: '每日签到',
  groupRoleDesc:
    '<h3>签到规则</h3><p>每天可签到一次，签得越多，积分越多。</p><p>七天为一轮，签满后重新开始。</p>',
  onHomeList: true,
  missions: POINTS_BY_DAY.map((points, day) => ({
    missionId: day + 1,
    missionName: `第${day + 1}天`,
    prizes: [pointsPrize(day + 1, points)],
  })),
};
