import { answerOf, dataOf, dataOr, wasRefused } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import type { MallOrder } from '@/api/mallRecords';
import type { Prize } from '@/api/missionRecords';
import { takeRafflePrize, userPrizeQuery, userPrizeTrueDetail } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { PrizeType, TakeStatus } from '@/missions/codes';

import { codeOfCopy } from '../../kit/prizeActions';

/** What was in a box, with the text of its pick-up code. */
export type BoxPrize = Partial<Prize> & { qrCodeData?: string };

/** The prize, or what the rider is told in its place, if anything. */
export interface Opened {
  prizeData?: BoxPrize;
  notice?: string;
}

async function prizeOf(userPrizeId: Numeric, justDrawn: boolean): Promise<Opened> {
  const detail = await dataOr(userPrizeTrueDetail({ userPrizeId }), undefined);
  if (!detail) return {};
  const prize = { ...detail, userPrizeId: detail.userPrizeId ?? userPrizeId };
  const waits =
    sameCode(prize.prizeType, PrizeType.gift) && sameCode(prize.takeStatus, TakeStatus.waiting);
  const dialog = justDrawn || waits ? await codeOfCopy(prize) : undefined;
  return { prizeData: { ...prize, qrCodeData: dialog?.code.takeRelTypeName } };
}

/** A delivered order holds a raffle chance, which is drawn when the box is first opened. */
export async function openBox(order: MallOrder): Promise<Opened> {
  const userPrizeId = order.orderTrans?.transRelNo;
  if (!userPrizeId) return { notice: '订单信息异常，无法获取奖品信息' };
  const chance = await answerOf(userPrizeQuery({ userPrizeId }));
  if (!chance) return { notice: '领取失败，请稍后重试' };
  if (chance.code !== SUCCESS) return { notice: '查询奖品信息失败' };

  const stands = (takeStatus: number) =>
    sameCode(chance.data?.prizeType, PrizeType.lottery) &&
    sameCode(chance.data?.takeStatus, takeStatus);
  if (stands(TakeStatus.collected)) return prizeOf(userPrizeId, false);
  if (!stands(TakeStatus.waiting)) return { notice: '奖品状态异常，请联系客服' };

  try {
    await dataOf(takeRafflePrize({ userPrizeId }));
  } catch (failure) {
    // Without an answer it may have been drawn: the next tap finds out.
    return wasRefused(failure) ? { notice: '处理奖品失败，请稍后重试' } : {};
  }
  return prizeOf(userPrizeId, true);
}
