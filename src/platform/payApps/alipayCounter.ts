import { sameCode, type Numeric } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

import { onNativeEvent } from '../nativeEvents';
import { OS } from '../os';
import { StartHelper, type IosAlipaySigning } from '../StartHelper';

import { wordOf, type Counter } from './HandOver';
import type { PayAppResult } from './PayApp';

interface IosPayment {
  alipay_trade_app_pay_response: { code?: Numeric } | null;
}

/** Alipay's codes for a payment that may have been made. */
const UNDER_WAY = ['8000', '6004'];

const isOpenCode = (code?: Numeric | null) => UNDER_WAY.some((open) => sameCode(code, open));

const codeIn = (payload: unknown) =>
  parseRecord<IosPayment>(String(payload)).alipay_trade_app_pay_response?.code;

const paymentWord = (code: Numeric | null | undefined, success: string) =>
  isOpenCode(code) ? 'unclear' : wordOf(code, success);

const statusIn = (answer: unknown) =>
  (answer as { resultStatus?: Numeric } | null | undefined)?.resultStatus;

/** Whether Alipay itself says that nobody knows yet if the rider has paid. */
export const isUnderWay = ({ answer }: PayAppResult): boolean =>
  isOpenCode(statusIn(answer)) || isOpenCode(codeIn(answer));

/** What an unclear result says of itself; nothing where the screen's own words for a failure fit. */
export function whyUnclear(result: PayAppResult): string | undefined {
  if (result.outcome !== 'unclear') return undefined;
  return isUnderWay(result) ? '支付处理中' : String(statusIn(result.answer) ?? '') || undefined;
}

/** On an iPhone: an answer that says nothing at all. No payment has been made then. */
export function isEmptyPayload(payload: unknown): boolean {
  try {
    return !payload || !JSON.parse(String(payload));
  } catch {
    return false;
  }
}

const signingWord = (signing?: IosAlipaySigning) =>
  wordOf(signing?.alipay_user_agreement_page_sign_response?.msg, 'Success');

export const alipayCounter: Counter<string> = {
  async pay(order, handOver) {
    if (OS === 'ios') {
      const take = (payload?: string) =>
        handOver.answered(
          isEmptyPayload(payload) ? 'refused' : paymentWord(codeIn(payload), '10000'),
          payload,
        );
      handOver.claim('alipayEvent', onNativeEvent('alipayManager', 'alipayEvent', take));
      return void (await StartHelper.openPay(order));
    }
    const answer = await StartHelper.openPay(order);
    handOver.answered(paymentWord(answer?.resultStatus, '9000'), answer);
  },

  async sign(request, handOver) {
    if (OS === 'ios') {
      const take = (signing?: IosAlipaySigning) => handOver.answered(signingWord(signing), signing);
      handOver.claim('alipaySigning');
      return void (await StartHelper.openAuthScheme(request as string, take));
    }
    const answer = await StartHelper.openAuthScheme(request as string);
    // Only the number says so.
    const code = typeof answer?.i === 'number' ? answer.i : undefined;
    handOver.answered(wordOf(code, 9000), answer);
  },
};
