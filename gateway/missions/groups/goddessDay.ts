/*
 * Declares a holiday group without missions, whose period runs from seven days back to 21 days
 * ahead.
 */
import type { GroupData } from '../GroupData';

export const goddessDay: GroupData = {
  groupCode: 74,
  groupName: '女神节好礼',
  groupRoleDesc: '<h3>活动规则</h3><p>活动期间完成任务，即可兑换节日好礼。</p>',
  pictures: ['/images/goddessDay.png'],
  days: [-7, 21],
  onHomeList: true,
  missions: [],
};
