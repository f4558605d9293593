import { freshOrderPay, orderPay } from '@/api/mall';
import type { Numeric } from '@/api/numeric';
import type { RiderId } from '@/api/userRecord';
import type { PayAppResult, PayApps } from '@/platform/payApps';

// The three steps of paying an order of the mall. What the rider is told is each screen's own.

export const ALIPAY = 2;

export interface PaymentKey {
  payId: Numeric;
  userNo?: RiderId;
}

/** Its `payInfoData` is what Alipay is handed. */
export const askAlipayOrder = (payment: PaymentKey) => orderPay({ ...payment, payWay: ALIPAY });

/** Ends when Alipay has the order. `follow` gets its result, which on an iPhone may never come. */
export const handToAlipay = (
  pay: PayApps['pay'],
  order: string,
  follow: (result: PayAppResult) => unknown,
): Promise<void> => new Promise((taken) => void pay({ app: 'alipay', order }, taken).then(follow));

/** Only its `payState` counts as paid, whatever Alipay has said. */
export const askPayState = (payment: PaymentKey) => freshOrderPay({ ...payment, payWay: ALIPAY });
