import { sameCode, type Numeric } from '@/api/numeric';
import { colors } from '@/components/theme';

type Status = Numeric | null | undefined;

/** Where an application stands. */
export interface RefundStatus {
  stage: 'review' | 'refunded' | 'rejected' | 'withdrawn';
  word: string;
  /** What the last of the three steps is called. */
  finalLabel: string;
  colour: string;
  ground: string;
}

export const inReview: RefundStatus = {
  stage: 'review',
  word: '审核中',
  finalLabel: '退款完成',
  colour: '#FFA500',
  ground: '#FFF4E5',
};

const green = { colour: '#34D189', ground: '#EAFAF3' };
const red = { colour: colors.primary, ground: '#F9E5E6' };

const endings: Record<string, RefundStatus> = {
  4: { stage: 'refunded', word: '已退款', finalLabel: '退款完成', ...green },
  5: { stage: 'rejected', word: '已拒绝', finalLabel: '退款失败', ...red },
  6: { stage: 'withdrawn', word: '撤销退款', finalLabel: '撤销退款', ...green },
};

/** A status that the app does not know reads as under review. */
export const refundStatusOf = (status: Status): RefundStatus => endings[String(status)] ?? inReview;

export const canWithdraw = (status: Status) => [1, 2, 3].some((open) => sameCode(open, status));
