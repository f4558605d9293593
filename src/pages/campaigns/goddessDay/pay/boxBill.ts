import { wasRefused } from '@/api/answers';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import type { UserMissionStatus } from '@/api/missionRecords';
import { userGpDoMission } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import type { Bill, Verdict } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { RunStatus } from '@/missions/codes';
import { askPayState, placeAtAlipay } from '@/pages/points/mall/pay/mallBill';
import { isEmptyPayload } from '@/platform/payApps';

import { knownStatusOf } from '../../kit/groupView';
import { Right, type BoxPurchase } from '../goddessView';

export const NOT_ORDERED = '创建订单失败，请稍后重试';

const CASH = 0;
const TITLES = { paid: '支付成功', unpaid: '支付失败', open: '支付处理中' };

/** The payment to make, or what the rider is told in its place. */
export type OrderOutcome = { payId: Numeric } | { notice: string; leaves?: boolean };

function paymentIn(customData: string | null | undefined): OrderOutcome {
  let sent: unknown;
  try {
    sent = JSON.parse(customData || '[]');
  } catch {
    return { notice: '订单创建失败，请稍后重试' };
  }
  const entries: ({ payWay?: Numeric; payId?: Numeric } | null)[] = Array.isArray(sent) ? sent : [];
  const payId = entries.find((entry) => sameCode(entry?.payWay, CASH))?.payId;
  return payId ? { payId } : { notice: '获取支付信息失败，请稍后重试' };
}

/** What comes of reporting a right to buy as used. */
export function orderOutcome(answer: ResponseEnvelope<UserMissionStatus | boolean>): OrderOutcome {
  const { code, message, data } = answer;
  if (code !== SUCCESS) return { notice: message || NOT_ORDERED };
  const right = typeof data === 'object' && data ? data : undefined;
  const state = knownStatusOf(right);
  if (state === undefined) return { notice: NOT_ORDERED };
  if (state === Right.inPayment) return paymentIn(right?.customData);
  if (state === Right.used) return { notice: '购买成功', leaves: true };
  const isRefused = state < 0 || state === RunStatus.noneLeft;
  return { notice: isRefused ? NOT_ORDERED : message || '订单创建成功', leaves: true };
}

/**
 * The blind box that a rider has the right to buy. Reporting the right as used orders it, once: a
 * further try pays the order that stands, until the server refuses that.
 */
export function boxBill(
  screen: ScreenLife,
  { missionGroupCode, missionId }: Partial<BoxPurchase> = {},
): Bill & { tell: (verdict: Verdict) => void } {
  let payId: Numeric | undefined;
  /** Whether the server has been asked. Otherwise the verdict is the pay app's alone. */
  let isAsked = false;

  async function order(): Promise<Numeric | undefined> {
    if (!missionGroupCode || !missionId) return void toastUtil.message(NOT_ORDERED);
    const ordering = userGpDoMission({ missionGroupCode, missionId });
    try {
      const outcome = orderOutcome(await screen.withProgress('', ordering));
      if ('payId' in outcome) return outcome.payId;
      toastUtil.message(outcome.notice);
      if (outcome.leaves) screen.goBack();
    } catch (failure) {
      // Without an answer the order may stand: the campaign's page knows.
      if (wasRefused(failure)) toastUtil.message(NOT_ORDERED);
      else screen.goBack();
    }
    return undefined;
  }

  return {
    name: `goddess box ${missionId}`,
    async place() {
      isAsked = false;
      payId ??= await order();
      if (payId === undefined) return undefined;
      try {
        return await screen.withProgress('', placeAtAlipay({ payId }));
      } catch (failure) {
        if (wasRefused(failure)) payId = undefined;
        return void toastUtil.message('支付失败，请稍后重试');
      }
    },
    ask(number) {
      isAsked = true;
      return screen.withProgress('', askPayState({ payId: number }));
    },
    settleMs: () => 5000,
    believes: ({ outcome, answer }) =>
      outcome === 'refused' && isEmptyPayload(answer) ? 'unpaid' : undefined,
    whyOpen: () => undefined,
    tell(verdict) {
      const title = TITLES[verdict];
      if (!isAsked) return toastUtil.message(title);
      screen.ask({ title, buttons: [{ text: '确定', primary: true, onPress: screen.goBack }] });
    },
  };
}
