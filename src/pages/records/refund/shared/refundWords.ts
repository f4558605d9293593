/*
 * Holds the wording that the refund pages share, and turns codes and times into it.
 */
import type { Numeric } from '@/api/numeric';
import { formatTime } from '@/utils/formatTime';

import type { RefundKind } from './refundParams';

export const kindNames: Record<RefundKind, string> = { 1: '普通公交(乘车码)', 2: '实体卡' };

/** Nothing for a kind that this app does not file. */
export const kindOf = (code: Numeric | undefined): RefundKind | undefined =>
  (['1', '2'] as const).find((kind) => kind === String(code));

/**
 * Looked up by the code as a string; for a code that is not listed, the trip lines show an empty
 * type.
 */
export const tradeTypes: Readonly<Record<string, string>> = { 1: '一票制', 2: '阶梯计费' };

export const payoutNames = { sameWay: '原路返回', alipay: '支付宝退款' };

export const REVIEW_TIME = '预计 7 个工作日内完成处理';

export const fullTime = (time: string | null | undefined) =>
  formatTime(time, 'YYYY年MM月DD日 HH:mm:ss');
