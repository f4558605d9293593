import { wasRefused } from '@/api/endpoint';
import { userGpDoMission } from '@/api/missions';
import type { Numeric } from '@/api/numeric';
import type { Bill } from '@/app/payments/payOnce';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { askPayState, placeAtAlipay } from '@/pages/points/mall/pay/mallBill';
import { isEmptyPayload } from '@/platform/payApps';

import type { BoxPurchase } from '../goddessView';

import { NOT_ORDERED, orderOutcome } from './orderOutcome';

/** The blind box that a rider has the right to buy. Reporting the right as used orders it. */
export function boxBill(
  screen: ScreenLife,
  { missionGroupCode, missionId }: Partial<BoxPurchase>,
): Bill {
  async function order(): Promise<Numeric | undefined> {
    if (!missionGroupCode || !missionId) return void toastUtil.message(NOT_ORDERED);
    const ordering = userGpDoMission({ missionGroupCode, missionId });
    try {
      const outcome = orderOutcome(await screen.behind('', ordering));
      if ('payId' in outcome) return outcome.payId;
      toastUtil.message(outcome.notice);
      if (outcome.leaves) screen.goBack();
    } catch (failure) {
      // Without an answer the order may stand: the campaign's page knows.
      if (wasRefused(failure)) toastUtil.afterwards(NOT_ORDERED);
      else screen.goBack();
    }
    return undefined;
  }

  return {
    name: `goddess box ${missionId}`,
    async place() {
      const payId = await order();
      if (payId === undefined) return undefined;
      const placing = screen.behind('', placeAtAlipay({ payId }));
      return placing.catch(() => void toastUtil.afterwards('支付失败，请稍后重试'));
    },
    ask: (payId) => screen.behind('', askPayState({ payId })),
    settleMs: () => 5000,
    believes: ({ outcome, answer }) =>
      outcome === 'refused' && isEmptyPayload(answer) ? 'unpaid' : undefined,
  };
}
