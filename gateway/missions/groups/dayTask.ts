/*
 * Declares a mission group as plain data: one daily mission, with times set to 2 and 20 points as
 * its prize.
 */
import type { GroupData } from '../GroupData';
import { pointsPrize } from '../prizeKinds';

export const dayTask: GroupData = {
  groupCode: 39,
  groupName: '每日任务',
  groupRoleDesc: '<h3>任务规则</h3><p>每天完整观看两段视频，即可领取20积分，当天有效。</p>',
  onHomeList: true,
  missions: [
    {
      missionId: 3901,
      missionName: '看视频领积分',
      times: 2,
      repeat: 'daily',
      prizes: [pointsPrize(3901, 20)],
    },
  ],
};
