import { sameCode } from '@/api/numeric';
import type { BalanceRefundApplication } from '@/api/universal';
import { formatTime } from '@/utils/formatTime';

/** Where an application stands, as the rider reads it. */
export interface RefundState {
  label: string;
  /** The current one of the three steps; 3 once all are done. */
  step: 0 | 1 | 3;
  /** What the last step is called. */
  ending: string;
}

const SUCCEEDED = '退款成功';

const ended = (label: string, ending = label): RefundState => ({ label, step: 3, ending });

const inReview: RefundState = { label: '审核中 ', step: 1, ending: SUCCEEDED };

const standings: Record<string, RefundState> = {
  0: { label: '等待审核', step: 0, ending: SUCCEEDED },
  40: ended('退款完成', SUCCEEDED),
  50: ended('退款完成', SUCCEEDED),
  80: ended('已取消 ', '已取消'),
  90: ended('被驳回 ', '已驳回'),
  100: ended('退款失败'),
  110: ended('部分成功'),
  120: ended('部分成功'),
  130: ended('退款失败'),
};

export const refundStateOf = ({ state }: BalanceRefundApplication): RefundState =>
  standings[String(state)] ?? inReview;

export const canWithdraw = ({ state }: BalanceRefundApplication) => sameCode(state, 0);

export const isRejected = ({ state }: BalanceRefundApplication) => sameCode(state, 90);

export const dayOf = (time?: string | null) => formatTime(time, 'YYYY-MM-DD');

const yuan = (money: BalanceRefundApplication['money']) => (money == null ? '' : `${money}元`);

/** The lines of an application's detail. What the server left out leaves its label alone. */
export function detailLines(application: BalanceRefundApplication): string[] {
  const { refundApplyNo, refundReason, rejectReason, state } = application;
  const paidOut = [
    `退款金额：${yuan(application.actualMoney)}`,
    `退款时间：${dayOf(application.refundTime)}`,
  ];
  return [
    `订单编号：${refundApplyNo ?? ''}`,
    `申请金额：${yuan(application.money)}`,
    `申请时间：${dayOf(application.applyTime)}`,
    ...(sameCode(state, 40) ? paidOut : []),
    `退款原因：${refundReason || '未填写'}`,
    ...(rejectReason ? [`驳回原因：${rejectReason}`] : []),
  ];
}
