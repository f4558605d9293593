import { sameCode, type Numeric } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

import { onNativeEvent } from '../nativeEvents';
import { OS } from '../os';
import { StartHelper, type IosAlipaySigning } from '../StartHelper';

import type { Counter } from './HandOver';

interface IosPayment {
  alipay_trade_app_pay_response: { code?: Numeric } | null;
}

const isPaid = (payload?: string) =>
  sameCode(parseRecord<IosPayment>(payload).alipay_trade_app_pay_response?.code, '10000');

/** On an iPhone: an answer that says nothing, or can't be read. No payment has been made then. */
export function isEmptyPayload(payload: unknown): boolean {
  try {
    return !JSON.parse(String(payload));
  } catch {
    return true;
  }
}

const isSigned = (signing?: IosAlipaySigning) =>
  signing?.alipay_user_agreement_page_sign_response?.msg === 'Success';

export const alipayCounter: Counter<string> = {
  async pay(order, handOver) {
    if (OS === 'ios') {
      const take = (payload?: string) => handOver.answered(isPaid(payload), payload);
      handOver.claim('alipayEvent', onNativeEvent('alipayManager', 'alipayEvent', take));
      return void (await StartHelper.openPay(order));
    }
    const answer = await StartHelper.openPay(order);
    handOver.answered(sameCode(answer?.resultStatus, '9000'), answer);
  },

  async sign(request, handOver) {
    if (OS === 'ios') {
      const take = (signing?: IosAlipaySigning) => handOver.answered(isSigned(signing), signing);
      handOver.claim('alipaySigning');
      return void (await StartHelper.openAuthScheme(request as string, take));
    }
    const answer = await StartHelper.openAuthScheme(request as string);
    handOver.answered(answer?.i === 9000, answer);
  },
};
