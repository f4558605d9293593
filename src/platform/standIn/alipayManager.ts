/*
 * Answers in three forms: a payment resolves with nothing and emits its outcome as JSON text in
 * `alipayEvent`, a contract gives a nested record, and an authorisation gives plain text.
 */
import type { IosAlipay } from '../StartHelper';

import type { StandIn } from './modules';
import { payOrder, signAgreement } from './payOrder';
import { phone } from './phone';
import { vendorPage } from './vendorPage';

/**
 * Only `msg` tells a signed contract from a cancelled or failed one.
 */
const signing = (msg: string) => ({ alipay_user_agreement_page_sign_response: { msg } });

export const alipayManager: StandIn<IosAlipay> = {
  async alipay(order: string) {
    const code = await payOrder('支付宝', order, {
      paid: '10000',
      cancelled: '6001',
      failed: '4000',
    });
    const outcome = { alipay_trade_app_pay_response: { code } };
    phone.emit('alipayManager', 'alipayEvent', JSON.stringify(outcome));
  },

  doDeduct: (agreement: string) =>
    signAgreement('支付宝', agreement, {
      signed: signing('Success'),
      cancelled: signing('Cancelled'),
      failed: signing('Failed'),
    }),

  // Cancelling is an answer too: text that begins with `6001` in place of the code.
  demoAuth: () =>
    vendorPage('支付宝', '账户授权', { 同意授权: 'standin-auth-code', 取消: '6001授权失败' }),

  alipayisinstalled: () => 'cancancan',
};
