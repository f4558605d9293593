/*
 * Holds the points mall's rules text, as a group without missions.
 */
import type { GroupData } from '../GroupData';

export const mallRules: GroupData = {
  groupCode: 38,
  groupName: '积分商城',
  groupRoleDesc:
    '<h3>商城规则</h3><p>商品可用积分、现金或积分加现金兑换，数量有限，兑完即止。</p><p>订单请在15分钟内支付，一旦兑换成功，概不退款。</p>',
  missions: [],
};
