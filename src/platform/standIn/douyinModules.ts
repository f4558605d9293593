/*
 * Runs both Douyin modules on one pair of page functions, whose codes are 0 for success, 1 for
 * cancelled and 2 for failed. One module wraps the code as JSON in a record; the other gives the
 * bare number and also emits it.
 */
import type { DypayManager as Ios, DyPayMoudle as Android } from '../douyin/douyinBridges';

import type { StandIn } from './modules';
import { payOrder, signAgreement } from './payOrder';
import { phone } from './phone';

type Request = { prepayid: string };

const VENDOR = '抖音支付';
const refusals = { cancelled: 1, failed: 2 };

const usable = () => ({ isSupported: true });
const pay = ({ prepayid }: Request) => payOrder(VENDOR, prepayid, { paid: 0, ...refusals });
const sign = ({ prepayid }: Request) => signAgreement(VENDOR, prepayid, { signed: 0, ...refusals });

const inRecord = (page: typeof pay) => async (request: Request) => ({
  result: JSON.stringify({ resultCode: await page(request) }),
});

/**
 * Listeners of the event get the code before the caller's promise resolves with the same number.
 */
const withEvent = (page: typeof pay) => async (request: Request) => {
  const code = await page(request);
  phone.emit('DypayManager', 'returnDyData', code);
  return code;
};

export const DyPayMoudle: StandIn<Android> = {
  isDypayAppUsable: usable,
  pay: inRecord(pay),
  payLater: inRecord(sign),
};

export const DypayManager: StandIn<Ios> = {
  checkdouyin: usable,
  onPay: withEvent(pay),
  payLater: withEvent(sign),
};
