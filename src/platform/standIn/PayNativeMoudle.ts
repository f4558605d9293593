/*
 * Has the tester choose how a payment, a contract or an account authorisation ends. Payments and
 * authorisation answer a `resultStatus` as text, contracts a number in `i`, so contracts can't use
 * the shared records below.
 */
import type { PayNativeMoudle as Module } from '../StartHelper';

import type { StandIn } from './modules';
import { payOrder, signAgreement } from './payOrder';
import { vendorPage } from './vendorPage';

const cancelled = { resultStatus: '6001' };
const failed = { resultStatus: '4000' };

export const PayNativeMoudle: StandIn<Module> = {
  openPay: (order: string) =>
    payOrder('支付宝', order, { paid: { resultStatus: '9000' }, cancelled, failed }),

  openAuthScheme: (agreement: string) =>
    signAgreement('支付宝', agreement, {
      signed: { i: 9000 },
      cancelled: { i: 6001 },
      failed: { i: 4000 },
    }),

  // The code is a part of the query string in `result`, not a field of its own.
  authV2: () =>
    vendorPage('支付宝', '账户授权', {
      同意授权: { resultStatus: '9000', result: 'success=true&auth_code=standin-auth-code' },
      取消: cancelled,
      失败: failed,
    }),
};
