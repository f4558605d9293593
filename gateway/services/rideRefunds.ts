import type { RefundReason } from '../../src/api/rideRefund';
import type { Call, Service } from '../service';

const reasons: RefundReason[] = ['重复扣款', '多扣车费', '未享受换乘优惠', '其他'].map(
  (refundType, index) => ({ id: index + 1, refundTypeId: index + 1, refundType }),
);

export const rideRefunds: Service = {
  '/appRecord/refund/judgeApplyCount': ({ rider }: Call) => rider && reasons,
};
